import { html } from 'hono/html'
import { projectFormConstants } from '@/Model/constants/projectForm'
import { inScript } from '../http/page'
import { charges } from '../rules/charges'

/** Moves through the steps, keeps the price up to date and sends the project. Without a `researchId` it is a new one. */
export const projectFormBehaviour = (researchId?: string) => html`<script>
  const researchId = ${inScript(researchId ?? '')}
  const costOfFree = ${inScript(charges.researchWithoutReward)}
  const form = find('form')
  const fields = form.elements
  const say = (text, { calm = false } = {}) => {
    find('form .error').textContent = text
    find('form .error').classList.toggle('calm', calm)
  }

  // --- What the form says

  const read = () => {
    const given = { targetGenders: [], targetAgeGroups: [] }
    for (const field of fields) {
      const { name, type, value, checked } = field
      if (!name) continue
      if (field.matches('[data-list]')) given[name].push(...(checked ? [value] : []))
      else if (type === 'radio') given[name] = checked ? value : (given[name] ?? '')
      else if (type === 'checkbox') given[name] = checked
      else if (type === 'number' || field.matches('[data-number]')) given[name] = Math.floor(Number(value))
      else if (type === 'datetime-local') given[name] = value && new Date(value).toISOString()
      else given[name] = value.trim()
    }
    given.manuallySelectAge = given.manuallySelectAge === 'true'
    if (given.uploadMethod === 'PARTNER_EXCLUSIVE') given.goalParticipants = 0
    if (!given.usePersonalInfoPurpose || given.uploadMethod === 'ZERO_REWARD') given.usePersonalInfoPurposeForElsePurpose = false
    return given
  }

  /** The field's own way to write a moment: the phone's local time. */
  const toLocal = time => new Date(time - new Date(time).getTimezoneOffset() * 60_000).toISOString().slice(0, 16)
  const day = 86_400_000

  const fill = record => {
    for (const field of fields) {
      const value = record[field.name]
      if (value === undefined || value === null) continue
      if (field.matches('[data-list]')) field.checked = [value].flat().includes(field.value)
      else if (field.type === 'radio') field.checked = String(value) === field.value
      else if (field.type === 'checkbox') field.checked = value
      else if (field.type !== 'datetime-local') field.value = value
      // What was chosen once may no longer be offered.
      if (field.selectedIndex === -1) field.selectedIndex = 0
    }
    // A deadline that has come too close begins anew.
    const deadline = Date.parse(record.deadline)
    fields.deadline.value = toLocal(deadline > Date.now() + 2 * day ? deadline : Date.now() + 7 * day)
    fields.deadline.min = toLocal(Date.now() + 2 * day)
    fields.deadline.max = toLocal(Math.max(Date.now() + 30 * day, deadline || 0))
    arrange()
  }

  // --- What is asked for

  let scope = 'NEW'
  const isPaidByData = it => it.uploadMethod === 'PAYMENT' || it.uploadMethod === 'MANUAL_REWARD'
  const rules = {
    whole: () => scope !== 'CONTENT',
    goal: it => it.uploadMethod !== 'PARTNER_EXCLUSIVE',
    credit: it => it.uploadMethod === 'MANUAL_REWARD',
    gender: it => it.useGenderScreening,
    age: it => it.useAgeScreening,
    ageRange: it => it.useAgeScreening && it.manuallySelectAge,
    ageGroups: it => it.useAgeScreening && !it.manuallySelectAge,
    advanced: it => it.useAdvancedTargeting,
    purposes: it => it.usePersonalInfoPurpose,
    processor: it =>
      it.usePersonalInfoPurpose &&
      it.uploadMethod !== 'ZERO_REWARD' &&
      (it.usePersonalInfoPurposeForPrizeDraw || it.usePersonalInfoPurposeForElsePurpose),
  }

  const arrange = () => {
    const isFree = fields.uploadMethod.value === 'ZERO_REWARD'
    const isBasic = fields.uploadMethod.value === 'PAYMENT_PUBLISH'
    fields.goalParticipants.readOnly = isFree
    if (isFree) fields.goalParticipants.value = 100
    find('[data-goal]').textContent = isFree
      ? '보상이 없는 프로젝트는 100건으로 시작해요.'
      : isBasic ? '100건 단위로 요금이 부과돼요.' : ''
    find('[data-extra]').textContent = isBasic
      ? '100건당 일주일까지 연장할 수 있어요.\\n초과되는 하루마다 1,100원이 추가돼요.'
      : ''

    const it = read()
    for (const part of form.querySelectorAll('[data-part]')) part.hidden = part.disabled = !rules[part.dataset.part](it)
    for (const option of form.querySelectorAll('[data-unpaid]')) {
      option.disabled = isPaidByData(it)
      if (option.disabled && option.selected) fields.type.value = ''
    }
    find('[data-rewarded]').hidden = isFree
    const demand = (field, holds) => field.setCustomValidity(holds ? '' : field.dataset.hint)
    demand(fields.targetMaxAge, it.targetMinAge <= it.targetMaxAge)
    demand(fields.targetAgeGroups[0], it.targetAgeGroups.length > 0)
    demand(fields.usePersonalInfoPurposeForPrizeDraw, it.usePersonalInfoPurposeForPrizeDraw || it.usePersonalInfoPurposeForElsePurpose)
  }

  // --- What it costs

  const won = amount => '₩ ' + amount.toLocaleString('ko-KR')
  const showCost = (price, before = '') => {
    find('.cost strong').textContent = price
    find('.cost s').textContent = before
  }
  let priced = ''
  let pause
  const updateCostIn = milliseconds => {
    clearTimeout(pause)
    pause = setTimeout(updateCost, milliseconds)
  }
  const updateCost = async () => {
    const { uploadMethod, deadline, ...it } = read()
    find('.cost').hidden = !uploadMethod || scope === 'CONTENT'
    if (find('.cost').hidden || !deadline) return
    const names = ['credit', 'goalParticipants', 'estimatedTime', 'useGenderScreening', 'useAgeScreening', 'useAdvancedTargeting', 'usePersonalInfoPurposeForElsePurpose']
    const body = { uploadMethod, deadline, ...Object.fromEntries(names.map(name => [name, it[name]])) }
    const question = JSON.stringify(body)
    if (question === priced) return
    priced = question
    if (uploadMethod === 'ZERO_REWARD') return showCost(costOfFree + ' 크레딧')
    try {
      const { bill } = await api('/v1/researches/bill', { token, method: 'POST', body: { ...body, researchId, prevDeadline: new Date().toISOString() } })
      const isReduced = bill.initialPrice > bill.finalPriceWithoutVAT
      if (question === priced) showCost(won(bill.finalPrice), isReduced ? won(Math.floor(bill.initialPrice * 11 / 10)) : '')
    } catch {
      if (question !== priced) return
      priced = ''
      showCost('확인 중이에요')
      updateCostIn(3_000)
    }
  }
  form.addEventListener('input', () => {
    say('')
    arrange()
    updateCostIn(150)
  })

  // --- Steps

  let steps = [...form.querySelectorAll('[data-step]')]
  let step = 0
  const isLast = () => step === steps.length - 1
  const aim = () => (scope === 'NEW' || scope === 'AGAIN' ? '등록' : '수정')
  const go = index => {
    step = index
    for (const each of form.querySelectorAll('[data-step]')) each.hidden = each !== steps[step]
    form.classList.remove('tried')
    find('progress').value = (step + 1) / steps.length
    find('#next').textContent = isLast() ? aim() + '하기' : '다음'
    // The second tap of a double tap would press the next step's button.
    find('#next').style.pointerEvents = 'none'
    setTimeout(() => (find('#next').style.pointerEvents = ''), 300)
    say('')
    updateCost()
    scrollTo(0, 0)
    steps[step].querySelector('h2').focus({ preventScroll: true })
  }

  const keyboards = { email: 'email-address', url: 'url', number: 'number-pad' }
  /** A phone opens its keyboard for the page only when the app asks for it, and takes the focus away meanwhile. */
  const focusField = field => {
    field.focus()
    field.scrollIntoView({ block: 'center' })
    if (!field.matches('textarea, input:not([type=radio], [type=checkbox], [type=datetime-local])')) return
    addEventListener('focus', () => field.focus(), { once: true, signal: AbortSignal.timeout(1_000) })
    tell('focus_keyboard_' + (keyboards[field.type] ?? 'default'))
  }
  form.addEventListener('keydown', event => {
    if (event.key !== 'Enter' || event.isComposing || event.target.localName !== 'input') return
    event.preventDefault()
    const shown = [...steps[step].querySelectorAll('input, select, textarea')].filter(field => field.offsetParent && !field.matches(':disabled'))
    const next = shown[shown.indexOf(event.target) + 1]
    if (next) focusField(next)
    else event.target.blur()
  })

  // --- Sending

  /** What the page is sending, in words for whoever wants to leave meanwhile. */
  let sending = ''
  const setSending = words => {
    sending = words
    find('#next').disabled = find('#next').ariaBusy = Boolean(words)
    // What is written now wouldn't go along.
    for (const each of steps) each.inert = Boolean(words)
  }
  const askForPatience = () => say(sending + ' 잠시만 기다려 주세요.', { calm: true })
  /** What has succeeded goes on being sent: the app shows another screen then. Unless the action gives what comes next. */
  const send = async (words, action) => {
    if (sending) return askForPatience()
    setSending(words)
    say('')
    try {
      const goOn = await action()
      if (!goOn) return
      setSending('')
      goOn()
    } catch (error) {
      setSending('')
      say(explain(error))
    }
  }

  const registrationId = makeNumber()
  const describeTarget = it => {
    const labelOf = field => field.labels[0].textContent.trim()
    const chosen = name => [...fields[name]].filter(field => field.checked).map(labelOf).join(', ')
    const age = it.manuallySelectAge ? it.targetMinAge + '세 ~ ' + it.targetMaxAge + '세' : chosen('targetAgeGroups')
    const parts = [it.useAdvancedTargeting && it.advancedTarget, it.useAgeScreening && age, it.useGenderScreening && chosen('targetGenders')]
    return parts.filter(Boolean).join(' ') || '누구나'
  }
  const finish = (research, text) => {
    if (!research?._id) throw new Trouble(tryLater)
    if (text) tell('toast_' + text)
    tell('goto_research_' + research._id)
  }
  const sendProject = () => send('프로젝트를 ' + aim() + '하고 있어요.', async () => {
    const it = read()
    const body = { ...it, target: describeTarget(it) }
    const isFree = it.uploadMethod === 'ZERO_REWARD'
    if (scope === 'NEW') {
      const { newResearch } = await api('/v2/researches', { token, method: 'POST', body: { ...body, registrationId } }).catch(error => {
        find('#unsure').hidden = error.isRefusal
        throw error
      })
      return finish(newResearch, newResearch?.paid ? '프로젝트가 시작되었어요.' : '프로젝트가 등록되었어요. 곧 검수해 드릴게요.')
    }
    const [path, change] = scope === 'CONTENT'
      ? ['/v2/researches/' + researchId, { content: it.content }]
      : isFree
        ? ['/researches/zero-reward', { ...body, researchId }]
        : ['/v2/researches/' + researchId, { ...body, ...(scope === 'AGAIN' && { reupload: true }) }]
    const { updatedResearch } = await api(path, { token, method: 'PATCH', body: change })
    // What has to be inspected again says so on its own screen.
    finish(updatedResearch, !updatedResearch.onInspection && '프로젝트가 수정되었습니다.')
  })

  /** Shows the first field of these steps that isn't filled in as it should be. */
  const showMissing = among => {
    trimFields(fields)
    arrange()
    const wrong = among.map(each => each.querySelector(':is(input, select, textarea):invalid')).find(Boolean)
    if (wrong && !steps[step].contains(wrong)) go(steps.findIndex(each => each.contains(wrong)))
    form.classList.toggle('tried', Boolean(wrong))
    if (!wrong) return false
    focusField(wrong)
    say(wrong.dataset.hint)
    return true
  }
  const costsCredits = () => scope !== 'CONTENT' && fields.uploadMethod.value === 'ZERO_REWARD'
  let hasAgreed = false

  form.addEventListener('submit', event => {
    event.preventDefault()
    if (sending || showMissing([steps[step]])) return
    if (!isLast()) go(step + 1)
    else if (costsCredits()) find('#free').showModal()
    else sendProject()
  })
  find('#free .yes').addEventListener('click', () => {
    find('#free').close()
    hasAgreed = true
    sendProject()
  })
  /** The platform has the project, but its answer was lost: what was written since goes after it. */
  const sendAgain = () => {
    if (showMissing(steps)) return
    if (costsCredits() && !hasAgreed) find('#free').showModal()
    else sendProject()
  }

  // --- Leaving

  let opened
  const hasChanged = () => opened !== undefined && JSON.stringify(read()) !== opened
  const saveDraft = () => {
    find('#leave').close()
    send('임시 저장하고 있어요.', async () => {
      const form = read()
      const body = { title: form.title, form, registrationId }
      const { registered, researchDraft } = await api('/researches/drafts', { token, method: 'POST', body })
      if (registered) return sendAgain
      if (!researchDraft) throw new Trouble(tryLater)
      tell('draft_saved')
    })
  }
  const stepBack = () => {
    const dialog = find('dialog[open]')
    if (dialog) dialog.close()
    else if (sending) askForPatience()
    else if (step > 0) go(step - 1)
    else if (hasChanged()) find('#leave').showModal()
    else tell('goback_app')
  }
  // A reload asks, too.
  addEventListener('beforeunload', event => {
    if (hasChanged()) event.preventDefault()
  })
  addEventListener('message', ({ data }) => {
    if (data === 'backbutton_pressed') stepBack()
  })
  // The app says when the back key was pressed, also while a window is open.
  for (const dialog of document.querySelectorAll('dialog')) dialog.addEventListener('cancel', event => event.preventDefault())

  // --- Opening

  const openProject = async () => {
    const research = await api('/researches/' + encodeURIComponent(researchId), { token })
    if (research._id !== researchId) throw new Trouble(tryLater)
    if (research.editable === false) throw new Trouble(research.uneditableReason ?? '수정이 불가능한 상태입니다.')
    if (research.paid && research.uploadMethod === 'ZERO_REWARD') {
      scope = 'AGAIN'
      return { ...research, uploadMethod: undefined, goalParticipants: 100, credit: ${inScript(projectFormConstants.MINIMUM_MANUAL_CREDIT)}, deadline: undefined }
    }
    scope = research.confirmed ? 'CONTENT' : 'WHOLE'
    if (scope === 'CONTENT') return research
    const { bill } = await api('/v1/researches/bill?confirmed=false&researchId=' + encodeURIComponent(researchId), { token })
    const { uploadMethod, goalParticipants, deadline, estimatedTime, userReceivingCredit } = bill ?? {}
    return { ...research, ...(bill && { uploadMethod, goalParticipants, deadline, estimatedTime, ...(userReceivingCredit && { credit: userReceivingCredit }) }) }
  }

  const begin = async () => {
    find('#trouble').hidden = true
    find('#waiting').hidden = false
    let record
    try {
      record = researchId ? await openProject() : (await api('/researches/drafts', { token })).researchDraft?.form
    } catch (error) {
      find('#trouble').hidden = false
      find('#trouble p').textContent = explain(error)
      return
    } finally {
      find('#waiting').hidden = true
    }
    find('#draft').hidden = Boolean(researchId) || !record
    find('#save').hidden = Boolean(researchId)
    for (const choice of form.querySelectorAll('.method')) {
      const { method } = choice.dataset
      choice.hidden = method !== record?.uploadMethod && (method === 'PARTNER_EXCLUSIVE' || (scope === 'AGAIN' && method === 'ZERO_REWARD'))
    }
    if (scope === 'CONTENT') steps = steps.slice(-1)
    find('progress').hidden = steps.length === 1
    fill({ manuallySelectAge: true, targetMinAge: 25, targetMaxAge: 50, estimatedTime: 3, ...record })
    opened = JSON.stringify(read())
    form.hidden = false
    go(0)
  }
</script>`
