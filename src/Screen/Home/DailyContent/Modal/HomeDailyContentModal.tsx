/*
 * Shows at most one window over the daily content screen, chosen by the modalType in the context.
 * The windows close themselves by setting modalVisible to false there, and one can open another
 * through showModal. The two notification windows share a common offer, and the two picture
 * windows a common viewer.
 */
import { type ReactNode, useEffect } from 'react'
import { RadiusButtonV3 } from '@/Component/Button'
import { BlackBackgroundModal, StandardModal } from '@/Component/Modal'
import { PictureViewer, type ViewerPage } from '@/Component/Vote/PictureViewer'
import { getContentPages, getOptionPage, getOptionPages } from '@/Component/Vote/viewerPages'
import { localNotifications } from '@/Device/localNotifications'
import { permissions } from '@/Device/permissions'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { useAppNavigation } from '@/Navigation/navigation'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { saveActionLog } from '@/Store/eventLogging'
import { type DailyContentModalType, useDailyContentContext } from '../DailyContentScreenProvider'
import { canRecord } from '../nextPage'
import { pageButton } from '../pageParts'

/** The screen's own modal. Each kind brings a window of its own. */
export const HomeDailyContentModal = () => {
  // Both hooks must stay above the early return, since React needs the same hooks in each render.
  const { modalVisible, modalType } = useDailyContentContext()
  const isOnTop = useIsOnTop()
  // While the screen isn't on top the window is only left out of the render. The context keeps its
  // type and visibility, so it comes back when the screen is on top again.
  if (!modalVisible || !modalType || !isOnTop) return null
  // The table stands at the end of the file because it reads the components as it is built. This
  // lookup happens at render, when it is already filled.
  const Modal = modals[modalType]
  return <Modal />
}

/** Leaving now gives up what the day still holds. */
const HomeDailyContentBlockExitModal = () => {
  // The amount in the text follows remainCredit, so a record that arrives while the window is open
  // changes it.
  const { page, minute, remainCredit, nextDailyContent, gotoNextDailyContent, setModalVisible } =
    useDailyContentContext()
  const { goBack } = useAppNavigation()
  const { block_exit } = HOME_DAILYCONTENT_LOGS.modal
  // What was on its way when the member wanted to leave has been recorded: nothing is given up any more.
  useEffect(() => {
    // Without this the window would go on offering 0 credits.
    if (remainCredit === 0) setModalVisible(false)
  }, [remainCredit, setModalVisible])

  return (
    <StandardModal
      setModalVisible={setModalVisible}
      options={{ buttonVertical: true }}
      header="오늘이 지나면 받을 수 없어요!"
      title={`${remainCredit}크레딧을 더 받을 수 있어요`}
      Buttons={[
        <RadiusButtonV3
          key="return"
          color="PURPLE"
          text={`${remainCredit}크레딧 바로 받기`}
          onPress={() => {
            saveActionLog(block_exit.return)
            setModalVisible(false)
            // Moves on only if there is a next content and canRecord refuses the current page at
            // this minute. Otherwise closing the window is all that happens and the member stays
            // on the page.
            if (nextDailyContent && !canRecord(page, minute)) gotoNextDailyContent()
          }}
          style={pageButton}
        />,
        <RadiusButtonV3
          key="exit"
          color="PURPLE"
          variant="LIGHT"
          text="다음에 하기"
          onPress={() => {
            // The window needs no closing of its own here, because its state belongs to the screen
            // that goBack leaves.
            saveActionLog(block_exit.exit)
            goBack()
          }}
          style={pageButton}
        />,
      ]}
    />
  )
}

/**
 * The amount is fixed in the title here, not taken from the context.
 */
const HomeDailyContentCompleteSleepTimeSetupModal = () => {
  const { setModalVisible } = useDailyContentContext()
  return (
    <StandardModal
      setModalVisible={setModalVisible}
      options={{ force: true }}
      header="기상/취침 목표 달성을 응원하며"
      title="10 크레딧을 드려요"
      Buttons={[
        <RadiusButtonV3
          key="confirm"
          color="PURPLE"
          text="확인"
          onPress={() => setModalVisible(false)}
          style={pageButton}
        />,
      ]}
    />
  )
}

/**
 * Without onRefuse, refusing just closes the window.
 */
interface OfferProps {
  header: string
  title: string
  onRefuse?: () => void
  onAccept: () => void
}

/** Asks whether the reminders may come, side by side with the way past it. */
const ReminderOffer = ({ header, title, onRefuse, onAccept }: OfferProps) => {
  const { setModalVisible } = useDailyContentContext()
  // Makes a press handler out of an answer. It closes first and acts second, so that a window
  // opened by the act isn't shut again by the answer that led to it. The result of the act isn't
  // awaited.
  const answer = (act?: () => void) => () => {
    setModalVisible(false)
    act?.()
  }
  return (
    <StandardModal
      setModalVisible={setModalVisible}
      header={header}
      title={title}
      Buttons={[
        <RadiusButtonV3
          key="refuse"
          color="PURPLE"
          variant="HOLLOW"
          text="괜찮아요"
          onPress={answer(onRefuse)}
          style={pageButton}
        />,
        <RadiusButtonV3
          key="accept"
          color="PURPLE"
          text="네, 보내주세요"
          onPress={answer(onAccept)}
          style={pageButton}
        />,
      ]}
    />
  )
}

/**
 * First of two possible offers. Either answer leads to the check for exact alarms, and only if
 * those are off does the second offer follow.
 */
const HomeDailyContentSetNotificationModal = () => {
  const { showModal } = useDailyContentContext()
  // The offer is already closed while this waits. It can still open the next window, since
  // showModal comes from the context and not from the offer.
  const checkAndRequestRemindPermission = async () => {
    if (!(await localNotifications.areExactAlarmsOn())) showModal({ modalType: 'REMIND_PERMISSION' })
  }
  return (
    <ReminderOffer
      header="톨바네 알림이 꺼져있어요"
      title="설정한 시간에 알림을 보내드릴까요?"
      onRefuse={checkAndRequestRemindPermission}
      onAccept={async () => {
        // A rejected request is swallowed, so the check for exact alarms runs whatever came of it.
        await permissions.requestNotifications().catch(() => {})
        checkAndRequestRemindPermission()
      }}
    />
  )
}

/**
 * Refusing here asks nothing further, which ends the chain of offers.
 */
const HomeDailyContentRemindPermissionModal = () => (
  <ReminderOffer
    header="리마인더 설정하고 정확한 시간에 알림 받으세요"
    title="설정한 시간에 맞춰 보내드릴까요?"
    onAccept={() => localNotifications.openExactAlarmSettings()}
  />
)

/**
 * It is mounted only while the context says visible, so modalVisible can be constantly true. Both
 * the modal and the viewer's own close go back to the context.
 */
const Viewer = ({ pages, firstPage }: { pages: ViewerPage[]; firstPage: number }) => {
  const { setModalVisible } = useDailyContentContext()
  return (
    <BlackBackgroundModal
      name="투표 사진"
      modalVisible
      setModalVisible={setModalVisible}
      style={{ backgroundColor: 'rgba(0, 0, 0, 0.9)' }}
      props={{ animationType: 'fade' }}
    >
      <PictureViewer pages={pages} firstPage={firstPage} onClose={() => setModalVisible(false)} />
    </BlackBackgroundModal>
  )
}

/**
 * The index chosen by the press is the first page, and without one the viewer starts at page 0.
 */
const HomeDailyContentVoteContentImageModal = () => {
  const { todayVote, modalProps } = useDailyContentContext()
  return <Viewer pages={getContentPages(todayVote)} firstPage={modalProps?.contentImageIndex ?? 0} />
}

const HomeDailyContentVoteOptionImageModal = () => {
  const { todayVote, modalProps } = useDailyContentContext()
  // The index given belongs to an option, so getOptionPage turns it into a page of the viewer
  // first.
  const firstPage = getOptionPage(todayVote, modalProps?.optionImageIndex ?? 0)
  return <Viewer pages={getOptionPages(todayVote)} firstPage={firstPage} />
}

/**
 * The Record type makes the compiler demand a window for each modal type, so a new type can't be
 * forgotten here.
 */
const modals: Record<DailyContentModalType, () => ReactNode> = {
  BLOCK_EXIT: HomeDailyContentBlockExitModal,
  COMPLETE_SLEEP_TIME_SETUP: HomeDailyContentCompleteSleepTimeSetupModal,
  SET_NOTIFICATION: HomeDailyContentSetNotificationModal,
  REMIND_PERMISSION: HomeDailyContentRemindPermissionModal,
  VOTE_CONTENT_IMAGE: HomeDailyContentVoteContentImageModal,
  VOTE_OPTION_IMAGE: HomeDailyContentVoteOptionImageModal,
}
