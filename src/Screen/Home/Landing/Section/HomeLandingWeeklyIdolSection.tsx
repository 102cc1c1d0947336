import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { CreditSymbol } from '@/Component/Symbol'
import { pictures } from '@/Device/pictures'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { WeeklyIdol } from '@/Model/operation'
import { font } from '@/Resource/font'
import { useOperationStore } from '@/Store/operationStore'
import { useHomeLandingStore } from '../HomeLandingScreenProvider'
import { saveHomeLandingLog } from '../saveHomeLandingLog'
import { getWeeklyIdol } from '../weeklyIdol'

/** Last week's top earner. The section takes no room until the picture is there. */
export const HomeLandingWeeklyIdolSection = () => {
  const weeklyIdol = useOperationStore(state => state.weeklyIdol)
  const [loadedUrl, setLoadedUrl] = useState<string>()
  const url = weeklyIdol?.backgroundImageUrl

  useEffect(() => {
    getWeeklyIdol()
  }, [])
  useEffect(() => {
    if (url) pictures.prefetch(url).then(isLoaded => isLoaded && setLoadedUrl(url))
  }, [url])

  if (!weeklyIdol || loadedUrl !== url) return null
  return (
    <Unfolding>
      <Idol {...weeklyIdol} />
    </Unfolding>
  )
}

const Unfolding = ({ children }: { children: React.ReactNode }) => {
  const [progress] = useState(() => new Animated.Value(0))
  const [height, setHeight] = useState(0)

  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      delay: 500,
      duration: 800,
      easing: Easing.ease,
      useNativeDriver: false,
    }).start()
  }, [progress])

  return (
    <Animated.View style={[styles.fold, { height: Animated.multiply(progress, height), opacity: progress }]}>
      <View style={styles.content} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  )
}

const Idol = ({ userNickname = '', credit, backgroundImageUrl }: WeeklyIdol) => {
  const store = useHomeLandingStore()
  const open = () => {
    saveHomeLandingLog('PRESS_WEEKLY_IDOL')
    store.getState().showModal({ modalType: 'WEEKLY_IDOL' })
  }
  return (
    <SectionContainer style={styles.section}>
      <TouchableOpacity role="button" activeOpacity={1} onPress={open} style={styles.box}>
        <FastImageContainer source={{ uri: backgroundImageUrl }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.text}>{`${userNickname}님은`}</Text>
          <View style={styles.line}>
            <CreditSymbol size={16} color="#FF8F1F" />
            <Text style={[styles.text, styles.credit]}>{toLocaleString(credit)}</Text>
            <Text style={styles.text}>{' 을 '}</Text>
            <Text style={styles.text}>일주일 동안 모았어요!</Text>
          </View>
        </View>
      </TouchableOpacity>
    </SectionContainer>
  )
}

const PICTURE_SIZE = moderateScale(64)

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0 },
  section: { paddingBottom: 40 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    padding: moderateScale(14),
    borderWidth: 2,
    borderColor: '#E9EBF1',
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  texts: { flex: 1, gap: moderateScale(2) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...font.semibold, fontSize: moderateScale(16), lineHeight: moderateScale(24), color: '#37373E' },
  credit: { ...font.bold, marginLeft: 2, fontSize: moderateScale(18), color: '#B45400' },
})
