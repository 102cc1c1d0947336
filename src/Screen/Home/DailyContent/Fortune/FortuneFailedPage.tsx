/*
 * Stands in for the fortune when it could not be fetched; the retry runs the parent's `load`,
 * which finds today's participation and posts no second one.
 */
import { StyleSheet, View } from 'react-native'
import { EmptyGuide } from '@/Component/Container'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'

/** The day counts already; only its words are missing. */
export const FortuneFailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <HomeDailyContentHeader credit={0} />
    <EmptyGuide title="운세를 불러오지 못했어요" button={{ text: '다시 시도', onPress: onRetry }} />
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1 } })
