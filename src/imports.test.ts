// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'

/** Each may know those after it. */
const folders = [
  'App',
  'Screen',
  'Segment',
  'Component',
  'Navigation',
  'Store',
  'Api',
  'Helper',
  'Model',
  'Resource',
  'Device',
]
/** What the platform may know of the app: its records, and what stand-in pages answer. */
const knownToPlatform = /^src\/(Model\/|Device\/standIns$)/

/**
 * Both paths start at the project's root. A folder may import itself and those further down the
 * list: from `Store` (5) to `Api` (6) passes, from `Store` to `Screen` (1) doesn't. A folder that
 * isn't listed has index -1, so listed ones can't import it.
 */
const mayImport = (file: string, imported: string) => {
  if (!imported.startsWith('src/')) return true
  if (file.startsWith('server/')) return knownToPlatform.test(imported)
  const [, folder, area] = file.split('/')
  const [, importedFolder, importedArea] = imported.split('/')
  if (folder === 'Screen' && importedFolder === 'Screen') return area === importedArea
  return folders.indexOf(folder) <= folders.indexOf(importedFolder)
}

/**
 * Finds only paths in single quotes that start with `@/`, `./` or `../`, so packages drop out,
 * scoped ones too. In `src/Store/voteStore.ts`, './userStore' becomes `src/Store/userStore`.
 */
const importsOf = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(/\b(?:from|import|require)\s*\(?\s*'(@|\.\.?)(\/[^']+)'/g)].map(
    ([, start, rest]) => (start === '@' ? `src${rest}` : join(dirname(file), start + rest)),
  )

test('imports go one way down, and no area of the screens knows another', () => {
  const files = ['src', 'server']
    .flatMap(folder =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file)),
    )
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
  const upwards = files.flatMap(file =>
    importsOf(file)
      .filter(imported => !mayImport(file, imported))
      .map(imported => `${file} → ${imported}`),
  )
  // Compared with an empty list, so that a failure names the offending pairs.
  expect(upwards).toEqual([])
})
