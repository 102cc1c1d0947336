/*
 * Draws the bar above a project: a back button and, once the store holds a project, a share button
 * and a dots menu. The menu has two sets of options, chosen by whether the user in the user store
 * is the project's author. Choices about the project open a modal by its name through the detail
 * store, while those about its author go to the app and user stores.
 */
import { StyleSheet } from 'react-native'
import { ScreenHeader } from '@/Component/Header'
import { HeaderButton } from '@/Component/Header/HeaderButtons'
import { ReportBellIcon, ShareArrowIcon, TrashCanIcon } from '@/Component/Icon'
import { ThreeDotMenu, type ThreeDotMenuOption } from '@/Component/Menu'
import { isAuthor } from '@/Helper/isAuthor'
import { moderateScale } from '@/Helper/scale'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { PullupArrowIcon } from './menuIcons'

export const ResearchDetailScreenHeader = () => {
  const isLoaded = useResearchDetailScreenStore(state => state.researchDetail._id !== '')
  return (
    <ScreenHeader
      LeftComponents="BACK_BUTTON"
      RightComponents={
        isLoaded && (
          <>
            <ShareButton />
            <DotsButton />
          </>
        )
      }
    />
  )
}

const ShareButton = () => (
  <HeaderButton
    fades
    label="공유하기"
    onPress={() => useResearchDetailScreenStore.getState().showResearchDetailModal('SHARE')}
    style={styles.share}
  >
    <ShareArrowIcon />
  </HeaderButton>
)

/** Keeps the place, so that all texts of the menu begin below each other. */
const noIcon = <></>

const DotsButton = () => {
  const {
    _id: researchId,
    authorId,
    participantsNum,
  } = useResearchDetailScreenStore(state => state.researchDetail)
  // The selector gives a boolean, so a change of the user causes a render through it only when the
  // answer flips.
  const author = useUserStore(state => isAuthor(state.user._id, authorId))
  // Taken without subscribing, since it is only called at a press and nothing drawn here depends
  // on it.
  const { showResearchDetailModal } = useResearchDetailScreenStore.getState()
  // Wraps an action so that the login check runs at the press, not at the render. If the check
  // fails the action is dropped, and nothing here takes it up again after a login.
  const asMember = (action: () => void) => () => {
    if (useAppStore.getState().checkLoginAndShowModal('RESEARCH_REPORT')) action()
  }

  const authorOptions: ThreeDotMenuOption[] = [
    { text: '끌올하기', Icon: <PullupArrowIcon />, onSelect: () => showResearchDetailModal('PULLUP') },
    {
      text: '삭제하기',
      Icon: <TrashCanIcon />,
      // A count of 0 or undefined opens 'DELETE'; any other, such as 3, opens 'UNABLE_TO_DELETE'.
      onSelect: () => showResearchDetailModal(participantsNum ? 'UNABLE_TO_DELETE' : 'DELETE'),
    },
  ]
  const viewerOptions: ThreeDotMenuOption[] = [
    {
      text: '신고하기',
      Icon: <ReportBellIcon />,
      onSelect: asMember(() => showResearchDetailModal('REPORT')),
    },
    {
      text: '이 사용자 신고하기',
      Icon: noIcon,
      onSelect: asMember(() =>
        useAppStore.getState().openUserReportModal({ targetUserId: authorId, researchId }),
      ),
    },
    {
      text: '이 사용자의 글 보지 않기',
      Icon: noIcon,
      onSelect: asMember(() => useUserStore.getState().blockUser(authorId)),
    },
  ]

  // One flag picks both the options and their width, 38 for the author's short texts and 50 for
  // the longer ones, so a longer text may need its width changed too.
  return (
    <ThreeDotMenu
      menuOptions={author ? authorOptions : viewerOptions}
      optionsContainerWidthRatio={author ? 38 : 50}
    />
  )
}

const styles = StyleSheet.create({
  // The menu's touch area reaches 10 px over its dots.
  share: {
    alignItems: 'flex-end',
    width: moderateScale(42),
    marginRight: 10,
    paddingRight: moderateScale(12),
  },
})
