/*
 * Shows today's fortune from the operation store: splitFortune cuts the general text into a title
 * and an optional body, and under it stands one box for each birth year in the details. The daily
 * content context decides which button closes the page, and through it the member goes on to the
 * next content. The page only reads the store, so the fortune must have been fetched before this
 * is shown.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { ScrollViewPage, SectionContainer } from '@/Component/Container'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { useOperationStore } from '@/Store/operationStore'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import { FinishDayButton, MoreCreditButton, PageFoot, PageTitle, pageButton } from '../pageParts'
import { splitFortune } from './zodiac'

export const FortuneResultPage = () => {
  const { general, details } = useOperationStore(state => state.todayFortune)
  const context = useDailyContentContext()
  // Without text after the first full stop there is no body, and the whole text becomes the title.
  const { title, body } = splitFortune(general)

  // The log entry is written before the context is asked to move on, whichever of the two buttons
  // was pressed.
  const goOn = () => {
    saveActionLog(HOME_DAILYCONTENT_LOGS.fortune_page.goto_next_content)
    context.gotoNextDailyContent()
  }

  // The order matters: a day still waiting for its accomplishment check gets the finishing button,
  // even if a next content exists.
  const getButton = () => {
    if (context.didNotCheckTodayDailyAccomplishment) return <FinishDayButton />
    if (!context.nextDailyContent)
      return <RadiusButtonV3 color="PURPLE" text="확인" onPress={goOn} style={pageButton} />
    return (
      <>
        {context.nextDailyContentText && <H3 style={styles.next}>{context.nextDailyContentText}</H3>}
        <MoreCreditButton onPress={goOn} />
      </>
    )
  }

  // Boxes run from the latest year to the earliest: keys 1996 and 2008 give 2008 first. The sort
  // works on the fresh array of Object.entries, so the store's object stays as it is.
  return (
    <ScrollViewPage
      UpperPart={<HomeDailyContentHeader credit={10} />}
      PageContent={
        <SectionContainer style={styles.section}>
          <PageTitle>{title}</PageTitle>
          {body && <H2 style={styles.body}>{body.trim()}</H2>}
          <View style={styles.boxes}>
            {Object.entries(details)
              .sort(([one], [other]) => Number(other) - Number(one))
              .map(([year, text]) => (
                <View key={year} style={styles.box}>
                  <H3 style={styles.year}>{`${year}년생`}</H3>
                  <H2 style={styles.text}>{text}</H2>
                </View>
              ))}
          </View>
        </SectionContainer>
      }
      BottomPart={<PageFoot>{getButton()}</PageFoot>}
    />
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  section: {
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(8),
    paddingBottom: moderateScale(24),
  },
  body: { marginTop: moderateScale(10), lineHeight: moderateScale(23), color: grey.main },
  boxes: { gap: moderateScale(10), marginTop: moderateScale(24) },
  box: {
    gap: moderateScale(6),
    padding: moderateScale(16),
    borderRadius: 14,
    backgroundColor: '#F7F8FA',
  },
  year: { ...font.bold, color: purple.text },
  text: { lineHeight: moderateScale(21), color: grey.deep },
  next: { color: grey.main, textAlign: 'center' },
})
