/*
 * Sorts the selectable project types under Korean headings, in the order the headings are written,
 * and drops the headings left empty.
 */
import type { ProjectTypeInfo } from '@/Model/constants/projectForm'

const headings: Record<string, string> = {
  DATA_COLLECT: '데이터 수집',
  PARTICIPANT_RECRUIT: '참여자 모집',
}
/**
 * Comes last and takes the types without an entry in `headings`.
 */
const OTHERS = '기타'

/** The types that can be chosen, under their headings. */
export const groupTypes = (types: ProjectTypeInfo[]) =>
  [...Object.values(headings), OTHERS]
    .map(heading => ({
      heading,
      types: types.filter(({ type, selectable }) => selectable && (headings[type] ?? OTHERS) === heading),
    }))
    .filter(({ types }) => types.length > 0)
