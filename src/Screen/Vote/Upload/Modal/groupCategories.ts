import type { VoteCategory } from '@/Model/vote'

interface Choice {
  categories: VoteCategory[]
  topCategories: { value: string; label: string }[]
  isAdult: boolean
}

/** The categories by their groups, with a headline each; a group without categories is left out. */
export const groupCategories = ({ categories, topCategories, isAdult }: Choice) =>
  topCategories
    .map(({ value, label = '기타' }) => ({
      title: value === 'CULTURE' ? label : `라이프스타일 - ${label}`,
      categories: categories.filter(
        category => category.topCategory === value && (isAdult || category.value !== 'ADULT'),
      ),
    }))
    .filter(group => group.categories.length > 0)
