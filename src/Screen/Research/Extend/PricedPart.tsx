import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useResearchExtendScreenStore } from './researchExtendScreenStore'

/** Pales a price until that of the present conditions has come: what shows meanwhile is 0, or the price of others. */
export const PricedPart = ({ children }: { children: ReactNode }) => {
  const isPriced = useResearchExtendScreenStore(state => state.pricedInput === state.researchExtendInput)
  return (
    <View aria-busy={!isPriced} style={!isPriced && styles.loading}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ loading: { opacity: 0.4 } })
