/** The chosen values after a press: a chosen one leaves, another one joins and the earliest make room for it. */
export const chooseAnswer = (chosen: string[], pressed: string, mostChoices = 1) =>
  chosen.includes(pressed)
    ? chosen.filter(value => value !== pressed)
    : [...chosen, pressed].slice(-Math.max(1, mostChoices))
