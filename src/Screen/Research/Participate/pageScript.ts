import { isFormServiceOf } from '@/Model/constants/formServices'
import { fillAndLock } from '@/Model/constants/pageScripts'
import type { Research } from '@/Model/research'
import { useAppStore } from '@/Store/appStore'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useUserStore } from '@/Store/Member/userStore'

/** What runs in every page of the form: it fills in who takes part, and tells the app when the answers were sent. */
export const getPageScript = ({ customInjectedJS, originalLink = '' }: Research) => {
  const { FCM_FIELD_IDS, EMAIL_FIELD_IDS, BASE_INJECTED_JS, forms } = useDynamicResearchConstant.getState()
  const idsOf = (fields: { id: string }[]) => fields.map(({ id }) => id)
  return [
    fillAndLock({
      ids: idsOf(FCM_FIELD_IDS),
      value: useAppStore.getState().fcmToken ?? '',
      mark: 'tolvane-processed-fcm',
    }),
    fillAndLock({
      ids: idsOf(EMAIL_FIELD_IDS),
      value: useUserStore.getState().user.email ?? '',
      mark: 'tolvane-processed',
    }),
    BASE_INJECTED_JS,
    customInjectedJS || forms.find(isFormServiceOf(originalLink))?.injectedJS || '',
  ].join('\n\n')
}
