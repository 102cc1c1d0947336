/*
 * Holds the votes that the app shows and what the member did with them, and brings a change of one
 * vote to the lists that contain it. The community's two feeds are loaded by the pagers `recent`
 * and `hot`, which keep their state in this store; a refresh runs through `recent`, which hands
 * the hot page on. Loading the first data or a feed calls `rememberVotes` before asking and passes
 * the votes of the reply through `newest`, so a change made here in the meantime is not lost.
 * Actions that change a vote end in a `spread…` method, which also informs the category screen's
 * store. When a member leaves, `logout` drops the personal data and keeps the feeds.
 */
import {
  axiosBootstrapVoteData,
  axiosDeleteVote,
  axiosGetHotVotes,
  axiosGetVotes,
  axiosScrapVote,
  axiosUnscrapVote,
  axiosViewVote,
} from '@/Api/votes'
import { now } from '@/Helper/clock'
import {
  addVoteListItem,
  appendVoteListItem,
  changeLists,
  removeVoteListItem,
  updateVoteListItem,
} from '@/Helper/contentList'
import { createPages, pagesIn } from '@/Helper/pages'
import { getStoredList } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import type { InitialData } from '@/Model/operation'
import type { UserActivities } from '@/Model/user'
import type { Vote, VoteParticipation, VoteScrap, VoteStatTicket, VoteView } from '@/Model/vote'
import { getContentsDoneToday } from '@/Store/dailyContentState'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { useCommunityCategoryScreenStore } from './communityCategoryScreenStore'
import { refreshVote } from './findVoteChange'
import { rememberVotes, withChanges } from './rememberVotes'
import { makeVoteParticipation, type VoteParticipationActions } from './voteParticipation'

type InitialVotes = Pick<InitialData, 'homeVotes' | 'votes' | 'trendingVote' | 'hotVotes' | 'fixedVotes'>

type MyPageTarget = 'SCRAP' | 'PARTICIPATE' | 'UPLOAD'

/**
 * The lists hold whole votes and not ids, so one vote can stand in several of them at once. A new
 * list must be added to the `spread…` methods too, or it will show old counts.
 */
export interface VoteStore extends VoteParticipationActions {
  homeVotes: Vote[]
  /** The recent feed of the community, over all categories. */
  votes: Vote[]
  /**
   * It is a single vote outside the lists, so replacing and removing have to handle it separately.
   */
  trendingVote?: Vote
  hotVotes: Vote[]
  /** Always shown together with `votes`. */
  fixedVotes: Vote[]
  /** The vote that earned today's credit. */
  todayFirstParticipatedVote?: Vote

  // What the member did, newest first; a visitor's participations are this device's.
  voteViews: VoteView[]
  voteScraps: VoteScrap[]
  voteStatTickets: VoteStatTicket[]
  voteParticipations: VoteParticipation[]
  /** The choices that are being cast, by the vote's id: each vote once, wherever its cards stand. */
  ballotsUnderWay: Record<string, number[]>
  /** What was sent without an answer, by the vote's id: nobody knows yet whether it was taken. */
  unansweredParticipations: Record<string, VoteParticipation>

  // The lists of my page, filled page by page.
  scrappedVotes: Vote[]
  participatedVotes: Vote[]
  uploadedVotes: Vote[]

  refreshingVotes: boolean
  refreshFailed: boolean
  gettingOlderVotes: boolean
  gettingOlderHotVotes: boolean
  noMoreOlderVotes: boolean
  noMoreHotVotes: boolean

  /** Every vote that changed here, by its id, as the last change left it. */
  changedVotes: Record<string, Vote>

  setTodayFirstParticipatedVote: (vote?: Vote) => void
  setVoteParticipations: (participations: VoteParticipation[]) => void
  /** `newest` comes from `rememberVotes`, called before the data were asked for. */
  setInitialVotes: (data: InitialVotes, newest?: (vote: Vote) => Vote) => void
  /**
   * Gives false when no data came; the lists then stay as they were.
   */
  bootstrapVoteData: () => Promise<boolean>
  setVoteActivities: (activities: UserActivities) => void
  getParticipateVoteToday: () => boolean
  /** Nobody calls it: `voteUploadStore` sends votes. */
  uploadVote: () => void

  /** Replaces both feeds of the community, or neither. */
  refreshVotes: () => Promise<void>
  getOlderVotes: (query: { category?: string }) => Promise<void>
  getOlderHotVotes: () => Promise<void>
  appendOlderHomeVotes: (votes: Vote[]) => void
  appendMyPageVotes: (page: { votes: Vote[]; target: MyPageTarget }) => void

  viewVote: (voteId: string) => Promise<void>
  /**
   * `updatedVote` is null for a visitor and when the request brought no vote back.
   */
  toggleVoteScrap: (voteId: string) => Promise<{ updatedVote: Vote | null }>
  appendVoteParticipation: (participation: VoteParticipation) => void
  deleteVote: (voteId: string) => Promise<boolean>

  // Each brings a change of one vote to every list that holds it.
  spreadUpdatedVote: (vote: Vote) => void
  spreadVoteParticipated: (change: { vote: Vote; newVoteParticipation: VoteParticipation }) => void
  spreadVoteUploaded: (change: { vote: Vote }) => void
  spreadVoteEdited: (vote: Vote) => void
  spreadVoteClosed: (vote: Vote) => void
  spreadVoteDeleted: (voteId: string) => void

  logout: () => Promise<void>
}

const feedLists = ['homeVotes', 'votes', 'hotVotes', 'fixedVotes'] as const
type VoteList = (typeof feedLists)[number] | 'scrappedVotes' | 'participatedVotes' | 'uploadedVotes'

const endOfFeed = (text1: string) => showBlackToast({ text1, visibilityTime: 1_500 })

/** Where the pages of the community's feeds are kept. Both are refreshed together. */
export const recentFeed = pagesIn<Vote, VoteStore>({
  items: 'votes',
  loading: 'refreshingVotes',
  failed: 'refreshFailed',
  gettingOlder: 'gettingOlderVotes',
  noMore: 'noMoreOlderVotes',
})
/**
 * It shares `loading` and `failed` with the recent feed, so both feeds show one refresh. Only the
 * fields for older pages are its own.
 */
export const hotFeed = pagesIn<Vote, VoteStore>({
  items: 'hotVotes',
  loading: 'refreshingVotes',
  failed: 'refreshFailed',
  gettingOlder: 'gettingOlderHotVotes',
  noMore: 'noMoreHotVotes',
})

export const useVoteStore = createGlobalStore<VoteStore>((set, get) => {
  // Returns the changed lists without setting them, so that a caller can merge several results
  // into one `set`.
  const replaceIn = (lists: readonly VoteList[], vote: Vote) =>
    changeLists(get(), lists, votes => updateVoteListItem(vote, votes))

  /** A change that shows on cards also shows where cards stand without being in a my-page list. */
  const replaceOnCards = (vote: Vote) => {
    // This writes to the other store at once, while everything below is only returned. Whoever
    // calls this function must pass its result to `set`, or the two stores disagree.
    useCommunityCategoryScreenStore.getState().replaceVote(vote)
    const { trendingVote, changedVotes } = get()
    return {
      changedVotes: { ...changedVotes, [vote._id]: vote },
      ...replaceIn(feedLists, vote),
      trendingVote: trendingVote?._id === vote._id ? vote : trendingVote,
    }
  }

  const hot = createPages<Vote>({
    read: () => hotFeed.read(get()),
    write: changed => set(hotFeed.write(changed)),
    // Without a last vote it gives null, because the first hot page comes in through `putFirst`
    // and is not loaded here. A last vote without `beenHotAt` gives an empty page.
    load: async last => {
      // Without its cursor nothing older can be asked for.
      if (!last?.beenHotAt) return last ? [] : null
      // This must come before the request, so that changes made while it is under way can be told
      // from what the reply knew.
      const { newest } = rememberVotes()
      const page = await axiosGetHotVotes({ beenHotAt: last.beenHotAt })
      // Null stands for a reply that did not come, an empty array for a page without votes.
      return page?.hotVotes.map(newest) ?? null
    },
  })

  // The pager hands `load` nothing but the last vote, so `getOlderVotes` leaves the category here
  // just before it asks for the page.
  let categoryOfOlder: string | undefined
  const recent = createPages<Vote>({
    read: () => recentFeed.read(get()),
    write: changed => set(recentFeed.write(changed)),
    load: async last => {
      // Older pages start from the id of the last vote shown. Everything below is for a first
      // page, which loads both feeds.
      if (last) return withChanges(axiosGetVotes({ category: categoryOfOlder, voteId: last._id }))
      const { newest } = rememberVotes()
      const [votes, hotPage] = await Promise.all([axiosGetVotes({}), axiosGetHotVotes({})])
      // If either reply is missing, neither feed is replaced, so the recent and the hot votes stay
      // from the same refresh.
      if (!votes || !hotPage) return null
      // It is handed to the pager and not run here, so that the trending vote and the hot votes
      // change only together with the recent ones.
      const accept = () => {
        // A reply without a trending vote sets undefined, which takes the previous one away.
        set({ trendingVote: hotPage.trendingVote && newest(hotPage.trendingVote) })
        hot.putFirst(hotPage.hotVotes.map(newest))
      }
      return { items: votes.map(newest), accept }
    },
  })

  const spreadAuthorsChange = (vote: Vote) => set(replaceIn(['homeVotes', 'votes', 'uploadedVotes'], vote))

  return {
    homeVotes: [],
    votes: [],
    hotVotes: [],
    fixedVotes: [],
    voteViews: [],
    voteScraps: [],
    voteStatTickets: [],
    voteParticipations: [],
    ballotsUnderWay: {},
    unansweredParticipations: {},
    scrappedVotes: [],
    participatedVotes: [],
    uploadedVotes: [],
    refreshingVotes: false,
    refreshFailed: false,
    gettingOlderVotes: false,
    gettingOlderHotVotes: false,
    noMoreOlderVotes: false,
    noMoreHotVotes: false,
    changedVotes: {},

    ...makeVoteParticipation(set, get),

    setTodayFirstParticipatedVote: todayFirstParticipatedVote => set({ todayFirstParticipatedVote }),
    setVoteParticipations: voteParticipations => set({ voteParticipations }),
    // Without `newest` the votes are taken just as they came.
    setInitialVotes: ({ homeVotes, votes, trendingVote, hotVotes, fixedVotes }, newest = vote => vote) => {
      set({
        homeVotes: homeVotes.map(newest),
        fixedVotes: fixedVotes.map(newest),
        trendingVote: trendingVote && newest(trendingVote),
      })
      // The two paged feeds go in through their pagers and not through the `set` above, because
      // the pagers also look after the flags of these feeds.
      recent.putFirst(votes.map(newest))
      hot.putFirst(hotVotes.map(newest))
    },

    bootstrapVoteData: async () => {
      // A vote cast while the data are loading would otherwise be overwritten by the older counts
      // in the reply.
      const { newest } = rememberVotes()
      const data = await axiosBootstrapVoteData()
      if (!data) return false
      get().setInitialVotes(data, newest)
      return true
    },

    // Replaces the member's records as a whole. The data hold no participated or scrapped votes,
    // so those lists start empty and wait for `appendMyPageVotes`; ballots and unanswered
    // participations from before are dropped.
    setVoteActivities: ({ voteViews, voteScraps, voteStatTickets, voteParticipations, uploadedVotes }) =>
      set({
        voteViews,
        voteScraps,
        voteStatTickets,
        voteParticipations,
        uploadedVotes,
        participatedVotes: [],
        scrappedVotes: [],
        ballotsUnderWay: {},
        unansweredParticipations: {},
      }),

    getParticipateVoteToday: () => getContentsDoneToday().VOTE,

    uploadVote: () => {},

    refreshVotes: () => recent.getFirst({ anew: true }),

    getOlderVotes: async ({ category }) => {
      if (get().noMoreOlderVotes) return endOfFeed('더 가져올 투표가 없습니다')
      // An empty feed has no last vote to start from, so the first pages of both feeds are loaded
      // and the category plays no part.
      if (get().votes.length === 0) return get().refreshVotes()
      categoryOfOlder = category
      await recent.getOlder()
    },

    getOlderHotVotes: async () => {
      if (get().noMoreHotVotes) return endOfFeed('더 가져올 HOT투표가 없습니다')
      // There is no separate first page for hot votes, so an empty list refreshes both feeds.
      if (get().hotVotes.length === 0) return get().refreshVotes()
      await hot.getOlder()
    },

    appendOlderHomeVotes: votes => set({ homeVotes: appendVoteListItem(votes, get().homeVotes) }),

    appendMyPageVotes: ({ votes, target }) => {
      const lists = {
        SCRAP: 'scrappedVotes',
        PARTICIPATE: 'participatedVotes',
        UPLOAD: 'uploadedVotes',
      } as const
      // The type knows three targets; any other value that arrives at run time changes nothing.
      if (lists[target]) set(changeLists(get(), [lists[target]], list => appendVoteListItem(votes, list)))
    },

    viewVote: async voteId => {
      if (!useUserStore.getState().isLoggedIn()) return
      // A vote that was viewed before is not reported again.
      if (get().voteViews.some(view => view.voteId === voteId)) return
      const view = await axiosViewVote(voteId)
      // The list is read again after the wait, so views that were added in the meantime are kept.
      if (view) set({ voteViews: [view, ...get().voteViews] })
    },

    toggleVoteScrap: async voteId => {
      if (!useUserStore.getState().isLoggedIn()) return { updatedVote: null }
      // Taken before the request and asked after it. If somebody else is logged in by then, the
      // scrap is not written into that person's records.
      const isSameMember = rememberMember()
      const isScrap = (scrap: VoteScrap) => scrap.voteId === voteId
      let updatedVote: Vote | null = null
      // The scraps held here decide the direction: with one for this vote it is taken back,
      // without one it is made.
      if (get().voteScraps.some(isScrap)) {
        updatedVote = await axiosUnscrapVote(voteId)
        if (updatedVote && isSameMember())
          set({
            voteScraps: get().voteScraps.filter(scrap => !isScrap(scrap)),
            scrappedVotes: removeVoteListItem(voteId, get().scrappedVotes),
          })
      } else {
        const reply = await axiosScrapVote(voteId)
        if (reply && isSameMember())
          set({
            voteScraps: [reply.newVoteScrap, ...get().voteScraps],
            scrappedVotes: addVoteListItem(reply.updatedVote, get().scrappedVotes),
          })
        updatedVote = reply?.updatedVote ?? null
      }
      // This happens even when the member has changed, because the vote itself is the same for
      // everybody. Only the records above are personal.
      if (updatedVote) get().spreadUpdatedVote(updatedVote)
      return { updatedVote }
    },

    appendVoteParticipation: participation =>
      set({ voteParticipations: [participation, ...get().voteParticipations] }),

    deleteVote: async voteId => {
      // The callback finds out what became of the vote by asking for it again. No answer gives
      // 'NOBODY_KNOWS', a vote that is gone counts as deleted, and one that still exists gives
      // null.
      const deleted = await axiosDeleteVote(voteId, async () => {
        const vote = await refreshVote(voteId)
        if (!vote) return 'NOBODY_KNOWS'
        return vote === 'DELETED' ? true : null
      })
      // As long as the deletion is not confirmed, the vote stays in the lists.
      if (!deleted) return false
      get().spreadVoteDeleted(voteId)
      return true
    },

    spreadUpdatedVote: vote =>
      set({
        ...replaceOnCards(vote),
        ...replaceIn(['scrappedVotes', 'participatedVotes', 'uploadedVotes'], vote),
      }),

    spreadVoteParticipated: ({ vote, newVoteParticipation }) => {
      // A record may lack both fields. For 'vote-brunch', `{ _id: 'new', selectedOptionIndexes:
      // [0] }` is kept with `voteId` 'vote-brunch' and the present time, which lets it count for
      // today. The defaults apply to undefined only, not to null.
      const { voteId = vote._id, createdAt = now().toISOString() } = newVoteParticipation
      // Everything goes into one `set`, so nobody sees the participation without the new counts.
      // The vote is added to `participatedVotes`, while in the other lists it only replaces its
      // older state.
      set({
        voteParticipations: [{ ...newVoteParticipation, voteId, createdAt }, ...get().voteParticipations],
        ...replaceOnCards(vote),
        ...replaceIn(['scrappedVotes'], vote),
        participatedVotes: addVoteListItem(vote, get().participatedVotes),
      })
    },

    spreadVoteUploaded: ({ vote }) => {
      set({ uploadedVotes: addVoteListItem(vote, get().uploadedVotes) })
      // The feeds are loaded anew so that the platform decides where the new vote stands. Nothing
      // waits for it here, so the method returns before they have arrived.
      get().refreshVotes()
      const { selectedCategory, getCategoryVotes } = useCommunityCategoryScreenStore.getState()
      // Only a category that is selected is loaded again.
      if (selectedCategory) getCategoryVotes()
    },

    spreadVoteEdited: spreadAuthorsChange,
    spreadVoteClosed: spreadAuthorsChange,

    // Besides the vote itself, its scraps and participations go too, so that no record points to a
    // vote that is gone. For a vote that stands in no list the lists keep their votes.
    spreadVoteDeleted: voteId => {
      const isOther = (activity: { voteId: string }) => activity.voteId !== voteId
      const { trendingVote } = get()
      useCommunityCategoryScreenStore.getState().removeVote(voteId)
      set({
        trendingVote: trendingVote?._id === voteId ? undefined : trendingVote,
        ...changeLists(get(), [...feedLists, 'scrappedVotes', 'participatedVotes', 'uploadedVotes'], votes =>
          removeVoteListItem(voteId, votes),
        ),
        voteScraps: get().voteScraps.filter(isOther),
        voteParticipations: get().voteParticipations.filter(isOther),
      })
    },

    logout: async () => {
      // A visitor's participations belong to the device and are read back from storage. They are
      // read before anything is cleared, so the member's data give way to them in one step.
      const voteParticipations = await getStoredList('VOTE_PARTICIPATIONS')
      set({
        voteParticipations,
        voteViews: [],
        voteScraps: [],
        voteStatTickets: [],
        scrappedVotes: [],
        participatedVotes: [],
        uploadedVotes: [],
        ballotsUnderWay: {},
        unansweredParticipations: {},
        todayFirstParticipatedVote: undefined,
      })
    },
  }
})

// `logout` is looked up when the member leaves, not when this line runs.
whenMemberLeaves(() => useVoteStore.getState().logout(), 'VOTES')
