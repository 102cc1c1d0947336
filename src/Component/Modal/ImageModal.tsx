/*
 * Lays out a card with a picture, a title, a text and up to two buttons. It opens no window and
 * closes nothing itself, so whoever shows it provides the window, and the buttons have to bring
 * their own actions.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container/FastImageContainer'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonPair } from './ButtonPair'
import { TapGuard } from './Overlay'

const { grey } = themeColors()

interface Props {
  /** A picture's address, or one of the app's own pictures. */
  imageSource: { uri?: string } | number
  title: string
  content: string
  /**
   * Two buttons share the row 3 to 5 after the gap of 12: in a row 332 wide they get 120 and 200.
   * One alone fills the row.
   */
  LeftButton?: ReactNode
  RightButton?: ReactNode
}

/** A card with a picture above its texts. */
export const ImageModal = ({ imageSource, title, content, LeftButton, RightButton }: Props) => (
  <TapGuard style={styles.card}>
    <View style={styles.pictureBox}>
      <FastImageContainer source={imageSource} />
    </View>
    <H1 role="heading" style={styles.title}>
      {title}
    </H1>
    <H2 style={styles.content}>{content}</H2>
    <ButtonPair LeftButton={LeftButton} RightButton={RightButton} gap={12} shares={[3, 5]} />
  </TapGuard>
)

/**
 * The picture's box has a fixed height, so the texts below keep their place whether or not the
 * picture has loaded.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: '80%',
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  pictureBox: {
    justifyContent: 'flex-end',
    width: '56%',
    height: moderateScale(96),
    marginBottom: moderateScale(8),
  },
  title: {
    marginBottom: moderateScale(16),
    ...font.bold,
    fontSize: moderateScale(20),
    textAlign: 'center',
  },
  content: { marginBottom: moderateScale(32), color: '#555555', textAlign: 'center' },
})
