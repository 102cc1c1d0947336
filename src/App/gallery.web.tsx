import { lazy, type ReactNode, Suspense } from 'react'

const KitGallery = lazy(async () => ({
  default: (await import('@/Component/Gallery/KitGallery')).KitGallery,
}))
const AppModalGallery = lazy(async () => ({
  default: (await import('./Modal/AppModalGallery')).AppModalGallery,
}))
const UnopenedGallery = lazy(async () => ({
  default: (await import('./Unopened/UnopenedGallery')).UnopenedGallery,
}))

const pages = new Map<string, ReactNode>([
  ['/kit', <KitGallery key="kit" />],
  ['/kit/modals', <AppModalGallery key="modals" />],
  ['/kit/unopened', <UnopenedGallery key="unopened" />],
])
const page = pages.get(window.location.pathname)

/** At `/kit` the whole kit, at `/kit/modals` the app-wide modals, at `/kit/unopened` what no screen opens. */
export const gallery: ReactNode = page ? <Suspense>{page}</Suspense> : null
