/*
 * Invites to today's fortune with the date in the title, and opens the fortune page on the daily
 * content screen.
 */
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { appNavigation } from '@/Navigation/navigation'
import { DailyFortunePicture } from '@/Resource/DailyFortunePicture'
import { AppSheet, later } from './AppSheet'

const { grey } = themeColors()

export const InduceDailyFortuneAfterSignupModal = () => {
  // The calendar's day, not the service day.
  const today = now()
  // getMonth counts from 0, hence the + 1: on 5 March it returns 2 and the title begins with 3월
  // 5일.
  return (
    <AppSheet
      Image={<DailyFortunePicture />}
      title={`${today.getMonth() + 1}월 ${today.getDate()}일 오늘의 운세는?`}
      content="7일 연속 참여 시, 최대 1,000크레딧을 드려요"
      buttons={[
        {
          text: '30을 바로 받아보세요!',
          TextLeftIcon: <CreditSymbol color={grey.white} size={16} />,
          onPress: () => appNavigation.navigate('HomeDailyContentScreen', { page: 'FORTUNE' }),
        },
        later,
      ]}
    />
  )
}
