/*
 * Hands the member to the payment gateway's certification pages and acts on the answer. The
 * callback passes the gateway's imp_uid to the user store, and the outcome there decides how many
 * screens are popped. A visitor who is not logged in gets no gateway at all: the screen renders
 * nothing, pops itself and makes sure that a login screen is on top.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import type { Texts } from '@/Device/contract'
import { paymentGateway } from '@/Device/paymentGateway'
import { showBlackToast } from '@/Helper/toast'
import { IAMPORT_MERCHANT_ID } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps, StackRoute } from '@/Navigation/routes'
import { useBackKey } from '@/Navigation/useBackKey'
import { useUserStore } from '@/Store/Member/userStore'

/** Whoever is at one of these is about to log in. */
const loginScreens: StackRoute[] = [
  'AuthLandingScreen',
  'LoginScreen',
  'SignupScreen',
  'AuthPasswordResetScreen',
]

const request = { pg: 'danal', company: 'Tolvane', merchant_uid: '', carrier: '', name: '', phone: '' }

/** The payment gateway's own pages find out who the member is. */
export const IamportCertificateScreen = ({
  route: { params: { popWhenSucceed, popWhenCanceled } = {} },
}: ScreenProps<'IamportCertificateScreen'>) => {
  const navigation = useAppNavigation()

  // A message may lead a visitor here, who would certify for nothing.
  const [isVisitor] = useState(() => !useUserStore.getState().isLoggedIn())
  const giveWay = useEffectEvent(() => {
    // The pop comes first, so that getTopRoute names the screen that lay below this one. If that
    // is already a login screen, no second one is put on it.
    navigation.pop()
    const top = navigation.getTopRoute()?.name
    if (!loginScreens.some(screen => screen === top)) navigation.navigate('AuthLandingScreen')
  })
  useEffect(() => {
    if (isVisitor) giveWay()
  }, [isVisitor])

  useBackKey(() => {
    // Without a count, or with 0, the key is left to its usual handling.
    if (!popWhenCanceled) return false
    navigation.pop(popWhenCanceled)
    return true
  })

  const finish = async ({ success, imp_uid }: Texts) => {
    const isDone = success === 'true'
    if (!isDone) showBlackToast({ text1: '본인 인증에 실패했습니다.' })
    // The store is asked only after a success from the gateway, and a refusal there counts as a
    // cancel.
    const isTaken = isDone && (await useUserStore.getState().certificate({ imp_uid }))
    // With popWhenSucceed 3 and no popWhenCanceled, a taken certificate pops 3 screens and a
    // failed one pops 1.
    navigation.pop((isTaken ? popWhenSucceed : popWhenCanceled) || 1)
  }

  if (isVisitor) return null
  return (
    <paymentGateway.Certification
      merchantId={IAMPORT_MERCHANT_ID}
      data={request}
      loading={
        <View style={styles.loading}>
          <ActivityIndicator color={themeColors().purple.main} />
        </View>
      }
      callback={finish}
    />
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
