/*
 * Renders the head of a vote: category, title, a line with writer and date, and the button that
 * scraps the vote. The texts come from the vote in the screen's store. The button combines three
 * stores: the screen's for the vote and the running request, the member's to recognise the author,
 * and the vote store's list of scraps. A press ends in a toast, in the UNSCRAP modal or directly
 * in the toggle.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { ScrapSmallIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { isAuthor } from '@/Helper/isAuthor'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToYYMMDD } from '@/Helper/timeText'
import { showBlackToast } from '@/Helper/toast'
import { font } from '@/Resource/font'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

export const VoteDetailTitleSection = () => {
  const { title, category, author, createdAt } = useVoteDetailContext(state => state.voteDetail)
  const categoryName = useDynamicVoteConstant(state => state.getVoteCategoryName(category))
  // The || replaces an empty nickname as well as a missing author, so '' also gives 'by. 익명'.
  const writer = `by. ${author?.nickname || '익명'}`
  return (
    <View style={styles.section}>
      <View style={styles.texts}>
        <Text style={styles.category}>{categoryName}</Text>
        <Text selectable role="heading" lineBreakStrategyIOS="hangul-word" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.author}>
          {createdAt ? `${writer}  |  ${convertTimeToYYMMDD(createdAt, { splitter: '.' })}` : writer}
        </Text>
      </View>
      <ScrapButton />
    </View>
  )
}

const ScrapButton = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const scrapping = useVoteDetailContext(state => state.scrapping)
  const { toggleVoteScrap, showModal } = useVoteDetailStore().getState()
  // Tells whether the present member wrote the vote; it is not the author object that the section
  // above reads.
  const author = useUserStore(state => isAuthor(state.user._id, voteDetail.authorId))
  const scrapped = useVoteStore(state => state.voteScraps.some(({ voteId }) => voteId === voteDetail._id))

  const onPress = () => {
    // This check comes first, so an author's press reaches neither the modal nor the toggle.
    if (author) return showBlackToast({ text1: '자신이 작성한 글은 스크랩할 수 없습니다' })
    if (scrapped) showModal({ modalType: 'UNSCRAP' })
    else toggleVoteScrap()
  }

  // The author's button stays enabled, since the press must still reach the toast; an opacity of 1
  // merely takes away the visible reaction. A running request does disable it, and a spinner then
  // stands in the place of the number.
  return (
    <TouchableOpacity
      role="button"
      aria-label={scrapped ? '스크랩 취소' : '스크랩'}
      activeOpacity={author ? 1 : 0.8}
      disabled={scrapping}
      onPress={onPress}
      style={styles.scrap}
    >
      <View style={styles.scrapBox}>
        <ScrapSmallIcon scrapped={scrapped} />
        <View style={styles.scrapsNum}>
          {scrapping ? (
            <ActivityIndicator size={12} color={grey.icon} />
          ) : (
            <Text style={styles.scrapsNumText}>{voteDetail.scrapsNum ?? 0}</Text>
          )}
        </View>
      </View>
    </TouchableOpacity>
  )
}

const { grey, purple } = themeColors()
/**
 * The scrap area is 44 high, but margins of -8 above and below let it take up only 44 - 16 = 28 of
 * the row's height.
 */
const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: moderateScale(12),
    paddingTop: moderateScale(12),
    paddingHorizontal: 16,
    marginBottom: moderateScale(20),
  },
  texts: { flex: 1, gap: moderateScale(6) },
  category: { ...font.semibold, fontSize: moderateScale(13), color: purple.text },
  title: {
    ...font.bold,
    fontSize: moderateScale(20),
    lineHeight: moderateScale(28),
    color: grey.black,
  },
  author: { ...font.regular, fontSize: moderateScale(12), color: grey.mild },
  // A touch area higher than the box that shows.
  scrap: { justifyContent: 'center', minWidth: 44, height: 44, marginVertical: -8 },
  scrapBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(8),
    borderRadius: 6,
    backgroundColor: grey.inactive,
  },
  scrapsNum: { alignItems: 'center', justifyContent: 'center', minWidth: moderateScale(14), height: 16 },
  scrapsNumText: {
    ...font.semibold,
    fontSize: moderateScale(12),
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    color: grey.icon,
  },
})
