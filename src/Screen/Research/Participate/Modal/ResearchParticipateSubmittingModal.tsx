/*
 * Shows a spinner while the answers are being sent. It has no button, so the participation must
 * bring the next modal.
 */
import { ActivityIndicator } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { ResultCard, ResultTitle } from './ResultCard'

export const ResearchParticipateSubmittingModal = () => (
  <ResultCard>
    <ActivityIndicator size="large" color={themeColors().blue.main} />
    <ResultTitle>{'서버 반영 중입니다\n잠시만 기다려 주세요.'}</ResultTitle>
  </ResultCard>
)
