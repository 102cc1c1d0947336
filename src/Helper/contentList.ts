import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'

// How stores patch their lists of projects and votes: records are known by their `_id`, and a list that a change
// doesn't touch stays the same one, so that nothing is drawn again for nothing.

type Content = { _id: string }

const addItem = <Item extends Content>(added: Item | Item[], list: Item[]): Item[] =>
  Array.isArray(added) ? [...added, ...list] : [added, ...list]

const appendItem = <Item extends Content>(added: Item | Item[], list: Item[]): Item[] =>
  Array.isArray(added) ? [...list, ...added] : [...list, added]

/** Looks at each item once: a change goes through a dozen lists, which may be thousands of items long. */
const updateItem = <Item extends Content>(updated: Item, list: Item[]): Item[] => {
  const first = list.findIndex(item => item._id === updated._id)
  if (first < 0) return list
  const changed = [...list]
  for (let place = first; place < list.length; place++) {
    if (list[place]._id === updated._id) changed[place] = updated
  }
  return changed
}

/** On top, unless the list holds it already: then it changes where it stands. */
const addUnlistedItem = <Item extends Content>(item: Item, list: Item[]): Item[] =>
  list.some(({ _id }) => _id === item._id) ? updateItem(item, list) : addItem(item, list)

const removeItem = <Item extends Content>(id: string, list: Item[]): Item[] =>
  list.some(item => item._id === id) ? list.filter(item => item._id !== id) : list

/** A page belongs behind the record for which it was asked. By the time it comes, a refresh may have moved that one. */
export const isStillLast = (last: Content | undefined, list: Content[]) => list.at(-1)?._id === last?._id

/** Those of a store's lists that are named, after the same change to each. */
export const changeLists = <Name extends string, Item>(
  store: Record<Name, Item[]>,
  names: readonly Name[],
  change: (list: Item[]) => Item[],
) => Object.fromEntries(names.map(name => [name, change(store[name])])) as Partial<Record<Name, Item[]>>

export const addResearchListItem = addItem<Research>
export const addUnlistedResearchListItem = addUnlistedItem<Research>
export const appendResearchListItem = appendItem<Research>
export const updateResearchListItem = updateItem<Research>
export const removeResearchListItem = removeItem<Research>

export const addVoteListItem = addItem<Vote>
export const appendVoteListItem = appendItem<Vote>
export const updateVoteListItem = updateItem<Vote>
export const removeVoteListItem = removeItem<Vote>
