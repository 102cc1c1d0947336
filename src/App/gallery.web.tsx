import { lazy, type ReactNode, Suspense } from 'react'

const KitGallery = lazy(async () => ({
  default: (await import('@/Component/Gallery/KitGallery')).KitGallery,
}))
const AppModalGallery = lazy(async () => ({
  default: (await import('./Modal/AppModalGallery')).AppModalGallery,
}))

const pages = new Map<string, ReactNode>([
  ['/kit', <KitGallery key="kit" />],
  ['/kit/modals', <AppModalGallery key="modals" />],
])
const page = pages.get(window.location.pathname)

/** Shows the whole kit at the address `/kit`, and the app-wide modals at `/kit/modals`. */
export const gallery: ReactNode = page ? <Suspense>{page}</Suspense> : null
