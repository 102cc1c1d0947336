/** How many screens leave in the end, once another screen lies on this one. A screen without a count leaves alone. */
export const withOneMore = (count?: number) => (count || 1) + 1
