import type { WebViewProps } from './contract'

/** A page with the video service's player, which posts "playing" each time it starts. */
export const videoServicePage = (videoId: string): WebViewProps['source'] => ({
  html: `<!doctype html>
<meta name="viewport" content="width=device-width" />
<style>html, body, #player { width: 100%; height: 100%; margin: 0; background: #000 }</style>
<div id="player"></div>
<script>
  function onYouTubeIframeAPIReady() {
    new YT.Player('player', {
      videoId: '${videoId}',
      playerVars: { playsinline: 1, rel: 0 },
      events: {
        onStateChange: event => {
          if (event.data === YT.PlayerState.PLAYING) window.ReactNativeWebView.postMessage('playing')
        },
      },
    })
  }
</script>
<script src="https://www.youtube.com/iframe_api"></script>`,
  baseUrl: 'https://www.youtube.com',
})
