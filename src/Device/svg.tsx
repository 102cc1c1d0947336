export {
  Circle,
  default,
  Ellipse,
  G,
  Path,
  Rect,
  type SvgProps,
  type TransformProps,
} from 'react-native-svg'
