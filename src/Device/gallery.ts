/*
 * Opens the phone's picture library and turns what was picked into the contract's images, ready to
 * be put in a form.
 */
import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker'
import type { Gallery } from './contract'
import { nameOwn } from './pickedName'
import { readDataUrl } from './readDataUrl'

export const gallery: Gallery = {
  getGalleryImages: async ({ sectionLimit = 1 } = {}) => {
    // With the default limit of 1 multiple selection stays off; with 3, up to three pictures come
    // back in the order they were chosen.
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: sectionLimit > 1,
      selectionLimit: sectionLimit,
      orderedSelection: true,
      // Most browsers don't show an iPhone's own format.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    })
    // `assets` is null when the member cancels, which gives an empty list. A picture without a
    // file name is named from its address.
    return (assets ?? []).map(({ uri, mimeType = 'image/jpeg', fileName, fileSize }) => ({
      uri,
      type: mimeType,
      fileName: nameOwn(fileName ?? uri, mimeType),
      fileSize,
    }))
  },
  appendToForm: (form, field, { uri, type, fileName }) => {
    // A phone's form takes the file by its address.
    form.append(field, { uri, type, name: fileName } as unknown as Blob)
  },
  readDataUrl,
}
