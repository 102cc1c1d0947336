const COLORS = ['#654CF0', '#A498F5', '#E3DEFF', '#2F7FDC', '#8BBFF5', '#FF8F1F', '#FFD166', '#FF7A9A']
const PIECES = 44

/** From the upper edge to the lower one, in milliseconds. */
export const FALL_TIME = 6000

/** The same paper falls every time: each piece's place, start and turn follow from its number. */
export const pieces = Array.from({ length: PIECES }, (_, index) => {
  const spread = (seed: number) => {
    const noise = Math.abs(Math.sin(index * 12.9898 + seed) * 43758.5453)
    return noise - Math.floor(noise)
  }
  const isRound = index % 5 === 0
  const width = 6 + 4 * spread(5)
  return {
    /** Parts of the box's width, and of the way down when the time begins. */
    left: (index + spread(1)) / PIECES,
    start: spread(2),
    sway: 12 + 20 * spread(3),
    turns: 1 + Math.floor(3 * spread(4)),
    look: {
      width,
      height: isRound ? width : index % 3 === 0 ? 6 : 12,
      borderRadius: isRound ? width : 2,
      backgroundColor: COLORS[index % COLORS.length],
    },
  }
})
