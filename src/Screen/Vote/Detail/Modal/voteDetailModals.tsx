/*
 * Ties each modal type of the vote detail screen to the card that fills it and, where the usual
 * look doesn't fit, to settings for the dark ground behind it. It is a plain lookup table: nothing
 * is rendered and no state is held here. The cards shown with it read the vote and their actions
 * from the providers, so they can leave the props they are handed unused.
 */
import type { ComponentProps, ReactNode } from 'react'
import type { BlackBackgroundModal } from '@/Component/Modal'
import type { VoteDetailModalProps, VoteDetailModalType } from '../voteDetail'
import { MultiAccountModal } from './MultiAccountModal'
import { VoteDetailAlreadyDeletedModal } from './VoteDetailAlreadyDeletedModal'
import { VoteDetailChallengeResultModal } from './VoteDetailChallengeResultModal'
import { VoteDetailChooseCommentModal } from './VoteDetailChooseCommentModal'
import { VoteDetailCloseCommentChooseModal } from './VoteDetailCloseCommentChooseModal'
import { VoteDetailCloseModal } from './VoteDetailCloseModal'
import { VoteDetailContentImageModal } from './VoteDetailContentImageModal'
import { VoteDetailCreditEventModal } from './VoteDetailCreditEventModal'
import { VoteDetailDeleteModal } from './VoteDetailDeleteModal'
import { VoteDetailInsufParticipantsForStatModal } from './VoteDetailInsufParticipantsForStatModal'
import { VoteDetailOptionImageModal } from './VoteDetailOptionImageModal'
import { VoteDetailReportCommentModal } from './VoteDetailReportCommentModal'
import { VoteDetailReportModal } from './VoteDetailReportModal'
import { VoteDetailReportSucceedModal } from './VoteDetailReportSucceedModal'
import { VoteDetailShareModal } from './VoteDetailShareModal'
import { VoteDetailUnscrapVoteModal } from './VoteDetailUnscrapVoteModal'

/**
 * `ground` takes just three props of the background modal, so an entry can't override how that
 * modal is opened or closed by its owner.
 */
interface VoteDetailModalEntry {
  Card: (props: VoteDetailModalProps) => ReactNode
  /** How the dark ground holds the card: centred, sliding up and closed by a tap beside it, unless said here. */
  ground?: Pick<ComponentProps<typeof BlackBackgroundModal>, 'allowIgnore' | 'style' | 'props'>
}

/** Pictures want it darker, and so do the white words below them. */
const fading: VoteDetailModalEntry['ground'] = {
  style: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  props: { animationType: 'fade' },
}

/**
 * The `Record` type makes the compiler ask for an entry as soon as a modal type is added. Where
 * `allowIgnore` is false, a tap beside the card doesn't close it, so the card itself has to offer
 * the way out. `SHARE` moves its card to the lower end of the screen. Both picture modals use the
 * same `fading` object, and a change to it reaches them together.
 */
export const voteDetailModals: Record<VoteDetailModalType, VoteDetailModalEntry> = {
  ALREADY_DELETED: {
    Card: VoteDetailAlreadyDeletedModal,
    ground: { allowIgnore: false, props: { animationType: 'none' } },
  },
  SHARE: { Card: VoteDetailShareModal, ground: { style: { justifyContent: 'flex-end' } } },
  UNSCRAP: { Card: VoteDetailUnscrapVoteModal },
  CONTENT_IMAGE: { Card: VoteDetailContentImageModal, ground: fading },
  OPTION_IMAGE: { Card: VoteDetailOptionImageModal, ground: fading },
  INSUF_PARTICIPANTS_FOR_STAT: { Card: VoteDetailInsufParticipantsForStatModal },
  CLOSE: { Card: VoteDetailCloseModal },
  DELETE: { Card: VoteDetailDeleteModal, ground: { allowIgnore: false } },
  CLOSE_COMMENT_CHOOSE: { Card: VoteDetailCloseCommentChooseModal },
  CHOOSE_COMMENT: { Card: VoteDetailChooseCommentModal },
  REPORT_COMMENT: { Card: VoteDetailReportCommentModal },
  REPORT: { Card: VoteDetailReportModal },
  REPORT_SUCCEED: { Card: VoteDetailReportSucceedModal },
  MULTI_ACCOUNT: { Card: MultiAccountModal },
  CREDIT_EVENT: { Card: VoteDetailCreditEventModal },
  CHALLENGE_RESULT: { Card: VoteDetailChallengeResultModal, ground: { allowIgnore: false } },
}
