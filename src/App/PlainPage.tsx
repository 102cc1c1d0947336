/*
 * Fills the page with an `EmptyGuide` that takes its title, text and first button from the caller,
 * and adds a second button that goes back. That one is left out when the navigation has no earlier
 * screen to return to.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyGuide } from '@/Component/Container/EmptyGuide'
import { themeColors } from '@/Component/Theme/theme'
import { useAppNavigation } from '@/Navigation/navigation'

type Props = Pick<ComponentProps<typeof EmptyGuide>, 'title' | 'text' | 'button'>

/** In place of a screen that has nothing to show: says why, and leads back. */
export const PlainPage = (props: Props) => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.page}>
      <EmptyGuide
        {...props}
        secondButton={
          navigation.canGoBack() ? { text: '돌아가기', onPress: () => navigation.goBack() } : undefined
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors().grey.white } })
