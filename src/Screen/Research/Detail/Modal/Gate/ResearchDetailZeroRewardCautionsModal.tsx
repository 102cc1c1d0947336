/*
 * Warns that a free project pays no credit and wasn't inspected. Confirming leads on in one of two
 * ways: the modal closes if the project has no question for the viewer, otherwise the same modal
 * changes its type to `ASK_PROPERTY` after a short wait.
 */
import { StyleSheet, Text } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import {
  hasQuestionFor,
  rememberOpening,
  useResearchDetailScreenStore,
} from '@/Store/Research/researchDetailScreenStore'

const paragraphs = [
  '본 프로젝트는 검수 과정 없이 등록된 무료 프로젝트로, 참여 시 크레딧 보상이 지급되지 않습니다.',
  '또한, 경품 추첨 등을 위해 자발적으로 입력 및 제공하는 개인정보에 대해서는 회원님 스스로 관리에 주의하셔야 되는 점 안내드립니다.',
]

/** A hasty second press must not choose an answer to what comes next. */
const TIME_OF_DOUBLE_PRESS = 300

/** The caution stands in the place of the project's question, which comes next. */
const goOn = () => {
  const { researchDetail, changeResearchDetailModalType, setResearchDetailModalVisible } =
    useResearchDetailScreenStore.getState()
  // With nothing to ask, no button comes up under the finger, so this closes without the wait.
  if (!hasQuestionFor(researchDetail)) return setResearchDetailModalVisible(false)
  // Taken before the wait and asked after it: if this opening is over by then, the question must
  // not appear in whatever is shown instead.
  const isStillOpen = rememberOpening()
  // A second press 120 ms after the first still lands on this caution, because the question comes
  // no sooner than 300 ms.
  setTimeout(() => isStillOpen() && changeResearchDetailModalType('ASK_PROPERTY'), TIME_OF_DOUBLE_PRESS)
}

export const ResearchDetailZeroRewardCautionsModal = () => (
  <ModalContentContainer style={styles.card}>
    <Text role="heading" style={styles.title}>
      참여 전에 꼭 확인해주세요!
    </Text>
    {paragraphs.map(text => (
      <Text key={text} lineBreakStrategyIOS="hangul-word" style={styles.text}>
        {text}
      </Text>
    ))}
    <RadiusButtonNew text="확인했습니다" onPress={goOn} />
  </ModalContentContainer>
)

/**
 * Read once when the module loads, not at each render.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { gap: moderateScale(12), paddingTop: moderateScale(28), paddingBottom: moderateScale(20) },
  title: { ...font.bold, fontSize: moderateScale(16), color: grey.deep, textAlign: 'center' },
  text: { ...font.medium, fontSize: moderateScale(13), lineHeight: moderateScale(21), color: grey.main },
})
