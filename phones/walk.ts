/** A member's first steps on each kind of phone. Whatever the app throws or complains of on the way ends in red. */
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import type { PhoneOS } from '@/Device/contract'
import { tabRoutes } from '@/Navigation/routes'
import { createPlatform } from '../server/platform'
import { startPhone } from './phone'
import { createPlaces } from './places'

/** The bundle for developers, in which React still warns and modules have names. */
const build = (os: PhoneOS) => {
  const folder = mkdtempSync(join(tmpdir(), `tolvane-${os}-`))
  try {
    const options = ['--dev', '--no-bytecode', '--no-minify', '--platform', os, '--output-dir', folder]
    execFileSync(process.execPath, [require.resolve('expo/bin/cli'), 'export', ...options], {
      stdio: 'pipe',
      env: {
        ...process.env,
        NODE_ENV: 'development',
        EXPO_NO_TELEMETRY: '1',
        EXPO_PUBLIC_API_ENDPOINT: 'http://platform.test',
      },
    })
    const scripts = join(folder, '_expo/static/js', os)
    return readFileSync(join(scripts, readdirSync(scripts)[0]), 'utf8')
  } finally {
    rmSync(folder, { recursive: true })
  }
}

export const walk = (os: PhoneOS) => {
  const platform = createPlatform({ now: () => new Date() })
  const request = vi.spyOn(platform.app, 'request')
  let phone: ReturnType<typeof startPhone>

  beforeAll(() => {
    phone = startPhone({ os, code: build(os), platform })
  }, 600_000)
  afterEach(() => {
    expect(phone.takeErrors()).toEqual([])
  })

  const getNavigation = () => phone.getAppModule('src/Navigation/navigation.ts').appNavigation

  test('the app starts on its home tab, and an author logs in', async () => {
    await expect.poll(phone.readTexts, { timeout: 60_000 }).toContain('루틴 고르기')
    getNavigation().navigate('LoginScreen')
    await phone.calm()
    phone.type('이메일', 'author@tolvane.example')
    phone.type('비밀번호', 'tolvane1234')
    await phone.calm()
    phone.press('로그인')
    await expect.poll(phone.readTexts, { timeout: 60_000 }).toContain('내 일주일 누적 크레딧')
  }, 120_000)

  test('every tab opens', async () => {
    for (const tab of tabRoutes.toReversed()) {
      getNavigation().navigate(tab)
      await phone.calm()
    }
  })

  test.each(Object.entries(createPlaces(platform.world)))('%s opens', async (name, params) => {
    const navigation = getNavigation()
    navigation.navigate(name, params)
    await phone.calm()
    expect(navigation.getTopRoute().name).toBe(name)
    navigation.pop(9)
    await phone.calm()
  })

  test('a vote is shared through KakaoTalk', async () => {
    getNavigation().navigate('VoteDetailScreen', { voteId: 'vote-brunch' })
    await phone.calm()
    phone.press('공유하기')
    await phone.calm()
    phone.press('카카오톡')
    await phone.calm()
    const messages = phone.told.filter(({ call }) => call.startsWith('RNCKakaoShare.'))
    expect(messages.map(({ given }) => JSON.stringify(given))).toEqual([
      expect.stringContaining('주말 아침, 나를 일으키는 음식은?'),
    ])
  })

  test('each call that does something bears a number of its own', () => {
    const numbers = request.mock.calls
      .filter(([, call]) => call?.method !== 'GET')
      .map(([, call]) => new Headers(call?.headers).get('Idempotency-Key'))
    expect(numbers.length).toBeGreaterThan(1)
    expect(numbers).toEqual([...new Set(numbers)])
  })
}
