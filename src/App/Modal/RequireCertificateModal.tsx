/*
 * Asks for the identity certification that an action needs. The action's type, taken from the
 * modal props, chooses the title and goes into the log when the member presses on to the
 * certificate screen.
 */
import { APP_LOGS } from '@/Model/logs/app'
import { appNavigation } from '@/Navigation/navigation'
import { CertificationTitle } from '@/Segment/Certification/CertificationTitle'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { AppSheet, later } from './AppSheet'

const titles = new Map<string, string>([
  ['VOTE_PARTICIPATE', '본인인증을 해야\n투표를 진행할 수 있어요!'],
  ['USE_STORE', '본인인증을 해야\n답례품 교환을 진행할 수 있어요!'],
])

/** Stops a member who hasn't certified their identity yet. */
export const RequireCertificateModal = () => {
  const type = useAppStore(state => state.appModalProps.requireCertificate?.type) ?? 'UNDEFINED'
  // A type that isn't listed, such as 'UNDEFINED' when the props name none, gives no title here,
  // and `CertificationTitle` is drawn in its place.
  const title = titles.get(type)
  return (
    <AppSheet
      header="10초면 진행해요!"
      title={title}
      TitleComponent={title ? undefined : <CertificationTitle />}
      content={'개인정보는 톨바네의 서비스 제공 외에는\n절대 무단으로 사용하지 않으니 안심하고 인증하세요'}
      buttons={[
        {
          text: '본인인증하고 300크레딧 받기',
          onPress: () => {
            makeFirebaseLogEvent(APP_LOGS.try_cert_through_action(type))
            appNavigation.navigate('IamportCertificateScreen', {
              callbackType: 'CERTIFICATE',
              popWhenCanceled: 2,
            })
          },
        },
        later,
      ]}
    />
  )
}
