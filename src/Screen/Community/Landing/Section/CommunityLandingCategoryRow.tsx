import { Pressable, ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { VoteCategory } from '@/Model/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'
import { useParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { orderCategories } from '../orderCategories'

const { grey, purple } = themeColors()

interface Props {
  /** The feed that it heads. */
  placement: 'RECENT' | 'HOT'
  style?: StyleProp<ViewStyle>
}

/** Chips that lead to one category's votes. */
export const CommunityLandingCategoryRow = ({ placement, style }: Props) => {
  const navigation = useAppNavigation()
  const preference = useUserStore(state => state.userProperty.voteCategoryPreference)
  const { uploadableVoteCategories } = useParticipatableVoteCategories()
  const logs = placement === 'RECENT' ? VOTE_LOGS.landing : VOTE_LOGS.landing.hot

  const onPressShowAllCategory = () => {
    makeFirebaseLogEvent(logs.goto_all_category)
    navigation.navigate('CommunityCategoryListScreen', {})
  }

  const onPressCategory = (category: VoteCategory) => {
    useUserStore.getState().updateVoteCategoryPreference(category.value)
    makeFirebaseLogEvent(logs.select_category(category.value))
    useCommunityCategoryScreenStore.getState().getCategoryVotes(category.value)
    navigation.navigate('CommunityCategoryScreen', { category })
  }

  return (
    <View style={[styles.row, style]}>
      <Pressable role="button" onPress={onPressShowAllCategory} style={[styles.chip, styles.all]}>
        <Text style={[styles.text, styles.allText]}>카테고리</Text>
      </Pressable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        <View style={[styles.chip, styles.selected]}>
          <Text style={[styles.text, styles.selectedText]}>전체</Text>
        </View>
        {orderCategories(uploadableVoteCategories, preference).map(category => (
          <Pressable
            key={category.value}
            role="button"
            onPress={() => onPressCategory(category)}
            style={[styles.chip, category.backgroundColor && { backgroundColor: category.backgroundColor }]}
          >
            <Text style={[styles.text, category.textColor && { color: category.textColor }]}>
              {category.label ?? '기타'}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: moderateScale(16) },
  chips: {
    gap: moderateScale(8),
    paddingVertical: moderateScale(12),
    paddingLeft: moderateScale(8),
    paddingRight: moderateScale(12),
  },
  chip: {
    justifyContent: 'center',
    height: moderateScale(34),
    paddingHorizontal: moderateScale(14),
    borderRadius: 100,
    backgroundColor: '#F9FBFD',
  },
  text: { ...font.medium, fontSize: moderateScale(13), color: '#37373E' },
  // Chips that scroll keep their distance from this one.
  all: { marginRight: moderateScale(4), backgroundColor: '#F7F6FF' },
  allText: { ...font.semibold, color: purple.main },
  selected: { backgroundColor: purple.main },
  selectedText: { color: grey.white },
})
