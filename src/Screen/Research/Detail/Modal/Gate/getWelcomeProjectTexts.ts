import { getWelcomeProjectOrder, type WelcomeProjectState } from '@/Store/Research/welcomeProject'

const ordinals = ['첫 번째', '두 번째', '세 번째', '네 번째', '다섯 번째', '여섯 번째']

interface Today {
  projectInfo: NonNullable<WelcomeProjectState['projectInfo']>
  participated: boolean
}

/** What a member reads whose project asks for the answers of the welcome project with the order `required`. */
export const getWelcomeProjectTexts = ({ projectInfo, participated }: Today, required: number) => {
  const { question } = projectInfo
  const order = getWelcomeProjectOrder(projectInfo)
  if (participated)
    return {
      titleText: `질문 ${order}개에 답변하셨군요!`,
      guideText: `톨바네와 ${required}일차까지 친해진 후 참여 가능 여부를 확인할 수 있는 프로젝트입니다.'`,
    }
  return {
    titleText: question,
    guideText:
      required > order
        ? `${required}일 친해진 후 확인할 수 있는 프로젝트예요!\n${ordinals[order - 1] ?? `${order}번째`} 프로젝트에 먼저 답변해 주세요`
        : '톨바네와 친해진 후 참여 가능 여부를\n확인 할 수 있는 프로젝트입니다.',
  }
}
