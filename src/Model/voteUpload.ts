import type { PickedImage } from '@/Device/contract'
import type { VoteCategory } from './vote'

/** The texts, the category and the settings of a vote that is being written. */
export interface VoteUploadInput {
  category: VoteCategory
  title: string
  content: string
  embeddedYoutubeUrl: string
  challenge: boolean
  anonymous: boolean
  revealDemoInfo: boolean
  supportCommentChoice: boolean
  applyScreeningOnComment: boolean
  allowMultiChoice: boolean

  // No control sets these yet, and the upload doesn't send them.
  useGenderScreening: boolean
  targetGenders: string[]
  useAgeScreening: boolean
  manuallySelectAge?: boolean
  targetMinAge: number
  targetMaxAge: number
  targetAgeGroups: string[]
  useKoreanAge: boolean
}

export interface VoteUploadOption {
  /** Its key in the draft, which is not its position. */
  index: number
  content: string
  image?: PickedImage
}

/** Stands for no category chosen. */
export const BlankVoteCategory: VoteCategory = {
  value: '',
  label: '',
  topCategory: '',
  description: '',
  hidden: false,
  priority: 100,
  uploadable: true,
}

export const BlankVoteUploadInput: VoteUploadInput = {
  category: BlankVoteCategory,
  title: '',
  content: '',
  embeddedYoutubeUrl: '',
  challenge: false,
  anonymous: false,
  revealDemoInfo: true,
  supportCommentChoice: false,
  applyScreeningOnComment: false,
  allowMultiChoice: false,
  useGenderScreening: false,
  targetGenders: [],
  useAgeScreening: false,
  manuallySelectAge: undefined,
  targetMinAge: 25,
  targetMaxAge: 50,
  targetAgeGroups: [],
  useKoreanAge: false,
}

const log = (name: string) => ({ name, description: '' })

/** What an author does while writing; sent with the vote. */
export const VOTE_UPLOAD_LOGS = {
  EDIT_TITLE: log('edit_title'),
  EDIT_CONTENT: log('edit_content'),
  EDIT_OPTION: log('edit_option'),
  GET_AI_SUGGESTION: log('get_ai_suggestion'),
  CONFIRM_SELECT_CATEGORY: log('confirm_select_category'),
  ADD_CONTENT_IMAGE: log('add_content_image'),
  REMOVE_CONTENT_IMAGE: log('remove_content_image'),
  ADD_OPTION_IMAGE: log('add_option_image'),
  REMOVE_OPTION_IMAGE: log('remove_option_image'),
  UPLOAD_VOTE: log('upload_vote'),
}

export type VoteUploadLog = keyof typeof VOTE_UPLOAD_LOGS

export const getVoteUploadLogName = (key: VoteUploadLog) => `VOTE_UPLOAD_${VOTE_UPLOAD_LOGS[key].name}`
