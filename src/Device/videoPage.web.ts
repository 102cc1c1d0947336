import type { WebViewProps } from './contract'
import { videoServicePage } from './videoServicePage'

/** The local platform's own player, so that no video service is needed; the setting asks for the real one. */
export const videoPage = (videoId: string): WebViewProps['source'] =>
  process.env.EXPO_PUBLIC_VIDEO_SERVICE === 'true'
    ? videoServicePage(videoId)
    : { uri: `${window.location.origin}/stand-in/video?id=${videoId}` }
