/** Few colours, used everywhere, so that all pictures look like one hand's. */
export const ink = '#33325a'
export const white = '#ffffff'
export const purple = '#7a63f1'
export const blue = '#5b9fe6'
export const coral = '#ff8673'
export const red = '#ef5d68'
export const yellow = '#ffc84a'
export const mint = '#54c9a5'
export const green = '#3fa57f'
export const pink = '#ffaac2'
export const cream = '#fff3dc'
export const sand = '#eecb97'
export const brown = '#a4694a'
export const grey = '#c9cbe0'

/** Backgrounds, from the upper left to the lower right. */
export const tones = {
  lilac: ['#f1edff', '#d5caff'],
  sky: ['#e8f3ff', '#bfdcfb'],
  mint: ['#e6f9f1', '#b5e8d5'],
  peach: ['#fff0e8', '#ffcdb8'],
  lemon: ['#fff8df', '#ffe392'],
  rose: ['#fff0f4', '#ffc6d6'],
  night: ['#4b4785', '#7f6fe0'],
  paper: ['#ffffff', '#ffffff'],
} as const

export type Tone = keyof typeof tones
