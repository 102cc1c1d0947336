/** How much of the bar each kind of button takes. */
export const barShare = { scrap: 1, second: 3, main: 5 }
