import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useVoteDetailCommentStore } from '../VoteDetailCommentProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'

interface Props {
  title: string
  content: string
  /** The answer is on its way: nothing closes the card meanwhile. */
  sending: boolean
  /** Two of the same width. */
  children: ReactNode
}

/** Asks the author about the comment that helped most. Whatever the answer, no comment is aimed at any longer. */
export const ChoosingCard = ({ title, content, sending, children }: Props) => {
  const { setTargetComment } = useVoteDetailCommentStore().getState()
  const detail = useVoteDetailStore()
  useEffect(() => {
    const { modalCount } = detail.getState()
    // Another screen on top only hides the card, which may close there.
    const stop = detail.subscribe(present => {
      if (present.modalVisible && present.modalCount === modalCount) return
      stop()
      setTargetComment(undefined)
    })
  }, [detail, setTargetComment])
  return (
    <ModalContentContainer sending={sending} style={styles.card}>
      <H1 role="heading" style={styles.title}>
        {title}
      </H1>
      <H2 style={styles.content}>{content}</H2>
      <View style={styles.buttons}>{children}</View>
    </ModalContentContainer>
  )
}

export const choosingButton = { flex: 1, height: 48, paddingVertical: 0 }

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { paddingBottom: moderateScale(20) },
  title: {
    marginBottom: moderateScale(12),
    ...font.bold,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    color: grey.black,
  },
  content: { marginBottom: moderateScale(24), lineHeight: moderateScale(21), color: grey.main },
  buttons: { flexDirection: 'row', gap: 8 },
})
