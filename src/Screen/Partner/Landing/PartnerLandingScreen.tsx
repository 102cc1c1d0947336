import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import type { WebViewHandle } from '@/Device/contract'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useBackKey } from '@/Navigation/useBackKey'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

/** The partners' part of the platform's web site. Going back leads through its pages, and from a first one out of it. */
export const PartnerLandingScreen = ({ route: { params } }: ScreenProps<'PartnerLandingScreen'>) => {
  const navigation = useAppNavigation()
  // The constants that hold when the screen opens: later ones don't lead the member away.
  const [{ PARTNER_URL, PARTNER_FIRST_URLs }] = useState(useDynamicServiceConstant.getState)
  const [page, setPage] = useState({ url: PARTNER_URL, canGoBack: false })
  const view = useRef<WebViewHandle>(null)

  const handleBackButton = () => {
    const isFirst = [PARTNER_URL, params?.detailUrl, ...PARTNER_FIRST_URLs].includes(page.url)
    if (isFirst || !page.canGoBack) navigation.goBack()
    else view.current?.goBack()
  }
  useBackKey(() => {
    handleBackButton()
    return true
  })

  return (
    <View style={styles.screen}>
      <ScreenHeader title="파트너" LeftComponents="BACK_BUTTON" onPressLeftComponent={handleBackButton} />
      <WebPage ref={view} source={{ uri: params?.detailUrl || PARTNER_URL }} onNavigation={setPage} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
