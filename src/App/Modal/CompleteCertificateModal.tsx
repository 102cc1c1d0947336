import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { getDailyInvitation } from '@/Store/dailyContentState'
import { useOperationStore } from '@/Store/operationStore'
import { AppSheet } from './AppSheet'
import { InduceDailyFortuneAfterSignupModal } from './InduceDailyFortuneAfterSignupModal'

const isNothingLeftToday = () =>
  useOperationStore.getState().getUserDidTodayAccomplishment() || getDailyInvitation().credit === 0

/** Thanks for a certification; when it earned a credit, the day's next one is offered right away, if there is any. */
export const CompleteCertificateModal = () => {
  const creditReceived = useAppStore(state => state.appModalProps.completeCertification?.creditReceived)
  const [isNothingLeft] = useState(isNothingLeftToday)
  if (creditReceived && !isNothingLeft) return <InduceDailyFortuneAfterSignupModal />
  return (
    <AppSheet
      header="본인인증 완료!"
      TitleComponent={
        <H1 role="heading" style={styles.thanks}>
          {'앞으로 더 간편해진\n톨바네 서비스를 이용해 보세요 =)'}
        </H1>
      }
      buttons={[{ text: '확인' }]}
    />
  )
}

const styles = StyleSheet.create({
  thanks: {
    // Wider than other titles: its second line just fits a small phone.
    marginHorizontal: moderateScale(-16),
    marginBottom: moderateScale(12),
    ...font.semibold,
    fontSize: moderateScale(24),
    lineHeight: moderateScale(32),
    textAlign: 'center',
  },
})
