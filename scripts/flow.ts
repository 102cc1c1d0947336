// Builds the app for the browser and walks its flows: `npm run flow` all of them, `npm run flow -- vote` those in the
// files whose names begin so; what follows from the first `--option` on goes to the runner. Every run has its own
// folder, so several can go side by side.
import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

const given = process.argv.slice(2)
const firstOption = given.findIndex(each => each.startsWith('-'))
const names = firstOption < 0 ? given : given.slice(0, firstOption)
const options = given.slice(names.length)
const folder = mkdtempSync(join(tmpdir(), 'tolvane-flow-'))
const pages = join(folder, 'pages')

const run = (tool: string, args: string[], output: 'inherit' | 'ignore') =>
  execFileSync(process.execPath, [require.resolve(tool), ...args], {
    stdio: ['inherit', output, 'inherit'],
    env: { EXPO_NO_TELEMETRY: '1', ...process.env, FLOW_PAGES: pages },
  })

try {
  run('expo/bin/cli', ['export', '--platform', 'web', '--output-dir', pages], 'ignore')
  const files = names.map(name => `flows/${name}`)
  run('@playwright/test/cli', ['test', ...files, ...options, '--output', join(folder, 'results')], 'inherit')
  rmSync(folder, { recursive: true })
} catch {
  rmSync(pages, { recursive: true, force: true })
  console.error(`What the failed flows left behind is in ${folder}`)
  process.exit(1)
}
