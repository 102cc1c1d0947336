/*
 * Shows the notifications in three tabs, one for each category, and refreshes them on opening. The
 * tabs take their rows from the notification store, so the one refresh made here serves them all.
 */
import { useEffect } from 'react'
import { themeColors } from '@/Component/Theme/theme'
import type { ScreenProps } from '@/Navigation/routes'
import { useNotificationStore } from '@/Store/Member/notificationStore'
import { MypageScreen } from '../MypageScreen'
import { TopTabs } from '../TopTabs'
import { MypageNotificationTabScreen } from './MypageNotificationTabScreen'

const { blue, purple } = themeColors()

/**
 * The keys are the route names by which a caller picks the first tab. The Screen components are
 * made once at load and so stay the same between renders; made during a render, they would be new
 * types each time, and React would mount the tabs afresh.
 */
const tabs = {
  MypageNotificationEtcScreen: {
    label: '공지 / 이벤트',
    color: purple.text,
    Screen: () => <MypageNotificationTabScreen category="ETC" />,
  },
  MypageNotificationVoteScreen: {
    label: '커뮤니티',
    color: purple.text,
    Screen: () => <MypageNotificationTabScreen category="VOTE" />,
  },
  MypageNotificationResearchScreen: {
    label: '프로젝트',
    color: blue.text,
    Screen: () => <MypageNotificationTabScreen category="RESEARCH" />,
  },
}

export const MypageNotificationScreen = ({ route: { params } }: ScreenProps<'MypageNotificationScreen'>) => {
  useEffect(() => {
    useNotificationStore.getState().refreshNotifications({ force: true, reported: true })
  }, [])
  return (
    <MypageScreen title="알림 내역">
      <TopTabs tabs={tabs} initial={params?.initialTopTabRouteName} />
    </MypageScreen>
  )
}
