import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { ScrollViewPage, SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useSignupContext } from '../SignupScreenProvider'

const TIME_OF_DOUBLE_PRESS = 300

interface Props {
  children: ReactNode
  button: { text: string; loadingText?: string; loading?: boolean; onPress: () => void }
}

/** One question of the sign-up, with the button that leads on at the bottom. */
export const InputPage = ({ children, button }: Props) => {
  const { modalVisible } = useSignupContext()
  const [ready, setReady] = useState(false)

  // The buttons of all pages and of the agreement sheet lie in one place: a hasty second press on one must not press
  // the next, which may create the account.
  useEffect(() => {
    const wait = setTimeout(() => setReady(!modalVisible), TIME_OF_DOUBLE_PRESS)
    return () => clearTimeout(wait)
  }, [modalVisible])

  return (
    <ScrollViewPage
      PageContent={<SectionContainer>{children}</SectionContainer>}
      BottomPart={
        <SectionContainer style={!ready && styles.waiting}>
          <RadiusButtonV3 {...button} style={styles.button} />
        </SectionContainer>
      }
    />
  )
}

const styles = StyleSheet.create({
  waiting: { pointerEvents: 'none' },
  button: { minHeight: moderateScale(50) },
})
