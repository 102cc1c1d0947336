import type { Gallery } from './contract'
import { nameOwn } from './pickedName'
import { readDataUrl } from './readDataUrl'

/** The picked files by the addresses that the page gave them. */
const files = new Map<string, File>()

/** What the browser's own picker brings; nothing when it is closed without a choice. */
const askForFiles = (multiple: boolean) =>
  new Promise<File[]>(resolve => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.multiple = multiple
    input.addEventListener('change', () => resolve([...(input.files ?? [])]))
    input.addEventListener('cancel', () => resolve([]))
    input.click()
  })

export const gallery: Gallery = {
  getGalleryImages: async ({ sectionLimit = 1 } = {}) => {
    const picked = await askForFiles(sectionLimit > 1)
    return picked
      .filter(file => !file.type || file.type.startsWith('image/'))
      .slice(0, sectionLimit)
      .map(file => {
        const uri = URL.createObjectURL(file)
        files.set(uri, file)
        const type = file.type || 'image/jpeg'
        return { uri, type, fileName: nameOwn(file.name, type), fileSize: file.size }
      })
  },
  appendToForm: (form, field, { uri, type, fileName }) => {
    const file = files.get(uri)
    if (file) form.append(field, new File([file], fileName, { type }))
  },
  readDataUrl,
}
