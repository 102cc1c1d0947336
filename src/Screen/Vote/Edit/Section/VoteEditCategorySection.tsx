/*
 * Shows the category of the vote as a pill that can't be pressed. The store holds just the
 * category's value, and its label is looked up in the list of categories the member can take part
 * in.
 */
import { StyleSheet, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditCategorySection = () => {
  const value = useVoteEditContext(state => state.voteDetail.category)
  const { participatableVoteCategories } = useParticipatableVoteCategories()
  const category = participatableVoteCategories.find(each => each.value === value)
  // A category that isn't in that list leaves the whole section out. One that is found but has no
  // label reads '기타', and one with an empty value shows the prompt to choose.
  if (!category) return null
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.pill}>
        <H4 style={styles.label}>
          {category.value ? (category.label ?? '기타') : '카테고리를 선택해주세요'}
        </H4>
      </View>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  section: { alignItems: 'flex-start', marginBottom: moderateScale(12) },
  pill: {
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(12),
    borderRadius: 100,
    backgroundColor: '#EEEEEE',
  },
  label: { color: themeColors().grey.main },
})
