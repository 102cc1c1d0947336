/*
 * Tells that the server couldn't be reached, and lists the steps to the page where the
 * participation can be found again. The button opens that page at once, so the steps describe the
 * way there for a later visit.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { ResultCard, ResultText, ResultTitle, Strong } from './ResultCard'

/**
 * Each line is also its React key below, so no two may be the same.
 */
const guide = [
  '마이 페이지로 이동해 주세요',
  "'프로젝트' 버튼을 길게 눌러주세요",
  "'비정상 종료 프로젝트 참여 정보' 페이지가 나타납니다",
  '해당 목록에서 프로젝트 정보를 터치해주세요',
]

export const ResearchParticipateServerErrorModal = () => {
  // `replace` puts the new page where the participation screen was, so going back from it doesn't
  // lead into the form again.
  const { replace } = useAppNavigation()
  return (
    <ResultCard>
      <ResultTitle>앗!</ResultTitle>
      <ResultText>
        <Strong>서버 연결에 실패</Strong>했어요 😥
      </ResultText>
      <H4 style={styles.safe}>(걱정마세요, 크레딧은 안전해요!)</H4>
      <View style={styles.guide}>
        {guide.map(line => (
          <View key={line} style={styles.step}>
            <H3 style={styles.line}>•</H3>
            <H3 lineBreakStrategyIOS="hangul-word" style={[styles.line, styles.words]}>
              {line}
            </H3>
          </View>
        ))}
      </View>
      <RadiusButtonNew text="확인" onPress={() => replace('MypageErroredParticipationScreen')} />
    </ResultCard>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  safe: { color: blue.main },
  guide: { alignSelf: 'stretch', gap: moderateScale(6), marginVertical: moderateScale(8) },
  step: { flexDirection: 'row', gap: moderateScale(6) },
  words: { flex: 1 },
  line: { lineHeight: moderateScale(19), color: grey.main },
})
