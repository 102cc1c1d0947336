/*
 * Loads a picture ahead in an image that is never put on the page; failure gives `false`, not a
 * rejection.
 */
import type { Pictures } from './contract'

export const pictures: Pictures = {
  prefetch: address =>
    new Promise(resolve => {
      const picture = new Image()
      picture.onload = () => resolve(true)
      picture.onerror = () => resolve(false)
      picture.src = address
    }),
}
