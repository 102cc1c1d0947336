/*
 * Lets the member pick one of the animal cards and fetches the fortune for it. The picked year
 * lives with the parent, which hands it in with its setter, while this page keeps only the busy
 * state. Confirming runs in a fixed order: login check, fortune, participation, credit refresh.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer, ScrollViewPage, SectionContainer } from '@/Component/Container'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useAppStore } from '@/Store/appStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useOperationStore } from '@/Store/operationStore'
import { HomeDailyContentHeader } from '../HomeDailyContentHeader'
import { PageFoot, pageButton } from '../pageParts'
import { getZodiacPicture, zodiacCards } from './zodiac'

/**
 * An undefined year means that no card is picked.
 */
export interface PickedCard {
  manualFortuneYear?: number
  setManualFortuneYear: (year?: number) => void
}

export const ZodiacSelectPage = ({ manualFortuneYear, setManualFortuneYear }: PickedCard) => {
  const [loading, run] = useBusy()

  // The stores are read through getState at the press, so the page doesn't render again when they
  // change.
  const confirm = () =>
    run(async () => {
      // The year is tested first, so without a picked card the login check isn't even called.
      if (!manualFortuneYear || !useAppStore.getState().checkLoginAndShowModal('DAILY_CONTENT')) return
      const { getTodayFortune, participateDailyContent } = useOperationStore.getState()
      // A fetch that brings nothing ends here, before the participation is sent for a fortune that
      // the member never got.
      if (!(await getTodayFortune(manualFortuneYear))) return
      // The birthYear sent is the card's year, 2020 to 2031, not the year the member was born in.
      await participateDailyContent({ birthYear: manualFortuneYear })
      // Comes after the awaited participation, so that the credit is read once that call has
      // ended. It isn't awaited itself.
      refreshCredit()
    })

  return (
    <ScrollViewPage
      UpperPart={<HomeDailyContentHeader credit={10} />}
      PageContent={
        <SectionContainer style={styles.section}>
          <View role="radiogroup" aria-label="띠" style={styles.grid}>
            {zodiacCards.map(({ label, year }) => {
              // Pressing the picked card again clears the choice.
              const isSelected = year === manualFortuneYear
              return (
                <TouchableOpacity
                  key={year}
                  role="radio"
                  aria-checked={isSelected}
                  activeOpacity={0.7}
                  onPress={() => setManualFortuneYear(isSelected ? undefined : year)}
                  style={[styles.card, isSelected && styles.selected]}
                >
                  <FastImageContainer source={getZodiacPicture(year)} style={styles.picture} />
                  <H3 style={isSelected ? styles.selectedLabel : styles.label}>{label}</H3>
                </TouchableOpacity>
              )
            })}
          </View>
        </SectionContainer>
      }
      BottomPart={
        <PageFoot>
          <RadiusButtonV3 color="PURPLE" text="확인" loading={loading} onPress={confirm} style={pageButton} />
        </PageFoot>
      }
    />
  )
}

const { grey, purple } = themeColors()
/**
 * Three cards of 31.5% take 94.5% of a row and leave 5.5% for the two gaps. The unpicked card has
 * a border in its own background colour, so picking one changes colours but not sizes.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(8) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: moderateScale(10),
  },
  card: {
    alignItems: 'center',
    gap: moderateScale(8),
    width: '31.5%',
    paddingVertical: moderateScale(14),
    borderWidth: 1.5,
    borderColor: '#F7F8FA',
    borderRadius: 14,
    backgroundColor: '#F7F8FA',
  },
  selected: { borderColor: purple.main, backgroundColor: purple.mild },
  picture: { width: '60%' },
  label: { color: grey.main },
  selectedLabel: { color: purple.text },
})
