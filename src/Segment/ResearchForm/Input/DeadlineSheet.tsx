/*
 * Lays the picker it receives as children into a sheet at the bottom of the screen, with a cancel
 * and a confirm button below it. It keeps no state of its own: `modalVisible` is fixed to true, so
 * the sheet shows for as long as it stays mounted. The modal's own way of closing and the left
 * button both end in `onCancel`; only the right button confirms.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal } from '@/Component/Modal'
import { ButtonPair } from '@/Component/Modal/ButtonPair'
import { Sheet } from '@/Component/Modal/Sheet'
import { H1 } from '@/Component/Theme/StyledText'
import type { DateTimePickerFrame } from '@/Device/contract'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Serves both as the modal's name and as the visible heading, so the two can't drift apart.
 */
const title = '마감일 및 마감 시간'

/** Holds the picker of phones that don't open a window for it. */
export const DeadlineSheet: DateTimePickerFrame = ({ children, onConfirm, onCancel }) => (
  <BlackBackgroundModal name={title} modalVisible setModalVisible={onCancel} style={styles.ground}>
    <Sheet style={styles.sheet}>
      <H1 role="heading" style={styles.title}>
        {title}
      </H1>
      <View style={styles.picker}>{children}</View>
      <ButtonPair
        gap={8}
        shares={[1, 2]}
        LeftButton={<RadiusButtonNew priority="SECONDARY" text="취소" onPress={onCancel} />}
        RightButton={<RadiusButtonNew text="확인" onPress={onConfirm} />}
      />
    </Sheet>
  </BlackBackgroundModal>
)

const styles = StyleSheet.create({
  ground: { justifyContent: 'flex-end' },
  sheet: { alignSelf: 'stretch', padding: moderateScale(20) },
  title: { ...font.bold, fontSize: moderateScale(16), textAlign: 'center' },
  picker: { marginVertical: moderateScale(20) },
})
