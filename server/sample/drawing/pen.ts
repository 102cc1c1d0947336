/** The strokes that all drawings are made of. */
import { ink } from './colours'

/**
 * Here x and y are the upper left corner, whereas circle and oval take their centre.
 */
export const rect = (x: number, y: number, width: number, height: number, colour: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${colour}"/>`

export const circle = (x: number, y: number, radius: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`

export const oval = (x: number, y: number, wide: number, high: number, colour: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="${colour}"/>`

export const shape = (path: string, colour: string) => `<path d="${path}" fill="${colour}"/>`

/**
 * The width counts in units of the drawing, so a stroke grows and shrinks with the group that
 * scales it.
 */
export const line = (path: string, colour = ink, width = 4) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/**
 * A size of 20 draws the path unscaled. Its point lies 17 below the given y then, or 9.35 for a
 * size of 11.
 */
export const heart = (x: number, y: number, size: number, colour: string) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M0 17C-14 7-17-1-12-7-7-12-1-9 0-4 1-9 7-12 12-7 17-1 14 7 0 17Z" fill="${colour}"/>`

/**
 * The size is the distance from the centre to the upper tip: size 9 at y 26 puts it at 17.
 */
export const star = (x: number, y: number, size: number, colour: string) =>
  `<path transform="translate(${x} ${y}) scale(${size / 10})" d="M0-10 2.9-3.6 9.6-2.9 4.7 1.8 6 8.5 0 5.2-6 8.5-4.7 1.8-9.6-2.9-2.9-3.6Z" fill="${colour}"/>`

/** The left half of a drawing of 100 by 100, and its reflection. */
export const both = (left: string) => `${left}<g transform="translate(100 0) scale(-1 1)">${left}</g>`
