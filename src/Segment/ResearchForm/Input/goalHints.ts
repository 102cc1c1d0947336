/*
 * Tests a wanted number of participants against a fixed table of conditions and returns the
 * coloured lines whose condition holds, so there may be several at once or none.
 */
import type { UploadMethod } from '@/Model/enumerations'

interface Hint {
  text: string
  color: 'BLUE' | 'RED'
}

/** Everything that holds of a wanted number of participants, in the order in which it is shown. */
export const getGoalHints = (goal: number, minimum: number, uploadMethod?: UploadMethod): Hint[] => {
  // A goal of 1,005 with a minimum of 10 under PAYMENT_PUBLISH keeps three: the hundreds, the tens
  // and the 1,000 line.
  const hints: (Hint & { holds: boolean })[] = [
    {
      holds: uploadMethod === 'ZERO_REWARD',
      text: '보상 미설정 프로젝트는 990건까지 수집할 수 있습니다.',
      color: 'BLUE',
    },
    {
      holds: uploadMethod === 'PAYMENT_PUBLISH',
      text: '보상 최소 설정 프로젝트는\n100건 단위로 요금이 부과됩니다.',
      color: 'BLUE',
    },
    { holds: goal % 10 !== 0, text: '10건 단위로 설정할 수 있습니다.', color: 'RED' },
    { holds: goal < minimum, text: `최소 ${minimum}건 이상이어야 합니다.`, color: 'RED' },
    {
      holds: goal >= 1_000,
      text: '1,000건 이상의 데이터를 수집하고 싶으신 경우,\n고객센터로 문의해주세요.',
      color: 'BLUE',
    },
  ]
  return hints.filter(({ holds }) => holds)
}
