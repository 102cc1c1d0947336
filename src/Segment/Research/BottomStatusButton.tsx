/*
 * Turns a project's standing into the status box at the bottom of its card. `getResearchStatus`
 * picks one status, and tables keyed by it supply the text, the symbol and the action; a status
 * that a table lacks goes without that part. The two waiting statuses branch off to a component of
 * their own, which switches the alert through the research store.
 */
import type { ReactElement } from 'react'
import { CircleCheckBox } from '@/Component/Choice'
import { BellSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import type { Research } from '@/Model/research'
import type { AppNavigation } from '@/Navigation/navigation'
import { StopSignPicture } from '@/Resource/StopSignPicture'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchStore } from '@/Store/Research/researchStore'
import type { ResearchStanding } from './researchStanding'
import { getResearchProgress, getResearchStatus, type ResearchStatus } from './researchStatus'
import { StatusBox } from './StatusBox'

interface Props {
  research: Research
  standing: ResearchStanding
  navigation: AppNavigation
  onPressGoToResearchDetail: () => void
  /**
   * Without it, `NEED_PAYMENT` still shows its text but gets no action.
   */
  onPressPayForUpload?: () => void
  /**
   * Serves `REGISTER_AGAIN` and `COLLECT_MORE`, and also `INDUCE_PAYMENT` once the project is
   * closed.
   */
  onPressExtend?: () => void
}

/**
 * Only the fixed texts. Those that come from the store or from the project are added while
 * drawing, and a status found in neither place gets an empty text.
 */
const texts: Partial<Record<ResearchStatus, string>> = {
  ON_INSPECTION: '검수 중',
  NEED_MODIFICATION: '수정이 필요해요',
  NEED_PAYMENT: '결제하기',
  REGISTER_AGAIN: '재등록하기',
  CLOSED: '마감되었습니다',
  PARTICIPATED: '참여 완료',
  INVALID_PARTICIPATION: '유효하지 않은 참여',
  NEED_CERTIFICATION: '본인 인증 후 참여할 수 있어요!',
  COLLECTING: '데이터 수집 중',
  COLLECT_MORE: '추가 수집하기',
  NEED_LOGIN: '로그인하고 참여하기',
  NOT_ELIGIBLE: '참여 대상이 아닙니다',
}

/**
 * Made once and shared by all cards, so nothing in here may depend on a single project.
 */
const symbols: Partial<Record<ResearchStatus, ReactElement>> = {
  PARTICIPATED: <CircleCheckBox active />,
  INVALID_PARTICIPATION: <CircleCheckBox active />,
  NOT_ELIGIBLE: <StopSignPicture size={moderateScale(20)} />,
}

/** Where a project stands for its viewer, and what they can do about it. */
export const BottomStatusButton = ({
  research,
  standing,
  navigation,
  onPressGoToResearchDetail,
  onPressPayForUpload,
  onPressExtend,
}: Props) => {
  // Stands before the early returns, because hooks have to run in the same order at each drawing.
  const inducingText = useDynamicResearchConstant(state => state.INDUCE_ZERO_REWARD_TO_PAYMENT_TEXT)
  const status = getResearchStatus(research, standing)
  if (!status) return null
  // The key gives each project a fresh button, so the busy state of one can't pass to another when
  // the card is reused.
  if (status === 'WAITING' || status === 'CAN_WAIT')
    return <WaitingButton key={research._id} researchId={research._id} status={status} />

  // As on the project's own screen.
  const changeToPayment = () => navigation.navigate('ResearchEditScreen', { research })
  // `INDUCE_PAYMENT` has two ways: a closed project is extended, an open one goes to the edit
  // screen. For a status not listed, such as `PARTICIPATED`, `onPress` is undefined.
  const actions: Partial<Record<ResearchStatus, () => void>> = {
    INDUCE_PAYMENT: standing.closed ? onPressExtend : changeToPayment,
    NEED_MODIFICATION: onPressGoToResearchDetail,
    NEED_PAYMENT: onPressPayForUpload,
    REGISTER_AGAIN: onPressExtend,
    COLLECT_MORE: onPressExtend,
  }
  const ownTexts = { ...texts, INDUCE_PAYMENT: inducingText, OTHER_ACTION: research.CTAButton?.text }
  return (
    <StatusBox
      status={status}
      progress={getResearchProgress(research)}
      text={ownTexts[status] ?? ''}
      Symbol={symbols[status]}
      onPress={actions[status]}
    />
  )
}

interface WaitingProps {
  researchId: string
  status: 'WAITING' | 'CAN_WAIT'
}

/** Asks to be told when a full project recruits again, or takes that back. */
const WaitingButton = ({ researchId, status }: WaitingProps) => {
  const [, run] = useBusy()
  // Comes from the parent's status, so the bell and the text change only when a new status is
  // passed in.
  const isWaiting = status === 'WAITING'
  const toggleWaitingResearch = () => {
    // Taken from the store at the moment of the press, so the button needn't subscribe to it.
    const { cancelWaitingResearch, startWaitingResearch } = useResearchStore.getState()
    run(() => (isWaiting ? cancelWaitingResearch : startWaitingResearch)(researchId))
  }
  return (
    <StatusBox
      status={status}
      text={isWaiting ? '알림 신청되었습니다' : '재모집 알림 받기'}
      Symbol={<BellSymbol size={moderateScale(18)} fill={isWaiting} color={themeColors().blue.text} />}
      onPress={toggleWaitingResearch}
    />
  )
}
