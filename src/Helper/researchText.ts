import type { Research } from '@/Model/research'
import { ageGroupToName, genderToName } from './targetText'

/** The chips that tell whom a project looks for. */
export const getResearchTargetTexts = (research: Research) => {
  const { useAgeScreening, manuallySelectAge, useKoreanAge, targetMinAge, targetMaxAge } = research
  const { targetAgeGroups, useGenderScreening, targetGenders } = research
  const texts: string[] = []
  if (useAgeScreening && manuallySelectAge) {
    texts.push(`${useKoreanAge ? '' : '만'} ${targetMinAge || ' '}~${targetMaxAge || ' '}세`)
  }
  if (useAgeScreening && !manuallySelectAge) texts.push(...(targetAgeGroups ?? []).map(ageGroupToName))
  if (useGenderScreening && targetGenders?.length) texts.push(genderToName(targetGenders[0]))
  return texts
}

/** Whom a project looks for, in one line. Nobody calls it: `getResearchTargetTexts` gives the parts. */
export const getResearchTargetString = (research: Research) => {
  const { useAdvancedTargeting, advancedTarget, useAgeScreening, manuallySelectAge } = research
  const { targetMinAge, targetMaxAge, useGenderScreening, targetGenders } = research
  const parts: string[] = []
  if (useAdvancedTargeting && advancedTarget) parts.push(advancedTarget)
  if (useAgeScreening && manuallySelectAge)
    parts.push([targetMinAge, targetMaxAge].map(age => (age === undefined ? '' : `${age}세`)).join(' ~ '))
  if (useGenderScreening) parts.push((targetGenders ?? []).join(','))
  return parts.join(' ')
}

/** The title, marked when taking part earns no credit or costs no fatigue points. Nobody calls it: screens show the title as it is. */
export const getResearchTitle = ({ displayingTitle, title = '', credit, fatiguePoint }: Research) => {
  if (displayingTitle) return displayingTitle
  const marks: string[] = []
  if (credit === 0) marks.push('크레딧 ❌')
  if (fatiguePoint === 0) marks.push('피로도 사용 ❌')
  return marks.length ? `${title} (${marks.join('/')})` : title
}
