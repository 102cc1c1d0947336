import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useCommunityCategoryScreenStore } from '@/Store/communityCategoryScreenStore'

const { grey, purple } = themeColors()

/** Invites to write the first vote of a category. */
export const CommunityCategoryEmpty = () => {
  const navigation = useAppNavigation()
  const onPressUploadVote = () => {
    const { selectedCategory } = useCommunityCategoryScreenStore.getState()
    navigation.navigate('VoteUploadScreen', { categoryValue: selectedCategory?.value })
  }
  return (
    <View style={styles.block}>
      <Text style={styles.title}>아직 게시글이 없어요.</Text>
      <Text style={styles.text}>첫 게시글의 주인공이 되어보세요!</Text>
      <RadiusButtonNew
        color="PURPLE"
        text="게시글 작성하기"
        onPress={onPressUploadVote}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', paddingBottom: moderateScale(80) },
  title: { fontFamily: 'Pretendard-Bold', fontSize: moderateScale(18), color: grey.deep },
  text: {
    marginTop: moderateScale(8),
    marginBottom: moderateScale(24),
    fontFamily: 'Pretendard-Regular',
    fontSize: moderateScale(14),
    color: grey.mild,
  },
  button: {
    width: '40%',
    minWidth: moderateScale(140),
    height: moderateScale(48),
    paddingVertical: 0,
    backgroundColor: purple.main,
  },
})
