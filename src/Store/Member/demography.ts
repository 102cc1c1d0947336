import { getAgeGroup } from '@/Helper/serviceDay'
import { useUserStore } from './userStore'

/** What statistics count the present member by. A project may ask for the Korean age. */
export const getDemography = ({ useKoreanAge }: { useKoreanAge?: boolean } = {}) => {
  const { gender, birthday } = useUserStore.getState().userProperty
  return { gender, ageGroup: birthday ? getAgeGroup(birthday, useKoreanAge) : undefined }
}
