/*
 * Plays the vote's video across the width of the section, if the vote has one. The player takes
 * its width as a number, so the black box is laid out empty first, reports its width, and the
 * player is mounted in the render after that.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getVideoId } from '@/Component/Vote/VoteCardVideo'
import { getPhoneOS } from '@/Device/phoneOS'
import { VideoPlayer } from '@/Device/VideoPlayer'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useVoteDetailContext } from '../VoteDetailProvider'

export const VoteDetailYoutubeSection = () => {
  const videoId = getVideoId(useVoteDetailContext(state => state.voteDetail))
  // Zero means not measured yet and keeps the player out.
  const [width, setWidth] = useState(0)
  // The hooks stand above this return because React needs the same hooks in every render.
  if (!videoId) return null
  const height = getPhoneOS() === 'ios' ? 240 : 210
  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)} style={[styles.section, { height }]}>
      {width > 0 && (
        <VideoPlayer
          videoId={videoId}
          width={width}
          height={height}
          onPlaying={() => makeFirebaseLogEvent(VOTE_LOGS.detail.play_video)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginTop: moderateScale(20), backgroundColor: '#000000' },
})
