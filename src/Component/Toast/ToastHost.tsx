import { useEffect, useState } from 'react'
import { create } from 'zustand'
import { useToastStore } from '@/Helper/toast'
import { ToastLayer } from './ToastLayer'

const useHosts = create<{ hosts: symbol[] }>()(() => ({ hosts: [] }))

/** Every window above the app brings a host: the newest stands in the topmost one. */
const useIsTopmost = () => {
  const [host] = useState(() => Symbol('toast host'))
  useEffect(() => {
    useHosts.setState(({ hosts }) => ({ hosts: [...hosts, host] }))
    return () => useHosts.setState(({ hosts }) => ({ hosts: hosts.filter(other => other !== host) }))
  }, [host])
  return useHosts(({ hosts }) => hosts.at(-1) === host)
}

/** Shows the app's toasts over its parent. Of several hosts only the topmost draws, and none before the first toast. */
export const ToastHost = () => {
  const isTopmost = useIsTopmost()
  const hasToast = useToastStore(state => state.toast !== null)
  const [hadToast, setHadToast] = useState(hasToast)
  if (hasToast && !hadToast) setHadToast(true)
  return isTopmost && hadToast ? <ToastLayer /> : null
}
