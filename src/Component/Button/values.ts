/*
 * Holds the types and colours that several buttons share, so that they look alike. The theme is
 * read once, when the module loads, and the looks are plain data from then on.
 */
import { themeColors } from '@/Component/Theme/theme'

export type ButtonColor = 'BLUE' | 'RED' | 'PURPLE' | 'GREY'
/**
 * Each colour must have a PRIMARY look; the other two may be missing, so whoever looks one up
 * needs a fallback.
 */
export type ButtonPriority = 'PRIMARY' | 'SECONDARY' | 'TERNARY'
/**
 * The colours for these stand in `RadiusButtonV3`, whose table must have an entry for each.
 */
export type ButtonVariant = 'SOLID' | 'LIGHT' | 'HOLLOW' | 'INVERTED'

export interface ButtonLook {
  background: string
  label: string
}

const { grey, blue, purple, red } = themeColors()

/** The looks of all buttons that are asked for by colour and priority. */
export const buttonLooks: Record<
  ButtonColor,
  { PRIMARY: ButtonLook } & Partial<Record<ButtonPriority, ButtonLook>>
> = {
  BLUE: {
    PRIMARY: { background: blue.main, label: grey.white },
    SECONDARY: { background: '#EEEEEE', label: blue.text },
  },
  RED: {
    PRIMARY: { background: red.warning, label: grey.white },
    SECONDARY: { background: '#FFE3E3', label: red.text },
  },
  PURPLE: {
    PRIMARY: { background: purple.main, label: grey.white },
    SECONDARY: { background: '#EEEEEE', label: purple.text },
    TERNARY: { background: '#D6D4E2', label: grey.main },
  },
  GREY: { PRIMARY: { background: grey.mild, label: grey.white } },
}

/** A button that isn't ready, or is at work. */
export const busyLook: ButtonLook = { background: grey.disabled, label: grey.mild }
