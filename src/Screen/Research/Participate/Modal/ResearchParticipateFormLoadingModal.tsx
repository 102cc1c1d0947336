/*
 * Covers the wait for the outside form with a spinner and a way back. The card hides itself after
 * five seconds even if nothing else has hidden it by then, so a slow page can't keep it up. The
 * link under the spinner leaves the participation at once.
 */
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'

/** By then the page has come, or says itself that it hasn't. */
const LONGEST = 5000

export const ResearchParticipateFormLoadingModal = () => {
  const setModalVisible = useResearchParticipateContext(state => state.setModalVisible)
  // The cleanup matters: `setModalVisible` names no modal, so a timer that outlived this card
  // would hide whichever one is showing by then.
  useEffect(() => {
    const timer = setTimeout(() => setModalVisible(false), LONGEST)
    return () => clearTimeout(timer)
  }, [setModalVisible])

  return (
    <View style={styles.middle}>
      <H1 style={styles.text}>외부 폼으로 이동 중입니다.</H1>
      <ActivityIndicator size="large" color={blue.main} />
      <ReturnToTolvane />
    </View>
  )
}

/**
 * Calls `leave` directly, without the question that the screen header's back button asks.
 */
const ReturnToTolvane = () => {
  const leave = useResearchParticipateContext(state => state.leave)
  return (
    <TouchableOpacity accessibilityRole="button" onPress={leave} style={styles.link}>
      <Text style={styles.linkText}>
        <Text style={styles.name}>톨바네</Text>로 돌아가기
      </Text>
    </TouchableOpacity>
  )
}

const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  middle: { alignItems: 'center', gap: moderateScale(20) },
  text: { ...font.bold, color: blue.text },
  link: {
    justifyContent: 'center',
    minHeight: 44,
    marginTop: moderateScale(12),
  },
  linkText: {
    ...font.regular,
    fontSize: moderateScale(13),
    color: grey.mild,
    borderBottomWidth: 1,
    borderBottomColor: grey.unfocused,
  },
  name: { ...font.bold, color: blue.text },
})
