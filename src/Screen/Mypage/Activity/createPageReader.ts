import { newestOnly } from '@/Helper/newestOnly'
import { getNextIds } from './getNextIds'

interface Settings<Row> {
  /** The ids of all, and the records on show. */
  source: () => { ids: string[]; shown: Row[] }
  load: (ids: string[]) => Promise<Row[] | null>
  append: (page: Row[]) => void
  tell: (state: { loading: boolean; failed: boolean }) => void
}

/** Reads a list of which the ids are known, page by page. */
export const createPageReader = <Row extends { _id: string }>({
  source,
  load,
  append,
  tell,
}: Settings<Row>) => {
  const askForPage = newestOnly()
  let isLoading = false
  /** What the server has no more. The list goes on behind it. */
  const gone = new Set<string>()

  const getNext = () => {
    const { ids, shown } = source()
    return getNextIds(
      ids.filter(id => !gone.has(id)),
      shown,
    )
  }

  const report = (loading: boolean, failed = false) => {
    isLoading = loading
    tell({ loading, failed })
  }

  return {
    hasAll: () => getNext().length === 0,

    /** Asks for the records after the last one on show, until some come. */
    getMore: async () => {
      if (isLoading || getNext().length === 0) return
      const isNewest = askForPage()
      report(true)
      let page: Row[] | null = []
      for (let ids = getNext(); page?.length === 0 && ids.length > 0; ids = getNext()) {
        page = await load(ids)
        if (!isNewest()) return
        const arrived = new Set(page?.map(({ _id }) => _id))
        if (page) for (const id of ids) if (!arrived.has(id)) gone.add(id)
      }
      if (page) append(page)
      report(false, !page)
    },

    /** A page that is on its way belongs to nobody. */
    giveUp: () => {
      askForPage()
      gone.clear()
      report(false)
    },
  }
}
