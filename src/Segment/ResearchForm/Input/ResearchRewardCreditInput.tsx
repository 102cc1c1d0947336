/*
 * Asks for the credits that each participant gets and names the recommended rate per minute. The
 * amount is held by the form around it and passes through `NumberField`, which limits it to six
 * characters, so to 999999 at most. `active` is fixed to true, so the field keeps its active look
 * even at 0, when it appears empty.
 */
import { View } from 'react-native'
import { CreditSymbol } from '@/Component/Symbol'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'
import { NumberField } from './NumberField'

interface Props extends InputProps {
  credit: number
  setCredit: (credit: number) => void
  /** Minutes. */
  estimatedTime?: number
}

/** What each participant receives. The form around it enforces the least. */
export const ResearchRewardCreditInput = ({ credit, setCredit, estimatedTime = 1, style }: Props) => {
  // Read from the store and put into the hint as it is, so the text follows the constant: a rate
  // of 50 reads as 50 credits for each minute.
  const creditPerMinute = useDynamicResearchConstant(state => state.ONE_MINUTE_MINIMUM_MANUAL_CREDIT)
  return (
    <View style={style}>
      <ResearchInputHeader text="참여 시 보상" />
      <View style={fieldStyles.row}>
        <CreditSymbol size={moderateScale(24)} color={themeColors().blue.main} />
        <NumberField label="참여 시 보상" value={credit} setValue={setCredit} maxLength={6} active />
      </View>
      {credit >= creditPerMinute * estimatedTime && (
        <TextInputSubText
          visible
          color="BLUE"
          text={`원활한 데이터 수집을 위해 1분당 ${creditPerMinute} 크레딧을 권장합니다.`}
          style={fieldStyles.hint}
        />
      )}
    </View>
  )
}
