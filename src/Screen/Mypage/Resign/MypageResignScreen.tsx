/*
 * Leads a member through agreement, reasons and farewell, with the step in the store choosing the
 * page. Up to the deletion it is an ordinary screen with header and bottom button. Afterwards both
 * go, and each way out, whether button, back key or swipe, ends in a reset to the landing tabs.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { appNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { MypageResignBottomButton } from './MypageResignBottomButton'
import { MypageResignProvider, useMypageResignState } from './mypageResignStore'
import { MypageResignAgreementPage } from './Page/MypageResignAgreementPage'
import { MypageResignReasonPage } from './Page/MypageResignReasonPage'
import { MypageResignSucceedPage } from './Page/MypageResignSucceedPage'
import { ResignModal } from './ResignModal'

/** A member deletes their account. */
export const MypageResignScreen = () => (
  <MypageResignProvider opening={undefined}>
    <Resign />
  </MypageResignProvider>
)

/**
 * Replaces the whole stack, so no screen of the deleted account is left to go back to.
 */
const startAnew = () => appNavigation.reset([{ screen: 'LandingBottomTabNavigator', params: {} }])

/**
 * One page for each value of resignStep. The elements can be made once out here because they read
 * their state from the provider when rendered.
 */
const pages = {
  AGREEMENT: <MypageResignAgreementPage />,
  REASON: <MypageResignReasonPage />,
  SUCCEED: <MypageResignSucceedPage onConfirm={startAnew} />,
}

const Resign = () => {
  const step = useMypageResignState(state => state.resignStep)
  const isDone = step === 'SUCCEED'

  // Before the deletion this returns false and does nothing itself; afterwards it resets and
  // returns true to claim the key.
  useBackKey(() => {
    if (isDone) startAnew()
    return isDone
  })
  // A swipe takes the screen away by itself, and what lies below belongs to nobody any more.
  const onClose = useEffectEvent(() => {
    // The confirm button and the back key have already reset by the time the screen goes, so the
    // top route is checked to avoid a second reset.
    if (isDone && appNavigation.getTopRoute()?.name !== 'LandingBottomTabNavigator') startAnew()
  })
  // The empty list makes the cleanup run at unmount only. As an effect event, onClose still sees
  // the latest isDone, not the false of the first render.
  useEffect(() => () => onClose(), [])

  return (
    <Screen
      fullScreen={isDone}
      ScreenHeader={isDone ? null : <TitleAndCloseIconScreenHeader title="탈퇴하기" />}
      ScreenContent={pages[step]}
      BottomButton={isDone ? null : <MypageResignBottomButton />}
      Modal={<ResignModal />}
      contentContainerStyle={!isDone && styles.content}
    />
  )
}

const styles = StyleSheet.create({ content: { padding: moderateScale(20) } })
