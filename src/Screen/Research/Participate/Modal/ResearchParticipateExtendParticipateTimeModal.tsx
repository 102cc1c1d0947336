/*
 * Counts down ten seconds while it offers more time, and ends the participation when they run out.
 * One interval ticks every second: the first tick cancels the store's own timer, so that two
 * clocks don't compete, and the tenth calls `handleExceedTimeLimit`. The button hands over to the
 * store, and the interval stops when the card unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { SandClockPicture } from '@/Resource/SandClockPicture'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'

const SECONDS = 10

/** Offers more time to whoever seems to have left, and ends the participation when nobody answers. */
export const ResearchParticipateExtendParticipateTimeModal = () => {
  const extendResearchParticipate = useResearchParticipateContext(state => state.extendResearchParticipate)
  const cancelExceedTimer = useResearchParticipateContext(state => state.cancelExceedTimer)
  const handleExceedTimeLimit = useResearchParticipateContext(state => state.handleExceedTimeLimit)
  // The label shows one less than this: 9 at first, 0 during the last second, and still 0 after
  // the end, where `Math.max` keeps it from showing -1.
  const [count, setCount] = useState(SECONDS)

  // An effect event sees the latest count at each tick, so the interval below can be set once with
  // empty dependencies. A plain closure would see 10 at every tick and never reach the end.
  const countDown = useEffectEvent(() => {
    // Ticks that still come after the end do nothing, so the limit isn't handled twice.
    if (count === 0) return
    // From now on this count ends the participation.
    cancelExceedTimer()
    // Nine ticks bring the count from 10 to 1, so this holds on the tenth, ten seconds after the
    // card appeared.
    if (count === 1) handleExceedTimeLimit()
    setCount(count - 1)
  })
  useEffect(() => {
    const timer = setInterval(() => countDown(), 1000)
    return () => clearInterval(timer)
  }, [])

  return (
    <ModalContentContainer style={styles.card}>
      <H1 role="heading" style={styles.title}>
        참여 시간 연장
      </H1>
      <SandClockPicture size={64} />
      <H2 style={styles.text}>
        프로젝트 참여 시간이 초과되었습니다. 계속 참여를 원하실 경우
        <Text style={styles.bold}>{" '연장하기' "}</Text>
        버튼을 눌러 주세요.
      </H2>
      <H4 role="timer" style={styles.count}>
        {`${Math.max(count - 1, 0)}초 내로 응답이 없을 경우 자동 종료됩니다.`}
      </H4>
      <RadiusButtonV2
        color="BLUE"
        priority="PRIMARY"
        text="연장하기"
        onPress={extendResearchParticipate}
        style={styles.button}
      />
    </ModalContentContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: moderateScale(14), paddingBottom: moderateScale(20) },
  title: { ...font.bold, color: grey.black },
  text: { lineHeight: moderateScale(21), color: grey.main, textAlign: 'center' },
  bold: { ...font.bold },
  count: { color: grey.mild, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
})
