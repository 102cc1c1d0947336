/*
 * Shows the scrap icon above the number of scraps and toggles the scrap of the open project.
 * Whether it is scrapped comes from the list in the research store, the number from the project
 * itself. Scrapping runs at once, while taking it back goes through the UNSCRAP modal.
 */
import { StyleSheet, Text } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { ScrapIcon } from '@/Component/Icon'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { barShare } from './barShare'

export const ScrapButton = () => {
  const { _id, scrapsNum = 0 } = useResearchDetailScreenStore(state => state.researchDetail)
  const inProgress = useResearchDetailScreenStore(state => state.inProgress)
  // The selector yields a boolean, so a change to other scraps in the list doesn't redraw the
  // button.
  const scrapped = useResearchStore(state => state.researchScraps.some(scrap => scrap.researchId === _id))
  const { scrapResearch, showResearchDetailModal } = useResearchDetailScreenStore.getState()

  return (
    <BottomButton
      flex={barShare.scrap}
      color="GREY"
      greyOnDisabled={false}
      disabled={inProgress}
      onPress={() => (scrapped ? showResearchDetailModal('UNSCRAP') : scrapResearch())}
      accessibilityLabel={`${scrapped ? '스크랩 취소' : '스크랩'}, ${scrapsNum}명이 스크랩했어요`}
      style={styles.button}
    >
      <ScrapIcon scrapped={scrapped} />
      <Text style={styles.count}>{inProgress && !scrapped ? '스크랩 중..' : scrapsNum}</Text>
    </BottomButton>
  )
}

/**
 * Beside a main button this one gets 1 of 6 parts of the bar, hence no side padding.
 */
const styles = StyleSheet.create({
  button: { paddingHorizontal: 0 },
  count: {
    ...font.medium,
    marginTop: 2,
    fontSize: moderateScale(10),
    color: themeColors().grey.white,
    textAlign: 'center',
  },
})
