/*
 * Draws a box that invites the member to write a vote, with the credit for a hot vote in its text
 * and a button to the upload screen. It doesn't check when the member last wrote one: whoever
 * renders it decides that.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { HotVotePicture } from '@/Resource/HotVotePicture'
import { useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'

/** Invites a member who hasn't written a vote for a week. */
export const VoteUploadInduce = () => {
  // Taken from the store through a hook, so the sentence follows when the amount changes.
  const credit = useDynamicVoteConstant(state => state.HOT_VOTE_CREDIT)
  const { navigate } = useAppNavigation()

  const write = () => {
    // The login state is read at the press, not at render. A failed check ends the press here, and
    // the upload screen opens only after a passed one.
    if (useAppStore.getState().checkLoginAndShowModal('VOTE_UPLOAD')) navigate('VoteUploadScreen')
  }

  return (
    <View style={styles.box}>
      <H1 style={styles.title}>일주일 동안 작성한 투표가 없어요!</H1>
      <H2 style={styles.text}>
        {`투표를 작성해볼까요?\nHOT투표로 선정되면 ${credit}크레딧도 받을 수 있어요!`}
      </H2>
      <HotVotePicture size={20} />
      <RadiusButton
        type="PURPLE_CONFIRM"
        styleType="NARROW"
        text="투표 작성하기"
        onPress={write}
        style={styles.button}
      />
    </View>
  )
}

/**
 * Read once when the module loads; the box isn't recoloured by a later call of `themeColors`.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(20),
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: '#CCCCCC',
    borderRadius: 8,
  },
  title: { ...font.bold, color: grey.deep, textAlign: 'center' },
  text: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  button: { paddingHorizontal: moderateScale(24) },
})
