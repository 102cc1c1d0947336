import type { Context } from 'hono'
import { html, raw } from 'hono/html'

/**
 * Taken from `html` itself, so it covers finished markup as well as the promise the tag may
 * return.
 */
type Markup = ReturnType<typeof html>

/** A plain page of the platform's own, in the look of the app. */
export const page = (title: string, content: Markup) =>
  html`<!doctype html>
    <html lang="ko">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="stylesheet" href="/typeface/pretendardvariable-dynamic-subset.css" media="print" onload="this.media='all'" />
        <style>
          * { box-sizing: border-box; }
          body { margin: 0 auto; padding: 24px; max-width: 480px; color: #16171c; font: 15px/1.6 'Pretendard Variable', system-ui, sans-serif; word-break: keep-all; overflow-wrap: anywhere; }
          h1 { font-size: 22px; }
          h2 { margin: 0 0 8px; font-size: 17px; }
          p { margin: 8px 0; color: #5f6270; }
          form { display: grid; grid-template-columns: minmax(0, 1fr); gap: 12px; margin: 16px 0; }
          label { display: grid; grid-template-columns: minmax(0, 1fr); gap: 4px; font-weight: 600; }
          input, select, textarea, button { padding: 12px; border: 1px solid #d7d8e0; border-radius: 10px; background: #fff; color: inherit; font: inherit; font-weight: 400; }
          button { border-color: #654cf0; background: #654cf0; color: #fff; font-weight: 600; cursor: pointer; }
          button.quiet { border-color: #d7d8e0; background: #fff; color: #654cf0; }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`

/** Calls ask for data, or for anything. */
export const asksForPage = (context: Context) => context.req.header('Accept')?.includes('text/html') ?? false

/** For a script in a page: a value that can't end the script. */
export const inScript = (value: unknown) => raw(JSON.stringify(value).replaceAll('<', '\\u003c'))
