/*
 * Lists the gift cards on offer, with the colours and the preset message of each one. The first
 * entry is the one selected when the gift screen opens.
 */
import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

export interface GiftCard {
  id: number
  type: 'GIFT' | 'FLOWER' | 'LETTER' | 'DELIVERY'
  name: string
  /**
   * Ground of the selection tile; the letter takes its own ground from `LetterCard`.
   */
  color: string
  /**
   * Has to be readable on the letter's ground in `LetterCard`, so the two change together.
   */
  messageColor: string
  presetMessage: string
}

export const giftCards: GiftCard[] = [
  {
    id: 0,
    type: 'GIFT',
    name: '선물',
    color: '#F3D1FA',
    messageColor: grey.white,
    presetMessage: '너를 위한 특별한 선물이야',
  },
  {
    id: 1,
    type: 'FLOWER',
    name: '꽃다발',
    color: '#9CCAF5',
    messageColor: grey.deep,
    presetMessage: '즐거운 휴식을 위한 선물을 보내',
  },
  {
    id: 2,
    type: 'LETTER',
    name: '응원',
    color: '#A4DC7A',
    messageColor: grey.deep,
    presetMessage: '항상 응원하는 마음을 담았어요',
  },
  {
    id: 3,
    type: 'DELIVERY',
    name: '택배',
    color: '#ABACFF',
    messageColor: grey.white,
    presetMessage: '고마운 마음이 담긴 택배가 도착했어요',
  },
]
