/*
 * Shows the terms of service and the privacy policy, whose addresses come from the service
 * constants. Both exported screens pass a title and an address to TermsScreen. Terms first asks
 * whether the address answers, then shows the document in a frame, an offer to retry, or a spinner
 * while waiting.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { ListFailed } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { isWebAddress } from '@/Device/webAddress'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

/**
 * The address is placed inside a quoted src attribute, which a raw quote would end early.
 * Replacing in a single pass turns a?x=1&y=2 into a?x=1&amp;y=2 without escaping the new ampersand
 * again.
 */
const letters: Record<string, string> = { '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' }
const escapeHtml = (text: string) => text.replace(/[&"<>]/g, letter => letters[letter])

/** Published documents may only be shown in a frame. */
const framePage = (address: string) =>
  `<style>body{margin:0}iframe{display:block;width:100%;height:100vh;border:0}</style><iframe src="${escapeHtml(
    isWebAddress(address) ? address : 'about:blank',
  )}"></iframe>`

/** Nobody hears of a document that doesn't reach its frame, so it is asked for before. */
const isReachable = async (address: string) => {
  try {
    // In no-cors mode a browser gives an opaque response for another site, and its ok is false;
    // that is why type is read too.
    const { ok, type } = await fetch(address, { mode: 'no-cors', credentials: 'omit' })
    // The browser shows nobody what another site answers.
    return ok || type === 'opaque'
  } catch {
    // fetch rejects when the network fails. As false, this reaches Terms as an ordinary result and
    // leads to the retry view.
    return false
  }
}

const TermsScreen = ({ title, address }: { title: string; address: string }) => (
  <View style={styles.screen}>
    <BackButtonAndTitleScreenHeader title={title} />
    <Terms address={address} />
  </View>
)

const Terms = ({ address }: { address: string }) => {
  // Only its change matters: it reruns the effect although the address is the same.
  const [tries, setTries] = useState(1)
  const [reached, setReached] = useState<boolean>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew
  useEffect(() => {
    // Cleared on cleanup, so a late result for an earlier address or try is dropped.
    let wanted = true
    // Brings the spinner back while a new address or try is being checked.
    setReached(undefined)
    isReachable(address).then(isThere => wanted && setReached(isThere))
    return () => {
      wanted = false
    }
  }, [address, tries])

  if (reached) return <WebPage source={{ html: framePage(address) }} />
  if (reached === false) return <ListFailed onRetry={() => setTries(tries + 1)} />
  return <ActivityIndicator size="large" color={themeColors().blue.main} style={styles.loading} />
}

export const ServiceTermsScreen = () => (
  <TermsScreen title="서비스 이용약관" address={useDynamicServiceConstant(state => state.SERVICE_TERMS)} />
)

export const PrivacyTermsScreen = () => (
  <TermsScreen title="개인정보 처리방침" address={useDynamicServiceConstant(state => state.PRIVACY_TERMS)} />
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
  loading: { flex: 1 },
})
