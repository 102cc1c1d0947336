import type { PickedImage } from '@/Device/contract'
import { didDatePassedNew } from '@/Helper/serviceDay'
import type { VoteConstants } from '@/Model/constants/vote'
import type { Vote } from '@/Model/vote'
import type { VoteUploadInput, VoteUploadOption } from '@/Model/voteUpload'

// The rules for a vote that is being written.

export interface VoteDraft {
  voteUploadInput: VoteUploadInput
  contentImages: PickedImage[]
  options: VoteUploadOption[]
}

/** The draft alone, out of all that is kept with it. */
export const getDraft = ({ voteUploadInput, contentImages, options }: VoteDraft): VoteDraft => ({
  voteUploadInput,
  contentImages,
  options,
})

const MEGABYTE = 1_048_576

export const getImageSize = ({ contentImages, options }: Pick<VoteDraft, 'contentImages' | 'options'>) =>
  [...contentImages, ...options.flatMap(({ image }) => image ?? [])].reduce(
    (sum, { fileSize = 0 }) => sum + fileSize,
    0,
  )

/** Texts that differ only in their blanks are the same to whoever reads them. */
const normalise = (text: string) => text.replaceAll(' ', '').trim()

/** What keeps a vote from being published, in the words for its author; nothing when it's ready. */
export const getUploadFault = (draft: VoteDraft, maxImageSize: number) => {
  const { voteUploadInput: input, options } = draft
  if (!input.title.trim()) return '제목을 입력해주세요'
  if (!input.category.value) return '카테고리를 선택해주세요'

  const texts = options.map(({ content }) => normalise(content)).filter(Boolean)
  if (texts.length < 2) return '투표 항목을 2개 이상 입력해주세요'
  if (new Set(texts).size < texts.length) return '투표 항목 내용이 중복되었습니다'

  const pictures = options.filter(({ image }) => image).length
  if (pictures > 0 && pictures < options.length) return '모든 선택지에 사진을 업로드해주세요'

  const size = getImageSize(draft)
  if (size <= maxImageSize) return undefined
  const present = Math.floor((size / MEGABYTE) * 10) / 10
  return `전체 사진 용량은 ${Math.floor(maxImageSize / MEGABYTE)}MB 를 초과할 수 없습니다\n현재 사진 용량: ${present}MB`
}

/** Whether votes may take part in its challenge. */
export const isEventRunning = (event?: VoteConstants['onGoingEvent']) =>
  event && didDatePassedNew({ date: event.startAt }) && !didDatePassedNew({ date: event.endAt })

export interface UploadCost {
  requiredCredit: number
  /** One for each setting that costs something. */
  reasons: string[]
}

export const getUploadCost = (input: VoteUploadInput, prices: VoteConstants): UploadCost => {
  const charges: [boolean, number, string][] = [
    [input.challenge, prices.CHALLENGE_VOTE_UPLOAD_CREDIT, '챌린지 투표 업로드'],
    [
      input.supportCommentChoice,
      prices.UPLOAD_COMMENT_CHOICE_VOTE_CREDIT,
      '고민 상담 투표 업로드\n(댓글 채택 시 환급됩니다)',
    ],
    [
      input.anonymous && input.category.anonymous !== true,
      prices.UPLOAD_ANONYMOUS_VOTE_CREDIT,
      '익명 투표 업로드',
    ],
  ]
  const due = charges.filter(([isDue]) => isDue)
  return {
    requiredCredit: due.reduce((sum, [, credit]) => sum + credit, 0),
    reasons: due.map(([, , reason]) => reason),
  }
}

/** What an edit can still change once a vote is up. */
export const getTexts = ({ voteUploadInput: { title, content, embeddedYoutubeUrl } }: VoteDraft) => ({
  title: title.trim(),
  content: content.trim(),
  embeddedYoutubeUrl: embeddedYoutubeUrl.trim(),
})

export type VoteTexts = ReturnType<typeof getTexts>

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

export const haveSameTexts = (one: VoteDraft, other: VoteDraft) => isSame(getTexts(one), getTexts(other))

export const hasTexts = ({ title, content = '', embeddedYoutubeUrl = '' }: Vote, texts: VoteTexts) =>
  isSame({ title, content, embeddedYoutubeUrl }, texts)

/** Blank options aren't published. */
const listOptions = <Option extends { content: string }>(options: Option[] = []) =>
  options.map(option => ({ ...option, content: option.content.trim() })).filter(({ content }) => content)

/** Category, settings, pictures and options: they stay as they were sent. */
const getFixedParts = ({ voteUploadInput, contentImages, options }: VoteDraft) => ({
  ...voteUploadInput,
  title: '',
  content: '',
  embeddedYoutubeUrl: '',
  category: voteUploadInput.category.value,
  contentImages: contentImages.map(({ uri }) => uri),
  options: listOptions(options).map(({ content, image }) => [content, image?.uri]),
})

export const haveSameFixedParts = (one: VoteDraft, other: VoteDraft) =>
  isSame(getFixedParts(one), getFixedParts(other))

/** Whether this may be the vote that was sent, when no answer came. */
export const isSentVote = (vote: Vote, sent: VoteDraft) =>
  vote.category === sent.voteUploadInput.category.value &&
  vote.title === getTexts(sent).title &&
  isSame(
    listOptions(vote.options).map(({ content }) => content),
    listOptions(sent.options).map(({ content }) => content),
  )
