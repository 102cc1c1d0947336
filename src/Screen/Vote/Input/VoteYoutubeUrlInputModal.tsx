/*
 * Lets the member type a video link and see the video before taking it. The typed text lives in
 * the sheet alone, and on each change the id of the video is worked out from it; the id decides
 * between the player and a placeholder picture, and whether the button can be pressed. Only that
 * button hands the link to the caller.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackTextInput } from '@/Component/Input'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { Sheet } from '@/Component/Modal/Sheet'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { getVideoId } from '@/Component/Vote/VoteCardVideo'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { VideoClipPicture } from '@/Resource/VideoClipPicture'
import { getFieldLook } from './fieldLook'
import { VideoBox } from './VoteYoutubePreview'

/**
 * setUrl is called with a link in which a video's id was found, and closeModal right after it.
 */
interface Props {
  setUrl: (url: string) => void
  closeModal: () => void
}

/** The sheet in which the link of a video is typed, and seen to lead to one. */
export const VoteYoutubeUrlInputModal = ({ setUrl, closeModal }: Props) => {
  // Starts empty even when the vote already has a link. Closing the sheet without the button
  // leaves that older link as it was.
  const [typed, setTyped] = useState('')
  // Worked out anew at each drawing and not kept in state, so it can't fall out of step with the
  // text.
  const videoId = getVideoId({ embeddedYoutubeUrl: typed })

  // Only the part with the video scrolls, so the field and the button stay in reach on a low
  // screen. Its taps are handled while the keyboard is open, so the player can be pressed without
  // closing the keyboard first.
  return (
    <Sheet style={styles.sheet}>
      <H1 role="heading" style={styles.title}>
        영상 URL
      </H1>
      <H3 style={styles.text}>유튜브 영상 링크를 추가하실 수 있습니다.</H3>
      <View style={[styles.row, getFieldLook(Boolean(typed))]}>
        <H3>{'🔗  '}</H3>
        <BlackTextInput
          value={typed}
          onChangeText={setTyped}
          maxLength={160}
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          accessibilityLabel="영상 URL"
          style={styles.field}
        />
      </View>
      <ScrollingPart keyboardShouldPersistTaps="handled">
        {videoId ? (
          <VideoBox videoId={videoId} />
        ) : (
          <View style={styles.preview}>
            <VideoClipPicture size={100} />
            <H3 style={styles.bold}>유튜브 영상을 추가해서 게시글을 작성해 보세요.</H3>
            <H3 style={styles.small}>추가하고자 하는 영상이 여기에 표시됩니다.</H3>
          </View>
        )}
      </ScrollingPart>
      <RadiusButtonNew
        color="PURPLE"
        text="영상 추가하기"
        disabled={!videoId}
        onPress={() => {
          // Passes the text as typed, not the id. Blanks around it may still be there; the edit
          // store trims them when it saves.
          setUrl(typed)
          closeModal()
        }}
        style={styles.button}
      />
    </Sheet>
  )
}

const { grey } = themeColors()
/**
 * The preview's height of 200 equals that of VideoBox, so the sheet keeps its size when a link is
 * recognised and the player takes the picture's place. Change both together.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxHeight: '100%',
    padding: moderateScale(20),
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  title: { ...font.bold, fontSize: moderateScale(16) },
  text: { marginTop: moderateScale(4), marginBottom: moderateScale(16), color: grey.mild },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(44),
    marginBottom: moderateScale(12),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: 10,
  },
  field: { flex: 1, paddingVertical: moderateScale(8), fontSize: moderateScale(13) },
  preview: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 200,
    borderRadius: 10,
    backgroundColor: '#EEEEEE',
  },
  bold: { ...font.bold, color: grey.deep, textAlign: 'center' },
  small: { marginTop: moderateScale(4), fontSize: moderateScale(12), color: grey.main, textAlign: 'center' },
  button: { marginTop: moderateScale(16) },
})
