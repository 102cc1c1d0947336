import type { Vote } from '@/Model/vote'
import type { ViewerPage } from './PictureViewer'

const counterOf = (index: number, all: unknown[]) => `${index + 1} / ${all.length}`

export const getContentPages = ({ imageUrls = [] }: Pick<Vote, 'imageUrls'>): ViewerPage[] =>
  imageUrls.map((imageUrl, index) => ({ imageUrl, counter: counterOf(index, imageUrls) }))

/** Options without a picture have no page, but they count. */
export const getOptionPages = ({ options = [] }: Pick<Vote, 'options'>): ViewerPage[] =>
  options.flatMap(({ imageUrl, content }, index) =>
    imageUrl ? { imageUrl, caption: content, counter: counterOf(index, options) } : [],
  )

/** The page on which an option's picture stands. */
export const getOptionPage = ({ options = [] }: Pick<Vote, 'options'>, optionIndex: number) =>
  options.slice(0, optionIndex).filter(({ imageUrl }) => imageUrl).length
