/*
 * Lays pictures out as pages of one horizontal scroll view, with a close button fixed above it.
 * Every page is as wide as the window was at the first rendering, so a page begins at its index
 * times that width. The first layout event uses this to jump to the page asked for; from then on
 * the scroll view alone keeps the position, and no state here knows it. Inside a page,
 * WholePicture fits the picture into the room it is given once its proportions are known.
 */
import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TapGuard } from '@/Component/Modal/Overlay'
import { CloseSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { getWindowSize } from '@/Device/windowSize'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * The counter is also the page's React key, so no two pages of one viewer may share it.
 */
export interface ViewerPage {
  imageUrl: string
  /** What the picture stands for. */
  caption?: string
  /** Such as "2 / 3". */
  counter: string
}

interface Props {
  pages: ViewerPage[]
  /**
   * Position in pages, counted from 0.
   */
  firstPage: number
  onClose: () => void
}

/** Pictures over the whole screen, one at a time. */
export const PictureViewer = ({ pages, firstPage, onClose }: Props) => {
  const { top } = useSafeAreaInsets()
  // Read once, through the state's initializer. Page widths and the jump to the first page rest on
  // the same number.
  const [{ width, height }] = useState(getWindowSize)
  const list = useRef<ScrollView>(null)
  // A ref, since the change needs no rendering and has to hold by the next layout event.
  const isOpen = useRef(false)

  // Only once: a picture that comes late changes the layout, too.
  const open = () => {
    if (isOpen.current) return
    isOpen.current = true
    // With a width of 400, page 2 begins at 800. No animation, or the pages before it would slide
    // past.
    list.current?.scrollTo({ x: firstPage * width, animated: false })
    // So a browser's arrow keys turn the pages. Taken earlier, the focus wouldn't find its way back.
    list.current?.getNativeScrollRef()?.focus()
  }

  // A picture gets at most 65% of the height, which leaves room for the caption and counter below
  // it.
  return (
    <>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        tabIndex={-1}
        onLayout={open}
        style={[styles.list, { width }]}
        contentContainerStyle={styles.pages}
      >
        {pages.map(page => (
          <TapGuard key={page.counter} style={[styles.page, { width }]}>
            <WholePicture uri={page.imageUrl} widest={width} highest={height * 0.65} />
            {page.caption !== undefined && <Text style={styles.caption}>{page.caption}</Text>}
            <Text style={styles.counter}>{page.counter}</Text>
          </TapGuard>
        ))}
      </ScrollView>
      <Pressable
        role="button"
        aria-label="닫기"
        hitSlop={12}
        onPress={onClose}
        style={[styles.close, { top: top + 16 }]}
      >
        <CloseSymbol size={32} color={themeColors().grey.white} />
      </Pressable>
    </>
  )
}

/** As large as the page allows, without cutting anything off. */
const WholePicture = ({ uri, widest, highest }: { uri: string; widest: number; highest: number }) => {
  // Unknown until the picture has loaded; it counts as a square up to then.
  const [aspectRatio = 1, setAspectRatio] = useState<number>()
  // Whichever limit is reached first decides. For 400 by 520, a ratio of 2 gives 400 by 200, and a
  // ratio of 0.5 gives 260 by 520.
  const shownWidth = Math.min(widest, highest * aspectRatio)
  return (
    <Image
      source={{ uri }}
      // The first proportions hold: the copy for each new size has slightly others.
      onLoad={({ source }) => setAspectRatio(known => known ?? source.width / source.height)}
      style={[styles.picture, { width: shownWidth, height: shownWidth / aspectRatio }]}
    />
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, outlineStyle: 'solid', outlineWidth: 0 },
  pages: { alignItems: 'center' },
  page: { alignItems: 'center' },
  picture: { marginBottom: 24 },
  caption: {
    maxWidth: '70%',
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    color: themeColors().grey.black,
    textAlign: 'center',
    backgroundColor: themeColors().grey.white,
    overflow: 'hidden',
  },
  counter: {
    ...font.medium,
    fontSize: moderateScale(14),
    fontVariant: ['tabular-nums'],
    color: themeColors().grey.white,
  },
  close: { position: 'absolute', right: 16 },
})
