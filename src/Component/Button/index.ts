/** One of the bar at a screen's foot. */
export * from './BottomButton'
/** A small round one between other things, such as "+ 항목 추가". */
export * from './PillButton'
/** The oldest, by ready-made looks: author's dialogs, small buttons with a border. */
export * from './RadiusButton'
/** As wide as its place: the one thing to do on a page, a sheet or a card. */
export * from './RadiusButtonNew'
/** As high as a thumb, with an icon if it needs one: login, and a card's choices. */
export * from './RadiusButtonV2'
/** The newest, and the one for new screens. */
export * from './RadiusButtonV3'
export type * from './values'
