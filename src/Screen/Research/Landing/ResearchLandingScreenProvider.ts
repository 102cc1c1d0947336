/*
 * Builds the store behind the project tab, with the provider and hooks that hand it to the screen.
 * The store holds the filters, the pages of the chosen type and the flags of running loads.
 * Choosing a type clears its pages and loads the first one, while the projects of all types live
 * in useResearchStore, which is only asked here to refresh or to get older ones. The paging helper
 * keeps its state in this store through read and write, so whoever selects selectedTypeProjects
 * sees its changes.
 */
import { createStore } from 'zustand'
import { axiosGetPincruxAdvertisement } from '@/Api/operation'
import { axiosGetResearchesByType } from '@/Api/researches'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { createPages, noPages, type Pages } from '@/Helper/pages'
import { createScreenStore } from '@/Helper/screenStore'
import { showBlackToast } from '@/Helper/toast'
import type { ProjectTypeInfo } from '@/Model/constants/projectForm'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type { PincruxAdvertisement } from '@/Model/operation'
import type { Research } from '@/Model/research'
import { makeFirebaseLogEvent, saveActionLog } from '@/Store/eventLogging'
import { withChangedResearches } from '@/Store/Research/rememberResearches'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useResearchLandingScreenStore } from './researchLandingScreenStore'

/** The registration guide, the question about a draft, and the choice of a project type. */
export type ResearchLandingModalType = 'LINK' | 'PREV' | 'TYPE_SELECT'

interface ResearchLanding extends ModalState<ResearchLandingModalType> {
  /** Keeps only the projects that one can take part in. */
  showParticipatable: boolean
  /** None means all types. */
  selectedProjectType?: ProjectTypeInfo
  /** What the chosen type holds: projects, or the offers from outside. */
  selectedTypeProjects: Pages<Research | PincruxAdvertisement>
  /**
   * Set while getRecentResearches runs; a second call in that time returns at once.
   */
  refreshing: boolean
  /** Finished projects of all types are on their way. */
  gettingOlder: boolean

  toggleShowParticipatable: () => void
  /** Choosing the present type loads it anew. */
  setSelectedProjectType: (type?: ProjectTypeInfo) => Promise<void>
  getRecentResearches: () => Promise<void>
  /**
   * Does nothing while only open projects are shown or while an outside type is chosen.
   */
  loadMoreResearches: () => Promise<void>
  /** Shows a changed project, if the chosen type's list holds it. */
  replaceTypeProject: (research: Research) => void
}

/**
 * No type at all gives false, so the list of all types counts as one of our own.
 */
export const isOutsideType = (type?: ProjectTypeInfo) => type?.type === 'PINCRUX'

const say = (text1: string) => showBlackToast({ text1, visibilityTime: 1500 })

/** The type's pages go by this time, though the server may send them in another order. */
const getEarliestPullup = (rows: (Research | PincruxAdvertisement)[]) =>
  rows
    .flatMap(row => ('pulledupAt' in row ? row.pulledupAt : []))
    .reduce<string | undefined>((first, time) => (!first || time < first ? time : first), undefined)

export const createResearchLanding = () =>
  createStore<ResearchLanding>()((set, get) => {
    // The helper may write just some fields, so they are laid over the present pages. Both
    // functions go through get() to work on the state of the moment.
    const typePages = createPages<Research | PincruxAdvertisement>({
      read: () => get().selectedTypeProjects,
      write: changed => set({ selectedTypeProjects: { ...get().selectedTypeProjects, ...changed } }),
      load: async last => {
        const { selectedProjectType: type, selectedTypeProjects } = get()
        if (!type) return null
        // The outside offers take no time to page by, so `last` plays no part for them.
        if (isOutsideType(type)) return axiosGetPincruxAdvertisement()
        // Without a `last` row no time is sent. Otherwise the earliest time of all loaded rows
        // counts, not that of the last row: rows with the times c, a, b give a.
        const pulledupAt = last && getEarliestPullup(selectedTypeProjects.items)
        return withChangedResearches(axiosGetResearchesByType({ type: type.value, pulledupAt }))
      },
    })

    return {
      ...createModalState(set, get),
      showParticipatable: false,
      selectedTypeProjects: noPages,
      refreshing: false,
      gettingOlder: false,

      toggleShowParticipatable: () => {
        const showParticipatable = !get().showParticipatable
        // Only switching the filter on is logged, not switching it off.
        if (showParticipatable) saveActionLog({ name: PROJECT_LOGS.landing.check_show_participatable })
        set({ showParticipatable })
      },

      setSelectedProjectType: async selectedProjectType => {
        // The jump to the top comes before the type changes, so the new list does not open at the
        // old scroll position. The ref is empty while no list is mounted, and then nothing
        // scrolls.
        useResearchLandingScreenStore.getState().researchListRef.current?.scrollToOffset({
          offset: 0,
          animated: false,
        })
        // The type must be set before getFirst, because `load` reads it from the store. Without a
        // type the old pages stay in place, but the list does not use them then.
        set({ selectedProjectType })
        if (!selectedProjectType) return
        typePages.clear()
        await typePages.getFirst()
        // Another type may have been chosen during the wait, so the state is read again. The
        // message appears only if this choice still stands and its load ended with no offers,
        // neither failed nor still running.
        const { selectedProjectType: present, selectedTypeProjects: found } = get()
        const isEmpty = !found.loading && !found.failed && found.items.length === 0
        if (present === selectedProjectType && isOutsideType(present) && isEmpty)
          say('해당 카테고리의 프로젝트가 없습니다')
      },

      getRecentResearches: async () => {
        if (get().refreshing) return
        // Resetting noMore lets loadMoreResearches ask for older pages again after the chosen type
        // had come to its end.
        set({
          refreshing: true,
          selectedTypeProjects: { ...get().selectedTypeProjects, noMore: false },
        })
        await useResearchStore.getState().refreshResearches()
        set({ refreshing: false })
      },

      loadMoreResearches: async () => {
        const { selectedProjectType, selectedTypeProjects, showParticipatable, gettingOlder } = get()
        if (showParticipatable || isOutsideType(selectedProjectType)) return
        if (selectedProjectType) {
          if (selectedTypeProjects.noMore) return say('더 가져올 프로젝트가 없습니다')
          return typePages.getOlder()
        }
        // This flag guards only the list of all types; the pages of a chosen type carry their own.
        if (gettingOlder) return
        set({ gettingOlder: true })
        makeFirebaseLogEvent(PROJECT_LOGS.landing.load_more_proj)
        await useResearchStore.getState().getOlderResearches()
        set({ gettingOlder: false })
      },

      replaceTypeProject: research => {
        const { selectedTypeProjects: pages } = get()
        // The project keeps its place in the list. If no row has its _id, the rows stay as they
        // were.
        const items = pages.items.map(item => (item._id === research._id ? research : item))
        set({ selectedTypeProjects: { ...pages, items } })
      },
    }
  })

export const [ResearchLandingScreenProvider, useResearchLandingContext, useResearchLandingStore] =
  createScreenStore({
    create: createResearchLanding,
    missing: 'ResearchLanding 콘텍스트가 제공되지 않았습니다.',
  })
