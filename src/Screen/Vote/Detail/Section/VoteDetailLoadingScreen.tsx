import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { calm, strong } from '../buttonLooks'
import { useVoteDetailContext } from '../VoteDetailProvider'

/** Stands where the vote will be. When it can't be loaded, this offers another try and the way back. */
export const VoteDetailLoadingScreen = ({ retry }: { retry: () => void }) => {
  const { loading, failed } = useVoteDetailContext()
  const { goBack } = useAppNavigation()
  return (
    <View style={styles.layer}>
      {loading && (
        <ActivityIndicator size="large" color={themeColors().purple.main} aria-label="불러오는 중" />
      )}
      {failed && (
        <>
          <H2 style={styles.text}>투표를 불러오지 못했습니다</H2>
          <View style={styles.buttons}>
            <RadiusButtonV2 text="돌아가기" onPress={goBack} {...calm} style={[calm.style, styles.button]} />
            <RadiusButtonV2
              text="다시 시도"
              onPress={retry}
              {...strong}
              style={[strong.style, styles.button]}
            />
          </View>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(20),
    backgroundColor: themeColors().grey.white,
  },
  text: { color: themeColors().grey.main },
  buttons: { flexDirection: 'row', gap: moderateScale(8) },
  button: { minWidth: moderateScale(112) },
})
