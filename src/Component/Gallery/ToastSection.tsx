/*
 * Shows the toast components for a gallery page in two ways: as still samples drawn straight into
 * the page, and as live toasts raised by buttons through the toast helpers. The still samples vary
 * text length, leading icon and notification type, so their differences can be seen side by side.
 * One piece of state decides whether a popup is mounted, and a button inside that popup raises the
 * same short toast as the button on the page, which shows how a toast and an open modal get along.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { showBlackToast, showNotificationToast } from '@/Helper/toast'
import { StandardPopup } from '../Modal'
import { BottomBlackToast, CreditCoinIcon, NotificationToast } from '../Toast'
import { GallerySection, Samples } from './GallerySection'

const { grey } = themeColors()

/**
 * Spread into the samples that differ only in their type, so that a change of wording here reaches
 * both the still and the live ones.
 */
const notification = {
  text1: '내 투표에 새 댓글이 달렸어요',
  text2: '저도 같은 생각이에요. 다음 투표도 기대할게요!',
}

export const ToastSection = () => {
  // The popup gets the setter itself and closes by calling it with false, which unmounts it, as it
  // is rendered only while this is true.
  const [modalShown, setModalShown] = useState(false)
  // Shared by the page's button and the popup's copy button, so both raise an identical toast and
  // only the surroundings differ.
  const showShort = () => showBlackToast({ text1: '링크를 복사했어요' })
  return (
    <GallerySection title="Toast">
      <Samples name="BottomBlackToast">
        <View style={styles.centred}>
          <BottomBlackToast text1="링크를 복사했어요" />
          <BottomBlackToast
            text1={
              '서버와 연결하지 못했어요. 인터넷 연결을 확인하고 잠시 뒤에 다시 시도해 주세요. 계속되면 문의해 주세요.'
            }
            renderLeadingIcon={() => <CheckSymbol size={16} color={grey.white} style={{ marginRight: 8 }} />}
          />
        </View>
      </Samples>
      <Samples name="NotificationToast">
        <View style={styles.apart}>
          <NotificationToast
            {...notification}
            props={{ type: 'NEW_COMMENT_TO_VOTE', detail: '오늘의 투표' }}
          />
          <NotificationToast {...notification} props={{ type: 'NEW_REPLY_TO_RESEARCH' }} />
          <NotificationToast
            text1="당첨!"
            text2="500 크레딧을 받았어요"
            props={{ type: 'WIN_EXTRA_CREDIT' }}
          />
          <NotificationToast text1="톨바네" text2="새 소식이 있어요" />
        </View>
      </Samples>
      <Samples name="CreditCoinIcon" inRow>
        <CreditCoinIcon />
      </Samples>
      <Samples name="ToastHost">
        <RadiusButtonV3 variant="HOLLOW" text="짧은 알림" onPress={showShort} />
        <RadiusButtonV3
          variant="HOLLOW"
          text="푸시 알림"
          onPress={() =>
            showNotificationToast({ ...notification, props: { type: 'NEW_COMMENT_TO_RESEARCH' } })
          }
        />
        <RadiusButtonV3 variant="HOLLOW" text="모달 위 알림" onPress={() => setModalShown(true)} />
      </Samples>
      {modalShown && (
        <StandardPopup
          setModalVisible={setModalShown}
          title="친구에게 공유하기"
          Buttons={[<RadiusButtonV3 key="copy" text="링크 복사" onPress={showShort} />]}
        />
      )}
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: 8 },
  apart: { gap: 24, paddingBottom: 16 },
})
