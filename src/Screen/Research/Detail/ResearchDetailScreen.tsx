/*
 * Lays out a project's page around one shared store: header, list or loading view, modal, and a
 * button at the bottom. The visit hook starts the loading and hands back the list's ref and
 * `load`, which the loading view gets as its retry. An empty `_id` in the store stands for no
 * project yet, and header, list and button wait for it to be filled.
 */
import { FullViewPage } from '@/Component/Container'
import type { ScreenProps } from '@/Navigation/routes'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { ResearchDetailBottomButton } from './BottomBar/ResearchDetailBottomButton'
import { ResearchDetailScreenModal } from './Modal/ResearchDetailScreenModal'
import { ResearchDetailList } from './ResearchDetailList'
import { ResearchDetailLoading } from './ResearchDetailLoading'
import { ResearchDetailScreenHeader } from './ResearchDetailScreenHeader'
import { useResearchDetailVisit } from './useResearchDetailVisit'

/** A project's own screen, for whoever looks: its author, a member or a visitor. */
export const ResearchDetailScreen = ({ route }: ScreenProps<'ResearchDetailScreen'>) => {
  const { list, load } = useResearchDetailVisit(route)
  const isLoaded = useResearchDetailScreenStore(state => state.researchDetail._id !== '')
  // Separate from isLoaded: with a project present and loading still true, the list stays on
  // screen and only the bottom button goes.
  const loading = useResearchDetailScreenStore(state => state.loading)

  return (
    <FullViewPage
      PageContent={
        <>
          <ResearchDetailScreenHeader />
          {isLoaded ? <ResearchDetailList listRef={list} /> : <ResearchDetailLoading retry={load} />}
          <ResearchDetailScreenModal />
        </>
      }
      BottomPart={isLoaded && !loading && <ResearchDetailBottomButton />}
    />
  )
}
