import { axiosLoginWithJWT } from '@/Api/auth'
import { axiosGetAppConstants, axiosLoadInitialData } from '@/Api/bootstrap'
import { getStorage } from '@/Helper/storage'

/** What the start asks for needs nothing but what the device keeps: it leaves before anything is drawn. */
export const sendAhead = async () => {
  axiosLoadInitialData.sendAhead()
  axiosGetAppConstants.sendAhead()
  const token = await getStorage('JWT')
  if (token) axiosLoginWithJWT.sendAhead(token)
}
