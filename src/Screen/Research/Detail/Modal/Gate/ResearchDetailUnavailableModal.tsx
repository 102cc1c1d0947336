/*
 * Tells that the project is under inspection. Its one button leaves the screen with `goBack` and
 * doesn't hide the modal in the store.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'

export const ResearchDetailUnavailableModal = () => {
  const { goBack } = useAppNavigation()
  return (
    <TitleContentModal
      head={false}
      alignCenter={false}
      title="검수 중인 프로젝트입니다"
      content="더 나은 프로젝트 제공을 위해 검수 중입니다. 다른 프로젝트를 통해 크레딧을 모아보세요!"
      LeftButton={<RadiusButtonNew text="돌아가기" onPress={goBack} />}
    />
  )
}
