/**
 * Completes a half-written vote draft with word patterns and fixed Korean sentences. suggestVote
 * joins the title, content and options into one text to choose a category and keeps whatever was
 * already written. It turns to seemlyTitle only for a blank title, and to optionsIn only when
 * fewer than two options hold text. The draft isn't changed, and nothing is remembered between
 * calls.
 */
interface VoteDraft {
  title: string
  content: string
  categories: string[]
  options: string[]
  selectedCategory?: string
}

/**
 * The order decides: the first entry wins whose category the draft offers and whose pattern occurs
 * in the text. "회사 점심" fits both 음식 and 직장인 and becomes 음식 when both are offered. The names must
 * equal the offered ones exactly; they are the labels in server/sample/constants.ts, not values
 * such as FOOD.
 */
const topics: [category: string, words: RegExp][] = [
  ['음식', /먹|맛|점심|저녁|커피|치킨|라면|떡볶이|디저트|메뉴/],
  ['쇼핑', /살까|사고|가격|할인|옷|신발|배송|지름/],
  ['직장인', /회사|상사|퇴사|이직|연봉|회식|야근|동료/],
  ['대학생', /대학|교수|과제|시험|학점|조별|동아리/],
  ['그린라이트', /썸|고백|연락|호감|소개팅|좋아하/],
  ['밸런스 게임', /vs|VS|평생|둘 중/],
]

/**
 * Takes the text up to the first line break or end mark: "점심 뭐 먹지? 고민이에요" becomes "점심 뭐 먹지, 여러분의
 * 선택은?". The cut at 40 counts code points, so an emoji made of a surrogate pair isn't split; the
 * added ending comes on top of the 40. Content that is empty or opens with an end mark gets the
 * general question.
 */
const seemlyTitle = (text: string) => {
  const line = text.split(/[\n.!?]/)[0].trim()
  return line ? `${[...line].slice(0, 40).join('')}, 여러분의 선택은?` : '여러분이라면 어떻게 하시겠어요?'
}

/**
 * Takes just the one word on either side of the first "vs", "아니면" or "또는": "아침 세안, 물로만 vs 세안제까지"
 * gives 물로만 and 세안제까지, plus a third choice for both. The title stands first, so its pair wins over
 * one in the content, and the line break keeps a pair from reaching across the two.
 */
const optionsIn = ({ title, content }: VoteDraft) => {
  const sides = `${title}\n${content}`.match(/([^\s,?]+) ?(?:vs|VS|아니면|또는) ?([^\s,?]+)/)
  return sides ? [sides[1], sides[2], '둘 다 좋아요'] : ['찬성해요', '반대해요', '상황에 따라 달라요']
}

/** Helps with a vote that is being written. Only a few rules of thumb, where the real platform asks a language model. */
export const suggestVote = (draft: VoteDraft) => {
  const { title, content, categories, options, selectedCategory } = draft
  const text = `${title} ${content} ${options.join(' ')}`
  const fitting = topics.find(([category, words]) => categories.includes(category) && words.test(text))?.[0]
  const written = options.map(option => option.trim()).filter(Boolean)
  // The category falls back in steps: a topic whose words occur, then the draft's own choice if it
  // is among the offered ones, then the first offered. With no categories at all it stays
  // undefined.
  return {
    title: title.trim() || seemlyTitle(content),
    content: content.trim() || '혼자 고민하다 결국 여러분께 여쭤봐요. 솔직한 한 표 부탁드려요!',
    contentImages: [],
    categories,
    selectedCategory: fitting ?? categories.find(category => category === selectedCategory) ?? categories[0],
    options: written.length >= 2 ? written : optionsIn(draft),
  }
}
