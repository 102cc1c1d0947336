/*
 * Fills the screen with the header, an animal picture and a line of text while the fortune is
 * being fetched.
 */
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import { getZodiacPicture } from './zodiac'

/**
 * The default applies only when year is undefined: 2020 gives (2020 - 4) % 12 + 1 = 1, the first
 * animal's picture.
 */
export const LoadingPage = ({ year = 2020 }: { year?: number }) => (
  <View style={styles.page}>
    <HomeDailyContentHeader credit={10} />
    <View style={styles.middle}>
      <FastImageContainer source={getZodiacPicture(year)} style={styles.picture} />
      <H2 style={styles.text}>오늘의 운세를 가져오고 있어요</H2>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(16) },
  picture: { width: '30%' },
  text: { color: themeColors().grey.main },
})
