import { StyleSheet } from 'react-native'
import { CreateIcon } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { TopPicture } from '@/Resource/TopPicture'

interface Props {
  onPressTopIcon: () => void
  onPressCreateIcon: () => void
}

/** To the top, and to a vote of one's own: both float over a list. */
export const FloatingButtons = ({ onPressTopIcon, onPressCreateIcon }: Props) => (
  <>
    <CreateIcon accessibilityLabel="맨 위로" onPress={onPressTopIcon} style={[styles.button, styles.top]}>
      <TopPicture />
    </CreateIcon>
    <CreateIcon onPress={onPressCreateIcon} style={[styles.button, styles.create]} />
  </>
)

const styles = StyleSheet.create({
  button: { position: 'absolute', right: moderateScale(18), boxShadow: '0 2px 8px rgba(31, 34, 51, 0.16)' },
  top: { bottom: moderateScale(80), backgroundColor: '#EEEEEE' },
  create: { bottom: moderateScale(18) },
})
