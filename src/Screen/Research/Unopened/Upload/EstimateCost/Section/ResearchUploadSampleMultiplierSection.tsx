/*
 * Heads the cost estimate and shows one of two things below the heading. With advanced targeting
 * on, the member gets sample choices, whose multiplier goes to the upload screen's store, where
 * the estimate can pick it up. Without it, there is only a caution that the cost may still change.
 * The choice is kept in the store and not in a component, so it doesn't depend on the samples
 * staying on screen.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadioButton } from '@/Component/Choice'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { DividerComponent, ResearchInputHeader } from '@/Segment/ResearchForm'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { noSampleMultiplier, useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'
import { useReading } from '@/Store/useReading'

export const ResearchUploadSampleMultiplierSection = () => {
  // This flag only swaps what is drawn. Turning it off here doesn't reset a sample that was chosen
  // before.
  const isTargeted = useResearchUploadScreenStore(state => state.researchUploadInput.useAdvancedTargeting)
  return (
    <View style={styles.section}>
      <DividerComponent />
      <SectionContainer style={styles.content}>
        <ResearchInputHeader text="예상 등록 비용" />
        {isTargeted ? (
          <Samples />
        ) : (
          <Text lineBreakStrategyIOS="hangul-word" style={styles.caution}>
            검수 후 소요 시간과 맞춤 조건에 따라 등록 비용에 변동이 있을 수 있습니다.
          </Text>
        )}
      </SectionContainer>
    </View>
  )
}

/** How much rarer participants cost. The choice only changes the shown estimate. */
const Samples = () => {
  const pro = useReading(() => getResearchUploadMethodText('PAYMENT'))
  const basic = useReading(() => getResearchUploadMethodText('PAYMENT_PUBLISH'))
  const samples = useDynamicResearchConstant(state => state.multiplierSamples)
  // Only the content of the chosen sample is read, as samples are told apart by it. It also serves
  // as the key of the radio buttons, so two samples must not share the same content.
  const chosen = useResearchUploadScreenStore(state => state.sampleMultiplier.content)
  const setSample = useResearchUploadScreenStore(state => state.setSampleMultiplier)
  // Each sentence is its own key in the list below, so no two may be equal. The last one breaks
  // its line by hand and indents the rest with 14 spaces.
  const facts = [
    '톨바네에서는 데이터 수집 대상의 발현율에 따라 가격을 차등 책정하고 있습니다.',
    '아래의 예시 발현율을 통해 좀 더 정확한 예상 비용을 확인해보세요.',
    `${pro} 상품의 가격이 부담스러우시다면, ${basic}\n${' '.repeat(14)}상품도 사용해 보세요.`,
  ]
  // Pressing the chosen sample again clears it: with "A" chosen, a press on "A" stores
  // noSampleMultiplier, while a press on "B" stores the whole sample "B", multiplier included.
  return (
    <View style={styles.box}>
      <Text style={styles.question}>특수한 참여자를 찾고 계신가요?</Text>
      {facts.map(fact => (
        <Text key={fact} lineBreakStrategyIOS="hangul-word" style={styles.text}>
          {`• ${fact}`}
        </Text>
      ))}
      <View role="radiogroup" style={styles.samples}>
        {samples.map(sample => (
          <RadioButton
            key={sample.content}
            text={sample.content}
            selected={sample.content === chosen}
            skipBottomMargin
            onPress={() => setSample(sample.content === chosen ? noSampleMultiplier : sample)}
          />
        ))}
      </View>
      <Text style={[styles.text, styles.note]}>* 위 정보들은 예시이며 변동될 수 있습니다.</Text>
    </View>
  )
}

const { grey, blue, red } = themeColors()
/**
 * A plain object, so that it can be spread into two of the styles below, which differ only in
 * their colour.
 */
const text = { ...font.regular, fontSize: moderateScale(12), lineHeight: moderateScale(18) }
const styles = StyleSheet.create({
  section: { gap: moderateScale(24) },
  content: { gap: moderateScale(12) },
  caution: { ...text, color: red.warning },
  box: {
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: grey.inactive,
  },
  question: { ...font.bold, fontSize: moderateScale(14), color: grey.black },
  text: { ...text, color: grey.main },
  samples: { gap: moderateScale(10), marginVertical: moderateScale(8) },
  note: { color: blue.text },
})
