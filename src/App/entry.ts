import { AppState } from 'react-native'
import { kakao } from '@/Device/kakao'
import { push } from '@/Device/push'
import { KAKAO_NATIVE_APP_KEY } from '@/Model/settings'
import { sendAhead } from '@/Screen/App/Splash/sendAhead'
import { mount } from './mount'

// A phone also runs this to handle a background message, and then nobody looks.
if (AppState.currentState !== 'background') setTimeout(sendAhead)

kakao.init(KAKAO_NATIVE_APP_KEY)
// The phone shows what arrives in the background by itself.
push.setBackgroundHandler(async () => {})

mount()
