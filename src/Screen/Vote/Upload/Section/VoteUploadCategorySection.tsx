/*
 * Shows the draft's category as a field-like button that opens the category modal through the
 * store. The choice itself is made in that modal and comes back here by the subscription. While a
 * vote is uploading, the button is locked and loses its pencil.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { PencilSymbol } from '@/Component/Symbol'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getFieldLook } from '../../Input/fieldLook'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadCategorySection = () => {
  // Whether a category is chosen hangs on value alone. The default label steps in only for an
  // undefined label, so a category with a value but no label reads as #기타.
  const { value, label = '기타' } = useVoteUploadStore(state => state.voteUploadInput.category)
  const uploading = useVoteUploadStore(state => state.uploading)
  return (
    <SectionContainer>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={value ? `카테고리 ${label}` : '카테고리 직접 선택하기'}
        disabled={uploading}
        activeOpacity={0.8}
        onPress={() => useVoteUploadStore.getState().showVoteUploadModal('CATEGORY_SELECT')}
        style={[styles.row, getFieldLook(Boolean(value), !uploading)]}
      >
        <H3 style={value && !uploading ? styles.chosen : styles.open}>
          {value ? `#${label}` : '직접 선택하기'}
        </H3>
        {!uploading && <PencilSymbol size={18} color="#AAB2C1" />}
      </TouchableOpacity>
    </SectionContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: 10,
  },
  chosen: { color: grey.deep },
  open: { color: grey.mild },
})
