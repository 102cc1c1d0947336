/*
 * Draws the header of a vote's page, with a share button and a menu of actions once the vote is
 * loaded. Most actions only open a modal of the detail store, which does the rest; others
 * navigate, show a toast or go through the user store. Actions that need a member pass a login
 * check at the tap. The author of a challenge also sees a hint that points to the share button.
 */
import { StyleSheet, Text, View } from 'react-native'
import { axiosUpdateUserDeprioritizedCategories } from '@/Api/users'
import { ScreenHeader } from '@/Component/Header'
import { HeaderButton } from '@/Component/Header/HeaderButtons'
import { ReportBellIcon, ShareArrowIcon, TrashCanIcon } from '@/Component/Icon'
import { ThreeDotMenu, type ThreeDotMenuOption } from '@/Component/Menu'
import { CaretSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { isAuthor } from '@/Helper/isAuthor'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import type { Vote } from '@/Model/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { CategoryBotPicture } from '@/Resource/CategoryBotPicture'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { rememberUserProperty } from '@/Store/Member/rememberUserInfo'
import { useIsBlocked } from '@/Store/Member/useIsBlocked'
import { useUserStore } from '@/Store/Member/userStore'
import { FadingHint } from './FadingHint'
import { EditPencilIcon, LockClockIcon } from './menuIcons'
import { useVoteDetailContext, useVoteDetailStore } from './VoteDetailProvider'
import { getVoteMenu, type VoteMenuItem } from './voteMenu'

export const VoteDetailScreenHeader = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  // The share button and the menu act on a loaded vote, so they stay out until there is one.
  const isLoaded = voteDetail._id !== ''
  return (
    <ScreenHeader
      LeftComponents="BACK_BUTTON"
      RightComponents={
        isLoaded && (
          <>
            <ShareButton />
            <DotMenu />
          </>
        )
      }
      RelativePositionComponent={voteDetail.challenge && <ShareTooltip />}
      style={styles.header}
    />
  )
}

const ShareButton = () => {
  // Read through getState, so the button doesn't subscribe to the store and isn't drawn again by
  // its changes.
  const { showModal } = useVoteDetailStore().getState()
  return (
    <HeaderButton
      fades
      label="공유하기"
      onPress={() => showModal({ modalType: 'SHARE' })}
      style={styles.share}
    >
      <ShareArrowIcon />
    </HeaderButton>
  )
}

/** The feeds put votes like this one last from now on. */
const onPressDeprioritizeVote = async ({ category, _id }: Vote) => {
  // Shown before the request is sent, and the only reply the member gets: a failure further down
  // stays silent.
  showBlackToast({
    text1: '다음 투표 추천에 참고할게요!',
    props: {
      renderLeadingIcon: () => (
        <View style={styles.bot}>
          <CategoryBotPicture size={24} />
        </View>
      ),
    },
  })
  try {
    // Called before the request, while `newest` is applied to the answer after it. The answer
    // reaches the user store only by way of `newest`, so keep this order.
    const { newest } = rememberUserProperty()
    // The category and the vote's id travel as one string: 'vote-brunch' in a category X is sent
    // as 'X:vote-brunch'.
    const change = { voteDeprioritizedCategory: `${category}:${_id}` }
    const { updatedUserProperty } = await axiosUpdateUserDeprioritizedCategories(change)
    useUserStore.getState().setUserProperty(newest(updatedUserProperty))
  } catch {
    // The next vote that the member doesn't like will say it again.
  }
}

/** Keeps the place, so that all texts of the menu begin below each other. */
const noIcon = <></>

/**
 * Prepares an option for each possible item and then draws only those that getVoteMenu names for
 * this vote and this viewer.
 */
const DotMenu = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { showModal } = useVoteDetailStore().getState()
  const navigation = useAppNavigation()
  // The selector returns the outcome of isAuthor and not the user, so other changes to the user
  // don't draw the menu again while that outcome stays the same.
  const author = useUserStore(state => isAuthor(state.user._id, voteDetail.authorId))
  const authorBlocked = useIsBlocked(voteDetail.authorId)
  const { checkLoginAndShowModal, openUserReportModal } = useAppStore.getState()
  // Puts the login check in front of an action. It runs at the tap and not while drawing; if it
  // fails, the action is dropped and has to be chosen again after the login. Blocking uses the
  // same 'VOTE_REPORT' type as both reports.
  const asMember = (action: () => void) => () => {
    if (checkLoginAndShowModal('VOTE_REPORT')) action()
  }
  const { challenge, authorId, _id: voteId } = voteDetail

  // The Record type demands an option for every VoteMenuItem, so a new item doesn't compile until
  // it has one here.
  const items: Record<VoteMenuItem, ThreeDotMenuOption> = {
    EDIT: {
      text: '수정하기',
      Icon: <EditPencilIcon />,
      // A challenge is turned down here with a toast, and the editor never opens. Any other vote
      // is handed over as it was when the menu was last drawn.
      onSelect: () =>
        challenge
          ? showBlackToast({ text1: '챌린지 투표는 수정할 수 없습니다' })
          : navigation.navigate('VoteEditScreen', { voteDetail }),
    },
    DELETE: {
      text: '삭제하기',
      Icon: <TrashCanIcon />,
      // Nothing is deleted yet; this only opens the modal.
      onSelect: () => showModal({ modalType: 'DELETE' }),
    },
    CLOSE: {
      text: '마감하기',
      Icon: <LockClockIcon />,
      onSelect: () =>
        challenge
          ? showBlackToast({ text1: '챌린지 투표는 수동 마감할 수 없습니다' })
          : showModal({ modalType: 'CLOSE' }),
    },
    REPORT: {
      text: '신고하기',
      Icon: <ReportBellIcon />,
      onSelect: asMember(() => showModal({ modalType: 'REPORT' })),
    },
    REPORT_AUTHOR: {
      text: '이 사용자 신고하기',
      Icon: noIcon,
      onSelect: asMember(() => openUserReportModal({ targetUserId: authorId, voteId })),
    },
    DEPRIORITIZE: {
      text: '이런 투표 보지 않기',
      Icon: noIcon,
      onSelect: () => onPressDeprioritizeVote(voteDetail),
    },
    BLOCK: {
      text: '이 사용자의 글 보지 않기',
      Icon: noIcon,
      onSelect: asMember(() => useUserStore.getState().blockUser(authorId)),
    },
  }

  // The order on the screen is the order of getVoteMenu's answer, not that of the record above.
  return (
    <ThreeDotMenu
      menuOptions={getVoteMenu(voteDetail, { author, authorBlocked }).map(item => items[item])}
      triggerIconContainerStyle={styles.dots}
      optionsContainerWidthRatio={author ? 38 : 50}
    />
  )
}

/** Tells the author of a challenge where the share button is. */
const ShareTooltip = () => {
  const authorId = useVoteDetailContext(state => state.voteDetail.authorId)
  const author = useUserStore(state => isAuthor(state.user._id, authorId))
  // The header has already checked that the vote is a challenge; this leaves out everybody but its
  // author.
  if (!author) return null
  return (
    <FadingHint delay={1_200} style={styles.tooltip}>
      <CaretSymbol direction="UP" size={18} color={purple.main} style={styles.tooltipCaret} />
      <Text style={styles.tooltipText}>친구에게 공유해서 밸런스를 맞춰보세요!</Text>
    </FadingHint>
  )
}

/**
 * The components above can use `purple` and `styles` because they read them only when drawn, after
 * the whole module has run.
 */
const { grey, purple } = themeColors()
/**
 * The right offsets of `share` and `tooltip` both include the same unscaled 10, so a change to the
 * menu's touch area concerns both.
 */
const styles = StyleSheet.create({
  // The tooltip hangs over the page below.
  header: { zIndex: 1 },
  // The menu's touch area reaches 10 px over its dots.
  share: { alignItems: 'center', width: moderateScale(36), marginRight: moderateScale(6) + 10 },
  dots: { height: moderateScale(45), marginVertical: moderateScale(-10) },
  bot: { marginRight: 8 },
  tooltip: {
    position: 'absolute',
    top: moderateScale(36),
    right: moderateScale(41) + 10,
    alignItems: 'flex-end',
  },
  tooltipCaret: { marginRight: moderateScale(6), marginBottom: -7 },
  tooltipText: {
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    borderRadius: 6,
    ...font.medium,
    fontSize: moderateScale(12),
    color: grey.white,
    backgroundColor: purple.main,
    overflow: 'hidden',
  },
})
