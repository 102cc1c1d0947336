/*
 * Checks readHtml through a compact notation: each block becomes one string, a picture as its
 * address and a bold run between asterisks.
 */
import { expect, test } from 'vitest'
import { readHtml } from './readHtml'

const shown = (html: string) =>
  readHtml(html).map(block =>
    block.kind === 'PICTURE'
      ? block.uri
      : block.runs.map(({ text, bold }) => (bold ? `*${text}*` : text)).join(''),
  )

// The cases also cover what must vanish, such as script bodies and comments, and what must
// survive, such as a lone < and an unknown entity.
test.each([
  ['plain words', ['plain words']],
  ['<p>One &amp; <strong>two</strong></p>\n<p>three<br>four</p>', ['One & *two*', 'three', 'four']],
  ['<ul><li>a</li><li>b</li></ul>', ['• a', '• b']],
  [
    '<img alt="x" src="https://pictures.example/a.png?b=1&amp;c=2">',
    ['https://pictures.example/a.png?b=1&c=2'],
  ],
  ['a<script>alert("<p>b</p>")</script><!-- <p>c</p> --><img src="javascript:d">', ['a']],
  ['3 < 4 &#54620; &#x1F381; &unknown;', ['3 < 4 한 🎁 &unknown;']],
])('reads %s', (html, expected) => {
  expect(shown(html)).toEqual(expected)
})
