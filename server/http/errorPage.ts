import type { ErrorHandler } from 'hono'
import { html } from 'hono/html'
import { HTTPException } from 'hono/http-exception'
import { asksForPage, page } from './page'

/** A page that was opened by itself has none before it. */
const wayBack = html`<style>
    body { padding-top: 22vh; text-align: center; }
    button { min-width: 160px; margin-top: 8px; }
  </style>
  <button onclick="history.length > 1 ? history.back() : location.replace('/')">돌아가기</button>`

/** Calls get what `refuse` made for them. Whoever asks for a page gets the same words as one. */
export const answerError: ErrorHandler = (error, context) => {
  const isRefusal = error instanceof HTTPException
  if (!isRefusal) console.error(error)
  if (asksForPage(context)) {
    const words = isRefusal ? error.message : '잠시 후 다시 시도해 주세요'
    return context.html(page(words, wayBack), isRefusal ? error.status : 500)
  }
  return isRefusal ? error.getResponse() : context.text('Internal Server Error', 500)
}
