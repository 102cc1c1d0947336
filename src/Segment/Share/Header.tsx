/*
 * Shows a picture, the title and, if there is one, the author's nickname of the item to be shared.
 * The picture is the one handed in or else the item's own, in a box of fixed size that clips what
 * sticks out.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { BodyText, H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useReading } from '@/Store/useReading'
import { getItemImage, type SharedItem } from './sharedItem'

/**
 * `Picture` is a finished element, not a component. Null and undefined both bring back the item's
 * own image.
 */
interface Props {
  item: SharedItem
  /** In place of the item's own picture. */
  Picture?: ReactNode
}

/** What is about to be shared. */
export const Header = ({ item, Picture }: Props) => {
  // Read even when `Picture` takes its place, since a hook has to run on every render.
  const imageUrl = useReading(() => getItemImage(item))
  // A missing author and an empty nickname both leave out the "by." line. The title works alike:
  // an empty `displayingTitle` falls back to `title`.
  const nickname = item.author?.nickname
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {Picture ?? <FastImageContainer source={{ uri: imageUrl }} style={styles.image} />}
      </View>
      <View style={styles.texts}>
        <H1 role="heading" numberOfLines={1} style={styles.title}>
          {item.displayingTitle || item.title}
        </H1>
        {nickname ? <BodyText numberOfLines={1} style={styles.author}>{`by. ${nickname}`}</BodyText> : null}
      </View>
    </View>
  )
}

/**
 * Read once at load, for the styles below.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(16) },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(62),
    height: moderateScale(62),
    borderRadius: 8,
    backgroundColor: grey.inactive,
    overflow: 'hidden',
  },
  image: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: moderateScale(6) },
  title: { ...font.bold, color: grey.deep },
  author: { color: grey.mild },
})
