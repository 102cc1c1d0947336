/*
 * Checks that a payment app is opened by the very scheme it was called with, for four schemes in
 * turn. The phone is faked as an iPhone that can open just the one scheme.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { addresses } from '@/Device/addresses'
import { loadsInPage } from './openPaymentLink'

afterEach(() => {
  vi.restoreAllMocks()
  window.tolvane = {}
})

test.each(['lotteappcard', 'lpayapp', 'hanawalletmembers', 'lottesmartpay'])(
  'an iPhone that has only the app of "%s" opens it, not the App Store',
  async installed => {
    window.tolvane = { phoneOS: 'ios' }
    vi.spyOn(addresses, 'canOpen').mockImplementation(async asked => asked === `${installed}://`)
    const open = vi.spyOn(addresses, 'open').mockResolvedValue()

    // The answer comes at once, while the opening goes on in the background, so the call to open
    // has to be waited for.
    expect(loadsInPage(`${installed}://pay?order=1`)).toBe(false)
    await vi.waitFor(() => expect(open).toHaveBeenCalledExactlyOnceWith(`${installed}://pay?order=1`))
  },
)
