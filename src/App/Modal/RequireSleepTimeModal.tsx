/*
 * Asks for the target times of the sleep routine. The first button leads to the daily content
 * screen, opened on its sleep page, and the shared `later` entry is the way out. The first
 * button's label is a component instead of a text because a coin symbol stands between its words.
 */
import { StyleSheet, View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { appNavigation } from '@/Navigation/navigation'
import { DailySleepPicture } from '@/Resource/DailySleepPicture'
import { font } from '@/Resource/font'
import { AppSheet, later } from './AppSheet'

/**
 * Must stay above `styles`, which reads it while the module loads; the label needs it only when it
 * is drawn.
 */
const { grey } = themeColors()

/** The sleep routine counts only with the times that the member wants to keep. */
export const RequireSleepTimeModal = () => (
  <AppSheet
    Image={<DailySleepPicture />}
    title="목표 시간 설정이 필요해요"
    content="목표 기상/취침 시간을 설정하고 10 크레딧 받아가세요"
    buttons={[
      {
        TextComponent: (
          <View style={styles.label}>
            <H1 style={styles.labelText}>{'목표 설정하고 '}</H1>
            <CreditSymbol color={grey.white} size={16} style={styles.coin} />
            <H1 style={styles.labelText}>10 받기</H1>
          </View>
        ),
        onPress: () => appNavigation.navigate('HomeDailyContentScreen', { page: 'SLEEP' }),
      },
      later,
    ]}
  />
)

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  labelText: {
    ...font.semibold,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(20),
    color: grey.white,
  },
  coin: { marginRight: moderateScale(2) },
})
