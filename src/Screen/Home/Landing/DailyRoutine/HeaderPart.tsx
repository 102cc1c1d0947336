/*
 * Draws the routine's title line, with a badge for the running streak and a button that opens the
 * routine's settings. The streak is read from the accomplishment state, while `needToSetting`
 * comes from the section above, which uses the same flag to choose between the setup and the
 * calendar.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useReading } from '@/Store/useReading'
import { HomeLandingIconTitle } from '../HomeLandingIconTitle'
import { getAccomplishmentState } from '../homeLandingToday'
import { CalendarPicture } from '../Resource/titlePictures'
import { RoutineEditIcon } from './RoutineEditIcon'
import { useOpenRoutineSetting } from './useOpenRoutineSetting'

const { purple } = themeColors()

/**
 * While `needToSetting` is true there is no routine to edit, so the pencil's button is left out
 * and `RoutineSetupPart` stands further down in the section.
 */
export const HeaderPart = ({ needToSetting }: { needToSetting: boolean }) => {
  const openRoutineSetting = useOpenRoutineSetting()
  // The badge starts at a streak of 1; at 0 it is not drawn at all.
  const consecutiveDays = useReading(() => getAccomplishmentState().consecutiveDays)
  return (
    <SectionContainer style={styles.row}>
      <View style={styles.title}>
        <HomeLandingIconTitle Icon={<CalendarPicture />} title="오늘의 루틴" />
        {consecutiveDays > 0 && (
          <View style={styles.badge}>
            <H3 style={styles.badgeText}>{`${consecutiveDays}일 연속 참여🔥`}</H3>
          </View>
        )}
      </View>
      {!needToSetting && (
        <TouchableOpacity
          role="button"
          aria-label="루틴 수정하기"
          onPress={openRoutineSetting}
          style={styles.edit}
        >
          <RoutineEditIcon />
        </TouchableOpacity>
      )}
    </SectionContainer>
  )
}

/**
 * The title may shrink and wrap, which keeps a long badge from pushing the 44 wide button out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginBottom: 16,
  },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1, gap: 6 },
  badge: {
    paddingVertical: moderateScale(4),
    paddingHorizontal: moderateScale(8),
    borderRadius: 100,
    backgroundColor: '#F5F4FF',
  },
  badgeText: { ...font.semibold, color: purple.main },
  edit: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginRight: -8 },
})
