import { useFlashListContext } from '@shopify/flash-list'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

interface Props extends ComponentProps<typeof View> {
  index: number
}

/** Tells the list a row's size, unless the row has gone meanwhile: the list would throw. */
export const ListRow = ({ index, onLayout, ...row }: Props) => {
  const list = useFlashListContext()
  return (
    <View
      {...row}
      onLayout={event => {
        if (list?.getRef()?.getLayout(index)) onLayout?.(event)
      }}
    />
  )
}
