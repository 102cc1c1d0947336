/*
 * Draws the partner's logo as a circle, loaded from an address in which the encoded id is a single
 * path segment.
 */
import { FastImageContainer } from '@/Component/Container'
import { PARTNER_RESOURCE_PREFIX } from '@/Model/settings'
import { useUserStore } from '@/Store/Member/userStore'

/** The sign of the member's organisation, for members who have one. */
export const PartnerLogo = ({ size }: { size: number }) => {
  const partnerId = useUserStore(state => state.user.partnerId)
  // An empty id counts as none, so no address is built without one.
  if (!partnerId) return null
  return (
    <FastImageContainer
      source={{ uri: `${PARTNER_RESOURCE_PREFIX}/${encodeURIComponent(partnerId)}/logo.jpg` }}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  )
}
