// Finds a Chromium for the browser flows: the setting CHROMIUM, then PATH, then the usual places.
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

/**
 * The order is a preference within one folder. A folder that comes earlier in PATH wins over a
 * better name in a later one.
 */
const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
const usualPlaces = [
  '/usr/bin/chromium',
  '/snap/bin/chromium',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

/**
 * `accessSync` tells by throwing, which is turned into an answer here.
 */
const runs = (path: string) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/**
 * The setting is returned without a check. If nothing is found the result is undefined.
 */
export const findChromium = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map(name => join(folder, name)))
  return [...onPath, ...usualPlaces].find(runs)
}
