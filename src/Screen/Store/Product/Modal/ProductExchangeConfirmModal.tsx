/*
 * Tells the member when and to which number a voucher goes, and runs the exchange once they
 * confirm. It uses the same handleExchange as the delivery dialog, but offers no address fields.
 * The card's busy state comes from useBusy instead of the store's inProgress, which is already
 * false again during the pause after a failure.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { BlackBackgroundModal } from '@/Component/Modal'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useDeliveryContext } from '../DeliveryProvider'
import { formatPhoneNumber, getExchangeDay } from '../exchangeTexts'
import { ExchangeCard } from './ExchangeCard'

interface Props {
  /** The product. */
  _id: string
  visible: boolean
  onClose: () => void
}

/** After a failure the card stays for a moment, so that nobody presses again at once. */
const FAILURE_PAUSE = 2000

/** The last question before a voucher is sent to the member's phone. */
export const ProductExchangeConfirmModal = ({ _id, visible, onClose }: Props) => {
  const { handleExchange } = useDeliveryContext()
  // Decides only whether the warning is shown. An unknown value counts as not yet exchanged here,
  // whereas the price calculation then gives no first-exchange discount.
  const hasAlreadyExchanged = useUserStore(state => state.userProperty.hasAlreadyExchanged)
  // Weekdays as getDay counts them, with 0 for Sunday. An empty list makes getExchangeDay return
  // '', and the trim in the text then removes the leading space.
  const exchangeDays = useDynamicOperationConstant(state => state.PRODUCT_EXCHANGE_DAYS)
  const [phoneNumber, setPhoneNumber] = useState('')
  const [exchanging, run] = useBusy()

  // The number is read once per mount, not at each opening. Until it arrives, the brackets in the
  // text are empty.
  useEffect(() => {
    useUserStore.getState().getPhoneNumeber().then(setPhoneNumber)
  }, [])

  const exchange = async () => {
    // Closing waits for this step: after a success it follows at once, after a failure only when
    // FAILURE_PAUSE, 2000 milliseconds, has passed.
    if (await handleExchange(_id)) useUserStore.getState().setHasAlreadyExchanged(true)
    else await new Promise(resolve => setTimeout(resolve, FAILURE_PAUSE))
    onClose()
  }

  return (
    <BlackBackgroundModal name="정말로 교환하시겠습니까?" modalVisible={visible} setModalVisible={onClose}>
      <ExchangeCard
        title="정말로 교환하시겠습니까?"
        confirmText="교환하기"
        inProgress={exchanging}
        onCancel={onClose}
        onConfirm={() => run(exchange)}
      >
        <H3 style={styles.text}>
          <H3 style={styles.strong}>{`${getExchangeDay(exchangeDays)} 오후 6시 이후`.trim()}</H3>
          {' 등록된 휴대폰 번호 '}
          <H3 style={styles.strong}>{`(${formatPhoneNumber(phoneNumber)})`}</H3>
          {' 로 기프티콘이 발송됩니다.'}
        </H3>
        {!hasAlreadyExchanged && (
          <H3 style={[styles.text, styles.warning]}>
            크레딧은 즉시 차감되며, 교환 후 취소 및 환불 시 50% 할인이 재적용되지 않습니다.
          </H3>
        )}
      </ExchangeCard>
    </BlackBackgroundModal>
  )
}

const styles = StyleSheet.create({
  text: { lineHeight: moderateScale(22) },
  strong: { ...font.bold },
  warning: { color: themeColors().red.warning },
})
