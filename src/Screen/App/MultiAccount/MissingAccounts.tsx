import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

/** Without accounts there is nothing to choose, so here the member may also leave. */
export const MissingAccounts = ({ jwt }: { jwt: string }) => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.box}>
      <H2 style={styles.text}>{'계정을 불러오지 못했어요.\n인터넷 연결을 확인하고 다시 시도해 주세요.'}</H2>
      <View style={styles.buttons}>
        <RadiusButtonV3
          variant="LIGHT"
          text="다음에 하기"
          onPress={navigation.goBack}
          style={styles.button}
        />
        <RadiusButtonV3
          text="다시 시도"
          onPress={() => useMultiAccountScreenStore.getState().getAccounts(jwt)}
          style={styles.button}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: moderateScale(20), paddingVertical: moderateScale(32) },
  text: { lineHeight: moderateScale(21), color: themeColors().grey.main, textAlign: 'center' },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: moderateScale(8) },
  button: { flex: 1 },
})
