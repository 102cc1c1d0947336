/*
 * Lays out the entries to the member's own records as a grid of buttons. Each press goes through
 * one helper, which asks the shared link for a screen that is open to members alone and names the
 * event to log. The emotion diary differs: it saves an action log of its own first.
 */
import { View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { CalendarSymbol, CommunitySymbol, PencilSymbol } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/StyledText'
import { MYPAGE_LANDING_LOGS, MYPAGE_LOGS } from '@/Model/logs/mypage'
import { saveActionLog } from '@/Store/eventLogging'
import { MypageUtilButton } from '../MypageUtilButton'
import {
  CouponTicketIcon,
  ProjectClipboardIcon,
  PurchaseReceiptIcon,
  ScrapBookmarkIcon,
} from '../mypageIcons'
import { mypageLandingScreenStyles } from '../mypageLandingScreenStyles'
import { type PlainScreen, useMypageLink } from '../useMypageLink'

const { landing } = MYPAGE_LOGS

/** What the member has written, taken part in, kept and bought. */
export const MypageLandingMyActivitySection = () => {
  const follow = useMypageLink()
  // Returns a handler rather than opening at once, so it can be called while rendering. `log` may
  // be left out, as for the long press on the project entry, which leads to the submissions that
  // failed.
  const open = (screen: PlainScreen, log?: string) => () => follow({ screen, log, onlyMembers: true })
  // Seven entries, each a quarter wide, fill one line of four and one of three, which relies on
  // the shared row style to wrap.
  return (
    <View style={mypageLandingScreenStyles.boundary}>
      <SectionContainer>
        <H4 style={mypageLandingScreenStyles.caption}>나의 활동</H4>
        <View style={mypageLandingScreenStyles.row}>
          <MypageUtilButton
            Symbol={PencilSymbol}
            text="작성한 글"
            onPress={open('MypageUploadedScreen', landing.goto_upload_list)}
          />
          <MypageUtilButton
            Symbol={ProjectClipboardIcon}
            text="프로젝트"
            onPress={open('MypageParticipatedResearchScreen', landing.goto_participate_proj_list)}
            onLongPress={open('MypageErroredParticipationScreen')}
          />
          <MypageUtilButton
            Symbol={CommunitySymbol}
            text="커뮤니티"
            onPress={open('MypageParticipatedVoteScreen', landing.goto_participate_vote_list)}
          />
          <MypageUtilButton
            Symbol={ScrapBookmarkIcon}
            text="스크랩"
            onPress={open('MypageScrappedScreen', landing.goto_scrap_list)}
          />
          <MypageUtilButton
            Symbol={PurchaseReceiptIcon}
            text="구매 내역"
            onPress={open('MypageCommerceOrderListScreen', landing.goto_exchange_list)}
          />
          <MypageUtilButton
            Symbol={CalendarSymbol}
            text="감정 기록"
            onPress={() => {
              // Saved at each press, before the link checks for membership. No log name is passed
              // to `open` below, and its second pair of brackets runs the handler it returns;
              // without them nothing would open.
              saveActionLog(MYPAGE_LANDING_LOGS.my_activity.goto_emotion_diary)
              open('OperationDailyEmotionScreen')()
            }}
          />
          <MypageUtilButton
            Symbol={CouponTicketIcon}
            text="MY 쿠폰"
            onPress={open('MypageCouponScreen', landing.goto_mycoupon)}
          />
        </View>
      </SectionContainer>
    </View>
  )
}
