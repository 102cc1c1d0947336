/*
 * Runs the tour as a single screen whose pages change with the `step` in a store of its own. The
 * provider wraps `Guide`, because the header, the progress bar and the pages all read that store.
 * Buttons call `goNext` or `goPrev`, the new step re-renders the readers, and the matching page
 * and header appear without any navigation.
 */
import { useEffect } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Screen } from '@/Component/Container'
import { BackButtonAndFunctionScreenHeader, BackButtonScreenHeader } from '@/Component/Header'
import { PartnerHollowSymbol } from '@/Component/Symbol'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { APP_LOGS } from '@/Model/logs/app'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useOperationStore } from '@/Store/operationStore'
import { GuideFeaturePage } from './GuideFeaturePage'
import { GuideFirstPage } from './GuideFirstPage'
import { GuideLastPage } from './GuideLastPage'
import { GuideProgressBar } from './GuideProgressBar'
import { GuideProvider, useGuideState, useGuideStore } from './guideStore'

/** A tour of the app. */
export const GuideScreen = () => (
  <GuideProvider opening={undefined}>
    <Guide />
  </GuideProvider>
)

const Guide = () => {
  const step = useGuideState(state => state.step)
  // The key gets the store's own handler, so it walks back through the steps like the header's
  // icon and leaves only from the first.
  useBackKey(useGuideStore().getState().handleBackButton)

  // The empty dependency list ties both halves to the screen's life, not to a step: one log on
  // opening, and the seen mark on unmount, even when the tour is put off from its first page.
  useEffect(() => {
    makeFirebaseLogEvent(APP_LOGS.guide.see_guide)
    return () => {
      useOperationStore.getState().setSawGuide(true)
    }
  }, [])

  return (
    <Screen
      fullScreen
      ScreenHeader={
        <>
          <GuideScreenHeader />
          <GuideProgressBar />
        </>
      }
      ScreenContent={
        step === 'FIRST' ? (
          <GuideFirstPage />
        ) : step === 'LAST' ? (
          <GuideLastPage />
        ) : (
          <GuideFeaturePage step={step} />
        )
      }
    />
  )
}

/**
 * On `FIRST` there is no earlier step, so the button leaves the screen through navigation; on
 * later steps the back icon stays inside the tour with `goPrev`.
 */
const GuideScreenHeader = () => {
  const { goBack } = useAppNavigation()
  const step = useGuideState(state => state.step)
  const { goPrev } = useGuideStore().getState()
  if (step === 'FIRST')
    return (
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={goBack} style={styles.later}>
        <H3 style={styles.laterText}>다음에 보기</H3>
      </TouchableOpacity>
    )
  if (step === 'LAST') return <BackButtonScreenHeader onPressBackIcon={goPrev} />
  return (
    <BackButtonAndFunctionScreenHeader
      onPressBackIcon={goPrev}
      rightComponents={
        step === 'PARTNER' ? <PartnerSign /> : <PartnerHollowSymbol size={22} color="#D3D4D4" />
      }
    />
  )
}

/** What the last picture tells of. */
const PartnerSign = () => (
  <View style={styles.partner}>
    <PartnerHollowSymbol size={32} color={grey.icon} />
    <H4 style={styles.partnerText}>파트너</H4>
  </View>
)

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  later: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 56, paddingHorizontal: 20 },
  laterText: { ...font.semibold, color: purple.text },
  partner: { alignItems: 'center' },
  partnerText: { ...font.medium, color: grey.icon },
})
