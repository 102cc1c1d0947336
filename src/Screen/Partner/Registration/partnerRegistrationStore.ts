/*
 * Holds the state of a registration and carries it out in one of two ways. A long code registers
 * with an association directly; a short one is looked up first, and the partner found is shown in
 * a modal for the member to confirm. Both ways set `inProgress` while the request runs and move
 * the step to 'COMPLETE' on success.
 */
import { createStore } from 'zustand'
import { axiosGetPartnerById, axiosGetPartnersByCode } from '@/Api/partners'
import { axiosRegistrateAsAssociationUser } from '@/Api/users'
import { createScreenStore } from '@/Helper/screenStore'
import { type Association, BlankAssociation, BlankPartner, type Partner } from '@/Model/partner'
import { useAppStore } from '@/Store/appStore'
import { rememberUser } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'

interface RegistrationInput {
  code: string
  roll: string
}

interface PartnerRegistrationStore {
  partnerRegistrationStep: 'CODE' | 'COMPLETE'
  input: RegistrationInput
  inProgress: boolean
  registeredAssociationData: Association
  setInput: (input: Partial<RegistrationInput>) => void
  /**
   * Resolves to true when registered, and to false after a failure or when another registration is
   * still running.
   */
  registerAsAssociationUser: () => Promise<boolean>

  partnerRegistrationModalVisible: boolean
  modalType?: 'CONFIRM_REGISTRATION' | 'ALREADY_REGISTRATED'
  registeredPartnerData: Partner
  setPartnerRegistrationModalVisible: (visible: boolean) => void
  /** Takes the short codes of single organisations too. */
  tryRegister: () => Promise<void>
  registerAsPartnerUser: () => Promise<void>
}

/** Codes of associations are this long at least; those of single organisations are shorter. */
export const SHORTEST_ASSOCIATION_CODE = 10

const createPartnerRegistrationStore = () =>
  createStore<PartnerRegistrationStore>((set, get) => {
    // Opens the modal with its type and partner in a single update. Without a partner, as after a
    // failed request or an unknown code, nothing changes and the modal stays as it was.
    const show = (modalType: PartnerRegistrationStore['modalType'], partner?: Partner | null) => {
      if (partner) set({ modalType, registeredPartnerData: partner, partnerRegistrationModalVisible: true })
    }

    return {
      partnerRegistrationStep: 'CODE',
      input: { code: '', roll: 'NORMAL' },
      inProgress: false,
      registeredAssociationData: BlankAssociation,
      // Merges, so that a change of the code leaves `roll` alone.
      setInput: input => set({ input: { ...get().input, ...input } }),

      registerAsAssociationUser: async () => {
        if (get().inProgress) return false
        set({ inProgress: true })
        // Taken before the request, because the user may change while the answer is on its way;
        // `newest` then settles which user is stored.
        const { newest } = rememberUser()
        const reply = await axiosRegistrateAsAssociationUser(get().input.code)
        set({ inProgress: false })
        if (!reply) {
          // The server may have done it, and only the answer was lost.
          useUserStore.getState().refreshUserInfo()
          return false
        }
        useUserStore.getState().setUser(newest(reply.updatedUser))
        set({ registeredAssociationData: reply.association, partnerRegistrationStep: 'COMPLETE' })
        return true
      },

      partnerRegistrationModalVisible: false,
      registeredPartnerData: BlankPartner,
      setPartnerRegistrationModalVisible: partnerRegistrationModalVisible =>
        set({ partnerRegistrationModalVisible }),

      // Asks for a login first and stops without one. The length of the code then decides: 10
      // characters or more register at once, fewer lead to the modal.
      tryRegister: async () => {
        if (!useAppStore.getState().checkLoginAndShowModal('PARTNER_REGISTRATION')) return
        const { code } = get().input
        if (code.length >= SHORTEST_ASSOCIATION_CODE) {
          await get().registerAsAssociationUser()
          return
        }
        // A member who belongs to a partner sees that one, whatever short code was typed.
        // Otherwise the first partner found for the code is offered, and an empty answer opens
        // nothing.
        const { partnerId } = useUserStore.getState().user
        if (partnerId) show('ALREADY_REGISTRATED', await axiosGetPartnerById(partnerId))
        else show('CONFIRM_REGISTRATION', (await axiosGetPartnersByCode(code))?.[0])
      },

      registerAsPartnerUser: async () => {
        if (get().inProgress) return
        set({ inProgress: true })
        const isRegistered = await useUserStore.getState().registerAsPartnerUser(get().input)
        set({ inProgress: false })
        // Closes the modal and changes the page in one update. `registeredPartnerData` stays,
        // because the welcome page takes the name and picture from it.
        if (isRegistered) set({ partnerRegistrationModalVisible: false, partnerRegistrationStep: 'COMPLETE' })
      },
    }
  })

export const [PartnerRegistrationProvider, usePartnerRegistrationState, usePartnerRegistrationStore] =
  createScreenStore({ create: createPartnerRegistrationStore })
