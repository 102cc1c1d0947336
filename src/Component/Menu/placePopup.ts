export interface Frame {
  x: number
  y: number
  width: number
  height: number
}

interface Room {
  trigger: Frame
  screen: Frame
  box: { width: number; height: number }
  /** Whether the box starts at the trigger's lower edge instead of its upper one. */
  isBelow: boolean
}

const EDGE = 8

/** Where a box opens beside its trigger: below it or, without room there, above it, and never over the screen's edge. */
export const placePopup = ({ trigger, screen, box, isBelow }: Room) => {
  const within = (start: number, length: number, room: number) =>
    Math.max(EDGE, Math.min(start, room - length - EDGE))

  const start = trigger.y - screen.y
  const below = start + (isBelow ? trigger.height : 0)
  const above = start - box.height
  const fitsBelow = below + box.height <= screen.height - EDGE
  return {
    left: within(trigger.x - screen.x, box.width, screen.width),
    top: fitsBelow || above < EDGE ? within(below, box.height, screen.height) : above,
  }
}
