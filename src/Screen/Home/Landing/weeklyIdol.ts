import { axiosGetWeeklyIdol } from '@/Api/operation'
import { useOperationStore } from '@/Store/operationStore'

/** Last week's top earner, asked for until the platform has one. */
export const getWeeklyIdol = async () => {
  const known = useOperationStore.getState().weeklyIdol
  if (known) return { weeklyIdol: known }
  const weeklyIdol = (await axiosGetWeeklyIdol())?.weeklyIdol ?? null
  if (weeklyIdol) useOperationStore.setState({ weeklyIdol })
  return { weeklyIdol }
}
