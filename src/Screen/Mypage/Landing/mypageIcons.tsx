// The signs of my page's entries. All lines are drawn with one weight on a grid of 24.
import { type SymbolProps, SymbolSheet } from '@/Component/Symbol/SymbolSheet'
import { themeColors } from '@/Component/Theme/theme'
import { Path } from '@/Device/svg'

/**
 * Makes an icon component from one path. The outer call runs once, as the module loads, and fixes
 * the drawing and its default colour; the inner function is the component. A color prop wins over
 * the default, which steps in only for undefined, and the remaining props go on to SymbolSheet
 * untouched.
 */
const lines =
  (drawing: string, ownColor = themeColors().grey.icon) =>
  ({ color = ownColor, ...props }: SymbolProps) => (
    <SymbolSheet {...props} color={color}>
      <Path d={drawing} />
    </SymbolSheet>
  )

/**
 * The second argument makes grey.deep the default here instead of grey.icon. The part from M15 12
 * on is the inner circle, radius 3 about (12, 12), built of two half arcs because one arc that
 * ends where it starts draws nothing.
 */
export const SettingGearIcon = lines(
  'M10.2 3.6a3.6 3.6 0 0 1 3.6 0l4.6 2.7a3.6 3.6 0 0 1 1.8 3.1v5.2a3.6 3.6 0 0 1-1.8 3.1l-4.6 2.7a3.6 3.6 0 0 1-3.6 0l-4.6-2.7a3.6 3.6 0 0 1-1.8-3.1V9.4a3.6 3.6 0 0 1 1.8-3.1zM15 12a3 3 0 1 1-6 0a3 3 0 0 1 6 0z',
  themeColors().grey.deep,
)
export const ProjectClipboardIcon = lines(
  'M9 5H7a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2h-2M10 3h4a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM9 13.5l2.2 2.2l4-4.2',
)
export const ScrapBookmarkIcon = lines('M8 4h8a2 2 0 0 1 2 2v14l-6-4.2L6 20V6a2 2 0 0 1 2-2z')
export const PurchaseReceiptIcon = lines(
  'M5 4h14v16.5l-2.3-1.6l-2.4 1.6L12 18.9l-2.3 1.6l-2.4-1.6L5 20.5zM8.5 8.5h7M8.5 12h7M8.5 15.5h4',
)
export const CouponTicketIcon = lines(
  'M13.6 3.9l2 2a2.1 2.1 0 0 0 2.6 2.6l2 2a1.5 1.5 0 0 1 0 2.1l-7.6 7.6a1.5 1.5 0 0 1-2.1 0l-2-2a2.1 2.1 0 0 0-2.6-2.6l-2-2a1.5 1.5 0 0 1 0-2.1l7.6-7.6a1.5 1.5 0 0 1 2.1 0zM9.5 8.5l.8.8M12 11l.8.8M14.5 13.5l.8.8',
)
export const StoreShopIcon = lines(
  'M5 10.5V19a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19v-8.5M4.8 4h14.4L21 8.6a2.9 2.9 0 0 1-4.5 1.8a3 3 0 0 1-4.5 0a3 3 0 0 1-4.5 0A2.9 2.9 0 0 1 3 8.6zM9.5 20.5V16a1.5 1.5 0 0 1 1.5-1.5h2a1.5 1.5 0 0 1 1.5 1.5v4.5',
)
/**
 * The dot of the i is a line only 0.1 long, from 7.6 to 7.7, so what is seen of it comes from the
 * width of the stroke.
 */
export const CustomerCenterInfoIcon = lines('M21 12a9 9 0 1 1-18 0a9 9 0 0 1 18 0zM12 11v5.5M12 7.6v.1')
export const StudentCapIcon = lines(
  'M12 3l9 3.4l-9 3.4l-9-3.4zM7.5 8.2v3a4.5 4.5 0 0 0 9 0v-3M21 6.4v4.2M4 21c.4-3.4 3.4-5 8-5s7.6 1.6 8 5',
)
