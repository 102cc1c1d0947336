/*
 * Asks how much data a project needs and shows hints that depend on the number and the upload
 * method. The number is held by the form around it; for free projects this input locks the field
 * and writes a fixed goal into the form by an effect.
 */
import { useEffect, useEffectEvent } from 'react'
import { Text, View } from 'react-native'
import { TextInputSubText } from '@/Component/Text'
import type { UploadMethod } from '@/Model/enumerations'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'
import { getGoalHints } from './goalHints'
import { NumberField } from './NumberField'

interface Props extends InputProps {
  goalParticipants: number
  setGoalParticipants: (goal: number) => void
  uploadMethod?: UploadMethod
  /**
   * Only shapes the hints. A smaller number, such as 5 against the default of 10, still reaches
   * `setGoalParticipants`.
   */
  minGoalParticipants?: number
  /** A coupon's ceiling, which the form around it enforces. */
  maxGoalParticipants?: number
}

const FREE_GOAL = 100

export const ResearchGoalParticipantsInput = ({
  goalParticipants,
  setGoalParticipants,
  uploadMethod,
  minGoalParticipants = 10,
  maxGoalParticipants,
  style,
}: Props) => {
  const isFree = uploadMethod === 'ZERO_REWARD'
  // Runs after the first render too, so a free project opened with a goal of 30 is set to 100. As
  // an effect event it sees the latest setter without making it a reason to run again.
  const fixFreeGoal = useEffectEvent(() => {
    if (isFree) setGoalParticipants(FREE_GOAL)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another method or coupon is the reason to ask again
  useEffect(() => fixFreeGoal(), [uploadMethod, maxGoalParticipants])

  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render, whatever the method.
  if (uploadMethod === 'PARTNER_EXCLUSIVE') return null
  return (
    <View style={style}>
      <ResearchInputHeader text="필요한 데이터 수" required />
      <View style={fieldStyles.row}>
        <NumberField
          label="필요한 데이터 수"
          value={goalParticipants}
          setValue={setGoalParticipants}
          maxLength={4}
          active={goalParticipants > 0}
          editable={!isFree}
        />
        <Text style={fieldStyles.unit}>건</Text>
      </View>
      {getGoalHints(goalParticipants, minGoalParticipants, uploadMethod).map(({ text, color }) => (
        <TextInputSubText key={text} visible color={color} text={text} style={fieldStyles.hint} />
      ))}
    </View>
  )
}
