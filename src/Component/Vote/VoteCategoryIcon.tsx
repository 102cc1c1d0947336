/*
 * Shows a vote category's picture, whose address is built from the category's value; an empty
 * value leads to UNDEFINED.png.
 */
import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'
import type { VoteCategory } from '@/Model/vote'

interface Props {
  category: Pick<VoteCategory, 'value'>
  /**
   * Given before scaling. The style comes after it and can override both sides.
   */
  size?: number
  style?: StyleProp<ImageStyle>
}

export const VoteCategoryIcon = ({ category, size = 30, style }: Props) => (
  <FastImageContainer
    source={{ uri: `${RESOURCE_ENDPOINT_PREFIX}/votes/categories/${category.value || 'UNDEFINED'}.png` }}
    style={[{ width: moderateScale(size), height: moderateScale(size) }, style]}
  />
)
