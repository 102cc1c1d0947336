import { ageGroupToName as ageGroupToUsualName, genderToName } from '@/Model/enumerations'
import type { Research } from '@/Model/research'

export { genderToName }

/** Some servers' records hold "FORTY" where the app's own say "FOURTY". */
export const toUsualAgeGroup = (ageGroup?: string) => (ageGroup === 'FORTY' ? 'FOURTY' : ageGroup)

export const ageGroupToName = (ageGroup?: string) => ageGroupToUsualName(toUsualAgeGroup(ageGroup))

const ageOrder = ['TEEN', 'TWENTY', 'THIRTY', 'FORTY', 'FOURTY', 'FIFTY', 'SIXTY', 'SEVENTY']

/** A sorted copy, youngest first; unknown values come before all others. */
export const getSortedAgeGroups = <Group extends string>(ageGroups: Group[]) =>
  [...ageGroups].sort((one, other) => ageOrder.indexOf(one) - ageOrder.indexOf(other))

type Targeting = Pick<
  Research,
  | 'useAdvancedTargeting'
  | 'advancedTarget'
  | 'useAgeScreening'
  | 'targetMinAge'
  | 'targetMaxAge'
  | 'targetAgeGroups'
  | 'useGenderScreening'
  | 'targetGenders'
> & { manuallySelectAge?: boolean }

const getAgeText = ({ manuallySelectAge, targetMinAge, targetMaxAge, targetAgeGroups }: Targeting) =>
  manuallySelectAge
    ? `${targetMinAge}세 ~ ${targetMaxAge}세`
    : getSortedAgeGroups(targetAgeGroups ?? [])
        .map(ageGroupToName)
        .join(', ')

/** The `target` that a project is registered with. Each part but the last keeps a blank after it, also at the end. */
export const getDerivedTargetString = (targeting: Targeting) => {
  const { useAdvancedTargeting, advancedTarget, useAgeScreening, useGenderScreening } = targeting
  const [gender] = targeting.targetGenders ?? []
  const advancedText = (useAdvancedTargeting && advancedTarget) || ''
  const ageText = useAgeScreening ? getAgeText(targeting) : ''
  const genderText = useGenderScreening && gender ? genderToName(gender) : ''
  const target = `${advancedText && `${advancedText} `}${ageText && `${ageText} `}${genderText}`
  return target || '누구나'
}
