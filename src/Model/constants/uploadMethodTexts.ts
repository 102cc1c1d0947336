import type { UploadMethod } from '@/Model/enumerations'

interface Amounts {
  MINIMUM_MANUAL_CREDIT: number
  UPLOAD_ZERO_REWARD_RESEARCH_CREDIT: number
}

interface MethodTexts {
  headline: string
  bullets: string[]
}

/** What a way to register a project means for its author. */
export const getMethodTexts = (
  method: UploadMethod,
  { MINIMUM_MANUAL_CREDIT, UPLOAD_ZERO_REWARD_RESEARCH_CREDIT }: Amounts,
) => {
  const texts: Partial<Record<string, MethodTexts>> = {
    PAYMENT: {
      headline: '목표 데이터의 수가 보장됩니다.',
      bullets: [
        '기간 내 목표하는 수의 데이터를 수집해 드립니다.',
        '소요 시간과 대상 조건 등에 따라 샘플당 단가가 결정됩니다.',
        '참여자의 보상이 자동 설정됩니다.',
      ],
    },
    PAYMENT_PUBLISH: {
      headline: '프로젝트가 등록되지만 목표 데이터 수가 보장되지 않습니다.',
      bullets: [
        '데이터 100건 단위로 비용이 부과됩니다.',
        '프로젝트 조건과 상관없이 고정 비용으로 결제됩니다.',
      ],
    },
    MANUAL_REWARD: {
      headline: '참여자들이 받는 보상을 직접 지정합니다.',
      bullets: [
        '설정한 보상 규모에 따라 등록 비용이 설정됩니다.',
        `최소 ${MINIMUM_MANUAL_CREDIT}크레딧부터 지정할 수 있습니다.`,
        '샘플 수가 보장되지 않습니다. 프로젝트 마감일 이후 지급되지 않은 보상에 대한 금액은 자동 환급 처리(부분 결제 취소)됩니다.',
      ],
    },
    ZERO_REWARD: {
      headline: `${UPLOAD_ZERO_REWARD_RESEARCH_CREDIT}크레딧을 사용해 프로젝트를 곧바로 등록합니다.`,
      bullets: [
        '참여자들에게 크레딧 보상을 지급하지 않습니다.',
        '필요 시 재등록을 통해 크레딧 지급 프로젝트로 전환할 수 있습니다',
      ],
    },
    PARTNER_EXCLUSIVE: {
      headline: '최대 모집 인원 제한 없이 등록할 수 있습니다.',
      bullets: [
        '파트너만을 위한 특별한 혜택입니다.',
        '최대 6개월 동안 무제한으로 데이터를 수집할 수 있습니다.',
        '소요 시간과 상관없이 고정 비용으로 결제됩니다.',
      ],
    },
  }
  return texts[method]
}
