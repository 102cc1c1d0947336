/*
 * Offers to lift the project to the top of the board for a price in credits, which is shown above
 * the buttons. The author store performs the action and reports its state through inProgress,
 * which this card turns into labels, loading and locks.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { AuthorCard, Bold } from './AuthorCard'

export const ResearchDetailPullupModal = () => {
  const inProgress = useResearchDetailAuthorStore(state => state.inProgress)
  // Narrower than a general busy check: only this action changes the label, locks the cancel
  // button and sets the card to sending. The confirm button loads for any running author action,
  // so a deletion in progress, for example, blocks a second start without trapping the author
  // here.
  const pulling = inProgress === 'PULLUP'
  const { pullupResearch } = useResearchDetailAuthorStore.getState()
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  return (
    <AuthorCard
      Title="끌어올리기"
      Content={
        <>
          이 기능을 사용하면 프로젝트 게시글이 게시판의 <Bold>상단에 노출</Bold>되어 더 많은 톨바너분들에게
          보여질 수 있습니다.
        </>
      }
      sending={pulling}
    >
      <FurtherInfo />
      <View style={styles.buttons}>
        <RadiusButton
          type="BLUE_CONFIRM"
          text={pulling ? '끌올하는 중' : '끌어올리기'}
          loading={inProgress !== false}
          onPress={pullupResearch}
        />
        <RadiusButton
          type="BLUE_CANCEL"
          text="취소"
          onPress={() => setResearchDetailModalVisible(false)}
          viewProps={{ disabled: pulling }}
        />
      </View>
    </AuthorCard>
  )
}

const FurtherInfo = () => {
  // The price comes from the constants store, so the text follows a changed value without an edit
  // here.
  const credit = useDynamicResearchConstant(state => state.RESEARCH_PULLUP_CREDIT)
  return <Text style={styles.price}>{`${credit}크레딧이 차감됩니다`}</Text>
}

const styles = StyleSheet.create({
  price: {
    ...font.medium,
    fontSize: moderateScale(12),
    color: themeColors().grey.mild,
    textAlign: 'right',
  },
  buttons: { gap: moderateScale(8) },
})
