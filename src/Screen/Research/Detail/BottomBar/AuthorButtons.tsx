/*
 * Draws the author's side of the bottom bar. getAuthorButtons turns the open project and the state
 * of its bill into an ordered list, and the buttons table turns each string in it into a
 * component. An object in the list carries its own text and becomes a disabled button. The
 * components get no props from the list: they take what they need from stores and hooks, in part
 * only at the press.
 */
import type { ComponentType } from 'react'
import { BottomButton } from '@/Component/Button'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import {
  type ResearchDetailModalType,
  useResearchDetailScreenStore,
} from '@/Store/Research/researchDetailScreenStore'
import { useAuthorWays } from '../useAuthorWays'
import { barShare } from './barShare'
import { type AuthorButton, getAuthorButtons } from './bottomBarRules'
import { UnavailableButton } from './UnavailableButton'

export const AuthorButtons = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  const isBillConfirmed = useResearchDetailScreenStore(state => state.researchRecentBillConfirmed)

  // The order of the list is the order on screen. WITHDRAW_CONFIRM and PAY, for example, share the
  // bar 3 to 5.
  return getAuthorButtons(research, isBillConfirmed).map(button => {
    // One fixed key is enough, since the rules give at most one such object. Past this line the
    // type is a plain string, which the table below needs.
    if (typeof button === 'object') return <UnavailableButton key="unavailable" text={button.unavailable} />
    const Button = buttons[button]
    return <Button key={button} />
  })
}

/**
 * For press handlers: reads the project as it is at that moment, without subscribing the button to
 * it.
 */
const getResearch = () => useResearchDetailScreenStore.getState().researchDetail
const showModal = (type: ResearchDetailModalType) =>
  useResearchDetailScreenStore.getState().showResearchDetailModal(type)

const RequestInspectionButton = () => {
  // Whatever inProgress holds other than false, the button shows as loading.
  const { inProgress, requestInspection } = useResearchDetailAuthorStore()
  return (
    <BottomButton
      flex={barShare.second}
      color="GREY"
      text="등록 요청"
      loading={inProgress !== false}
      onPress={requestInspection}
    />
  )
}

const EditButton = () => {
  const navigation = useAppNavigation()
  const onPress = () => {
    makeFirebaseLogEvent(PROJECT_LOGS.detail.start_edit)
    navigation.navigate('ResearchEditScreen', { research: getResearch() })
  }
  return <BottomButton flex={barShare.main} text="수정하기" onPress={onPress} />
}

/** Takes the approval back: only then can the project be edited. */
const WithdrawConfirmButton = () => {
  // Has the same label as EditButton but opens no screen. Once confirmed is false, the rules list
  // EDIT in its place.
  const { inProgress, rejectResearchConfirm } = useResearchDetailAuthorStore()
  return (
    <BottomButton
      flex={barShare.second}
      color="GREY"
      text="수정하기"
      loading={inProgress !== false}
      onPress={rejectResearchConfirm}
    />
  )
}

const PayButton = () => (
  <BottomButton flex={barShare.main} text="결제하기" onPress={useAuthorWays().goToPayment} />
)

const CloseButton = () => (
  <BottomButton flex={barShare.second} color="GREY" text="마감하기" onPress={() => showModal('CLOSE')} />
)

const PullupButton = () => (
  <BottomButton flex={barShare.main} text="끌올하기" onPress={() => showModal('PULLUP')} />
)

/**
 * Two entries of the table lead here: REGISTER_AGAIN keeps the default text,
 * CHANGE_METHOD_AND_EXTEND brings its own.
 */
const ExtendButton = ({ text = '재등록하기' }: { text?: string }) => (
  <BottomButton flex={barShare.main} text={text} onPress={useAuthorWays().goToExtend} />
)

/**
 * Opens the same screen as EditButton, but under a text from the constants store and without
 * logging start_edit.
 */
const ChangeToPaymentButton = () => {
  const navigation = useAppNavigation()
  const text = useDynamicResearchConstant(state => state.INDUCE_ZERO_REWARD_TO_PAYMENT_TEXT)
  const onPress = () => navigation.navigate('ResearchEditScreen', { research: getResearch() })
  return <BottomButton flex={barShare.main} text={text} onPress={onPress} />
}

/**
 * The Record must be complete: a new string in AuthorButton without a component here fails to
 * compile.
 */
const buttons: Record<Extract<AuthorButton, string>, ComponentType> = {
  REQUEST_INSPECTION: RequestInspectionButton,
  EDIT: EditButton,
  WITHDRAW_CONFIRM: WithdrawConfirmButton,
  PAY: PayButton,
  CLOSE: CloseButton,
  PULLUP: PullupButton,
  REGISTER_AGAIN: ExtendButton,
  // Made once, with the module. Created during a render it would be a new component type each
  // time, and React would remount the button.
  CHANGE_METHOD_AND_EXTEND: () => <ExtendButton text="등록 방식 변경 및 연장하기" />,
  CHANGE_TO_PAYMENT: ChangeToPaymentButton,
}
