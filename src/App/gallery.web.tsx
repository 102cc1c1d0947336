import { lazy, type ReactNode, Suspense } from 'react'

const KitGallery = lazy(async () => ({
  default: (await import('@/Component/Gallery/KitGallery')).KitGallery,
}))

/** Shows the whole kit at the address `/kit`. */
export const gallery: ReactNode =
  window.location.pathname === '/kit' ? (
    <Suspense>
      <KitGallery />
    </Suspense>
  ) : null
