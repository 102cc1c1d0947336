/** The fixed vocabularies of the records and the short option lists. What the server may change lies in `constants/`. */

/** Makes a vocabulary whose values equal their names. */
export const enumeration = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Each in Name]: Each }

/**
 * The generic parameter keeps each name as a literal type, so `NotificationType.NEW_REPLY_TO_VOTE`
 * is typed as exactly that string, and a misspelt member fails to compile.
 */
export const NotificationType = enumeration(
  'WIN_EXTRA_CREDIT',
  'NEW_COMMENT_TO_RESEARCH',
  'NEW_REPLY_TO_RESEARCH',
  'NEW_COMMENT_TO_VOTE',
  'NEW_REPLY_TO_VOTE',
)
/**
 * May share the constant's name because TypeScript keeps types and values apart, so one import
 * brings both. `keyof typeof` yields the type of the values too, since every key equals its value;
 * the vocabularies below rely on the same.
 */
export type NotificationType = keyof typeof NotificationType

export const Category = enumeration('BEAUTY', 'HEALTH_CARE')
export type Category = keyof typeof Category

export const PartnerType = enumeration('STARTUP', 'ACADEMY', 'LAB')
export type PartnerType = keyof typeof PartnerType

export const UserType = enumeration('USER', 'TESTER', 'PARTNER', 'ADMIN')
export type UserType = keyof typeof UserType

/**
 * 'UNDEFINED' is a value of its own with its own label, not the same as a missing gender:
 * `genderToName('UNDEFINED')` gives '정의되지 않음', while `genderToName()` gives '기타'.
 */
export const Gender = enumeration('UNDEFINED', 'MALE', 'FEMALE')
export type Gender = keyof typeof Gender

/** The server spells forty "FOURTY". */
export const AgeGroup = enumeration('TEEN', 'TWENTY', 'THIRTY', 'FOURTY', 'FIFTY', 'SIXTY', 'SEVENTY')
export type AgeGroup = keyof typeof AgeGroup

export const UploadMethod = enumeration(
  'PAYMENT',
  'MANUAL_REWARD',
  'PAYMENT_PUBLISH',
  'ZERO_REWARD',
  'PARTNER_EXCLUSIVE',
)
export type UploadMethod = keyof typeof UploadMethod

/**
 * Written out by hand. The annotation rejects an unknown type but doesn't notice a forgotten one,
 * so a name added to `PartnerType` has to be added here as well.
 */
export const allPartnerTypes: PartnerType[] = ['STARTUP', 'ACADEMY', 'LAB']

/**
 * The two categories alternate four times, making eight entries with duplicates; a value therefore
 * can't serve as a unique key when the list is drawn.
 */
export const exampleInterestingCategories: Category[] = [
  'BEAUTY',
  'HEALTH_CARE',
  'BEAUTY',
  'HEALTH_CARE',
  'BEAUTY',
  'HEALTH_CARE',
  'BEAUTY',
  'HEALTH_CARE',
]

/**
 * Inferred as a map from string to string, so a lookup takes any text and the compiler doesn't
 * check that every `Category` has a label.
 */
const categoryNames = new Map([
  ['BEAUTY', '뷰티'],
  ['HEALTH_CARE', '헬스케어'],
])
/**
 * Gives undefined for an unknown category, so the caller has to supply its own fallback;
 * `genderToName` and `ageGroupToName` bring theirs along.
 */
export const CategoryToName = (category: string) => categoryNames.get(category)

const partnerTypeNames = new Map([
  ['STARTUP', '스타트업'],
  ['ACADEMY', '학회'],
  ['LAB', '랩실'],
])
/**
 * Undefined for an unknown type, as with `CategoryToName`.
 */
export const PartnerTypeToName = (partnerType: string) => partnerTypeNames.get(partnerType)

const genderNames = new Map([
  ['UNDEFINED', '정의되지 않음'],
  ['MALE', '남성'],
  ['FEMALE', '여성'],
])
/**
 * The default parameter lets callers pass an optional field directly. A missing or unknown gender
 * finds no entry, and `??` then turns the undefined result into '기타'.
 */
export const genderToName = (gender = '') => genderNames.get(gender) ?? '기타'

/**
 * Keys must match `AgeGroup` including its spelling 'FOURTY'; under 'FORTY' members in their
 * forties would be labelled '그 외'.
 */
const ageGroupNames = new Map([
  ['TEEN', '10대'],
  ['TWENTY', '20대'],
  ['THIRTY', '30대'],
  ['FOURTY', '40대'],
  ['FIFTY', '50대'],
  ['SIXTY', '60대'],
  ['SEVENTY', '70대 이상'],
])
export const ageGroupToName = (ageGroup = '') => ageGroupNames.get(ageGroup) ?? '그 외'

/**
 * Lookup is exact and the keys are lower case: 'card' gives '신용카드', but 'CARD' finds nothing.
 */
const payMethodNames = new Map([
  ['card', '신용카드'],
  ['trans', '실시간 계좌이체'],
  ['vbank', '가상계좌'],
  ['phone', '휴대폰 소액결제'],
  ['samsung', '삼성페이'],
  ['kpay', 'KPay'],
  ['kakaopay', '카카오페이'],
  ['payco', '페이코'],
  ['lpay', 'LPAY'],
  ['ssgpay', 'SSG페이'],
  ['tosspay', '토스 간편결제'],
  ['cultureland', '문화상품권'],
  ['smartculture', '스마트 문화상품권'],
  ['happymoney', '해피머니'],
  ['booknlife', '도서문화상품권'],
  ['point', '베네피아'],
  ['wechat', '위쳇페이'],
  ['alipay', '알리페이'],
  ['unionpay', '유니온페이'],
  ['tenpay', '텐페이'],
])
/** The payment gateway's method as members know it; empty for a payment made wholly with credits. */
export const iamportPayMethodToKorean = (payMethod: string) => payMethodNames.get(payMethod) ?? ''

/** In every list of reasons the last one, "기타", stands for the member's own text. */
export const ResearchReportOptions = [
  '기재된 프로젝트 소요시간과 실제 소요시간의 격차가 심해서',
  '프로젝트 마감 후 보상을 받지 못해서',
  '연구 윤리에 어긋나는 프로젝트를 진행해서',
  '개인정보를 악용하는 것을 발견해서',
  '기타',
]
export const ResearchCommentReportOptions = ['폭력적인 내용', '성적 수치심을 유발하는 내용', '기타']
export const VoteReportOptions = [
  '혐오를 조장하는 콘텐츠여서',
  '성적인 수치심을 유발하는 콘텐츠여서',
  '개인정보를 악용하는 것을 발견해서',
  '기타',
]
/**
 * The same array under a second name, not a copy, so a changed reason applies to comments on
 * projects and on votes alike.
 */
export const VoteCommentReportOptions = ResearchCommentReportOptions

/** Minutes. */
export const ResearchEstimatedTimeDropdownData = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(value => ({
  value,
  displayName: `${value}`,
}))

/**
 * '직접입력' comes first and stands for typing the domain by hand. Each of the other four uses its
 * domain as both value and label.
 */
export const SignupEmailDropdownData = [
  { value: '', displayName: '직접입력' },
  ...['naver.com', 'daum.net', 'gmail.com', 'kakao.com'].map(domain => ({
    value: domain,
    displayName: domain,
  })),
]

/** Face and ears of the owl that stands for a member; the order decides which member gets which owl. */
export const OwlCharacterColors = [
  { background: '#38362C', ear: '#656531' },
  { background: '#F8F9D8', ear: '#BDBEA6' },
  { background: '#FEE190', ear: '#C7B27A' },
  { background: '#F2EAB2', ear: '#C2BC90' },
  { background: '#FEEBB9', ear: '#D2C29A' },
  { background: '#FFF7CB', ear: '#D3CDA9' },
  { background: '#2C3639', ear: '#475E6D' },
  { background: '#77B39C', ear: '#5A8B79' },
  { background: '#576F72', ear: '#435157' },
  { background: '#7D9D9C', ear: '#627C7C' },
  { background: '#C7E6E5', ear: '#A4BFBE' },
  { background: '#E1EEC9', ear: '#B4C0A3' },
  { background: '#485C83', ear: '#313F5E' },
  { background: '#7884B5', ear: '#575C87' },
  { background: '#9E9CC6', ear: '#6C7190' },
  { background: '#CCB3D6', ear: '#C2BC90' },
  { background: '#BAB1D6', ear: '#8E85BE' },
  { background: '#D9D1E5', ear: '#AFA9B9' },
  { background: '#ED7B7C', ear: '#AD585A' },
  { background: '#F8C8B0', ear: '#BA9683' },
  { background: '#F09F90', ear: '#B3776A' },
  { background: '#F3A7AE', ear: '#BA7B84' },
  { background: '#F4C0C1', ear: '#D58888' },
  { background: '#FADBD8', ear: '#C9B1AF' },
  { background: '#343A54', ear: '#3E6388' },
  { background: '#9FC5CE', ear: '#6D929D' },
  { background: '#4693B5', ear: '#346B8E' },
  { background: '#80AEC6', ear: '#587685' },
  { background: '#98CBE6', ear: '#4D78B9' },
  { background: '#C8DDE6', ear: '#A1B3BA' },
]
