import { moderateScale } from '@/Helper/scale'

// Purple is the colour of votes, blue that of projects; everything else stays grey.
// Text colours keep a contrast of 4.5 to 1 on white and on the mild and pastel grounds that they are used on.
const color = {
  grey: {
    white: '#FFFFFF',
    black: '#14161F',
    deep: '#2E313D',
    main: '#4B4F5E',
    icon: '#565B6B',
    mild: '#646979',
    unselected: '#6F7486',
    unfocused: '#A6ABBA',
    inactive: '#F1F3F7',
    disabled: '#E9EBF1',
  },
  blue: {
    main: '#2467CE',
    text: '#1B58B5',
    mild: '#F0F6FF',
    pastel: '#DDEBFD',
  },
  purple: {
    main: '#654CF0',
    main2: '#7559EE',
    text: '#5A41DC',
    deep: '#3F2CA8',
    light: '#A498F5',
    pastel: '#E3DEFF',
    mild: '#F5F3FF',
    inactive: '#C4BEE4',
  },
  red: {
    warning: '#D12D42',
    text: '#B4233A',
  },
  orange: {
    text: '#B45400',
  },
  gradient: {
    purpleBlue: ['#654CF0', '#4C66EA', '#2876D0'],
  },
}

const size = {
  body: moderateScale(12),
  header2: moderateScale(15),
  header3: moderateScale(14),
}

export type Theme = { color: typeof color; size: typeof size }

export const theme: Theme = { color, size }
export const themeColors = () => color
export const themeSizes = size
