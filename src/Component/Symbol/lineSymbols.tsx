/*
 * Turns path strings on the grid of 24 into symbols made of lines alone. Each string holds all
 * strokes of its symbol, and colour, line width and round ends come from `SymbolSheet`, so a
 * caller can change them through the same props for every symbol here.
 */
import { Path } from '@/Device/svg'
import { type SymbolProps, SymbolSheet } from './SymbolSheet'

/**
 * Call this at module level, as below. Called during a render it would make a new component type
 * each time, and React would mount the drawing anew.
 */
const lines = (drawing: string) => (props: SymbolProps) => (
  <SymbolSheet {...props}>
    <Path d={drawing} />
  </SymbolSheet>
)

/**
 * Closed with `z`, so another drawing that starts with an absolute `M` can follow it.
 */
const bubble = 'M7 4h10a4 4 0 0 1 4 4v5a4 4 0 0 1-4 4h-4.5L8 20.5V17H7a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4z'

export const CalendarSymbol = lines(
  'M7 5h10a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3zM4 10.5h16M8.5 3v4M15.5 3v4',
)
export const CameraSymbol = lines(
  'M6 8h1.8l1.3-2.1A2 2 0 0 1 10.8 5h2.4a2 2 0 0 1 1.7.9L16.2 8H18a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3zM15.2 13.3a3.2 3.2 0 1 1-6.4 0a3.2 3.2 0 0 1 6.4 0z',
)
/**
 * The wheels are lines of length 0.01: their round ends turn them into dots as wide as the stroke.
 * With `strokeLinecap` set to 'butt' they would all but vanish.
 */
export const CartSymbol = lines(
  'M3 4h1.6a1.5 1.5 0 0 1 1.5 1.2L8 14.8a1.5 1.5 0 0 0 1.5 1.2h7.8a1.5 1.5 0 0 0 1.5-1.1L20.7 8H6.7M10 20h.01M17 20h.01',
)
export const CertificationSymbol = lines(
  'M12 3l7 2.6v5.6c0 4.2-2.8 7.6-7 9.8c-4.2-2.2-7-5.6-7-9.8V5.6zM8.8 11.9l2.3 2.3l4.1-4.4',
)
export const CheckSymbol = lines('M4 12.8l5.2 5.2L20 6.8')
export const CloseSymbol = lines('M6 6l12 12M18 6L6 18')
export const CommentHollowSymbol = lines(bubble)
export const CommunitySymbol = lines('M12 4a8 8 0 1 0 0 16h8v-8a8 8 0 0 0-8-8zM8.5 10.5h7M11 14.5h4.5')
export const DownArrowSymbol = lines('M12 4.5v15M5.5 13l6.5 6.5l6.5-6.5')
export const DownCaretSymbol = lines('M6 9l6 6l6-6')
/**
 * The plus is centred on the body of the bubble, which spans 4 to 17 in height: its upright runs
 * from 7.7 to 13.3, around 10.5.
 */
export const FeedbackCreateSymbol = lines(`${bubble}M12 7.7v5.6M9.2 10.5h5.6`)
export const HandsOnSymbol = lines(
  'M8.5 3.5h7v6.5h-7zM12 3.5v2.3M3 14h2.6a3 3 0 0 1 1.8.6l1.5 1.1h3.4a1.6 1.6 0 0 1 0 3.2H9.5M13.7 17.6l4.6-2.8a1.7 1.7 0 0 1 1.9 2.8l-5 3.3a3 3 0 0 1-1.7.5H8.4a3 3 0 0 1-1.5-.4L5.6 20H3',
)
/**
 * The bullets are dots of the same kind as the cart's wheels.
 */
export const ListSymbol = lines('M9 6h11M9 12h11M9 18h11M4.5 6h.01M4.5 12h.01M4.5 18h.01')
export const MegaphoneSymbol = lines(
  'M5.5 8.5H9l8.5-4v15L9 15.5H5.5A1.5 1.5 0 0 1 4 14v-4a1.5 1.5 0 0 1 1.5-1.5zM7.5 15.5l1 4.5h2.5l-.8-4M20.5 10.5v3',
)
/**
 * A card with a letter i, whose point is again a line of length 0.01.
 */
export const PartnerCodeInfoHollowSymbol = lines(
  'M6 5h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3zM12 11.7v3.8M12 8.4h.01',
)
export const PencilSymbol = lines(
  'M4.5 19.5l.9-4.3L15.6 5a2 2 0 0 1 2.8 0l.6.6a2 2 0 0 1 0 2.8L8.8 18.6zM13.3 7.3l3.4 3.4',
)
export const PlusSymbol = lines('M12 5v14M5 12h14')
export const QuillSymbol = lines('M6.8 17.2C5.2 9.8 10.4 4 20 4c0 9.6-5.8 14.8-13.2 13.2zM4 20L13.5 10.5')
export const RightCaretSymbol = lines('M9 6l6 6l-6 6')
export const ShareSymbol = lines('M12 15V4M7.8 8L12 3.8L16.2 8M5 12.5V17a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3v-4.5')
export const SimpleMagnifierSymbol = lines('M17.5 11a6.5 6.5 0 1 1-13 0a6.5 6.5 0 0 1 13 0zM15.8 15.8L20 20')
/**
 * The floor line breaks off at both wheels, from 5.2 to 9.3 for the left one, because nothing is
 * filled and it would be seen through them.
 */
export const TruckSymbol = lines(
  'M5.2 17H4a1.5 1.5 0 0 1-1.5-1.5V7A1.5 1.5 0 0 1 4 5.5h9.5V17H9.3M13.5 9h3.6a1.5 1.5 0 0 1 1.3.7l2.8 4.3v1.5a1.5 1.5 0 0 1-1.5 1.5h-.4M13.5 17h1.6M9.3 17.3a2 2 0 1 1-4 0a2 2 0 0 1 4 0zM19.2 17.3a2 2 0 1 1-4 0a2 2 0 0 1 4 0z',
)
/**
 * Fills the same area as `DownCaretSymbol`, 6 to 18 across and 9 to 15 down, so one can replace
 * the other without a shift.
 */
export const UpCaretSymbol = lines('M6 15l6-6l6 6')
