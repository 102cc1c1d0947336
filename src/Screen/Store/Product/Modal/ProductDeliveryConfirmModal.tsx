/*
 * Collects a street and a detail line, then exchanges credits for a product that is sent there.
 * The address values live in the store behind useDeliveryContext, where handleExchange reads them
 * itself when it builds the request; only the switch between address field and search is local.
 * Confirming checks the values, waits for the exchange and then closes the dialog.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { BorderedTextInputV2 } from '@/Component/Input'
import { BlackBackgroundModal } from '@/Component/Modal'
import { SimpleMagnifierSymbol } from '@/Component/Symbol'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { useUserStore } from '@/Store/Member/userStore'
import { useDeliveryContext } from '../DeliveryProvider'
import { ExchangeCard } from './ExchangeCard'
import { PostalCodeSearch } from './PostalCodeSearch'

interface Props {
  /** The product. */
  _id: string
  open: boolean
  onClose: () => void
}

/**
 * Limits typing in the detail line through maxLength; confirm checks only that the line isn't
 * empty.
 */
const LONGEST_DETAIL = 36

/** Asks where a product shall be sent. */
export const ProductDeliveryConfirmModal = ({ _id, open, onClose }: Props) => {
  const delivery = useDeliveryContext()
  // While true, the web search stands in place of the address field. Choosing a place switches
  // back.
  const [searching, setSearching] = useState(false)

  const confirm = async () => {
    // Returning here skips onClose, so the dialog stays open and the member can fill the gap.
    if (!delivery.address || !delivery.addressDetail)
      return showBlackToast({ text1: '주소를 입력해주세요', visibilityTime: 1500 })
    // The member is marked only after a true result, because getMotivationProductPrice grants the
    // cheaper first exchange only while hasAlreadyExchanged is exactly false. A failed exchange
    // must leave that price available. The dialog closes after either result.
    if (await delivery.handleExchange(_id)) useUserStore.getState().setHasAlreadyExchanged(true)
    onClose()
  }

  return (
    <BlackBackgroundModal name="배송지 입력" modalVisible={open} setModalVisible={onClose}>
      <ExchangeCard
        title="배송지 입력"
        confirmText="승인"
        inProgress={delivery.inProgress}
        onCancel={onClose}
        onConfirm={confirm}
      >
        {searching ? (
          <PostalCodeSearch
            onChoose={({ address, zoneCode }) => {
              // Street and code are stored together, since the request sends both and they have to
              // belong to the same place.
              delivery.setAddress(address)
              delivery.setZoneCode(zoneCode)
              setSearching(false)
            }}
          />
        ) : (
          <TouchableOpacity
            role="button"
            aria-label={`주소 찾기 ${delivery.address}`}
            activeOpacity={0.8}
            onPress={() => setSearching(true)}
          >
            <View style={styles.address}>
              <BorderedTextInputV2
                color="PURPLE"
                active={delivery.address !== ''}
                RightComponent={<SimpleMagnifierSymbol size={20} color={grey.mild} />}
                props={{ value: delivery.address, editable: false, placeholder: '주소 찾기', tabIndex: -1 }}
              />
            </View>
          </TouchableOpacity>
        )}
        <BorderedTextInputV2
          color="PURPLE"
          active={delivery.addressDetail.length >= 2}
          props={{
            accessibilityLabel: '상세 주소',
            placeholder: '상세 주소',
            maxLength: LONGEST_DETAIL,
            value: delivery.addressDetail,
            onChangeText: delivery.setAddressDetail,
          }}
        />
        <H3 style={styles.notice}>크레딧은 즉시 차감되며 영업일 기준 3일 이내에 답례품이 발송됩니다.</H3>
      </ExchangeCard>
    </BlackBackgroundModal>
  )
}

const { grey, red } = themeColors()
const styles = StyleSheet.create({
  address: { pointerEvents: 'none' },
  notice: { color: red.warning, lineHeight: moderateScale(20) },
})
