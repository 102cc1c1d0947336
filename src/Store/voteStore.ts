/*
 * Holds the votes that the app shows, in feeds and in the lists of my page, together with what the
 * member did with them. The same vote can stand in several lists as separate entries, so a change
 * goes through a `spread…` action, which renews the lists concerned. Actions that wait for the
 * platform read the state again with `get()` afterwards, and drop an answer that no longer fits
 * the member or the list it was asked for. Voting itself comes from `makeVoteParticipation`, which
 * works on this store's `set` and `get`.
 */
import { create } from 'zustand'
import {
  axiosBootstrapVoteData,
  axiosDeleteVote,
  axiosGetHotVotes,
  axiosGetVotes,
  axiosScrapVote,
  axiosUnscrapVote,
  axiosViewVote,
} from '@/Api/votes'
import {
  addVoteListItem,
  appendVoteListItem,
  changeLists,
  isStillLast,
  removeVoteListItem,
  updateVoteListItem,
} from '@/Helper/contentList'
import { newestOnly } from '@/Helper/newestOnly'
import { getJsonStorage } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import type { InitialData } from '@/Model/operation'
import type { UserActivities } from '@/Model/user'
import type { Vote, VoteParticipation, VoteScrap, VoteStatTicket, VoteView } from '@/Model/vote'
import { useCommunityCategoryScreenStore } from './communityCategoryScreenStore'
import { getContentsDoneToday } from './dailyContentState'
import { rememberMember } from './rememberMember'
import { useUserStore } from './userStore'
import { makeVoteParticipation, type VoteParticipationActions } from './voteParticipation'

type InitialVotes = Pick<InitialData, 'homeVotes' | 'votes' | 'trendingVote' | 'hotVotes' | 'fixedVotes'>

type MyPageTarget = 'SCRAP' | 'PARTICIPATE' | 'UPLOAD'

export interface VoteStore extends VoteParticipationActions {
  homeVotes: Vote[]
  /** The recent feed of the community, over all categories. */
  votes: Vote[]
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

  // The lists of my page, filled page by page.
  scrappedVotes: Vote[]
  participatedVotes: Vote[]
  uploadedVotes: Vote[]

  /**
   * Both turn true when a request for an older page brings an empty one, and `refreshVotes` turns
   * them back.
   */
  noMoreOlderVotes: boolean
  noMoreHotVotes: boolean

  setTodayFirstParticipatedVote: (vote?: Vote) => void
  setVoteParticipations: (participations: VoteParticipation[]) => void
  setInitialVotes: (data: InitialVotes) => void
  bootstrapVoteData: () => Promise<boolean>
  setVoteActivities: (activities: UserActivities) => void
  getParticipateVoteToday: () => boolean
  uploadVote: () => void

  /** Replaces both feeds of the community, or neither. */
  refreshVotes: () => Promise<void>
  getOlderVotes: (query: { category?: string }) => Promise<void>
  getOlderHotVotes: () => Promise<void>
  appendOlderHomeVotes: (votes: Vote[]) => void
  appendMyPageVotes: (page: { votes: Vote[]; target: MyPageTarget }) => void

  viewVote: (voteId: string) => Promise<void>
  /**
   * Gives null for a visitor and after a failed request; otherwise the vote as the platform now
   * has it.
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

/**
 * `trendingVote` is missing here because it is a single vote and no list; `replaceOnCards` sees to
 * it.
 */
const feedLists = ['homeVotes', 'votes', 'hotVotes', 'fixedVotes'] as const
type VoteList = (typeof feedLists)[number] | 'scrappedVotes' | 'participatedVotes' | 'uploadedVotes'

const endOfFeed = (text1: string) => showBlackToast({ text1, visibilityTime: 1_500 })

/**
 * Made once for the module, so that calls of `refreshVotes` are measured against each other.
 */
const askForFeeds = newestOnly()

export const useVoteStore = create<VoteStore>()((set, get) => {
  // Sets nothing itself: it gives the changed lists as a part of the state, which callers merge
  // into one `set`, so that subscribers don't see a half-spread change.
  const replaceIn = (lists: readonly VoteList[], vote: Vote) =>
    changeLists(get(), lists, votes => updateVoteListItem(vote, votes))

  /** A change that shows on cards also shows where cards stand without being in a my-page list. */
  const replaceOnCards = (vote: Vote) => {
    // Takes effect at once in the other store, whereas the lists below wait for the caller's
    // `set`.
    useCommunityCategoryScreenStore.getState().replaceVote(vote)
    // Swapped only if it is the same vote. Without a trending vote, `undefined === vote._id` is
    // false and it stays undefined.
    const { trendingVote } = get()
    return {
      ...replaceIn(feedLists, vote),
      trendingVote: trendingVote?._id === vote._id ? vote : trendingVote,
    }
  }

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
    scrappedVotes: [],
    participatedVotes: [],
    uploadedVotes: [],
    noMoreOlderVotes: false,
    noMoreHotVotes: false,

    ...makeVoteParticipation(set, get),

    setTodayFirstParticipatedVote: todayFirstParticipatedVote => set({ todayFirstParticipatedVote }),
    setVoteParticipations: voteParticipations => set({ voteParticipations }),
    // Names `trendingVote` even when the data has none: `set` merges, so only an explicit
    // undefined clears the former one.
    setInitialVotes: ({ homeVotes, votes, trendingVote, hotVotes, fixedVotes }) =>
      set({ homeVotes, votes, trendingVote, hotVotes, fixedVotes }),

    // Without data the feeds stay as they are, and false tells the caller so.
    bootstrapVoteData: async () => {
      const data = await axiosBootstrapVoteData()
      if (!data) return false
      get().setInitialVotes(data)
      return true
    },

    // Replaces the former member's activities. `participatedVotes` and `scrappedVotes` start empty
    // because they are filled page by page through `appendMyPageVotes`.
    setVoteActivities: ({ voteViews, voteScraps, voteStatTickets, voteParticipations, uploadedVotes }) =>
      set({
        voteViews,
        voteScraps,
        voteStatTickets,
        voteParticipations,
        uploadedVotes,
        participatedVotes: [],
        scrappedVotes: [],
      }),

    getParticipateVoteToday: () => getContentsDoneToday().VOTE,

    uploadVote: () => {},

    refreshVotes: async () => {
      // Taken before the requests go out: if a later refresh has begun by the time they are
      // answered, this one writes nothing.
      const isNewest = askForFeeds()
      const [votes, hot] = await Promise.all([axiosGetVotes({}), axiosGetHotVotes({})])
      if (!votes || !hot || !isNewest()) return
      const { trendingVote, hotVotes } = hot
      set({ votes, trendingVote, hotVotes, noMoreOlderVotes: false, noMoreHotVotes: false })
    },

    getOlderVotes: async ({ category }) => {
      if (get().noMoreOlderVotes) return endOfFeed('더 가져올 투표가 없습니다')
      // The last vote marks where the next page begins. In an empty feed it is undefined, and the
      // request goes out without a `voteId`.
      const last = get().votes.at(-1)
      if (last?._id === '') return
      const page = await axiosGetVotes({ category, voteId: last?._id })
      // A refresh during the request may have changed the end of the feed. If the page was asked
      // for behind vote A and the feed now ends with vote B, appending it would leave a gap or a
      // wrong order.
      if (!page || !isStillLast(last, get().votes)) return
      // An empty page only sets the flag; the toast about the end appears at the next call.
      set(page.length === 0 ? { noMoreOlderVotes: true } : { votes: appendVoteListItem(page, get().votes) })
    },

    getOlderHotVotes: async () => {
      if (get().noMoreHotVotes) return endOfFeed('더 가져올 HOT투표가 없습니다')
      const last = get().hotVotes.at(-1)
      // Hot votes are paged by `beenHotAt`, so a last vote without it gives no place to go on
      // from. An empty list passes and asks without one.
      if (last && !last.beenHotAt) return
      const page = await axiosGetHotVotes({ beenHotAt: last?.beenHotAt })
      const { hotVotes } = get()
      if (!page || !isStillLast(last, hotVotes)) return
      set(
        page.hotVotes.length === 0
          ? { noMoreHotVotes: true }
          : { hotVotes: appendVoteListItem(page.hotVotes, hotVotes) },
      )
    },

    appendOlderHomeVotes: votes => set({ homeVotes: appendVoteListItem(votes, get().homeVotes) }),

    appendMyPageVotes: ({ votes, target }) => {
      const lists = {
        SCRAP: 'scrappedVotes',
        PARTICIPATE: 'participatedVotes',
        UPLOAD: 'uploadedVotes',
      } as const
      // The list's name is chosen by the target: "SCRAP" appends to `scrappedVotes` and leaves the
      // other two alone.
      set(changeLists(get(), [lists[target]], list => appendVoteListItem(votes, list)))
    },

    viewVote: async voteId => {
      if (!useUserStore.getState().isLoggedIn()) return
      // A vote already among the views sends no second request.
      if (get().voteViews.some(view => view.voteId === voteId)) return
      const isSameMember = rememberMember()
      const view = await axiosViewVote(voteId)
      // A failed request leaves no view behind, so opening the vote again tries once more.
      if (view && isSameMember()) set({ voteViews: [view, ...get().voteViews] })
    },

    toggleVoteScrap: async voteId => {
      if (!useUserStore.getState().isLoggedIn()) return { updatedVote: null }
      const isSameMember = rememberMember()
      const isScrap = (scrap: VoteScrap) => scrap.voteId === voteId
      let updatedVote: Vote | null = null
      // What the store holds at the moment of the call decides the direction: a scrap that is
      // there is taken back, otherwise one is made.
      if (get().voteScraps.some(isScrap)) {
        updatedVote = await axiosUnscrapVote(voteId)
        if (updatedVote && isSameMember())
          set({ voteScraps: get().voteScraps.filter(scrap => !isScrap(scrap)) })
      } else {
        const reply = await axiosScrapVote(voteId)
        if (reply && isSameMember()) set({ voteScraps: [reply.newVoteScrap, ...get().voteScraps] })
        updatedVote = reply?.updatedVote ?? null
      }
      // Spread even if the member has changed, since the vote's new state is for everybody; only
      // the scraps above are personal.
      if (updatedVote) get().spreadUpdatedVote(updatedVote)
      return { updatedVote }
    },

    appendVoteParticipation: participation =>
      set({ voteParticipations: [participation, ...get().voteParticipations] }),

    deleteVote: async voteId => {
      const deleted = await axiosDeleteVote(voteId)
      // Waits for the platform's yes, so a failed deletion leaves the vote in its lists.
      if (deleted) get().spreadVoteDeleted(voteId)
      return deleted
    },

    spreadUpdatedVote: vote =>
      set({
        ...replaceOnCards(vote),
        ...replaceIn(['scrappedVotes', 'participatedVotes', 'uploadedVotes'], vote),
      }),

    // Unlike `spreadUpdatedVote`, this adds the vote to `participatedVotes`, where it may not
    // stand yet, and puts the participation in front to keep the newest first.
    spreadVoteParticipated: ({ vote, newVoteParticipation }) =>
      set({
        voteParticipations: [newVoteParticipation, ...get().voteParticipations],
        ...replaceOnCards(vote),
        ...replaceIn(['scrappedVotes'], vote),
        participatedVotes: addVoteListItem(vote, get().participatedVotes),
      }),

    spreadVoteUploaded: ({ vote }) => {
      set({ uploadedVotes: addVoteListItem(vote, get().uploadedVotes) })
      // Not awaited: the author sees the vote in `uploadedVotes` at once, while the feeds follow
      // when the platform answers.
      get().refreshVotes()
      const { selectedCategory, getCategoryVotes } = useCommunityCategoryScreenStore.getState()
      if (selectedCategory) getCategoryVotes()
    },

    spreadVoteEdited: spreadAuthorsChange,
    spreadVoteClosed: spreadAuthorsChange,

    // The scraps and participations of the vote leave in the same `set` as its cards, so none of
    // them points to a vote that was just removed.
    spreadVoteDeleted: voteId => {
      const isOther = (activity: { voteId: string }) => activity.voteId !== voteId
      set({
        ...changeLists(get(), ['homeVotes', 'votes', 'scrappedVotes', 'participatedVotes'], votes =>
          removeVoteListItem(voteId, votes),
        ),
        voteScraps: get().voteScraps.filter(isOther),
        voteParticipations: get().voteParticipations.filter(isOther),
      })
    },

    logout: async () => {
      // From here on a visitor uses the app, so the member's participations give way to those that
      // `nonMemberParticipateVote` stored under this key. If nothing was stored, the list is
      // empty.
      const ofThisDevice = await getJsonStorage<VoteParticipation[]>('VOTE_PARTICIPATIONS')
      set({
        voteParticipations: ofThisDevice ?? [],
        voteScraps: [],
        voteStatTickets: [],
        scrappedVotes: [],
        participatedVotes: [],
        uploadedVotes: [],
        todayFirstParticipatedVote: undefined,
      })
    },
  }
})
