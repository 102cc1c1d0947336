/*
 * Shows a one-line question that opens and closes a card of answers. Whether the card is open
 * lives in the component's own state, so a guide starts closed and forgets that state when it is
 * unmounted. The card floats above its surroundings instead of pushing them aside.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { InfoIcon } from '@/Component/Container/InfoIcon'
import { DetailText, H4, SmallText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

/**
 * Read once when the module loads; the styles and the default colour of the guide both depend on
 * it.
 */
const { grey, purple } = themeColors()

const question = '업데이트에 어려움이 있나요?'
/**
 * The texts double as React keys in the card, so no two may be alike.
 */
const answers = [
  '톨바네 앱 삭제 후 재설치',
  '톨바네 앱 삭제 후 Google play 스토어를 강제 종료한 뒤, 재설치',
  '안드로이드) 설정 - 어프리케이션 - Google play 스토어 - 저장공간 - 데이터 삭제 및 캐시 삭제, 강제 종료 후 재시작하여 톨바네 앱 재설치',
]
const lastResort =
  '다른 어려움이 발생한 경우, 카카오톡 채널로 문의해주시기 바랍니다. (카카오톡 ‘톨바네’ 검색)'

/** Help for members whose store doesn't update the app. `color` is that of the line to press. */
export const UpdateGuide = ({ color = purple.deep }: { color?: string }) => {
  const [open, setOpen] = useState(false)
  // The row toggles the card, while a press on the card itself can just close it. The outer View
  // is the parent to which the card's absolute position refers.
  return (
    <View>
      <Pressable role="button" aria-expanded={open} onPress={() => setOpen(!open)} style={styles.row}>
        <InfoIcon hollow color={color} symbolColor={color} style={styles.icon} />
        <DetailText style={{ color }}>{question}</DetailText>
      </Pressable>
      {open && (
        <Pressable role="button" onPress={() => setOpen(false)} style={styles.card}>
          <View style={styles.title}>
            <InfoIcon color={purple.deep} style={styles.icon} />
            <DetailText style={styles.question}>{question}</DetailText>
          </View>
          {answers.map(answer => (
            <View key={answer} style={styles.answer}>
              <H4 style={[styles.answerText, styles.bullet]}>•</H4>
              <H4 style={[styles.answerText, styles.answerWords]}>{answer}</H4>
            </View>
          ))}
          <SmallText style={styles.lastResort}>* {lastResort}</SmallText>
        </Pressable>
      )}
    </View>
  )
}

/**
 * The card keeps to the right edge, 40 up from the bottom of the outer View, so it takes no room
 * in the layout and opens upwards. The words of an answer may shrink and the bullet may not, which
 * makes a long answer wrap beside its bullet.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    paddingVertical: moderateScale(12),
  },
  icon: { marginRight: moderateScale(4) },
  question: { color: purple.deep },
  card: {
    position: 'absolute',
    right: 0,
    bottom: 40,
    width: '80%',
    padding: moderateScale(16),
    borderRadius: 8,
    backgroundColor: purple.mild,
  },
  title: { flexDirection: 'row', alignItems: 'center', marginBottom: moderateScale(16) },
  answer: { flexDirection: 'row', marginBottom: moderateScale(4) },
  answerText: { lineHeight: moderateScale(16), color: grey.icon },
  bullet: { flexShrink: 0, marginRight: moderateScale(4) },
  answerWords: { flexShrink: 1 },
  lastResort: { marginTop: moderateScale(12), color: grey.mild },
})
