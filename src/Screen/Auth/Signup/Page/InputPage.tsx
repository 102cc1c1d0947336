import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { ScrollViewPage, SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'

interface Props {
  children: ReactNode
  button: { text: string; loadingText?: string; loading?: boolean; onPress: () => void }
}

/** One question of the sign-up, with the button that leads on at the bottom. */
export const InputPage = ({ children, button }: Props) => (
  <ScrollViewPage
    PageContent={<SectionContainer>{children}</SectionContainer>}
    BottomPart={
      <SectionContainer>
        <RadiusButtonV3 {...button} style={styles.button} />
      </SectionContainer>
    }
  />
)

const styles = StyleSheet.create({ button: { minHeight: moderateScale(50) } })
