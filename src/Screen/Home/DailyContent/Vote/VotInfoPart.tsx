/*
 * Shows what the vote is about: title, text and pictures. A long text is shortened until the
 * member asks for the rest, and pressing a picture opens the modal at that picture's index. The
 * vote and the modal come from the context; whether the text is unfolded is kept here.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { VoteContentImage } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import { cutText } from '@/Helper/text'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { PageTitle } from '../pageParts'

/**
 * The longest text that is shown whole at once: 67 characters stay as they are, 68 are cut.
 */
const SHOWN_CHARACTERS = 67

export const VotInfoPart = () => {
  const { todayVote, showModal } = useDailyContentContext()
  const [whole, setWhole] = useState(false)
  const { title, content = '' } = todayVote
  // Unfolding goes one way; the button vanishes together with the cut.
  const isCut = content.length > SHOWN_CHARACTERS && !whole
  return (
    <>
      <PageTitle>{title}</PageTitle>
      <View style={styles.rule} />
      {content ? (
        <H2 style={styles.content}>
          {isCut ? `${cutText(content, SHOWN_CHARACTERS)} ` : content}
          {isCut && (
            <Text role="button" onPress={() => setWhole(true)} style={styles.more}>
              ...더보기
            </Text>
          )}
        </H2>
      ) : null}
      <VoteContentImage
        voteDetail={todayVote}
        onPressImage={contentImageIndex =>
          showModal({ modalType: 'VOTE_CONTENT_IMAGE', modalProps: { contentImageIndex } })
        }
        style={styles.pictures}
        contentContainerStyle={styles.noInsets}
      />
    </>
  )
}

const { grey } = themeColors()
/**
 * The page already pads this section at the sides, so noInsets keeps the row of pictures from
 * adding more.
 */
const styles = StyleSheet.create({
  rule: { height: 1, marginVertical: moderateScale(14), backgroundColor: grey.disabled },
  content: { lineHeight: moderateScale(22), color: grey.main },
  more: { color: grey.mild },
  pictures: { marginTop: moderateScale(14) },
  noInsets: { paddingHorizontal: 0 },
})
