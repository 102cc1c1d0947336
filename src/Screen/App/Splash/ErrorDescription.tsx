/*
 * Lays a dark block of help over the splash picture. A link to customer support is there whenever
 * the block is shown; the links to update the app and to try again join it once the context no
 * longer reports loading. Trying again calls the context's bootstrap, which also hides this block.
 */
import { StyleSheet, View } from 'react-native'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { openAppStore, openKakaoChatURL } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { useSplashScreenContext } from './SplashScreenProvider'

/**
 * Nested inside another text, so a link runs on within its sentence.
 */
const TextLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <H2 role="link" onPress={onPress} style={[styles.text, styles.link]}>
    {text}
  </H2>
)

/** The ways out of a start that takes too long or has failed. */
export const ErrorDescription = ({ isDefaultPicture }: { isDefaultPicture: boolean }) => {
  const { loading, bootstrap } = useSplashScreenContext()
  // On the greeting pictures the block sits 240 from the bottom, clear of the built-in owl, which
  // is 228 high; on the default one 36 is enough.
  return (
    <View style={[styles.place, { bottom: isDefaultPicture ? 36 : 240 }]}>
      <View style={styles.block}>
        {!loading && (
          <>
            <H2 style={[styles.text, styles.line]}>앱 정보를 가져오는 중 오류가 발생했습니다:</H2>
            <H2 style={[styles.text, styles.lastErrorLine]}>
              <TextLink text="앱 업데이트" onPress={openAppStore} /> 혹은{' '}
              <TextLink text="다시 시도" onPress={bootstrap} />
              하기
            </H2>
          </>
        )}
        <H2 style={[styles.text, styles.line]}>
          앱 실행에 문제가 있나요? <TextLink text="고객 센터 문의하기" onPress={openKakaoChatURL} />
        </H2>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center', width: '100%' },
  // Dark enough for white lines on every picture that may lie below.
  block: {
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: 'rgba(58, 42, 143, 0.9)',
  },
  text: { color: themeColors().grey.white, textAlign: 'center' },
  link: { ...font.semibold, textDecorationLine: 'underline' },
  line: { marginBottom: 12 },
  lastErrorLine: { marginBottom: 48 },
})
