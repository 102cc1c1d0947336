import { StyleSheet, View } from 'react-native'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { isWebAddress } from '@/Device/webAddress'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

const letters: Record<string, string> = { '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' }
const escapeHtml = (text: string) => text.replace(/[&"<>]/g, letter => letters[letter])

/** Published documents may only be shown in a frame. */
const framePage = (address: string) =>
  `<style>body{margin:0}iframe{display:block;width:100%;height:100vh;border:0}</style><iframe src="${escapeHtml(
    isWebAddress(address) ? address : 'about:blank',
  )}"></iframe>`

const TermsScreen = ({ title, address }: { title: string; address: string }) => (
  <View style={styles.screen}>
    <BackButtonAndTitleScreenHeader title={title} />
    <WebPage source={{ html: framePage(address) }} />
  </View>
)

export const ServiceTermsScreen = () => (
  <TermsScreen title="서비스 이용약관" address={useDynamicServiceConstant(state => state.SERVICE_TERMS)} />
)

export const PrivacyTermsScreen = () => (
  <TermsScreen title="개인정보 처리방침" address={useDynamicServiceConstant(state => state.PRIVACY_TERMS)} />
)

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
