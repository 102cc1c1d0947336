/*
 * Maps each splash picture to the address of its image, all under one resource prefix;
 * BackgroundImage falls back to the built-in drawing of the same name.
 */
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'

/** "A" and "B" greet a first visitor. */
export type SplashPicture = 'A' | 'B' | 'DEFAULT'

export const splashPictureUrls: Record<SplashPicture, string> = {
  A: `${RESOURCE_ENDPOINT_PREFIX}/etc/SPLASH_IMAGE_A.png`,
  B: `${RESOURCE_ENDPOINT_PREFIX}/etc/SPLASH_IMAGE_B.png`,
  DEFAULT: `${RESOURCE_ENDPOINT_PREFIX}/etc/SPLASH_IMAGE.png`,
}
