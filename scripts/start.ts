// Starts the app with its local platform on one address: `npm start`, or `npm start -- --lan` for a phone.
import { spawn } from 'node:child_process'

const given = process.argv.slice(2)
const reach = given.includes('--lan') ? [] : ['--localhost']

const settings = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
}
const expo = spawn(
  process.execPath,
  [require.resolve('expo/bin/cli'), 'start', '--web', ...reach, ...given],
  {
    stdio: 'inherit',
    env: { ...settings, ...process.env },
  },
)
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => expo.kill(signal))
expo.on('exit', code => process.exit(code ?? 1))
