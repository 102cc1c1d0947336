import type { ProjectTypeInfo } from '@/Model/constants/projectForm'
import type { UploadMethod } from '@/Model/enumerations'

/** Methods whose price depends on the participants, so that some kinds of project can't use them. */
export const isPaidByData = (uploadMethod?: UploadMethod): uploadMethod is 'PAYMENT' | 'MANUAL_REWARD' =>
  uploadMethod === 'PAYMENT' || uploadMethod === 'MANUAL_REWARD'

/** The kinds of project that an author can choose from. */
export const getOfferedTypes = (
  projectTypes: ProjectTypeInfo[],
  {
    uploadMethod,
    nonPayableTypes = [],
  }: { uploadMethod?: UploadMethod; nonPayableTypes?: readonly string[] } = {},
) =>
  projectTypes
    .filter(({ type }) => type === 'DATA_COLLECT' || type === 'PARTICIPANT_RECRUIT')
    .filter(({ value }) => !isPaidByData(uploadMethod) || !nonPayableTypes.includes(value))
