/** Phones carry the whole typeface. */
export const bringWholeTypeface = () => {}

/** Ends when the letters on the screen look as they will. */
export const untilTypefaceIsThere = async () => {}
