/*
 * Shows three wheels side by side for the half of the day, the hour and the minute. It keeps no
 * state: each wheel shows the value from the props and reports a choice through the matching
 * setter, and turning the three into one minute of the day is left to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { WHEEL_ITEM_HEIGHT, Wheel } from '@/Component/Wheel/Wheel'
import { moderateScale } from '@/Helper/scale'
import { digitStandizer } from '@/Helper/text'

interface Props {
  beforeNoonInput: boolean
  setBeforeNoonInput: (beforeNoon: boolean) => void
  /** 1 to 12. */
  hourInput: number
  setHourInput: (hour: number) => void
  minuteInput: number
  setMinuteInput: (minute: number) => void
}

/**
 * The values are booleans, true before noon, so they match beforeNoonInput without conversion.
 */
const noons = [
  { label: '오전', value: true },
  { label: '오후', value: false },
]
/**
 * Runs from 1 to 12, as on a clock face: 12 with the morning half is midnight, with the other half
 * noon.
 */
const hours = Array.from({ length: 12 }, (_, hour) => ({ label: `${hour + 1}`, value: hour + 1 }))
const minutes = Array.from({ length: 60 }, (_, minute) => ({ label: digitStandizer(minute), value: minute }))

export const SleepTimePicker = (props: Props) => (
  <View style={styles.row}>
    <View style={styles.band} />
    <Wheel
      name="오전 오후"
      items={noons}
      selected={props.beforeNoonInput}
      onSelect={props.setBeforeNoonInput}
    />
    <Wheel name="시" items={hours} selected={props.hourInput} onSelect={props.setHourInput} />
    <H1 aria-hidden style={styles.colon}>
      :
    </H1>
    <Wheel name="분" items={minutes} selected={props.minuteInput} onSelect={props.setMinuteInput} />
  </View>
)

/**
 * The band is placed absolutely, one item height from the top and one item high, so it takes no
 * room in the row. It is rendered before the wheels and therefore lies behind them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  band: {
    position: 'absolute',
    top: WHEEL_ITEM_HEIGHT,
    width: '100%',
    height: WHEEL_ITEM_HEIGHT,
    borderRadius: 10,
    backgroundColor: themeColors().purple.mild,
  },
  colon: { fontSize: moderateScale(18), color: themeColors().purple.text },
})
