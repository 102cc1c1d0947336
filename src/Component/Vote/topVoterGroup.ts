const decades: Record<string, number> = {
  TEEN: 10,
  TWENTY: 20,
  THIRTY: 30,
  FORTY: 40,
  FOURTY: 40,
  FIFTY: 50,
  SIXTY: 60,
  SEVENTY: 70,
}
const genders: Record<string, string> = { MALE: '남성', FEMALE: '여성' }

/** "20대 여성" for the group that voted most; undefined when that one has no name. Of equal groups the first one counts. */
export const getTopVoterGroup = (genderAgeStatistics: Record<string, number> = {}) => {
  const [top] = Object.entries(genderAgeStatistics).sort(([, one], [, other]) => other - one)
  if (!top) return
  const [gender, ageGroup] = top[0].split('-')
  const isNamed = Object.hasOwn(genders, gender) && Object.hasOwn(decades, ageGroup)
  return isNamed ? `${decades[ageGroup]}대 ${genders[gender]}` : undefined
}
