/*
 * Fills the shared login card with the emotion diary's picture and texts. The two callbacks only
 * log which way the visitor went; closing and going to the login are the card's work.
 */
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { OPERATION_LOGS } from '@/Model/logs/dailyContent'
import { EmotionsPicture } from '@/Resource/EmotionsPicture'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { InduceLoginCard } from './InduceLoginCard'

/** For a visitor who opens a day of the emotion diary. */
export const InduceLoginByDailyEmotionModal = () => (
  <InduceLoginCard
    Picture={
      <View style={styles.picture}>
        <EmotionsPicture />
      </View>
    }
    title={'나만의 다이어리에 감정을 기록하고\n크레딧을 받을 수 있어요'}
    titleSize={17}
    content="로그인하고 크레딧 받으러 가볼까요?"
    onDismiss={() => makeFirebaseLogEvent(OPERATION_LOGS.daily_emotion.dismiss_login)}
    onLogin={() => makeFirebaseLogEvent(OPERATION_LOGS.daily_emotion.goto_login)}
  />
)

/**
 * The fixed height reserves the picture's room in the card.
 */
const styles = StyleSheet.create({ picture: { width: '70%', height: moderateScale(80) } })
