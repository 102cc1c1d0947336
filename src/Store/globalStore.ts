import { create, type StateCreator } from 'zustand'

const resets: (() => void)[] = []

/** Makes a store that lives as long as the app. */
export const createGlobalStore = <State>(make: StateCreator<State>) => {
  const useStore = create(make)
  resets.push(() => useStore.setState(useStore.getInitialState(), true))
  return useStore
}

/** As after a new start. */
export const resetGlobalStores = () => {
  for (const reset of resets) reset()
}

/** A logout takes these in turn, and waits for each: some read what the device keeps for a visitor. */
const turns = ['RECORDS', 'REMINDERS', 'RESEARCHES', 'VOTES', 'ROUTINE'] as const
type Turn = (typeof turns)[number]

const leavings: { turn: Turn; giveUp: () => unknown }[] = []

/** A store says here, where it is made, what it gives up when the member leaves. */
export const whenMemberLeaves = (giveUp: () => unknown, turn: Turn = 'RECORDS') => {
  leavings.push({ turn, giveUp })
}

export const giveUpMember = async () => {
  for (const turn of turns) {
    await Promise.all(leavings.filter(leaving => leaving.turn === turn).map(({ giveUp }) => giveUp()))
  }
}

const successions: (() => void)[] = []

/** Runs once a member has taken the place of another who was still logged in, and the stores hold what is theirs. */
export const whenAnotherMemberComes = (begin: () => void) => {
  successions.push(begin)
}

export const welcomeAnotherMember = () => {
  for (const begin of successions) begin()
}
