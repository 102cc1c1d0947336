import { Hono } from 'hono'
import { html } from 'hono/html'

/** The player that stands in for the video service: it plays nothing, but says when it would. */
export const videoRoutes = () =>
  new Hono().get('/stand-in/video', context =>
    context.html(html`<!doctype html>
      <html lang="ko">
        <head>
          <meta name="viewport" content="width=device-width" />
          <style>
            html, body { height: 100%; margin: 0; }
            body { display: grid; place-content: center; gap: 12px; background: #16171c; color: #fff; font: 14px sans-serif; text-align: center; }
            button { padding: 10px 20px; border: 0; border-radius: 24px; background: #fff; font: inherit; }
          </style>
        </head>
        <body>
          <button type="button">재생</button>
          <span>영상 ${context.req.query('id') ?? ''}</span>
          <script>
            const button = document.querySelector('button')
            button.onclick = () => {
              const plays = button.textContent === '재생'
              button.textContent = plays ? '일시정지' : '재생'
              if (plays) window.ReactNativeWebView.postMessage('playing')
            }
          </script>
        </body>
      </html>`),
  )
