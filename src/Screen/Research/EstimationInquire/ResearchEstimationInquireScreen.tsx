/*
 * Hosts the page for quote inquiries under a native header. A script hands the page the token, an
 * app flag and the phone's system; the page answers with named messages, and both of those handled
 * here leave the screen.
 */
import { StyleSheet, View } from 'react-native'
import { ScreenHeader } from '@/Component/Header'
import { getPhoneOS } from '@/Device/phoneOS'
import { showBlackToast } from '@/Helper/toast'
import { type AppNavigation, useAppNavigation } from '@/Navigation/navigation'
import { MemberPage } from '@/Segment/MemberPage/MemberPage'
import { givePage } from '@/Segment/MemberPage/pageScripts'
import type { ResearchPageMessages } from '@/Segment/MemberPage/researchPageMessages'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'

/**
 * The keys are the message names, so they have to match what the page sends. Only complete_app
 * confirms anything, as goback_app also serves someone who leaves without asking.
 */
const getInquiryMessages = (navigation: AppNavigation): ResearchPageMessages => ({
  goback_app: () => navigation.goBack(),
  complete_app: () => {
    // Leaves before the toast is asked for, so the confirmation belongs to the screen below.
    navigation.goBack()
    showBlackToast({ text1: '프로젝트 견적 문의가 정상적으로 접수되었습니다' })
  },
})

/** Asks the platform for a quote, on a page of its own. */
export const ResearchEstimationInquireScreen = () => (
  <View style={styles.screen}>
    <ScreenHeader LeftComponents="BACK_BUTTON" />
    <MemberPage
      address={useDynamicResearchConstant(state => state.RESEARCH_ESTIMATION_INQUIRE_PAGE_URL)}
      messages={getInquiryMessages(useAppNavigation())}
      makeScript={token => givePage({ JWT_TOKEN: token, IS_APP: true, PLATFORM: getPhoneOS() })}
    />
  </View>
)

/**
 * Fills the height, so that the page can take what the header leaves.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } })
