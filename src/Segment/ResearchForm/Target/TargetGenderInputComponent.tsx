/*
 * Lets the form limit participants to one gender. The switch sets `useGenderScreening`, and while
 * it is on two radio buttons write `targetGenders`. Switching it off hides the buttons but keeps
 * the chosen gender in `input`.
 */
import { View } from 'react-native'
import { RadioButton } from '@/Component/Choice'
import { genderToName } from '@/Helper/targetText'
import type { Gender } from '@/Model/enumerations'
import type { FormProps, InputProps } from '../formProps'
import { SwitchHeader } from '../ResearchInputHeader'
import { targetStyles } from './targetStyles'

interface Props extends FormProps, InputProps {
  title: string
}

/**
 * Also the order in which the buttons stand.
 */
const genders: Gender[] = ['MALE', 'FEMALE']

export const TargetGenderInputComponent = ({ title, input, setInput, style }: Props) => {
  // `targetGenders` is a list, but a tap replaces it with a single entry, so choosing here never
  // leaves two. While it is empty, no button is selected and the box keeps its unchosen
  // background.
  const { useGenderScreening, targetGenders } = input
  return (
    <View style={style}>
      <SwitchHeader
        nested
        text={title}
        checked={useGenderScreening}
        onPress={() => setInput({ useGenderScreening: !useGenderScreening })}
      />
      {useGenderScreening && (
        <View
          role="radiogroup"
          style={[targetStyles.choices, targetGenders.length > 0 && targetStyles.chosen]}
        >
          {genders.map(gender => (
            <RadioButton
              key={gender}
              text={genderToName(gender)}
              selected={targetGenders.includes(gender)}
              textStyle={targetStyles.openText}
              selectedTextStyle={targetStyles.chosenText}
              skipBottomMargin
              onPress={() => setInput({ targetGenders: [gender] })}
            />
          ))}
        </View>
      )}
    </View>
  )
}
