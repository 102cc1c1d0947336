import { View } from 'react-native'
import type { VideoPlayerProps } from './contract'
import { videoPage } from './videoPage'
import { WebView } from './WebView'

/** An id comes from what a member typed: nothing else may reach the player's page. */
const isVideoId = (text: string) => /^[\w-]+$/.test(text)

export const VideoPlayer = ({ videoId, width, height, onPlaying }: VideoPlayerProps) =>
  isVideoId(videoId) ? (
    <View style={{ width, height }}>
      <WebView
        hardwareLayer
        source={videoPage(videoId)}
        onMessage={({ text }) => {
          if (text === 'playing') onPlaying?.()
        }}
      />
    </View>
  ) : null
