import { CreateIcon } from '@/Component/Container'
import { FloatingButtons, type ListMotion } from '@/Component/List'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'

export const CommunityCategoryCreateIconSection = ({ motion }: { motion: ListMotion }) => {
  const navigation = useAppNavigation()

  const onPressTopIcon = () => {
    const { categoryVoteListRef } = useCommunityCategoryScreenStore.getState()
    categoryVoteListRef.current?.scrollToOffset({ offset: 0, animated: true })
  }

  const onPressCreateIcon = () => {
    if (!useAppStore.getState().checkLoginAndShowModal('VOTE_UPLOAD')) return
    const categoryValue = useCommunityCategoryScreenStore.getState().selectedCategory?.value
    makeFirebaseLogEvent(VOTE_LOGS.category.start_upload(categoryValue ?? 'UNDEFINED'))
    navigation.navigate('VoteUploadScreen', { categoryValue })
  }

  return (
    <FloatingButtons
      motion={motion}
      onPressTopIcon={onPressTopIcon}
      CreateButton={<CreateIcon onPress={onPressCreateIcon} />}
    />
  )
}
