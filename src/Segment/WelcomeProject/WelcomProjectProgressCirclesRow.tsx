/*
 * Draws the series of welcome projects as a row of circles. The list comes from the research
 * constants and today's project from useTodayWelcomeProject. Both are reduced to order numbers,
 * which getProgressCircleState compares, and the state it returns picks a look from the table.
 */
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { SmallCrownPicture } from '@/Resource/CrownPicture'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getWelcomeProjectOrder } from '@/Store/Research/welcomeProject'
import { getProgressCircleState, type ProgressCircleState } from './progressCircle'
import { useTodayWelcomeProject } from './useTodayWelcomeProject'

const { grey, purple } = themeColors()
/**
 * The flex numbers share out the width that the gaps leave, and the height follows because the
 * aspect ratio is 1. Among three circles, today's takes 6 of 16 parts and the other two take 5
 * each. The Record type demands a look for each state.
 */
const looks: Record<ProgressCircleState, { circle: ViewStyle; credit: TextStyle }> = {
  PASSED: { circle: { flex: 5, backgroundColor: '#F3F6FB' }, credit: { color: grey.mild } },
  FOCUSED: {
    circle: { flex: 6, borderWidth: moderateScale(4), borderColor: purple.main, backgroundColor: '#F5F4FF' },
    credit: { ...font.bold, fontSize: moderateScale(17), color: purple.main },
  },
  NOT_REACHED_MAX: {
    circle: { flex: 5, backgroundColor: '#F3F6FB' },
    credit: { ...font.bold, color: purple.main },
  },
  NOT_REACHED: { circle: { flex: 5, backgroundColor: grey.white }, credit: { color: grey.mild } },
}

/** One circle for each welcome project: the days passed, today and the days to come. */
export const WelcomProjectProgressCirclesRow = () => {
  const projects = useDynamicResearchConstant(state => state.WELCOME_PROJECT_INFOS)
  const { projectInfo } = useTodayWelcomeProject()
  // 0 lies below a series that counts from 1, so without a project today no circle is passed or
  // focused.
  const today = projectInfo ? getWelcomeProjectOrder(projectInfo) : 0
  // The length stands for the last order, which holds as long as the orders run from 1 without
  // gaps or repeats.
  const lastDay = projects.length
  return (
    <View style={styles.row}>
      {projects.map(project => {
        // The order is also the React key and must be unique in the list. The crown depends on the
        // order alone, so the last circle wears it whether that day is still to come or is today.
        const order = getWelcomeProjectOrder(project)
        const state = getProgressCircleState({ order }, { today, lastDay })
        return (
          <View key={order} style={[styles.circle, looks[state].circle]}>
            {state === 'PASSED' && <CheckSymbol size={12} color="#AAB2C1" />}
            {order === lastDay && (
              <View style={styles.crown}>
                <SmallCrownPicture />
              </View>
            )}
            <Text style={[styles.credit, looks[state].credit]}>{project.credit ?? 0}</Text>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(5),
    marginBottom: moderateScale(20),
  },
  circle: { alignItems: 'center', justifyContent: 'center', aspectRatio: 1, borderRadius: 100 },
  crown: { width: '35%', aspectRatio: 4 / 3 },
  credit: { ...font.semibold, fontSize: moderateScale(13) },
})
