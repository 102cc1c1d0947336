/*
 * Asks a newcomer what matters most and leads on by the answer. A press logs the choice to two
 * services, marks the row and, after a short pause, opens the tabs for a look around or the
 * sign-in screen with the chosen value. The one selected value both colours the row and blocks
 * further presses, until the screen gains focus again and clears it.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container/SectionContainer'
import { H1 } from '@/Component/Theme/StyledText'
import { attribution } from '@/Device/attribution'
import { moderateScale } from '@/Helper/scale'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ServiceValue } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { ServiceValueRow } from './ServiceValueRow'

/** Milliseconds in which a press is seen before the next screen comes. */
const SELECTION_TIME = 200

/**
 * LOOK_AROUND stands apart from ServiceValue because it is never passed on to the sign-in screen.
 */
type Value = ServiceValue | 'LOOK_AROUND'

/**
 * The rows appear in this order, and `value` is their key, so it must be unique. Double asterisks
 * mark the pieces that ServiceValueRow emphasises.
 */
const serviceValues: { value: Value; texts: string[] }[] = [
  { value: 'REWARD', texts: ['소소하지만 ', '**확실한 보상**', '을 모으는 재미'] },
  { value: 'DATA', texts: ['**데이터 수집, 참여자 모집**', ' 등의 서비스'] },
  { value: 'COMMUNITY', texts: ['**소통**', '하며 ', '**보상**', '받을 수 있는 커뮤니티'] },
  { value: 'LOOK_AROUND', texts: ['일단 둘러볼게요'] },
]

export const ServiceValues = () => {
  const navigation = useAppNavigation()
  const [selected, setSelected] = useState<Value>()
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)

  // Without this, someone who comes back would find the old choice still marked and every row
  // dead.
  useEffect(() => navigation.onFocus(() => setSelected(undefined)), [navigation])
  // Leaving within the 200 milliseconds cancels the navigation that is still to come.
  useEffect(() => () => clearTimeout(leaving.current), [])

  const select = (value: Value) => {
    if (selected) return
    const event = AUTH_LOGS.welcome.select_value(value)
    makeFirebaseLogEvent(event)
    // Not awaited, and a rejection is swallowed: logging must not hold up or stop the way on.
    attribution.logEvent(event, {}).catch(() => {})
    setSelected(value)
    leaving.current = setTimeout(() => {
      if (value === 'LOOK_AROUND') navigation.navigate('LandingBottomTabNavigator', {})
      else navigation.navigate('AuthLandingScreen', { serviceValue: value, popWhenSucceed: 2 })
    }, SELECTION_TIME)
  }

  return (
    <>
      <View style={styles.titles}>
        <H1 style={styles.introduction}>톨바네는 이런 것들을 드릴 수 있어요</H1>
        <H1 style={styles.question}>무엇이 제일 필요하신가요?</H1>
      </View>
      <SectionContainer style={styles.values}>
        {serviceValues.map(({ value, texts }) => (
          <ServiceValueRow
            key={value}
            texts={texts}
            selected={selected === value}
            onPress={() => select(value)}
          />
        ))}
      </SectionContainer>
    </>
  )
}

const styles = StyleSheet.create({
  titles: { alignItems: 'center', marginBottom: moderateScale(28) },
  introduction: { marginBottom: moderateScale(8), color: '#595657' },
  question: { ...font.bold, fontSize: moderateScale(26), color: '#221E1F' },
  values: { paddingHorizontal: moderateScale(24) },
})
