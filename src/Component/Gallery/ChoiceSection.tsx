/*
 * Shows the controls for choosing, some of them live and some fixed in one state. The radio group,
 * the square pet buttons and the first toggle read their value from state here and write it back
 * when pressed; the check boxes have fixed props and no handler, so they only show their looks.
 */
import { useState } from 'react'
import { themeColors } from '@/Component/Theme/theme'
import {
  CheckBox,
  CircleCheckBox,
  GoldenCircleCheckBox,
  RadioButton,
  RadioButtonGroup,
  Toggle,
} from '../Choice'
import { GallerySection, Samples } from './GallerySection'

const { purple } = themeColors()

/**
 * The last reason is long on purpose of the sample: it shows an option that needs more than one
 * line.
 */
const reasons = [
  '혐오감을 주는 콘텐츠 작성',
  '욕설/비하 발언',
  '같은 내용을 여러 번 올려서 다른 사람이 커뮤니티를 이용하기 어렵게 하는 게시글과 댓글 도배',
]

export const ChoiceSection = () => {
  // One index, handed to the group as a list of one, so a new choice replaces the old.
  const [reason, setReason] = useState(0)
  const [pets, setPets] = useState(['고양이'])
  const [isOn, setOn] = useState(true)
  // Builds a new list each time, since React skips an update that hands it the same array. From
  // ['고양이'], pressing '강아지' gives both, and pressing '고양이' then leaves ['강아지'].
  const toggle = (pet: string) =>
    setPets(pets.includes(pet) ? pets.filter(other => other !== pet) : [...pets, pet])
  return (
    <GallerySection title="Choice">
      <Samples name="RadioButtonGroup">
        <RadioButtonGroup options={reasons} selectedOptionIndexes={[reason]} onPress={setReason} />
      </Samples>
      <Samples name="RadioButton, squareShaped" inRow>
        {['강아지', '고양이', '부엉이'].map(pet => (
          <RadioButton
            key={pet}
            squareShaped
            skipBottomMargin
            text={pet}
            selected={pets.includes(pet)}
            onPress={() => toggle(pet)}
          />
        ))}
        <RadioButton skipBottomMargin showDot={false} text="showDot: false" selected={false} />
      </Samples>
      <Samples name="Toggle" inRow>
        <Toggle label="알림" value={isOn} onChange={setOn} />
        <Toggle label="꺼진 알림" value={false} onChange={() => {}} disabled />
      </Samples>
      <Samples name="CheckBox" inRow>
        <CheckBox checked={false} />
        <CheckBox checked color="BLUE" />
        <CheckBox checked color="PURPLE" />
        <CheckBox checked backgroundColor="#333333" />
      </Samples>
      <Samples name="CircleCheckBox, GoldenCircleCheckBox" inRow>
        <CircleCheckBox active={false} />
        <CircleCheckBox active />
        <CircleCheckBox active size={24} activeColor={purple.main} />
        <CircleCheckBox active size={10} />
        <GoldenCircleCheckBox active={false} size={24} />
        <GoldenCircleCheckBox active size={24} />
        <GoldenCircleCheckBox active size={40} />
      </Samples>
    </GallerySection>
  )
}
