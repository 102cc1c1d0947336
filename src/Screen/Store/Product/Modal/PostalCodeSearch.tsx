/*
 * Shows a web page for finding an address and turns the message it posts into a Place for
 * onChoose. A message has to pass two gates: its origin must equal that of POSTAL_CODE_URL, and
 * its text must parse to an object with a non-empty address. Other messages have no effect on the
 * caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { getUrlQueryString } from '@/Api/client'
import { WebPage } from '@/Component/WebPage'
import type { WebViewMessage } from '@/Device/contract'
import { originOf } from '@/Device/webAddress'
import { POSTAL_CODE_URL } from '@/Model/settings'

interface Place {
  address: string
  zoneCode: string
}

const readPlace = (text: string): Place | undefined => {
  try {
    // JSON may hold a bare null, which can't be destructured; the empty object makes that case end
    // as no place.
    const { address, zoneCode } = JSON.parse(text) ?? {}
    // A numeric code such as 6236 becomes '6236', and a missing one becomes ''.
    if (typeof address === 'string' && address) return { address, zoneCode: String(zoneCode ?? '') }
  } catch (error) {
    console.log('The search for postal codes gave no place:', error)
  }
}

/** What the card holds besides the search, and a little ground around it. */
const REST_OF_CARD = 300

/** The page on which a member looks for their street. */
export const PostalCodeSearch = ({ onChoose }: { onChoose: (place: Place) => void }) => {
  // A window 600 high leaves 300 for the page; from 700 upwards the height stays at 400.
  const { width, height } = useWindowDimensions()
  const take = ({ text, origin }: WebViewMessage) => {
    const place = origin === originOf(POSTAL_CODE_URL) && readPlace(text)
    if (place) onChoose(place)
  }
  return (
    <View style={[styles.box, { width: width - 100, height: Math.min(400, height - REST_OF_CARD) }]}>
      <WebPage
        source={{ uri: POSTAL_CODE_URL + getUrlQueryString({ animation: false, hideMapBtn: false }) }}
        onMessage={take}
      />
    </View>
  )
}

const styles = StyleSheet.create({ box: { alignSelf: 'center', maxWidth: '100%' } })
