/** The browser itself takes the focus from a field when a tap goes beside it. */
export const KeyboardDismissingArea = () => null
