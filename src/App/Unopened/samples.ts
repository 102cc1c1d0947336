import type { ReactNode } from 'react'
import { homeSamples } from './homeSamples'
import { researchDetailSamples } from './researchDetailSamples'
import { researchEditSamples } from './researchEditSamples'
import { researchFormSamples } from './researchFormSamples'
import { researchListSamples } from './researchListSamples'
import { storeSamples } from './storeSamples'

/** A component's name, and something that shows it. */
export type Samples = Record<string, () => ReactNode>

/** Finished components that no screen opens yet, by area. Each area has a file of its own beside this one. */
export const unopened: Record<string, Samples> = {
  researchForm: researchFormSamples,
  researchEdit: researchEditSamples,
  researchList: researchListSamples,
  researchDetail: researchDetailSamples,
  home: homeSamples,
  store: storeSamples,
}
