/*
 * Lists the draft's pictures in a sideways row that ends with a tile for adding more. Both adding
 * and removing are left to the store, and its new list comes back through the subscription. While
 * a vote is uploading, the buttons are disabled.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { CameraSymbolV2 } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useVoteUploadStore } from '../voteUploadStore'
import { PictureRemoveButton } from './PictureRemoveButton'

/** The pictures that stand above the options. */
export const VoteUploadContentImagesSection = () => {
  // Removal goes by the place in this list, counted from 0, while the spoken label counts from 1:
  // the second picture is 사진 2 and is removed with 1. The file name serves as the React key, so it
  // has to differ between pictures.
  const images = useVoteUploadStore(state => state.contentImages)
  const uploading = useVoteUploadStore(state => state.uploading)
  // addContentImages is handed to onPress as it is and so gets the press event as its argument; a
  // parameter added to it would receive that event.
  const { addContentImages, removeContentImage } = useVoteUploadStore.getState()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {images.map(({ uri, fileName }, position) => (
        <View key={fileName} style={styles.tile}>
          <FastImageContainer source={{ uri }} style={styles.picture} />
          <PictureRemoveButton
            label={`사진 ${position + 1} 삭제`}
            disabled={uploading}
            onPress={() => removeContentImage(position)}
          />
        </View>
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        disabled={uploading}
        activeOpacity={0.7}
        onPress={addContentImages}
        style={[styles.tile, styles.add, uploading && styles.locked]}
      >
        <CameraSymbolV2 size={24} color={themeColors().grey.mild} />
        <H4 style={styles.text}>이미지 추가</H4>
      </TouchableOpacity>
    </ScrollView>
  )
}

const { grey } = themeColors()
/**
 * The list's flexGrow of 0 keeps it as high as its tiles instead of filling free height.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginTop: moderateScale(12) },
  content: { gap: 10, paddingHorizontal: 16 },
  tile: {
    width: 100,
    height: 100,
    borderWidth: 1,
    borderColor: themeColors().grey.disabled,
    borderRadius: 10,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(6),
    backgroundColor: '#F9FBFD',
  },
  locked: { backgroundColor: grey.disabled },
  text: { color: grey.mild },
})
