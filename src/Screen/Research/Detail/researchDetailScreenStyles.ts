import { StyleSheet } from 'react-native'

export const researchDetailScreenStyles = StyleSheet.create({
  /** Separates one section from the next. */
  boundary: { borderBottomWidth: 5, borderBottomColor: '#f5f5f5' },
})
