/*
 * Chooses the button at the foot of an advertisement: a way to log in, or the current step towards
 * taking part. ParticipateButton reads the advertising id on mount and hands it to the detail
 * store, whose check puts an answer there; the answer's code then decides between a closed project
 * and a way in. The store refuses to check without a loaded advertisement, so this has to be
 * mounted after loading.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { advertisingId } from '@/Device/advertisingId'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { useIsShown } from '@/Helper/useIsShown'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationPincruxAdvertisementDetailScreenStore } from './operationPincruxAdvertisementDetailScreenStore'

export const OperationPincruxAdvertisementBottomButton = () => {
  const isLoggedIn = useUserStore(state => state.isLoggedIn())
  return (
    <BottomButtonContainer>
      {isLoggedIn ? <ParticipateButton /> : <RequireLoginButton />}
    </BottomButtonContainer>
  )
}

const RequireLoginButton = () => {
  const { navigate } = useAppNavigation()
  return <Button text="로그인이 필요합니다" onPress={() => navigate('LoginScreen')} />
}

/**
 * Codes that rule out taking part, with the text of the disabled button: '21', for one, gives '종료된
 * 프로젝트입니다.'.
 */
const endedTexts: Record<string, string> = {
  11: '이미 참여한 프로젝트입니다.',
  55: '크레딧 지급 대기 중입니다.',
  21: '종료된 프로젝트입니다.',
  22: '종료된 프로젝트입니다.',
  23: '종료된 프로젝트입니다.',
}

const ParticipateButton = () => {
  const answer = useOperationPincruxAdvertisementDetailScreenStore(
    state => state.particitablePincruxAdvertisement,
  )
  const checking = useOperationPincruxAdvertisementDetailScreenStore(
    state => state.chechIsParticipatablePincruxAdvertisementLoading,
  )
  const failed = useOperationPincruxAdvertisementDetailScreenStore(state => state.checkFailed)
  const { navigate } = useAppNavigation()
  const isShown = useIsShown()
  // Stays empty until a usable id has been read, and as long as it is empty the button leads to
  // the settings.
  const [identifier, setIdentifier] = useState('')

  const check = async () => {
    // A failed read is treated like limited tracking, so both end in the same button.
    const { id, limited } = await advertisingId.get().catch(() => ({ id: '', limited: true }))
    // isShown is asked after the wait, because the member may have moved on in the meantime.
    if (limited || !id || !isShown()) return
    setIdentifier(id)
    useOperationPincruxAdvertisementDetailScreenStore.getState().checkIsParticipatablePincruxAdvertisement(id)
  }
  // Lets the effect call check without depending on it; otherwise each render's new function would
  // start another check.
  const start = useEffectEvent(check)
  useEffect(() => {
    start()
  }, [])

  // The order of these cases matters: a running check goes before everything, even where an
  // earlier answer exists.
  if (checking) return <Button text="로딩중..." />
  if (!identifier) {
    const openSettings = () => {
      makeFirebaseLogEvent(PROJECT_LOGS.detail.goto_device_setting)
      permissions.openAppSettings()
    }
    return <Button text="추적 허용하고 참여하기" onPress={openSettings} />
  }
  // Comes before the code, because the store keeps an earlier answer when a check fails. Pressing
  // reads the id anew and checks again.
  if (failed) return <Button text="다시 시도" onPress={check} />
  const { code = '', custom_url } = answer ?? {}
  if (endedTexts[code]) return <Button disabled text={endedTexts[code]} />
  // Before any answer the code is '', which has no ended text and lands here, as does an unknown
  // code or a '00' without a link. Only '00' with a link goes on.
  if (code !== '00' || !custom_url) return <Button text="로딩 중입니다..." />

  const participate = () => {
    makeFirebaseLogEvent(PROJECT_LOGS.detail.start_participate_pincrux)
    navigate('OperationPincruxAdvertisementParticipateScreen', { custom_url })
  }
  return <Button text="프로젝트 참여하기" onPress={participate} />
}

interface ButtonProps {
  text: string
  disabled?: boolean
  onPress?: () => void
}

const Button = (props: ButtonProps) => <BottomButton color="BLUE" textStyle={styles.label} {...props} />

const styles = StyleSheet.create({ label: { fontSize: moderateScale(16) } })
