import { themeColors } from '@/Component/Theme/theme'

const { blue, purple } = themeColors()

/** How the tabs of projects and of votes look wherever both stand side by side. */
export const researchTab = { label: '프로젝트', color: blue.text }
export const voteTab = { label: '투표글', color: purple.text }
