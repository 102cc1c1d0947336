import { getPhoneOS } from '@/Device/phoneOS'
import type { AppConstants } from '@/Model/constants/appConstants'
import type { InitialData } from '@/Model/operation'
import type { Research } from '@/Model/research'
import type { Vote } from '@/Model/vote'
import { filled, having, quiet, reported, sparse } from './answer'
import { client, getUrlQueryString } from './client'
import { withHeadStart } from './headStart'

/** Quiet, since the app starts with its built-in constants just as well. */
export const axiosGetAppConstants = withHeadStart(() => quiet(sparse(client.get<AppConstants>('constants'))))

/** What the app can start without. */
const nothingElse: Partial<InitialData> = {
  banners: [],
  events: [],
  notices: [],
  products: [],
  pincruxAdvertisements: [],
  homeResearches: [],
  fixedResearches: [],
  welcomeResearches: [],
  homeVotes: [],
  hotVotes: [],
  fixedVotes: [],
}

export const axiosLoadInitialData = withHeadStart(() => {
  const query = getUrlQueryString({ votePulledupAt: true, OS: getPhoneOS() })
  const call = client.get<InitialData>(`v1/bootstrap${query}`)
  return reported(filled(having(call, 'researches[]', 'votes[]'), () => nothingElse))
})

/** `votePulledupAt` is that of the last vote in the home feed. */
export const axiosGetOlderHomeFeedContents = (query: { votePulledupAt?: string }) =>
  reported(
    having(
      client.get<{ researches: Research[]; votes: Vote[] }>(`v1/home/older${getUrlQueryString(query)}`),
      'researches[]',
      'votes[]',
    ),
  )

/** Nobody calls it: no screen shows it. */
export const axiosGetTotalDistribution = () => quiet(sparse(client.get<unknown>('distribution')))
