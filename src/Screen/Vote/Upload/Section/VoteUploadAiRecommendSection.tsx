/*
 * Offers the AI suggestion and tells how it stands, all from the upload store. A press goes
 * through the login check to takeSuggestion, which sets the loading flag that this section then
 * shows.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { isDraftComplete, takeSuggestion } from '../suggestion'
import { useVoteUploadStore } from '../voteUploadStore'

const ANALYSING = 'AI가 분석 중...'

export const VoteUploadAiRecommendSection = () => {
  const aiLoading = useVoteUploadStore(state => state.aiLoading)
  const suggested = useVoteUploadStore(state => state.useAISuggestedCategory)
  const uploading = useVoteUploadStore(state => state.uploading)
  // The selector gives a boolean, so typing renders this section again only when the draft turns
  // complete or incomplete.
  const complete = useVoteUploadStore(state => isDraftComplete(state.voteUploadInput, state.options))

  const askForSuggestion = () => {
    if (useAppStore.getState().checkLoginAndShowModal('VOTE_UPLOAD')) takeSuggestion()
  }

  // The order decides: loading comes before a finished suggestion, and that before completeness. A
  // draft that the suggestion has just filled is both suggested and complete, and shows the
  // finished heading.
  const getHeading = () => {
    if (aiLoading) return ANALYSING
    if (suggested) return 'AI 추천 완료!'
    return complete ? '모든 내용이 작성되었어요' : '나머지 내용은 AI에게 맡기세요!'
  }

  return (
    <SectionContainer style={styles.section}>
      <View style={styles.box}>
        <H2 style={styles.heading}>{getHeading()}</H2>
        <RadiusButtonNew
          color="PURPLE"
          text="AI 추천 받기"
          loading={aiLoading}
          loadingText={ANALYSING}
          disabled={complete || uploading}
          onPress={askForSuggestion}
        />
      </View>
    </SectionContainer>
  )
}

const { purple } = themeColors()
const styles = StyleSheet.create({
  section: { marginTop: moderateScale(20) },
  box: {
    gap: moderateScale(12),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: purple.mild,
  },
  heading: { ...font.bold, color: purple.text, textAlign: 'center' },
})
