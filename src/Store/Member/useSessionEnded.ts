import { useEffect, useState } from 'react'
import { axiosCheckSessionEnded } from '@/Api/users'

/** Asks the platform whether it still knows the session; undefined until then. */
export const useSessionEnded = (token: string) => {
  const [answer, setAnswer] = useState<{ token: string; hasEnded: boolean }>()
  useEffect(() => {
    let wanted = true
    axiosCheckSessionEnded(token).then(hasEnded => wanted && setAnswer({ token, hasEnded }))
    return () => {
      wanted = false
    }
  }, [token])
  return answer?.token === token ? answer.hasEnded : undefined
}
