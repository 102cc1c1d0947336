import { registerRootComponent } from 'expo'
import { kakao } from '@/Device/kakao'
import { push } from '@/Device/push'
import { KAKAO_NATIVE_APP_KEY } from '@/Model/settings'
import { App } from './App'
import { loadTypeface } from './typeface'

kakao.init(KAKAO_NATIVE_APP_KEY)
// The phone shows what arrives in the background by itself.
push.setBackgroundHandler(async () => {})
loadTypeface()

registerRootComponent(App)
