/*
 * Shows the first of the vote's pre-content pictures and ignores further ones. With no list, or an
 * empty one, the section is left out along with its margin.
 */
import { StyleSheet, View } from 'react-native'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useVoteDetailContext } from '../VoteDetailProvider'

export const VoteDetailPreContentImageSection = () => {
  const uri = useVoteDetailContext(state => state.voteDetail.preContentImageUrls?.[0])
  if (!uri) return null
  return (
    <SectionContainer style={styles.section}>
      <View style={styles.picture}>
        <FastImageContainer source={{ uri }} />
      </View>
    </SectionContainer>
  )
}

/**
 * Without the hidden overflow the picture's corners would stick out of the rounded frame.
 */
const styles = StyleSheet.create({
  section: { marginBottom: moderateScale(16) },
  picture: { borderRadius: 12, overflow: 'hidden' },
})
