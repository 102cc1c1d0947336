import { windowSize } from '@/Device/windowSize'

/** The width for which the screens were designed. */
const DESIGN_WIDTH = 375

export const deviceWidth = windowSize.width

/** A design length on this device: it follows half of what the window differs from the design. */
export const moderateScale = (length: number) => length + (length * (deviceWidth / DESIGN_WIDTH - 1)) / 2
