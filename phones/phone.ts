/** Runs the app's bundle as a phone does: with React Native's own renderer and every library's own code, without a phone. */
import { randomUUID } from 'node:crypto'
import vm from 'node:vm'
import type { PhoneOS } from '@/Device/contract'
import type { Platform } from '../server/platform'
import { createNativeModules } from './nativeModules'
import { createRenderer, type ViewNode } from './renderer'

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

const textOf = ({ viewName, props, children }: ViewNode): string =>
  viewName === 'RCTRawText' ? String(props.text) : children.map(textOf).join('')

/** Expo's native base classes. Nothing happens on this phone that they would tell of. */
class ExpoObject {
  addListener() {
    return { remove: () => {} }
  }
  removeListener() {}
  removeAllListeners() {}
}

/** Starts the app whose code is given, on the platform that is given. */
export const startPhone = ({ os, code, platform }: { os: PhoneOS; code: string; platform: Platform }) => {
  const renderer = createRenderer()
  /** What the app complained of since somebody last looked. */
  let errors: string[] = []
  const complain = (...words: unknown[]) =>
    errors.push(words.map(word => (word as Error | undefined)?.stack ?? String(word)).join(' '))

  const appSide: Record<string, () => { emit: (event: string, content: unknown) => void }> = {}
  const native = createNativeModules({
    os,
    platform,
    renderer,
    complain,
    emit: (event, content) => appSide.RCTDeviceEventEmitter().emit(event, content),
  })
  const modules = new Proxy({}, { get: (_, name) => native.getModule(String(name)) })

  // What a phone's engine and React Native's native side bring along; a browser's `fetch`, `URL` … are not among it.
  const world = vm.createContext({
    console: { ...console, log: () => {}, info: () => {}, debug: () => {}, warn: () => {}, error: complain },
    process: { env: {} },
    TextEncoder,
    queueMicrotask,
    setImmediate,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (draw: () => void) => setTimeout(draw, 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: (typeof appSide)[string]) => {
      appSide[name] = get
    },
    nativeFabricUIManager: renderer.manager,
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
    __turboModuleProxy: native.getModule,
    nativeModuleProxy: modules,
    expo: {
      EventEmitter: ExpoObject,
      NativeModule: ExpoObject,
      SharedObject: ExpoObject,
      SharedRef: ExpoObject,
      modules,
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  })
  const run = (script: string) => vm.runInContext(script, world, { filename: `${os}.js` })
  run(`
    globalThis.global = globalThis
    for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
      delete Intl[name]`)
  run(code)
  run(`RN$AppRegistry.runApplication('main', { rootTag: 1, fabric: true })`)

  /** Something happens to the uppermost view of its kind with that name. */
  const happenTo = (label: string, isRight: (view: ViewNode) => unknown, type: string, event = {}) => {
    const view = renderer
      .listViews()
      .findLast(each => isRight(each) && (each.props.accessibilityLabel ?? textOf(each)) === label)
    if (!view) throw new Error(`"${label}" can't be found on the phone`)
    renderer.fire(view, type, event)
  }

  return {
    told: native.told,

    /** One of the app's own modules: a bundle for developers keeps their names. */
    getAppModule: (path: string) => {
      const known: Map<number, { verboseName?: string }> = run('__r.getModules()')
      const [id] = [...known].find(([, { verboseName }]) => verboseName === path) ?? []
      return run(`__r(${id})`)
    },

    /** Until the app has done what it is about to do. */
    calm: async () => {
      do await wait(100)
      while (native.isBusy())
    },

    press: (label: string) => happenTo(label, ({ props }) => props.onClick, 'topClick'),
    type: (label: string, text: string) =>
      happenTo(label, ({ viewName }) => viewName.includes('TextInput'), 'topChange', { text, eventCount: 1 }),
    readTexts: () =>
      renderer.listViews().flatMap(view => (view.viewName === 'RCTText' ? [textOf(view)] : [])),

    takeErrors: () => {
      const taken = errors
      errors = []
      return taken
    },
  }
}
