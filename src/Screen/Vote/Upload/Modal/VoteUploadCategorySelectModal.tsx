/*
 * Lets the user pick one category for a vote from titled groups of cards in a sheet. The pick
 * stays in local state and reaches the upload store only on confirming, so closing with the cross
 * throws it away. The groups come from groupCategories, which is given the categories from the
 * eligibility hook, the list of top categories and whether the user is an adult.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CloseCross } from '@/Component/Modal/CloseCross'
import { Sheet } from '@/Component/Modal/Sheet'
import { H1, H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getAge } from '@/Helper/serviceDay'
import { getVoteUploadLogName } from '@/Model/voteUpload'
import { font } from '@/Resource/font'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useParticipatableVoteCategories } from '@/Store/Vote/voteEligibility'
import { saveVoteUploadLog, useVoteUploadStore } from '../voteUploadStore'
import { CategoryCardButton } from './CategoryCardButton'
import { groupCategories } from './groupCategories'

/**
 * The lowest age that counts as adult: 19 passes, 18 does not.
 */
const ADULT_AGE = 19

export const VoteUploadCategorySelectModal = () => {
  const { height } = useWindowDimensions()
  const birthday = useUserStore(state => state.userProperty.birthday)
  const topCategories = useDynamicVoteConstant(state => state.VOTE_TOP_CATEGORIES)
  const { participatableVoteCategories: categories } = useParticipatableVoteCategories()
  // Read once, when the sheet mounts, so the category already in the draft starts out selected and
  // later changes in the store do not overwrite the user's pick.
  const [picked, setPicked] = useState(() => useVoteUploadStore.getState().voteUploadInput.category)
  // A snapshot without a subscription. It is used here only for its actions; data read from it
  // could be out of date by the time of a press.
  const store = useVoteUploadStore.getState()
  // Without a birthday the user is treated as not adult.
  const isAdult = birthday ? getAge(birthday) >= ADULT_AGE : false

  // The only place where the pick leaves this component. It does not check for a change:
  // confirming without touching a card writes the same category again and logs it too. Closing
  // comes last, after the draft and the logs are dealt with.
  const confirm = () => {
    store.setVoteUploadInput({ category: picked })
    // From here on the category is the user's own choice, so the suggestion is switched off, even
    // when the pick equals it.
    store.setUseAISuggestedCategory(false)
    saveVoteUploadLog('CONFIRM_SELECT_CATEGORY')
    store.appendVoteUploadLog(getVoteUploadLogName('CONFIRM_SELECT_CATEGORY'))
    store.setVoteUploadModalVisible(false)
  }

  // Cards are compared by value and not by object, so a stored category finds its card even if the
  // list holds another object for it. If no card matches, none is marked, and confirming keeps the
  // stored category.
  return (
    <Sheet style={[styles.sheet, { height: height * 0.75 }]}>
      <View style={styles.head}>
        <CloseCross onPress={() => store.setVoteUploadModalVisible(false)} />
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        <H4 style={styles.label}>카테고리</H4>
        <H1 role="heading" style={styles.title}>
          카테고리를 선택해주세요
        </H1>
        {groupCategories({ categories, topCategories, isAdult }).map(group => (
          <View key={group.title} role="radiogroup" aria-label={group.title}>
            <View style={styles.band}>
              <H2 style={styles.bandText}>{group.title}</H2>
            </View>
            <View style={styles.cards}>
              {group.categories.map(category => (
                <CategoryCardButton
                  key={category.value}
                  label={category.label ?? '기타'}
                  selected={category.value === picked.value}
                  onPress={() => setPicked(category)}
                />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <RadiusButtonV3 color="PURPLE" text="선택 완료" onPress={confirm} style={styles.button} />
    </Sheet>
  )
}

const { grey, purple } = themeColors()
/**
 * The sheet's height is set inline as three quarters of the window. The list takes what the head
 * and the button leave, so the button stays in view while the cards scroll. The cards wrap in
 * pairs, pushed to both edges.
 */
const styles = StyleSheet.create({
  sheet: { width: '100%' },
  head: { alignItems: 'flex-end', paddingTop: 8, paddingHorizontal: 8 },
  list: { flex: 1 },
  content: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(16) },
  label: { color: purple.text },
  title: { ...font.bold, marginTop: moderateScale(4), fontSize: moderateScale(18) },
  band: {
    marginTop: moderateScale(20),
    marginBottom: moderateScale(10),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    borderRadius: 8,
    backgroundColor: grey.inactive,
  },
  bandText: { ...font.semibold, color: grey.deep },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  button: { minHeight: 48, marginHorizontal: moderateScale(20), marginVertical: moderateScale(12) },
})
