/** A piece of a text with one look. */
export interface Run {
  text: string
  bold: boolean
}

type Block = { kind: 'TEXT'; runs: Run[] } | { kind: 'PICTURE'; uri: string }

/**
 * The anchors make both patterns match whole tag names, so b is bold without being taken for br.
 * Headings are in both lists: they start a block and embolden it.
 */
const blockTags = /^(p|div|br|hr|h[1-6]|ul|ol|li|table|tr|section|article|blockquote|figure)$/
const boldTags = /^(strong|b|h[1-6]|th)$/
const letters: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' }

const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (whole, decimal, hex, name) => {
    // A named entity has no digits, so parseInt gives NaN, the range check fails and the table is
    // asked. The upper bound matters because String.fromCodePoint throws above it.
    const code = decimal ? Number(decimal) : Number.parseInt(hex ?? '', 16)
    if (code > 0 && code <= 0x10ffff) return String.fromCodePoint(code)
    return letters[name] ?? whole
  })

/** Reads the texts and pictures of a page's markup. What runs or looks otherwise is left out. */
export const readHtml = (html: string) => {
  const blocks: Block[] = []
  let runs: Run[] = []
  // Counts open bold tags, so that in <h1><b>x</b>y</h1> the y stays bold after the inner tag
  // closes.
  let boldness = 0

  const endBlock = () => {
    if (runs.some(({ text }) => text.trim() !== '')) blocks.push({ kind: 'TEXT', runs })
    runs = []
  }

  // Scripts and styles go together with their contents; removing only their tags would leave the
  // code standing as text.
  const content = html.replace(/<!--.*?-->|<(script|style|head|title)\b.*?<\/\1\s*>/gis, '')
  // Matches a tag, a stretch of text, or a single < that opens no tag, which keeps '3 < 4' whole.
  for (const [part, closes, tag] of content.matchAll(/<(\/?)([a-z][\w-]*)[^>]*>|[^<]+|</gi)) {
    if (tag === undefined) {
      const text = decode(part.replace(/\s+/g, ' '))
      // Only the first run of a block loses its leading space; later ones need it to stay apart
      // from the word before.
      runs.push({ text: runs.length === 0 ? text.trimStart() : text, bold: boldness > 0 })
      continue
    }
    const name = tag.toLowerCase()
    if (blockTags.test(name)) endBlock()
    // This follows endBlock, so the bullet opens the new item instead of ending the previous one.
    if (name === 'li' && !closes) runs.push({ text: '• ', bold: false })
    // The floor of 0 keeps a stray closing tag from cancelling the next opening one.
    if (boldTags.test(name)) boldness = Math.max(0, boldness + (closes ? -1 : 1))
    const picture = name === 'img' && /\ssrc\s*=\s*["']?(https?:[^"'\s>]+)/i.exec(part)?.[1]
    if (picture) {
      endBlock()
      blocks.push({ kind: 'PICTURE', uri: decode(picture) })
    }
  }
  endBlock()
  return blocks
}
