import type { UploadMethod } from '@/Model/enumerations'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'

/** The methods for which there are cards, most important first. Equal ones keep their order; free projects have none. */
export const getMethodOrder = (allowingMethods: UploadMethod[]) => {
  const priorities = useDynamicResearchConstant.getState().UPLOAD_METHOD_SELECT_PRIORITY
  const priorityOf = (method: UploadMethod) => priorities[method] ?? 0
  return allowingMethods
    .filter(method => method !== 'ZERO_REWARD')
    .sort((one, other) => priorityOf(other) - priorityOf(one))
}
