import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FastImageContainer } from '@/Component/Container/FastImageContainer'
import { pictures } from '@/Device/pictures'
import { BuiltInPicture } from './BuiltInPicture'
import { type SplashPicture, splashPictureUrls } from './splashPictures'

/** The operators' picture, or the app's own when theirs can't be had. Nothing shows before that is known. */
export const BackgroundImage = ({ picture }: { picture: SplashPicture }) => {
  const uri = splashPictureUrls[picture]
  const [fetched, setFetched] = useState<{ uri: string; good: boolean }>()

  useEffect(() => {
    pictures.prefetch(uri).then(
      good => setFetched({ uri, good }),
      () => setFetched({ uri, good: false }),
    )
  }, [uri])

  if (fetched?.uri !== uri) return null
  return fetched.good ? (
    <FastImageContainer source={{ uri }} style={styles.picture} />
  ) : (
    <BuiltInPicture picture={picture} />
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
})
