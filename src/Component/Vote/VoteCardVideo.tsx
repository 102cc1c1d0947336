/*
 * Plays a vote's video inside its card. The address is reduced to an id first, and without a valid
 * one nothing is drawn. Otherwise a black box takes up the room at once, and the player enters it
 * when the box has a width and the list is still.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { whenStill } from '@/Component/List/stillness'
import { VideoPlayer } from '@/Device/VideoPlayer'
import { moderateScale } from '@/Helper/scale'
import { getYoutubeVideoId } from '@/Helper/text'
import type { Vote } from '@/Model/vote'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

/** Empty without a video that can be played. The address is what a member typed. */
export const getVideoId = ({ embeddedYoutubeUrl }: Pick<Vote, 'embeddedYoutubeUrl'>) => {
  const id = getYoutubeVideoId(embeddedYoutubeUrl)
  // The whole id has to consist of letters, digits, underscores and hyphens; one quote or slash
  // rejects it. An empty id fails as well, since at least one character is needed.
  return /^[\w-]+$/.test(id) ? id : ''
}

interface Props {
  vote: Vote
  firebaseLogNameOnVideoPlay: string
}

export const VoteCardVideo = (props: Props) => {
  const videoId = getVideoId(props.vote)
  // The key gives another video a new Player, which measures and waits from the start.
  return videoId ? <Player key={videoId} videoId={videoId} {...props} /> : null
}

/** A player is a whole page: it loads once the list stands still. */
const Player = ({ videoId, firebaseLogNameOnVideoPlay }: Props & { videoId: string }) => {
  const [width, setWidth] = useState(0)
  const [still, setStill] = useState(false)
  // What whenStill returns becomes the effect's cleanup.
  useEffect(() => whenStill(() => setStill(true)), [])

  return (
    <View style={styles.box} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {still && width > 0 && (
        <VideoPlayer
          videoId={videoId}
          width={width}
          height={moderateScale(200)}
          onPlaying={() => makeFirebaseLogEvent(firebaseLogNameOnVideoPlay)}
        />
      )}
    </View>
  )
}

/**
 * The box is 190 high and the player 200, so its edge is cut off. The fixed height keeps the list
 * from moving when the player appears.
 */
const styles = StyleSheet.create({
  box: {
    height: moderateScale(190),
    marginBottom: moderateScale(16),
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: '#000000',
  },
})
