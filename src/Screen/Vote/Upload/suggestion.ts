/*
 * Fills in the draft with a suggestion from the server. takeSuggestion guards the start and owns
 * the loading flag; ask converts the pictures, sends the draft and writes the answer to the upload
 * store. The draft can change during the waits, so both take a check function beforehand and call
 * it before they touch the store again.
 */
import { axiosGetAIVoteSuggest } from '@/Api/votes'
import { gallery } from '@/Device/gallery'
import { showBlackToast } from '@/Helper/toast'
import { getVoteUploadLogName, type VoteUploadInput, type VoteUploadOption } from '@/Model/voteUpload'
import { getParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import {
  rememberOpenDraft,
  rememberVoteDraft,
  saveVoteUploadLog,
  useVoteUploadStore,
} from './voteUploadStore'

/**
 * 10,485,760 bytes; a picture of exactly this size still passes.
 */
const LARGEST_PICTURE = 10 * 1024 * 1024

/** The picture's bytes as Base64; empty, after a toast, for one that is left out. */
export const convertImageToBase64 = async ({ uri, fileSize }: { uri?: string; fileSize?: number }) => {
  if (!uri) return ''
  // A picture whose size is unknown or 0 skips the limit and is read.
  if (fileSize && fileSize > LARGEST_PICTURE) {
    showBlackToast({ text1: '이미지 크기는 10MB 이하여야 합니다' })
    return ''
  }
  try {
    const address = await gallery.readDataUrl(uri)
    // Cuts off the data URL's head: "data:image/png;base64,AAAA" gives "AAAA". Without a comma
    // indexOf gives -1, and the slice from 0 keeps the whole text.
    return address.slice(address.indexOf(',') + 1)
  } catch (error) {
    console.log('📛 이미지 fetch 변환 실패:', error)
    showBlackToast({ text1: '이미지 변환 실패' })
    return ''
  }
}

/** Nothing is left to suggest. */
export const isDraftComplete = ({ title, content, category }: VoteUploadInput, options: VoteUploadOption[]) =>
  Boolean(
    title.trim() &&
      content.trim() &&
      options.length >= 2 &&
      options.every(option => option.content.trim() || option.image) &&
      category.value,
  )

const ask = async () => {
  const isOpen = rememberOpenDraft()
  const { voteUploadInput, contentImages, options } = useVoteUploadStore.getState()
  const { uploadableVoteCategories } = getParticipatableVoteCategories()
  const pictures: string[] = []
  // One after another: several large ones at once are too much for small phones.
  for (const image of contentImages) pictures.push(await convertImageToBase64(image))

  const suggestion = await axiosGetAIVoteSuggest({
    title: voteUploadInput.title,
    content: voteUploadInput.content,
    contentImages: pictures.filter(Boolean),
    categories: uploadableVoteCategories.map(({ label }) => label).filter(Boolean),
    options: options.map(({ content }) => content),
    selectedCategory: voteUploadInput.category.label,
  })
  // The wait may have outlasted the draft; the answer is then dropped without a toast or a log
  // entry.
  if (!isOpen()) return
  if (suggestion.error) return showBlackToast({ text1: suggestion.error })

  const store = useVoteUploadStore.getState()
  saveVoteUploadLog('GET_AI_SUGGESTION')
  store.appendVoteUploadLog(getVoteUploadLogName('GET_AI_SUGGESTION'))

  // The answer names a category by its label. One that isn't among the uploadable categories finds
  // nothing, and the draft keeps its own.
  const category =
    suggestion.selectedCategory &&
    uploadableVoteCategories.find(({ label }) => label === suggestion.selectedCategory)
  // A language model gives a number here and there, or nothing.
  const title = String(suggestion.title ?? '')
  const content = String(suggestion.content ?? '')
  // Drops null and undefined entries and turns the rest into text: ['A', null, 3] becomes ['A',
  // '3'].
  const suggested = (suggestion.options ?? []).flatMap(option => option ?? []).map(String)
  // Holds only the fields that the answer fills, so a missing title doesn't wipe out the written
  // one.
  const change = {
    ...(title && { title }),
    ...(content && { content }),
    ...(category && { category }),
  }
  if (Object.keys(change).length > 0) store.setVoteUploadInput(change)
  if (suggested.length > 0) store.setOptions(suggested.map(content => ({ content })))
  store.setUseAISuggestedCategory(true)
  showBlackToast({ text1: 'AI 추천이 완료되었습니다!' })
}

/** Lets the server complete the draft from what is there. */
export const takeSuggestion = async () => {
  const { aiLoading, setAiLoading, voteUploadInput, contentImages } = useVoteUploadStore.getState()
  if (aiLoading) return
  // A title, a content or one picture is enough to ask; options or a category alone are not.
  if (!voteUploadInput.title.trim() && !voteUploadInput.content.trim() && contentImages.length === 0)
    return showBlackToast({ text1: '제목이나 내용을 입력해주세요' })

  const isSameDraft = rememberVoteDraft()
  // Set before the first wait, so that a second press meets the check above and returns.
  setAiLoading(true)
  try {
    await ask()
  } catch {
    if (isSameDraft()) showBlackToast({ text1: 'AI 추천 중 오류가 발생했습니다.' })
  }
  // Reached after a failure too, as the catch lets nothing through. If another draft has taken
  // over, its loading flag is left alone.
  if (isSameDraft()) setAiLoading(false)
}
