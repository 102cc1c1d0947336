/**
 * Fetches the address as a blob and lets a `FileReader` encode it; a failed fetch or read rejects.
 */
export const readDataUrl = async (uri: string) => {
  const picture = await (await fetch(uri)).blob()
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(new Error('파일 읽기 실패'))
    reader.readAsDataURL(picture)
  })
}
