/*
 * Picks one of three addresses and draws its picture in a rounded frame, or a built-in drawing if
 * all are empty.
 */
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import type { PincruxAdvertisement } from '@/Model/operation'
import { OfferwallPicture } from '@/Resource/OfferwallPicture'

interface Props extends Pick<PincruxAdvertisement, 'add_img1' | 'add_img2' | 'add_img3'> {
  borderRadius?: number
}

/** The advertisement's first picture, or the app's own. */
export const PincruxAdvertisementImage = ({ add_img1, add_img2, add_img3, borderRadius = 4 }: Props) => {
  // `||` also passes over empty strings: '', 'b', 'c' gives 'b'. Whether the picture loads plays
  // no part.
  const uri = add_img1 || add_img2 || add_img3
  return (
    <View style={[styles.frame, { borderRadius }]}>
      {uri ? (
        <FastImageContainer source={{ uri }} style={styles.picture} />
      ) : (
        <OfferwallPicture height={moderateScale(150)} />
      )}
    </View>
  )
}

/**
 * Without `overflow` the picture's corners would stick out of the rounded frame.
 */
const styles = StyleSheet.create({
  frame: { marginBottom: moderateScale(16), overflow: 'hidden' },
  picture: { height: moderateScale(200) },
})
