/*
 * Plays the video that a link leads to, with a button on its corner to remove it. VideoBox is the
 * player alone and is shared with the sheet where the link is typed; the preview adds the button
 * and reports its press, leaving the link to the caller.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { XSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { getVideoId } from '@/Component/Vote/VoteCardVideo'
import { VideoPlayer } from '@/Device/VideoPlayer'
import { moderateScale } from '@/Helper/scale'

const { grey } = themeColors()

/**
 * Used for the player and the box around it, so the place is kept before the player appears and
 * nothing below it jumps.
 */
const HEIGHT = 200

/** The player of a video, as wide as its place. */
export const VideoBox = ({ videoId }: { videoId: string }) => {
  // Zero until the box has been measured, and no player is drawn before that. A box 320 wide then
  // gets a player of 320 by 200. The player's key is the video's id, so another video starts a new
  // player.
  const [width, setWidth] = useState(0)
  return (
    <View style={styles.player} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <VideoPlayer key={videoId} videoId={videoId} width={width} height={HEIGHT} />}
    </View>
  )
}

interface Props {
  editable: boolean
  url: string
  onPressDelete: () => void
}

/** Nothing for a link that leads to no video. */
export const VoteYoutubePreview = ({ editable, url, onPressDelete }: Props) => {
  const videoId = getVideoId({ embeddedYoutubeUrl: url })
  // An empty url ends here too, so callers needn't check it before drawing the preview.
  if (!videoId) return null
  return (
    <View style={styles.box}>
      <VideoBox videoId={videoId} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="동영상 삭제"
        disabled={!editable}
        onPress={onPressDelete}
        style={styles.remove}
      >
        <View style={styles.disc}>
          <XSymbol size={12} color={grey.icon} />
        </View>
      </TouchableOpacity>
    </View>
  )
}

/**
 * The button's padding of 10 on both sides of the disc's 24 makes an area of 44. Set at -16, it
 * puts the disc at -16 + 10 = -6 from the corner, so changing one number means changing the
 * others.
 */
const styles = StyleSheet.create({
  box: { marginTop: moderateScale(12) },
  player: { height: HEIGHT, borderRadius: 10, overflow: 'hidden', backgroundColor: '#000000' },
  // The disc overlaps the corner by 6; the area around it is large enough for a thumb.
  remove: { position: 'absolute', top: -16, right: -16, padding: 10 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: grey.white,
    boxShadow: '0 1px 4px rgba(31, 34, 51, 0.3)',
  },
})
