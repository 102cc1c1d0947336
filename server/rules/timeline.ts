/** Records in the order of a time text. A page costs the same however many records there are. */
export interface Timeline<Row> {
  add(row: Row): void
  remove(row: Row): void
  /** For a change of the time that the order follows, such as a pull-up. */
  move(row: Row, change: () => void): void
  /** The newest first, and of those only the ones older than `before`. */
  page(options?: { before?: string; length?: number; where?: (row: Row) => boolean }): Row[]
}

export const createTimeline = <Row>(timeOf: (row: Row) => string): Timeline<Row> => {
  const oldestFirst: Row[] = []

  const countOlderThan = (time: string) => {
    let from = 0
    let to = oldestFirst.length
    while (from < to) {
      const middle = (from + to) >> 1
      if (timeOf(oldestFirst[middle]) < time) from = middle + 1
      else to = middle
    }
    return from
  }

  const add = (row: Row) => {
    oldestFirst.splice(countOlderThan(timeOf(row)), 0, row)
  }
  const remove = (row: Row) => {
    const place = oldestFirst.indexOf(row, countOlderThan(timeOf(row)))
    if (place >= 0) oldestFirst.splice(place, 1)
  }

  return {
    add,
    remove,
    move: (row, change) => {
      remove(row)
      change()
      add(row)
    },
    page: ({ before, length = 20, where = () => true } = {}) => {
      const rows: Row[] = []
      let place = before === undefined ? oldestFirst.length : countOlderThan(before)
      while (place > 0 && rows.length < length) {
        place -= 1
        if (where(oldestFirst[place])) rows.push(oldestFirst[place])
      }
      return rows
    },
  }
}
