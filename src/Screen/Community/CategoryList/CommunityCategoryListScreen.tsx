import { StyleSheet, Text, View } from 'react-native'
import { ScrollViewPage } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { VoteCategory } from '@/Model/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { useCommunityCategoryScreenStore } from '@/Store/Vote/communityCategoryScreenStore'
import { useParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { CategoryButton } from './Section/CategoryButton'

/** All categories in which the member may write, in their groups. */
export const CommunityCategoryListScreen = () => {
  const navigation = useAppNavigation()
  const topCategories = useDynamicVoteConstant(state => state.VOTE_TOP_CATEGORIES)
  const { uploadableVoteCategories } = useParticipatableVoteCategories()
  const groups = topCategories
    .map(({ value, label }) => ({
      label,
      categories: uploadableVoteCategories.filter(({ topCategory }) => topCategory === value),
    }))
    .filter(({ categories }) => categories.length > 0)

  const onPressCategory = (category: VoteCategory) => {
    makeFirebaseLogEvent(VOTE_LOGS.category_list.select_category(category.value))
    useUserStore.getState().updateVoteCategoryPreference(category.value)
    useCommunityCategoryScreenStore.getState().getCategoryVotes(category.value)
    navigation.replace('CommunityCategoryScreen', { category })
  }

  return (
    <View style={styles.screen}>
      <ScrollViewPage
        UpperPart={<ScreenHeader title="카테고리" LeftComponents="BACK_BUTTON" />}
        contentContainerStyle={styles.content}
        PageContent={groups.map(({ label, categories }) => (
          <View key={label} style={styles.group}>
            <Text role="heading" style={styles.label}>
              {label}
            </Text>
            {categories.map(category => (
              <CategoryButton
                key={category.value}
                category={category}
                onPress={() => onPressCategory(category)}
              />
            ))}
          </View>
        ))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
  content: { paddingTop: moderateScale(16), paddingHorizontal: moderateScale(12) },
  group: { marginBottom: moderateScale(16) },
  label: {
    paddingHorizontal: moderateScale(8),
    marginBottom: moderateScale(4),
    ...font.bold,
    fontSize: moderateScale(16),
    color: themeColors().purple.text,
  },
})
