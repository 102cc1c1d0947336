// Readies a machine for the browser flows: installs Chromium, a Korean font and one for emoji where that is possible, or says what to install.
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { findChromium } from '../flows/chromium'

const hasFont = (language: 'ko' | 'und-zsye') => {
  try {
    return execFileSync('fc-list', [`:lang=${language}`], { encoding: 'utf8' }).trim() !== ''
  } catch {
    return false
  }
}

const isDebianRoot = () => existsSync('/usr/bin/apt-get') && process.getuid?.() === 0

const missing = [
  !findChromium() && 'chromium',
  !hasFont('ko') && 'fonts-nanum',
  // The language of emoji.
  !hasFont('und-zsye') && 'fonts-noto-color-emoji',
].filter(each => each !== false)
if (missing.length && isDebianRoot()) {
  const install = (args: string[]) =>
    execFileSync('apt-get', args, { stdio: ['ignore', 'ignore', 'inherit'] })
  install(['update', '-qq'])
  install(['install', '-y', '-qq', ...missing])
}
if (!findChromium()) {
  console.error('The browser flows need Chromium: install it, or name one in the setting CHROMIUM.')
  process.exit(1)
}
