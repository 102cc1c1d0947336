/**
 * What an author fills in, step by step. The names of the fields are those of the project's record. A new field also
 * has to stand in `registration` (`server/routes/research/authoring.ts`), which drops it otherwise.
 */
import { html } from 'hono/html'
import { projectFormConstants } from '@/Model/constants/projectForm'
import { getMethodTexts } from '@/Model/constants/uploadMethodTexts'
import { AgeGroup, ageGroupToName, type UploadMethod } from '@/Model/enumerations'

/**
 * Taken from `html` itself, so `part` accepts whatever a nested template gives, be it ready markup
 * or a promise of it.
 */
type Markup = ReturnType<typeof html>

/**
 * The whole object is still needed below, since `getMethodTexts` takes it as an argument.
 * `MINIMUM_MANUAL_CREDIT` feeds both the `min` of the reward field and its hint, so the two can't
 * disagree.
 */
const {
  MINIMUM_MANUAL_CREDIT,
  ONE_MINUTE_MINIMUM_MANUAL_CREDIT,
  RESEARCH_UPLOAD_METHOD_NAME,
  PROJECT_TYPES,
  nonPayableResearchTypes,
  researchEstimatedTimes,
  researchPurposes,
} = projectFormConstants

/**
 * The cards of the first step stand in this order. The type refuses a misspelt value but doesn't
 * notice a missing one: a new `UploadMethod` is offered only once it is added here.
 */
const methods: UploadMethod[] = [
  'PAYMENT',
  'MANUAL_REWARD',
  'PAYMENT_PUBLISH',
  'ZERO_REWARD',
  'PARTNER_EXCLUSIVE',
]

/**
 * The label encloses the radio button, so a tap anywhere on the card chooses it. The shared name
 * lets one method be chosen at a time, and `required` makes the group ask for a choice. Without
 * texts for a method, the headline and the list stay empty, since `html` leaves out undefined
 * values.
 */
const method = (value: UploadMethod) => {
  const texts = getMethodTexts(value, projectFormConstants)
  return html`<label class="method" data-method="${value}">
    <input type="radio" name="uploadMethod" value="${value}" required data-hint="등록 방식을 골라 주세요." />
    <strong>${RESEARCH_UPLOAD_METHOD_NAME[value]}</strong>
    <span>${texts?.headline}</span>
    <ul>${texts?.bullets.map(bullet => html`<li>${bullet}</li>`)}</ul>
  </label>`
}

/** Shown, and asked for, only while the rule of this name in the page's script holds. */
const part = (rule: string, content: Markup) => html`<fieldset data-part="${rule}">${content}</fieldset>`

/**
 * Takes one object, so that it can be handed straight to `map`, for the lists of the constants as
 * well as for `ages`.
 */
const option = ({ value, displayName }: { value: string | number; displayName: string }) =>
  html`<option value="${value}">${displayName}</option>`

/**
 * Index 0 gives 14 and index 66 gives 80, so both ends of the age range are chosen from 14 to 80.
 * No option is marked as selected, so a browser starts both lists at 14 until a value is set.
 */
const ages = Array.from({ length: 67 }, (_, index) => ({ value: index + 14, displayName: `${index + 14}세` }))

/**
 * The checkbox has no `value`, so it is its checked state that counts. `role="switch"` makes
 * screen readers announce it as on or off.
 */
const toggle = (name: string, text: string) =>
  html`<label class="toggle"><span>${text}</span><input type="checkbox" role="switch" name="${name}" /></label>`

/**
 * Choices of the same name form one group. It passes on neither `required` nor a hint, which is
 * why the choices that need one write out their label themselves.
 */
const choice = (name: string, value: string, text: string, type = 'radio') =>
  html`<label class="choice"><input type="${type}" name="${name}" value="${value}" />${text}</label>`

/**
 * `label` serves as the caption and as the beginning of the hint, so it has to read well in front
 * of `칸을 채워 주세요.` Texts end at 20 characters unless `max` allows more, as the purpose of
 * collecting does with 200.
 */
const statement = (name: string, label: string, placeholder: string, max = 20) =>
  html`<label>${label}
    <input name="${name}" required maxlength="${max}" placeholder="${placeholder}" data-hint="${label} 칸을 채워 주세요." />
  </label>`

/**
 * The empty first option is what makes `required` work on the project type: its value counts as
 * missing until another is chosen. Steps are counted from `min`, so 10, 20 and 9990 pass as the
 * number of data while 15 doesn't. One `required` radio button is enough for both genders, as it
 * holds for the whole group. Checkboxes have no such rule, so the age groups carry only a hint.
 */
const conditions = html`
  <label>프로젝트 유형
    <select name="type" required data-hint="프로젝트 유형을 골라 주세요.">
      <option value="">선택해 주세요</option>
      ${PROJECT_TYPES.filter(({ uploadable }) => uploadable).map(
        ({ value, buttonText }) =>
          html`<option value="${value}" ${nonPayableResearchTypes.includes(value) ? 'data-unpaid' : ''}>${buttonText}</option>`,
      )}
    </select>
  </label>
  ${part(
    'goal',
    html`<label>필요한 데이터 수
      <span class="unit"><input name="goalParticipants" type="number" inputmode="numeric" required min="10" max="9990" step="10" value="100" data-hint="데이터 수는 10건 단위로, 최소 10건부터 정할 수 있어요." />건</span>
      <small data-goal></small>
    </label>`,
  )}
  ${part(
    'credit',
    html`<label>참여 시 보상
      <span class="unit"><input name="credit" type="number" inputmode="numeric" required min="${MINIMUM_MANUAL_CREDIT}" max="999999" value="300" data-hint="보상은 ${MINIMUM_MANUAL_CREDIT}크레딧부터 정할 수 있어요." />크레딧</span>
      <small>원활한 데이터 수집을 위해 1분당 ${ONE_MINUTE_MINIMUM_MANUAL_CREDIT} 크레딧을 권장합니다.</small>
    </label>`,
  )}
  <label>예상 소요 시간
    <span class="unit"><select name="estimatedTime" data-number>${researchEstimatedTimes.map(option)}</select>분</span>
  </label>
  <label>마감 기한
    <input name="deadline" type="datetime-local" required data-hint="마감 기한은 지금부터 이틀 뒤에서 30일 사이로 정해 주세요." />
    <small>이틀 뒤부터 30일 뒤까지 정할 수 있어요.</small>
    <small data-extra></small>
  </label>
  <h3>어떤 분이 참여하면 좋을까요?</h3>
  ${toggle('useGenderScreening', '성별 지정')}
  ${part(
    'gender',
    html`<div class="choices">
      <label class="choice"><input type="radio" name="targetGenders" value="FEMALE" data-list required data-hint="성별을 골라 주세요." />여성</label>
      <label class="choice"><input type="radio" name="targetGenders" value="MALE" data-list />남성</label>
    </div>`,
  )}
  ${toggle('useAgeScreening', '나이 지정')}
  ${part(
    'age',
    html`<div class="choices">
      ${choice('manuallySelectAge', 'true', '직접 설정')}${choice('manuallySelectAge', 'false', '나이대별 설정')}
    </div>`,
  )}
  ${part(
    'ageRange',
    html`<div class="range">
      <select name="targetMinAge" data-number aria-label="가장 어린 나이">${ages.map(option)}</select>
      ~
      <select name="targetMaxAge" data-number aria-label="가장 많은 나이" data-hint="나이의 범위를 확인해 주세요.">${ages.map(option)}</select>
    </div>`,
  )}
  ${part(
    'ageGroups',
    html`<div class="choices">
      ${Object.values(AgeGroup).map(
        group =>
          html`<label class="choice"><input type="checkbox" name="targetAgeGroups" value="${group}" data-list data-hint="나이대를 골라 주세요." />${ageGroupToName(group)}</label>`,
      )}
    </div>`,
  )}
  ${toggle('useAdvancedTargeting', '그 외 조건')}
  ${part(
    'advanced',
    html`<input name="advancedTarget" required maxlength="100" aria-label="그 외 조건" placeholder="예시) 반려동물을 키우는 분" data-hint="그 외 조건을 적어 주세요." />`,
  )}`

/**
 * Has to stand above `description`, which takes it in as soon as the module loads. The two
 * purposes have names of their own, so both can be ticked. Neither is `required`, since that would
 * insist on this very box rather than on one of the two.
 */
const personalInformation = html`
  ${toggle('usePersonalInfoPurpose', '민감한 개인정보를 수집하시나요?')}
  ${part(
    'purposes',
    html`<div class="choices">
      <label class="choice"><input type="checkbox" name="usePersonalInfoPurposeForPrizeDraw" data-hint="개인정보를 수집하는 목적을 골라 주세요." />경품 추첨 목적</label>
      <label class="choice" data-rewarded><input type="checkbox" name="usePersonalInfoPurposeForElsePurpose" />그 외 (후속 인터뷰 등)</label>
    </div>`,
  )}
  ${part(
    'processor',
    html`${statement('personalInfoProcessorCollectPurpose', '수집 목적', '경품 발송', 200)}
    ${statement('personalInfoProcessorCollectItems', '수집 항목', '성명, 연락처 등')}
    ${statement('personalInfoProcessorUsagePeriod', '보유 및 이용 기간', '경품 지급 후 N일간')}
    ${statement('personalInfoProcessorContact', '담당자 연락처', '010-1234-5678')}`,
  )}`

/**
 * The rule `whole` appears twice because the introduction stands between its two parts and doesn't
 * depend on it. The doubled backslashes reach the page as single ones, so the pattern is
 * `[^\[\]]*`; it has to match the whole title, and `[산책] 설문` fails. The optional email may stay
 * empty, as its format is checked only once something is typed.
 */
const description = html`
  ${part(
    'whole',
    html`<label>프로젝트 제목
      <input name="title" required maxlength="120" pattern="[^\\[\\]]*" placeholder="제목을 입력해주세요" data-hint="프로젝트 제목을 적어 주세요. 대괄호는 쓸 수 없어요." />
    </label>`,
  )}
  <label>프로젝트 소개
    <textarea name="content" required maxlength="800" rows="6" placeholder="참여하시는 분들께 프로젝트를 설명해주세요." data-hint="프로젝트 소개를 적어 주세요."></textarea>
  </label>
  ${part(
    'whole',
    html`<label>연결 페이지 링크
      <input name="originalLink" type="url" required maxlength="1000" pattern="https?://.+" autocapitalize="none" placeholder="https://forms.gle/abcd1234" data-hint="https://로 시작하는 주소를 적어 주세요." />
    </label>
    <label>담당자 정보/소속
      <input name="organization" required maxlength="60" autocomplete="organization" placeholder="예시) 톨바네 대학교 / 개인" data-hint="담당자 정보나 소속을 적어 주세요." />
    </label>
    <label><span>연락받을 이메일 <em>선택</em></span>
      <input name="subEmail" type="email" maxlength="200" autocomplete="email" data-hint="이메일 주소를 확인해 주세요." />
    </label>
    <label><span>프로젝트 목적 <em>선택</em></span>
      <select name="purpose"><option value="">선택 안 함</option>${researchPurposes.map(option)}</select>
    </label>
    ${personalInformation}`,
  )}`

/**
 * All the steps are in the page from the start and hidden, the first one too, so the page's script
 * has to uncover the current one; what was filled in elsewhere stays in the form. `tabindex="-1"`
 * lets a script move the focus to a heading without making it a stop for the Tab key. The button
 * of the draft needs `find` and a dialog `#drop` in the page.
 */
export const projectSteps = html`
  <section data-step hidden>
    <div id="draft" class="card" hidden>
      <p>임시 저장한 프로젝트를 이어서 쓰고 있어요.</p>
      <button type="button" class="quiet" onclick="find('#drop').showModal()">임시 저장 삭제하기</button>
    </div>
    <h2 tabindex="-1">어떻게 등록할까요?</h2>${methods.map(method)}</section>
  <section data-step hidden><h2 tabindex="-1">무엇을 얼마나 모을까요?</h2>${conditions}</section>
  <section data-step hidden><h2 tabindex="-1">프로젝트를 소개해 주세요</h2>${description}</section>`
