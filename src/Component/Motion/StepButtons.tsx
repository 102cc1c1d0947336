import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

/** Longer than the pause within a double tap. */
const REST = 300

interface Props {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Around the buttons of a step that takes the last one's place: for a moment they take no touch, or a double tap would
 * press them too. Where the steps share one place, each needs a `key`.
 */
export const StepButtons = ({ style, children }: Props) => {
  const [isNew, setNew] = useState(true)
  useEffect(() => {
    const rest = setTimeout(() => setNew(false), REST)
    return () => clearTimeout(rest)
  }, [])
  return <View style={[style, { pointerEvents: isNew ? 'none' : 'auto' }]}>{children}</View>
}
