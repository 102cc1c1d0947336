/*
 * Shows the deadline as a button and lets the user move it with a date and time picker. A press
 * computes the bounds and stores them, which mounts the picker; closing it clears them again. A
 * picked time is brought within those bounds before it reaches `setDeadline`. The deadline itself
 * belongs to the form around this input, while the hint and the look of a passed deadline are
 * derived from it on each render.
 */
import { useState } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { DateTimePicker } from '@/Device/DateTimePicker'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToYYYYMMDDHHMM } from '@/Helper/timeText'
import type { UploadMethod } from '@/Model/enumerations'
import { font } from '@/Resource/font'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { DeadlineSheet } from './DeadlineSheet'
import { describeDeadline, getDeadlineBounds } from './deadlineRules'
import { fieldStyles } from './fieldStyles'

interface Props extends InputProps {
  uploadMethod?: UploadMethod
  deadline: Date
  setDeadline: (deadline: Date) => void
  /** The earliest deadline to choose; two days from now unless given. */
  minDate?: Date
}

const label = '마감일 및 마감 시간'

export const ResearchDeadlineInput = ({ uploadMethod, deadline, setDeadline, minDate, style }: Props) => {
  // Doubles as the open flag: undefined means that the picker is closed. The bounds are set at the
  // press and not at the first render, so limits counted from the present moment are fresh at each
  // opening.
  const [bounds, setBounds] = useState<{ min: Date; max: Date }>()
  const { hasPassed, hint } = describeDeadline(deadline, uploadMethod)
  const text = convertTimeToYYYYMMDDHHMM(deadline)

  /** Android's dialog for the hour knows no bounds. */
  const pick = ({ min, max }: { min: Date; max: Date }, picked: Date) => {
    // The bounds themselves are allowed. With `min` at 10:00 on the 5th, a pick of 08:00 on that
    // day becomes 10:00.
    if (picked < min) setDeadline(min)
    else setDeadline(picked > max ? max : picked)
  }

  return (
    <View style={style}>
      <ResearchInputHeader text={label} required />
      <TouchableOpacity
        role="button"
        aria-label={`${label} ${text}`}
        activeOpacity={0.8}
        onPress={() => setBounds(getDeadlineBounds(minDate))}
        style={[styles.button, hasPassed && styles.passed]}
      >
        <Text style={styles.text}>{text}</Text>
      </TouchableOpacity>
      <TextInputSubText visible color="BLUE" text={hint} style={fieldStyles.hint} />
      {bounds && (
        <DateTimePicker
          time={deadline}
          {...bounds}
          Frame={DeadlineSheet}
          onPick={picked => pick(bounds, picked)}
          onClose={() => setBounds(undefined)}
        />
      )}
    </View>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    minHeight: moderateScale(44),
    marginTop: moderateScale(10),
    paddingHorizontal: moderateScale(16),
    borderRadius: 10,
    backgroundColor: blue.pastel,
  },
  passed: { backgroundColor: '#EEEEEE' },
  text: {
    ...font.medium,
    fontSize: moderateScale(14),
    fontVariant: ['tabular-nums'],
    color: grey.black,
  },
})
