/*
 * Checks when the app store opens its modals: the login and certificate guards do it at once and
 * return false, while `showAppModal` waits for a timer, so that its caller can still set the
 * props. Fake timers keep the two apart.
 */
import { expect, test, vi } from 'vitest'
import { analytics } from '@/Device/analytics'
import { BlankUser } from '@/Model/user'
import { useUserStore } from '@/Store/Member/userStore'
import { useAppStore } from './appStore'

/**
 * A hidden modal reads as an empty array, whatever type and props are left in the store.
 */
const modal = () => {
  const { appModalVisible, appModalType, appModalProps } = useAppStore.getState()
  return appModalVisible ? [appModalType, appModalProps] : []
}

test('a guard opens its modal at once, any other modal waits until its caller has set the props', () => {
  vi.useFakeTimers()
  const logEvent = vi.spyOn(analytics, 'logEvent')
  const { showAppModal, setAppModalProps, setAppModalVisible, ...guards } = useAppStore.getState()

  expect(guards.checkCertificateAndShowModal('VOTE_PARTICIPATE')).toBe(false)
  expect(modal()).toEqual(['REQUIRE_CERTIFICATE', { requireCertificate: { type: 'VOTE_PARTICIPATE' } }])
  expect(logEvent).toHaveBeenCalledExactlyOnceWith('try_VOTE_PARTICIPATE_without_cert')
  expect(guards.checkLoginAndShowModal('COUPON')).toBe(false)
  const login = ['REQUIRE_LOGIN', { requireLogin: { type: 'COUPON' } }]
  expect(modal()).toEqual(login)

  showAppModal('EVENT')
  // Two modals are asked for before the timer runs, and the later one is shown.
  showAppModal('COMPLETE_CERTIFICATE')
  expect(modal()).toEqual(login)
  setAppModalProps({ completeCertification: { creditReceived: true } })
  vi.runAllTimers()
  expect(modal()).toEqual(['COMPLETE_CERTIFICATE', { completeCertification: { creditReceived: true } }])

  setAppModalVisible(false)
  // With this user both guards return true and open nothing.
  useUserStore.setState({ user: { ...BlankUser, _id: 'm', unique_key: 'k' } })
  expect(guards.checkLoginAndShowModal('COUPON')).toBe(true)
  expect(guards.checkCertificateAndShowModal('DAILY_FORTUNE')).toBe(true)
  expect(modal()).toEqual([])
  vi.useRealTimers()
})
