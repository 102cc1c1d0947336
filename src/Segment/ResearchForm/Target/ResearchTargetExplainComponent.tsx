/*
 * Renders a fixed card about how the price depends on how common the wanted participants are: a
 * title, bulleted facts, examples with their rates and a closing note. It takes no props and reads
 * no state. Both lists become rows of a marker beside a text.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Each sentence is also the React key of its row, so no two may be equal.
 */
const facts = [
  '톨바네에서는 데이터 수집 대상의 발현율에 따라 가격을 차등 책정하고 있습니다.',
  '아래의 예시 발현율을 통해 좀 더 정확한 예상 비용을 확인해보세요.',
  'Pro 상품의 가격이 부담스러우시다면, Basic 상품도 사용해보세요.',
]

/**
 * Keys here as well, shown in this order and not sorted by rate. The percentages are mere text:
 * nothing calculates with them.
 */
const examples = [
  '외식 경험이 있는 (발현율 50% 이상)',
  '1인 가구 (발현율 33%)',
  'ChatGPT를 사용한 경험이 있는 (발현율 20%)',
  '강아지를 키우고 있는 반려인 (발현율 30%)',
  '서울에 거주하는 (발현율 10%)',
]

/** Why rare participants cost more. */
export const ResearchTargetExplainComponent = () => (
  <View style={styles.card}>
    <Text style={styles.title}>특수한 참여자를 찾고 계신가요?</Text>
    {facts.map(fact => (
      <View key={fact} style={styles.row}>
        <Text style={styles.text}>•</Text>
        <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, styles.filling]}>
          {fact}
        </Text>
      </View>
    ))}
    <View style={styles.examples}>
      {examples.map(example => (
        <View key={example} style={styles.row}>
          <View style={styles.circle} />
          <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, styles.filling]}>
            {example}
          </Text>
        </View>
      ))}
    </View>
    <Text style={styles.note}>* 위 정보들은 예시이며 변동될 수 있습니다.</Text>
  </View>
)

const { grey, blue } = themeColors()
/**
 * `filling` gives a text the width left beside its marker, so long sentences wrap there; the
 * bullet sign shares `text` but must not grow. The radius of `circle` exceeds half its side, which
 * makes it round.
 */
const styles = StyleSheet.create({
  card: {
    gap: moderateScale(6),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: blue.pastel,
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  title: { marginBottom: moderateScale(4), ...font.bold, fontSize: moderateScale(14), color: grey.black },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  text: { ...font.regular, fontSize: moderateScale(12), lineHeight: moderateScale(18), color: grey.main },
  filling: { flex: 1 },
  examples: { gap: moderateScale(6), marginVertical: moderateScale(8) },
  circle: {
    width: moderateScale(14),
    height: moderateScale(14),
    marginTop: moderateScale(2),
    borderWidth: 1,
    borderColor: grey.unfocused,
    borderRadius: 100,
  },
  note: { ...font.regular, fontSize: moderateScale(11), color: blue.text },
})
