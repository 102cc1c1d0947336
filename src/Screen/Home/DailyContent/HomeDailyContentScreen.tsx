/*
 * Builds the daily content screen: a close button, the page named by the context and the modal,
 * all under one provider from which they share their state. The route's page goes into the
 * provider, and the content is then chosen by what the context holds, so moving on to another
 * content needs no new navigation. Closing either leaves at once or opens the modal that asks
 * first.
 */
import { useEffect } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { FullViewPage } from '@/Component/Container'
import { CloseSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useOperationStore } from '@/Store/operationStore'
import { DailyContentScreenProvider, useDailyContentContext } from './DailyContentScreenProvider'
import { DailyContentEmotionPage } from './Emotion/DailyContentEmotionPage'
import { DailyContentFortunePage } from './Fortune/DailyContentFortunePage'
import { HomeDailyContentModal } from './Modal/HomeDailyContentModal'
import { canRecord } from './nextPage'
import { DailyContentSleepPage } from './Sleep/DailyContentSleepPage'
import { DailyContentVotePage } from './Vote/DailyContentVotePage'

/** The day's routine, one page at a time. */
export const HomeDailyContentScreen = ({ route: { params } }: ScreenProps<'HomeDailyContentScreen'>) => {
  // Runs once, when the screen mounts.
  useEffect(() => {
    // A finished day whose record got no answer is sent again.
    useOperationStore.getState().checkDailyAccomplishmentAchieved()
  }, [])
  return (
    <DailyContentScreenProvider page={params.page}>
      <FullViewPage
        PageContent={
          <>
            <ScreenCloseHeader />
            <PageContent />
            <HomeDailyContentModal />
          </>
        }
      />
    </DailyContentScreenProvider>
  )
}

/**
 * The keys are the page names that the context and the route use. A page without an entry here
 * renders nothing.
 */
const pages = {
  SLEEP: DailyContentSleepPage,
  FORTUNE: DailyContentFortunePage,
  VOTE: DailyContentVotePage,
  EMOTION: DailyContentEmotionPage,
}

const PageContent = () => {
  const { page } = useDailyContentContext()
  // The day serves as the key below: when it changes, React mounts the page anew and its local
  // state is dropped.
  const day = useServiceDay()
  // A link may name a page that this version doesn't know.
  const Page = Object.hasOwn(pages, page) ? pages[page] : undefined
  // Each day starts its pages afresh, also under an open screen.
  return Page ? <Page key={day} /> : null
}

const ScreenCloseHeader = () => {
  const { page, minute, contents, recordsOf, showModal } = useDailyContentContext()
  const { goBack } = useAppNavigation()

  const close = () => {
    // Without any setting both times are undefined. They are compared with undefined because 0 is
    // a time too.
    const { wakeupTime, sleepTime } = useOperationStore.getState().dailyContentSetting ?? {}
    // Someone on the sleep page who hasn't set both targets may leave without being asked.
    const isSettingUp = page === 'SLEEP' && (wakeupTime === undefined || sleepTime === undefined)
    // One record is enough for a content to count as begun: [true, false] doesn't hold the member
    // back, while [false, false] does, provided that canRecord allows it at this minute.
    const isAnythingOpen = contents.some(
      content => !recordsOf[content].some(Boolean) && canRecord(content, minute),
    )
    if (isSettingUp || !isAnythingOpen) goBack()
    else showModal({ modalType: 'BLOCK_EXIT' })
  }

  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="닫기"
        onPress={close}
        style={styles.close}
      >
        <CloseSymbol size={24} color={themeColors().grey.deep} />
      </TouchableOpacity>
    </View>
  )
}

/**
 * The 24 wide symbol sits in a 44 by 44 box, which makes the area to press larger than the
 * drawing.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 8 },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
})
