import { post, watch } from '@/Model/constants/pageScripts'
import {
  FEEDBACK_FORM_PREFIX,
  SOCIAL_SCIENCE_FORM_PREFIX,
  SURVEY_MACHINE_FORM_PREFIX,
} from '@/Model/settings'

/** An outside service on which authors make their forms. */
interface FormService {
  formName?: string
  /** How addresses of its forms begin. The slash after the host keeps look-alike hosts out. */
  baseURLs?: string[]
  /** What addresses of its forms contain. */
  includingURLs?: string[]
  /** Runs in the form's page and tells the app when the answers were sent or the form is closed. */
  injectedJS?: string
  /** Paths of the pages that stand in for a closed form. */
  closedURLs?: string[]
}

/** For `find` and `some`: the first service that fits an address is the one that counts. */
export const isFormServiceOf = (address: string) => (service: FormService) =>
  service.baseURLs?.some(prefix => address.startsWith(prefix)) ||
  service.includingURLs?.some(part => address.includes(part)) ||
  false

const root = "document.getElementById('root')"

export const formServices: FormService[] = [
  {
    formName: '구글폼',
    baseURLs: ['https://forms.gle/', 'https://docs.google.com/', 'https://accounts.google.com/'],
    // Its thank-you page is an empty second block.
    injectedJS: `{
  const [, second, third] = document.querySelectorAll('body > div')
  if (second && !third && second.hasAttribute('jscontroller') && !second.hasChildNodes()) ${post('formSubmitted')}
}`,
    closedURLs: ['/closedform'],
  },
  {
    formName: '네이버폼',
    baseURLs: ['https://naver.me/', 'https://form.naver.com/'],
    injectedJS: watch(
      "document.getElementById('nsv_root')",
      `const description = document.querySelector('.nsv_survey_complete_description')
    if (document.querySelector('.nsv_survey_complete_title')) ${post('formSubmitted')}
    if (description && description.textContent.trim() === '설문이 종료되었습니다.') ${post('formClosed')}`,
    ),
    closedURLs: [],
  },
  {
    formName: '모아폼',
    baseURLs: ['https://answer.moaform.com/', 'https://www.moaform.com/', 'https://moaform.com/'],
    injectedJS: `if (document.querySelector('#js-answer-cover, .ExitLayout')) ${post('formSubmitted')}`,
    closedURLs: ['/closed', '/not_found'],
  },
  {
    formName: '탈리폼',
    baseURLs: ['https://tally.so/r'],
    injectedJS: watch(
      "document.querySelector('section')",
      `const progress = document.querySelector('section > form > progress')
    const isComplete = progress && progress.value === progress.max
    if (isComplete || !document.querySelector('section > form')) ${post('formSubmitted')}`,
    ),
    closedURLs: [],
  },
  {
    formName: '타입폼',
    includingURLs: ['.typeform.com/'],
    // A press on the submit button may be refused. It went through when it was the last press and the button is gone.
    injectedJS: `{
  const button = '[data-qa~="submit-button"]'
  let hasPressed = false
  const press = event => {
    hasPressed = event.target.closest(button) !== null
  }
  document.addEventListener('click', press, true)
  document.addEventListener('touchend', press, true)
  ${watch(root, `if (hasPressed && !document.querySelector(button)) ${post('formSubmitted')}`)}
}`,
    closedURLs: [],
  },
  {
    formName: '피드백',
    baseURLs: [FEEDBACK_FORM_PREFIX],
    injectedJS: watch(
      root,
      `const questions = document.querySelector('.css-htgt86')
    const isFolded = questions && getComputedStyle(questions).height === '0px'
    if (isFolded && document.querySelector('.css-102b8zc')) ${post('formSubmitted')}
    if (document.querySelector('.css-b5mb54')) ${post('formClosed')}`,
    ),
    closedURLs: ['/invalid'],
  },
  {
    formName: '포켓서베이',
    baseURLs: ['https://pocketsurvey.co.kr/', 'https://www.pocketsurvey.co.kr/'],
    injectedJS: watch(root, `if (document.querySelector('[class^="endMessage"]')) ${post('formSubmitted')}`),
    closedURLs: [],
  },
  {
    formName: '서베이몽키',
    baseURLs: ['https://ko.surveymonkey.com/'],
    injectedJS: `if (document.querySelector('form#signup_form')) ${post('formSubmitted')}`,
    closedURLs: [],
  },
  {
    formName: '퀄트릭스',
    includingURLs: ['.qualtrics.com/'],
    injectedJS: watch(
      "document.getElementById('SurveyEngineBody')",
      `if (document.getElementById('EndOfSurvey')) ${post('formSubmitted')}`,
    ),
    closedURLs: [],
  },
  {
    formName: '메이즈',
    baseURLs: ['https://t.maze.co/'],
    injectedJS: watch(
      "document.getElementById('__next')",
      `if (document.querySelector('.ThankyouBlock__StyledSignUpForm-sc__sc-1juroyp-0')) ${post('formSubmitted')}`,
    ),
    closedURLs: [],
  },
  {
    formName: '한국사회과학데이터센터',
    baseURLs: [SOCIAL_SCIENCE_FORM_PREFIX],
    injectedJS: `if (location.href.includes('trainingSurveyFinish.do')) ${post('formSubmitted')}`,
    closedURLs: [],
  },
  {
    formName: '나우앤서베이',
    baseURLs: ['https://www.nownsurvey.com/'],
    injectedJS: `if (location.href.includes('/finsh/')) ${post('formSubmitted')}`,
    closedURLs: [],
  },
  {
    formName: '서베이머신',
    baseURLs: [SURVEY_MACHINE_FORM_PREFIX],
    injectedJS: watch('document.body', `if (document.querySelector('center')) ${post('formSubmitted')}`),
    closedURLs: [],
  },
]
