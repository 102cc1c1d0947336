import { now } from '@/Helper/clock'
import { countParticipants, getResearchAuthorStatus, type ResearchAuthorStatus } from '@/Helper/researchState'
import { HOUR } from '@/Model/durations'
import type { Research } from '@/Model/research'

/** A project that is complete shows for so long after its last participation. */
const SHOWN_HOURS = 48
const dayWords = ['하루', '이틀', '사흘', '나흘']

/** How long the collecting took, in the words that Korean has for few days. */
const getElapsedText = ({ createdAt, startAt, lastParticipatedAt = '' }: Research) => {
  const hours = Math.ceil((Date.parse(lastParticipatedAt) - Date.parse(startAt || createdAt)) / HOUR)
  if (hours <= 24) return `${hours}시간`
  const days = Math.floor(hours / 24)
  return dayWords[days - 1] ?? `${days}일`
}

const getCompleteText = (research: Research) => {
  const { goalParticipants } = research
  return goalParticipants && countParticipants(research) < goalParticipants
    ? '게시 기간이 마감되었어요'
    : `${getElapsedText(research)} 만에 데이터가 수집되었어요!`
}

interface ResearchStatus {
  status: ResearchAuthorStatus
  /** Follows the title. */
  suffix?: string
  /** Stands below the title; without it the way to the registration does. */
  text?: string
}

/** What the author of a project is told of it, if anything. */
export const getUploadedResearchStatus = (research: Research): ResearchStatus | undefined => {
  const { text: status } = getResearchAuthorStatus(research)
  switch (status) {
    case 'BEFORE_CONFIRMED':
      return { status, suffix: ' 검수가 진행되고 있어요 (최대 1영업일 소요)' }
    case 'NEED_MODIFICATION':
      return { status, suffix: ' 수정이 필요해요' }
    case 'NEED_PAYMENT':
      return { status, suffix: ' 결제 금액을 확인해 주세요!' }
    case 'ONGOING':
      return { status, text: '데이터를 수집하고 있어요' }
    case 'COMPLETE': {
      const age = now().getTime() - Date.parse(research.lastParticipatedAt ?? '')
      return age <= SHOWN_HOURS * HOUR ? { status, text: getCompleteText(research) } : undefined
    }
  }
}
