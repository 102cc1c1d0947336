/** On phones fields alone have the focus, and give it up by themselves. */
export const rememberFocus = () => () => {}
