/** What lies below the app's code on a phone: the native modules of the system and of the libraries. */
import type { PhoneOS } from '@/Device/contract'
import type { Platform } from '../server/platform'
import type { createRenderer } from './renderer'

interface Phone {
  os: PhoneOS
  platform: Platform
  renderer: ReturnType<typeof createRenderer>
  complain: (...words: unknown[]) => void
  /** Tells the app of something that happens on the phone. */
  emit: (event: string, content: unknown) => void
}

type Headers = Record<string, string>
type Body = { string?: string }
interface Query {
  method: string
  url: string
  headers: Headers
  data: Body
}

/** Carries the app's requests to the platform. */
const createNetwork = ({ platform, emit }: Phone) => {
  let requests = 0
  let open = 0
  const send = async (id: number, { method, url, headers, data }: Query) => {
    open += 1
    const answer = await platform.app.request(url, { method, headers, body: data?.string })
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url])
    emit('didReceiveNetworkData', [id, await answer.text()])
    emit('didCompleteNetworkResponse', [id, '', false])
    open -= 1
  }
  return {
    isBusy: () => open > 0,
    ios: (query: Query, tellId: (id: number) => void) => {
      requests += 1
      tellId(requests)
      return send(requests, query)
    },
    android: (method: string, url: string, id: number, headers: [string, string][], data: Body) =>
      send(id, { method, url, headers: Object.fromEntries(headers), data }),
  }
}

type Tell<Result = void> = (errors: null, result: Result) => void

const createStorage = () => {
  const kept = new Map<string, string>()
  return {
    multiGet: (keys: string[], tell: Tell<[string, string | null][]>) =>
      tell(
        null,
        keys.map(key => [key, kept.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], tell: Tell) => {
      for (const [key, text] of pairs) kept.set(key, text)
      tell(null)
    },
    multiRemove: (keys: string[], tell: Tell) => {
      for (const key of keys) kept.delete(key)
      tell(null)
    },
  }
}

const createProtectedStorage = () => {
  const kept = new Map<string, string>()
  return {
    getValueWithKeyAsync: async (key: string) => kept.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void kept.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void kept.delete(key),
  }
}

const size = { width: 390, height: 844, scale: 3, fontScale: 1 }
const pixels = { ...size, width: 1170, height: 2532, densityDpi: 480 }

/** What modules say of themselves when they are asked for the first time. */
const constants: Record<string, object> = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    osVersion: '18.1',
    Version: 35,
    interfaceIdiom: 'phone',
  },
  DeviceInfo: {
    Dimensions: { window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  },
  SourceCode: { scriptURL: 'http://platform.test/app.js' },
  AppState: { initialAppState: 'active' },
  SettingsManager: { settings: {} },
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
    FIREBASE_RAW_JSON: '{}',
  },
}

/** What only some phones have, most of them developers'. */
const absent = new Set([
  'EXDevLauncher',
  'ExpoGo',
  'ExpoModulesCore',
  'ExpoUpdates',
  'LogBox',
  'NativePerformanceCxx',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'ReactDevToolsRuntimeSettingsModule',
  'ReactDevToolsSettingsManager',
])

const granted = async () => ({ granted: true, canAskAgain: true })
const silent = (...calls: string[]) => Object.fromEntries(calls.map(call => [call, async () => null]))

export const createNativeModules = (phone: Phone) => {
  const told: { call: string; given: unknown[] }[] = []
  const network = createNetwork(phone)

  /** Every other call of every other module is taken note of, and answered with null. */
  const answers: Record<string, Record<string, unknown>> = {
    Networking: { sendRequest: network[phone.os] },
    RNCAsyncStorage: createStorage(),
    ExpoSecureStore: createProtectedStorage(),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: phone.renderer.manager,
    ExceptionsManager: { reportException: ({ message }: { message: string }) => phone.complain(message) },
    ExponentConstants: { manifest: null },
    ExpoFetchModule: { NativeRequest: class {}, NativeResponse: class {} },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    RNAppsFlyer: {
      startSdk: () => phone.emit('onInstallConversionFailure', '{}'),
      generateInviteLink: (_link: object, tell: (address: string) => void) => tell('https://link.example/a'),
    },
    // Firebase's own code looks which calls there are.
    NativeRNFBTurboAnalytics: silent('logEvent'),
    NativeRNFBTurboFiam: silent('setMessagesDisplaySuppressed'),
    NativeRNFBTurboMessaging: {
      ...silent('getInitialNotification', 'signalBackgroundMessageHandlerSet', 'subscribeToTopic'),
      getAPNSToken: async () => 'apple-token',
      getToken: async () => 'push-token',
    },
  }

  const createModule = (name: string) =>
    new Proxy<Record<string, unknown>>(
      { getConstants: () => constants[name] ?? {}, ...answers[name] },
      {
        get: (module, call) => {
          if (typeof call === 'symbol' || call === 'then' || call in module) return module[String(call)]
          return async (...given: unknown[]) => {
            told.push({ call: `${name}.${call}`, given })
            return null
          }
        },
      },
    )

  const made = new Map<string, object>()
  return {
    told,
    isBusy: network.isBusy,
    getModule: (name: string) => {
      if (absent.has(name)) return null
      // With no answer each of its flags keeps React Native's own value.
      if (name === 'NativeReactNativeFeatureFlagsCxx') return {}
      const module = made.get(name) ?? createModule(name)
      made.set(name, module)
      return module
    },
  }
}
