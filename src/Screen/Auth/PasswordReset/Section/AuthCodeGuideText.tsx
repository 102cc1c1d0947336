/*
 * Tells a member whose reset code has not come to look among the spam mails, and links to the
 * support chat.
 */
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { HelpBox } from '../../HelpBox'

export const AuthCodeGuideText = () => (
  <HelpBox
    title="인증번호가 오지 않나요?"
    text={
      "'스팸차단 서비스' 로 인증번호 수신이 어려울 수 있습니다.\n이메일 -> 스팸메일 목록에서 확인했을 때 메일이 도착하지 않은 경우\n톨바네 1:1 문의로 연락주세요!"
    }
    link={{ text: '1:1 문의하기', onPress: openKakaoChatURL }}
  />
)
