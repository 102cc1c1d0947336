import { advertisingId } from '@/Device/advertisingId'
import { push } from '@/Device/push'
import { getStorage } from '@/Helper/storage'
import { accepted, quiet } from './answer'
import { bearer, client, type RequestSettings } from './client'

/** By these the server tells which device shared a link and which one opened it. */
const postFromDevice = async (address: string, content: object, config?: RequestSettings) => {
  const fcmToken = await push.getToken()
  const { id, limited } = await advertisingId.get()
  return client.post(address, { ...content, fcmToken, deviceId: limited || !id ? undefined : id }, config)
}

/** What was shared, and whether to Kakao or as a link. */
type Share = ({ researchId: string } | { voteId: string }) & ({ kakao: true } | { oneLink: true })

export const axiosShareContent = (share: Share) => quiet(accepted(postFromDevice('share', share)))

/** What an opened link shows, and the member who shared it. */
interface ShareAccess {
  researchId?: string
  voteId?: string
  sharerId?: string
}

/** A link may be opened before the member is logged in again: the device knows the session by then. */
export const axiosShareAccessContent = async (access: ShareAccess) => {
  const token = await getStorage('JWT')
  return quiet(accepted(postFromDevice('share-access', access, token ? bearer(token) : undefined)))
}

/** `component` names the control that was pressed. */
export const axiosRecordComponentEvent = async (event: {
  component: string
  params: Record<string, string>
}) => accepted(client.post('analytics/component-events', { fcmToken: await push.getToken(), ...event }))
