import { addresses } from '@/Device/addresses'
import { getPhoneOS } from '@/Device/phoneOS'
import paymentApps from '@/Model/paymentApps.json'

interface PaymentApp {
  schemes: string[]
  android: string
  ios?: string
}

const apps: PaymentApp[] = paymentApps.apps

const playStorePage = (packageName?: string) => packageName && `market://details?id=${packageName}`

const storePageOf = ({ android, ios }: PaymentApp) =>
  getPhoneOS() === 'android' ? playStorePage(android) : ios && `itms-apps://itunes.apple.com/app/${ios}`

/** iPhones tell whether an app is there only for schemes that the app's configuration names. */
const declaredScheme = ({ schemes }: PaymentApp, own: string) =>
  [own, ...schemes].find(scheme => paymentApps.gatewaySchemes.includes(scheme)) ?? schemes[0]

/** Opens an address with its app, else the page on which the app can be had. */
const marketIfFail = async (address: string, storePage?: string, asked = address) => {
  try {
    if (await addresses.canOpen(asked)) return await addresses.open(address)
  } catch {
    console.log(
      '앱을 열지 못했습니다. AndroidManifest.xml 혹은 LSApplicationQueriesSchemes에 외부 앱이 등록되었는지 확인해 주세요.',
    )
  }
  if (storePage) await addresses.open(storePage)
}

const decode = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

const INTENT_START = '#Intent;'

/** Android's links name their app behind the last "#": "intent:target#Intent;scheme=…;package=…;end". */
export const readIntent = (link: string) => {
  const listStart = link.lastIndexOf('#')
  const items = listStart < 0 ? [] : link.slice(listStart + INTENT_START.length).split(';')
  const end = items.indexOf('end')
  const given = new Map(
    items
      .slice(0, end < 0 ? undefined : end)
      .map(item => item.split(/=(.*)/s))
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [decode(key), decode(value)]),
  )
  const target = link.slice(link.indexOf(':') + 1, listStart < 0 ? undefined : listStart)
  const scheme = given.get('scheme')
  return { address: scheme ? `${scheme}:${target}` : target, packageName: given.get('package') }
}

/** Hands an address that is no web page to the phone. True for one that the page itself shall load. */
export const loadsInPage = (address: string) => {
  const scheme = address.slice(0, address.indexOf(':'))
  if (['about', 'http', 'https'].includes(scheme)) return true
  // With this the payment gateway says that it is done.
  if (scheme === 'portone') return false

  if (scheme === 'intent') {
    const intent = readIntent(address)
    marketIfFail(intent.address, playStorePage(intent.packageName))
    return false
  }
  const app = apps.find(({ schemes }) => schemes.includes(scheme))
  if (!app) addresses.open(address)
  else {
    const asked = getPhoneOS() === 'ios' ? `${declaredScheme(app, scheme)}://` : address
    marketIfFail(address, storePageOf(app), asked)
  }
  return false
}
