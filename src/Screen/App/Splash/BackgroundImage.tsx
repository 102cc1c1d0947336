import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FastImageContainer } from '@/Component/Container/FastImageContainer'
import { pictures } from '@/Device/pictures'
import { BuiltInPicture } from './BuiltInPicture'
import { type SplashPicture, splashPictureUrls } from './splashPictures'

/**
 * The operators' picture, or the app's own when theirs can't be had. Until both are known the usual one stands there, as
 * the browser's page has shown it from its first moment.
 */
export const BackgroundImage = ({ picture }: { picture?: SplashPicture }) => {
  const uri = picture && splashPictureUrls[picture]
  const [fetched, setFetched] = useState<{ uri: string; good: boolean }>()

  useEffect(() => {
    if (!uri) return
    pictures.prefetch(uri).then(
      good => setFetched({ uri, good }),
      () => setFetched({ uri, good: false }),
    )
  }, [uri])

  if (!uri || fetched?.uri !== uri) return <BuiltInPicture picture="DEFAULT" />
  return fetched.good ? (
    <FastImageContainer source={{ uri }} style={styles.picture} />
  ) : (
    <BuiltInPicture picture={picture} />
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
})
