/*
 * Keeps the project lists, the member's own activities and the actions on both in one global
 * store. Loads of the project tab go through `withChangedResearches`, and ones that can overlap
 * drop an answer that a later call has overtaken. When one project changes, a spread action builds
 * the new lists with `replaceIn` or `removeFrom` and hands them to a single `set`, so no screen
 * sees half of the change. `replaceIn` also notes the record in `changedResearch` and
 * `changedResearches`. When the member leaves, `logout` clears what is personal and leaves the
 * public lists standing.
 */
import {
  axiosCancelWaitingResearch,
  axiosGetFinishedResearches,
  axiosGetOngoingResearches,
  axiosGetResearchDraft,
  axiosReportResearchClosed,
  axiosRequestExtendWithOtherMethod,
  axiosWaitingResearch,
  type ResearchExtension,
} from '@/Api/researches'
import { now } from '@/Helper/clock'
import {
  addResearchListItem,
  addUnlistedResearchListItem,
  appendResearchListItem,
  changeLists,
  isStillLast,
  removeResearchListItem,
  updateResearchListItem,
} from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import { getStoredList } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import { HOUR } from '@/Model/durations'
import type { InitialData } from '@/Model/operation'
import {
  BlankResearch,
  type Research,
  type ResearchDraft,
  type ResearchParticipation,
  type ResearchScrap,
  type ResearchView,
  type ResearchWaiting,
} from '@/Model/research'
import type { CreditHistory, UserActivities } from '@/Model/user'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { rememberDraft } from './rememberDraft'
import { withChangedResearches } from './rememberResearches'
import {
  addParticipations,
  makeResearchParticipation,
  type ResearchParticipationActions,
} from './researchParticipation'
import { deleteDraft, loadUploadedResearches } from './uploadedResearches'
import { getTodayWelcomePlace, getTodayWelcomeProjectState, type WelcomeProjectState } from './welcomeProject'

type MyPageTarget = 'SCRAP' | 'PARTICIPATE' | 'UPLOAD'

export interface ResearchStore extends ResearchParticipationActions {
  homeResearches: Research[]
  /** The ongoing projects of the project tab. */
  researches: Research[]
  fixedResearches: Research[]
  /** Paged in below the ongoing ones. */
  finishedResearches: Research[]
  /**
   * Becomes true when a page of finished projects comes back empty, and false again when the
   * project tab loads anew. While it is true, `getOlderResearches` shows a toast and sends no
   * request.
   */
  noMoreOlderResearches: boolean
  /** In welcome order. */
  welcomeResearches: Research[]
  /**
   * Holds `BlankResearch` while there is none, so readers need no check for undefined.
   */
  specialWelcomeResearch: Research

  // What the member did, newest first; a visitor's participations are this device's.
  researchViews: ResearchView[]
  researchScraps: ResearchScrap[]
  researchWaitings: ResearchWaiting[]
  researchParticipations: ResearchParticipation[]
  /** An unfinished registration. Only its presence counts. */
  researchDraft?: ResearchDraft

  // The lists of my page, filled page by page.
  scrappedResearches: Research[]
  participatedResearches: Research[]
  uploadedResearches: Research[]

  /** The record that a spread brought last: the open project and screens with lists of their own follow it. */
  changedResearch?: Research
  /** All of them, by id: see `rememberResearches`. */
  changedResearches: Record<string, Research>

  /** `newest` comes from `rememberResearches`, called before the data were asked for. */
  setInitialResearches: (data: InitialData, newest?: (research: Research) => Research) => void
  setResearchActivities: (activities: UserActivities) => void
  setResearchParticipations: (participations: ResearchParticipation[]) => void

  isWaitingResearch: (researchId: string) => boolean
  isParticipatedResearch: (researchId: string) => boolean
  getFatiguePointResearchesInTwelveHours: () => ResearchParticipation[]
  getTodayWelcomeProjectState: () => WelcomeProjectState
  /** The place of the next welcome project in `welcomeResearches`; its length when all were taken. */
  getTodayWelcomeResearchIndex: () => number | undefined

  refreshResearches: () => Promise<void>
  /** For a project that may just have started: the project tab loads anew if it doesn't show it yet. */
  ensureListed: (researchId: string) => Promise<void>
  getOlderResearches: () => Promise<void>
  appendOlderHomeResearches: (researches: Research[]) => void
  appendMypageResearches: (page: { target: MyPageTarget; researches: Research[] }) => void

  appendResearchView: (view: ResearchView) => void
  appendResearchScrap: (scrap: ResearchScrap) => void
  appendResearchParticipation: (participation: ResearchParticipation) => void
  deleteResearchScrap: (researchId: string) => void
  deleteResearchParticipation: (researchId: string) => void
  startWaitingResearch: (researchId: string) => Promise<void>
  cancelWaitingResearch: (researchId: string) => Promise<void>
  reportResearchClosed: (researchId: string) => Promise<void>

  appendResearchDraft: () => void
  getResearchDraft: () => Promise<void>
  deleteResearchDraft: () => Promise<boolean>
  getAllUploadedResearches: () => Promise<void>
  extendResearchWithOtherMethod: (request: ResearchExtension) => Promise<boolean>

  // Each brings a change of one project to every list that holds it, and to its open detail screen.
  spreadResearchUpdated: (research: Research) => void
  spreadResearchScrapped: (change: { research: Research; newResearchScrap: ResearchScrap }) => void
  spreadResearchUnscrapped: (research: Research) => void
  spreadResearchParticipated: (change: {
    research: Research
    newResearchParticipation?: ResearchParticipation
  }) => Promise<void>
  spreadResearchEdited: (research: Research) => Promise<void>
  spreadResearchPullup: (change: { research: Research; creditHistory?: CreditHistory }) => Promise<void>
  spreadResearchClosed: (research: Research) => void
  spreadResearchUploaded: (research: Research) => Promise<void>
  /** The author deleted it. */
  spreadResearchDeleted: (researchId: string) => void
  /** It was found deleted or blocked. */
  spreadDeletedResearch: (researchId: string) => void

  logout: () => Promise<void>
}

/** The lists that everybody sees. */
const feedLists = ['homeResearches', 'researches', 'finishedResearches'] as const
/**
 * The lists that `replaceIn` and `removeFrom` can name. The fixed and welcome projects aren't
 * among them, so the spreads below don't rewrite those.
 */
type ResearchList =
  (typeof feedLists)[number] | 'scrappedResearches' | 'participatedResearches' | 'uploadedResearches'

/**
 * Asking takes a turn before the request, and the function it returns tells afterwards whether a
 * later call has asked since. The two kinds of load have a counter each, so loading the uploaded
 * projects doesn't make a running load of the project tab look outdated.
 */
const askForResearches = newestOnly()
const askForUploadedResearches = newestOnly()

/**
 * Compares ids and their order, not contents: a list whose records were merely replaced by newer
 * ones counts as the same, while [a, b] and [b, a] differ. The lengths are compared first, because
 * `other[place]` would be undefined past the end of a shorter list.
 */
const holdSameResearches = (one: Research[], other: Research[]) =>
  one.length === other.length && one.every(({ _id }, place) => _id === other[place]._id)

/**
 * Gives a new array and leaves the old one as it was. Several entries of one project all go;
 * without a match the same entries remain.
 */
const without = <Activity extends { researchId: string }>(researchId: string, activities: Activity[]) =>
  activities.filter(activity => activity.researchId !== researchId)

export const useResearchStore = createGlobalStore<ResearchStore>((set, get) => {
  // Only builds the change; the caller spreads it into `set`. The record is noted as changed even
  // if none of the named lists holds it. A list that the same `set` computes in another way must
  // not be named here, or whichever is spread last wins: that is why `spreadResearchScrapped`
  // doesn't name `scrappedResearches`.
  const replaceIn = (research: Research, ...lists: ResearchList[]) => ({
    ...changeLists(get(), lists, researches => updateResearchListItem(research, researches)),
    changedResearch: research,
    changedResearches: { ...get().changedResearches, [research._id]: research },
  })
  // Builds a change for `set` as `replaceIn` does, but notes nothing in `changedResearch`.
  const removeFrom = (researchId: string, ...lists: ResearchList[]) =>
    changeLists(get(), lists, researches => removeResearchListItem(researchId, researches))

  return {
    homeResearches: [],
    researches: [],
    fixedResearches: [],
    finishedResearches: [],
    noMoreOlderResearches: false,
    welcomeResearches: [],
    specialWelcomeResearch: BlankResearch,
    researchViews: [],
    researchScraps: [],
    researchWaitings: [],
    researchParticipations: [],
    scrappedResearches: [],
    participatedResearches: [],
    uploadedResearches: [],
    changedResearches: {},

    ...makeResearchParticipation(set, get),

    // Each record passes through `newest`, so that a change made while the data were under way
    // isn't overwritten by an older copy. Without that argument the records are taken as they
    // came. The finished projects are left alone.
    setInitialResearches: (
      {
        homeResearches,
        researches,
        fixedResearches,
        welcomeResearches,
        specialWelcomeResearch = BlankResearch,
      },
      newest = research => research,
    ) =>
      set({
        homeResearches: homeResearches.map(newest),
        researches: researches.map(newest),
        fixedResearches: fixedResearches.map(newest),
        welcomeResearches: welcomeResearches.map(newest),
        specialWelcomeResearch: newest(specialWelcomeResearch),
      }),

    // Replaces the activities as a whole: without a `researchDraft` in the answer, the one held is
    // cleared too. The scrapped and participated lists are emptied because they are paged in later
    // by `appendMypageResearches`, and pages of an earlier member would otherwise stay on top.
    setResearchActivities: ({
      researchViews,
      researchScraps,
      researchWaitings,
      researchParticipations,
      researchDraft,
      uploadedResearches,
    }) =>
      set({
        researchViews,
        researchScraps,
        researchWaitings,
        researchParticipations,
        researchDraft,
        uploadedResearches,
        scrappedResearches: [],
        participatedResearches: [],
      }),

    setResearchParticipations: researchParticipations => set({ researchParticipations }),

    isWaitingResearch: researchId =>
      get().researchWaitings.some(waiting => waiting.researchId === researchId),
    isParticipatedResearch: researchId =>
      get().researchParticipations.some(participation => participation.researchId === researchId),
    // The limit itself counts: at 20:00 a participation of 08:00 is exactly 12 hours old and
    // included, one of 07:59 isn't. A missing `fatiguePoint` is taken as 0 and left out. A
    // `createdAt` that can't be parsed gives NaN, which fails the comparison, so it is left out as
    // well.
    getFatiguePointResearchesInTwelveHours: () =>
      get().researchParticipations.filter(
        ({ createdAt, fatiguePoint = 0 }) =>
          fatiguePoint > 0 && now().getTime() - Date.parse(createdAt) <= 12 * HOUR,
      ),
    getTodayWelcomeProjectState: () => getTodayWelcomeProjectState(get().researchParticipations),
    // With three welcome projects that are all taken this gives 3. For an empty list the length
    // would be 0, which also means the first place, so undefined stands for having no projects at
    // all.
    getTodayWelcomeResearchIndex: () => {
      const ids = get().welcomeResearches.map(({ _id }) => _id)
      return ids.length > 0 ? getTodayWelcomePlace(ids, get().researchParticipations) : undefined
    },

    refreshResearches: async () => {
      const isNewest = askForResearches()
      const researches = await withChangedResearches(axiosGetOngoingResearches())
      // A failed or overtaken load leaves the lists as they are.
      if (!researches || !isNewest()) return
      // The finished projects are pages below this list, so they start again from the first page,
      // even if their end had been reached.
      set({ researches, finishedResearches: [], noMoreOlderResearches: false })
    },
    ensureListed: async researchId => {
      const { researches, finishedResearches, refreshResearches } = get()
      const isListed = [...researches, ...finishedResearches].some(({ _id }) => _id === researchId)
      // A project among the finished ones counts as listed. That also spares the pages already
      // loaded, which a refresh would empty.
      if (!isListed) await refreshResearches()
    },

    getOlderResearches: async () => {
      if (get().noMoreOlderResearches)
        return showBlackToast({ text1: '더 가져올 프로젝트가 없습니다', visibilityTime: 1_500 })
      // Kept to tell after the request whether the list still ends where this page is to be
      // joined. Two quick calls ask for the same page; once the first has lengthened the list, the
      // second is dropped.
      const last = get().finishedResearches.at(-1)
      // The list goes by this time. Without one the first page would come again and again.
      const cursor = get().finishedResearches.findLast(({ pulledupAt }) => pulledupAt)
      // The last record that has a time gives the cursor, not simply the last record: for A 10:00,
      // B 09:00 and C without a time, 09:00 is sent. An empty list sends undefined and so asks for
      // the first page.
      const page = await withChangedResearches(axiosGetFinishedResearches({ pulledupAt: cursor?.pulledupAt }))
      const { finishedResearches } = get()
      // An empty page is an array and passes this test, since it marks the end of the list. A
      // failed request stops here without setting the flag, so the next call can try again.
      if (!page || !isStillLast(last, finishedResearches)) return
      set(
        page.length === 0
          ? { noMoreOlderResearches: true }
          : { finishedResearches: appendResearchListItem(page, finishedResearches) },
      )
    },

    appendOlderHomeResearches: researches =>
      set({ homeResearches: appendResearchListItem(researches, get().homeResearches) }),

    appendMypageResearches: ({ target, researches }) => {
      const lists = {
        SCRAP: 'scrappedResearches',
        PARTICIPATE: 'participatedResearches',
        UPLOAD: 'uploadedResearches',
      } as const
      // A target that matches none of the three at run time changes nothing.
      if (lists[target])
        set(changeLists(get(), [lists[target]], list => appendResearchListItem(researches, list)))
    },

    // Goes in front to keep the newest first. An earlier view of the same project stays in the
    // list.
    appendResearchView: view => set({ researchViews: [view, ...get().researchViews] }),
    appendResearchScrap: scrap => set({ researchScraps: [scrap, ...get().researchScraps] }),
    // Goes through `addParticipations`, as in `spreadResearchParticipated`, instead of being put
    // in front by hand.
    appendResearchParticipation: participation =>
      set({ researchParticipations: addParticipations([participation], get().researchParticipations) }),
    deleteResearchScrap: researchId => set({ researchScraps: without(researchId, get().researchScraps) }),
    deleteResearchParticipation: researchId =>
      set({ researchParticipations: without(researchId, get().researchParticipations) }),

    // The list changes only after the server has agreed. It is read after the request, so an entry
    // that was added or removed meanwhile isn't undone.
    startWaitingResearch: async researchId => {
      const reply = await axiosWaitingResearch(researchId)
      if (reply) set({ researchWaitings: [reply.newResearchWaiting, ...get().researchWaitings] })
    },
    cancelWaitingResearch: async researchId => {
      if (await axiosCancelWaitingResearch(researchId))
        set({ researchWaitings: without(researchId, get().researchWaitings) })
    },
    // The report answers with the changed project, which is spread to the lists; a failed one
    // changes nothing.
    reportResearchClosed: async researchId => {
      const research = await axiosReportResearchClosed(researchId)
      if (research) get().spreadResearchUpdated(research)
    },

    // Marks without a request that a draft exists. `getResearchDraft` puts the server's answer in
    // its place.
    appendResearchDraft: () => set({ researchDraft: { title: 'title' } }),
    getResearchDraft: async () => {
      // Must come before the request: `newest` can take into account what happened to the draft
      // while the answer was under way.
      const { newest } = rememberDraft()
      const reply = await axiosGetResearchDraft()
      if (reply) set(newest({ researchDraft: reply.researchDraft }))
    },
    deleteResearchDraft: async () => {
      const isSameMember = rememberMember()
      const { researchDraft } = get()
      // The draft disappears at once, before the server has answered, and is kept in a local
      // variable in case the deletion fails.
      set({ researchDraft: undefined })
      const deleted = await deleteDraft()
      // Put back only for the same member. After a logout, the draft would otherwise turn up with
      // whoever uses the app next.
      if (!deleted && isSameMember()) set({ researchDraft })
      return deleted
    },
    getAllUploadedResearches: async () => {
      const isNewest = askForUploadedResearches()
      // The list as it was when the request went out; comparing it with the later one shows
      // whether a project came or went in between.
      const before = get().uploadedResearches
      const reply = await loadUploadedResearches()
      if (!reply || !isNewest()) return
      const { draft, uploadedResearches: arrived } = reply
      // Say [a, b] was held when asking and c was registered meanwhile: the present list [c, a, b]
      // is kept, with the answer's newer a and b put in. If b was deleted instead, [a] stays and
      // the answer doesn't bring b back. With the same ids in the same order, the answer is taken
      // whole, including projects not held before.
      const present = get().uploadedResearches
      // What was registered or deleted meanwhile stays so; the answer knows what became of the others.
      const uploadedResearches = holdSameResearches(before, present)
        ? arrived
        : present.map(research => arrived.find(({ _id }) => _id === research._id) ?? research)
      set({ ...draft, uploadedResearches })
    },
    // Gives false when the request failed, and then nothing has changed.
    extendResearchWithOtherMethod: async request => {
      const reply = await axiosRequestExtendWithOtherMethod(request)
      if (!reply) return false
      set(replaceIn(reply.updatedResearch, 'uploadedResearches'))
      return true
    },

    spreadResearchUpdated: research => {
      set(
        replaceIn(
          research,
          ...feedLists,
          'scrappedResearches',
          'participatedResearches',
          'uploadedResearches',
        ),
      )
    },

    // In the other lists the project is replaced where it stands, while the scrapped ones may not
    // hold it yet and need it added.
    spreadResearchScrapped: ({ research, newResearchScrap }) => {
      set({
        researchScraps: [newResearchScrap, ...get().researchScraps],
        ...replaceIn(research, ...feedLists, 'participatedResearches'),
        scrappedResearches: addResearchListItem(research, get().scrappedResearches),
      })
    },

    // The record is still replaced in the lists where it remains. The two changes name different
    // lists, so their order in the `set` doesn't matter.
    spreadResearchUnscrapped: research => {
      set({
        researchScraps: without(research._id, get().researchScraps),
        ...replaceIn(research, ...feedLists, 'participatedResearches'),
        ...removeFrom(research._id, 'scrappedResearches'),
      })
    },

    spreadResearchParticipated: async ({ research, newResearchParticipation }) => {
      // The participation may be absent. The empty array then leaves the records to what is
      // already held, while the project itself is still spread.
      const participations = newResearchParticipation ? [newResearchParticipation] : []
      set({
        researchParticipations: addParticipations(participations, get().researchParticipations),
        ...replaceIn(research, ...feedLists, 'scrappedResearches'),
        participatedResearches: addUnlistedResearchListItem(research, get().participatedResearches),
      })
      // Not awaited: the caller goes on without waiting for the new credit.
      refreshCredit()
    },

    spreadResearchEdited: async research => {
      refreshCredit()
      set(replaceIn(research, ...feedLists, 'uploadedResearches'))
    },

    // A pulled-up project gets another place, so replacing it where it stood would show it in the
    // old one. It is taken out of the public lists first, and the reload then brings the ongoing
    // ones in the server's order. The author's own list keeps its order and only gets the new
    // record.
    spreadResearchPullup: async ({ research }) => {
      refreshCredit()
      set({
        ...removeFrom(research._id, ...feedLists),
        ...replaceIn(research, 'uploadedResearches'),
      })
      await get().refreshResearches()
    },

    // The project stays in the list where it stands; moving from the ongoing to the finished ones
    // is left to the next load.
    spreadResearchClosed: research => {
      set(replaceIn(research, ...feedLists, 'uploadedResearches'))
    },

    // The author's own list gets the project straight from the reply. The project tab gets it
    // through the reload, which is awaited so that the caller goes on afterwards.
    spreadResearchUploaded: async research => {
      refreshCredit()
      set({ uploadedResearches: addResearchListItem(research, get().uploadedResearches) })
      await get().refreshResearches()
    },

    // Scraps and participations of the project are kept here, while `spreadDeletedResearch`
    // removes those too.
    spreadResearchDeleted: researchId => set(removeFrom(researchId, ...feedLists, 'uploadedResearches')),

    // Since the participation goes as well, `isParticipatedResearch` answers false for this
    // project afterwards.
    spreadDeletedResearch: researchId =>
      set({
        researchScraps: without(researchId, get().researchScraps),
        researchParticipations: without(researchId, get().researchParticipations),
        ...removeFrom(
          researchId,
          ...feedLists,
          'scrappedResearches',
          'participatedResearches',
          'uploadedResearches',
        ),
      }),

    // The stored participations are read before anything is cleared, so that everything personal
    // changes in one `set`. They take the place of the member's, while the public lists stay for
    // the visitor.
    logout: async () => {
      const researchParticipations = await getStoredList('RESEARCH_PARTICIPATIONS')
      set({
        researchParticipations,
        researchViews: [],
        researchScraps: [],
        researchWaitings: [],
        researchDraft: undefined,
        scrappedResearches: [],
        participatedResearches: [],
        uploadedResearches: [],
      })
    },
  }
})

whenMemberLeaves(() => useResearchStore.getState().logout(), 'RESEARCHES')
