/*
 * Shows the member's thumbnail beside their nickname and email, read from the user store.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CharacterThumbnailIcon } from '@/Component/Icon'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'

/**
 * Both are optional: the thumbnail is 40 wide unless told otherwise, and style comes after the
 * row's own style, so it wins where they overlap.
 */
interface Props {
  thumbnailSize?: number
  style?: StyleProp<ViewStyle>
}

/** Whose account this is. */
export const UserProfileSegment = ({ thumbnailSize = 40, style }: Props) => {
  // Subscribes to the whole user object, so a new nickname or email shows as soon as the store
  // replaces it.
  const { _id, nickname, email } = useUserStore(state => state.user)
  return (
    <View style={[styles.profile, style]}>
      <CharacterThumbnailIcon userId={_id} size={thumbnailSize} />
      <View style={styles.texts}>
        <H2 style={styles.name}>{nickname}</H2>
        <H4 style={styles.email}>{email}</H4>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, gap: 2 },
  name: { ...font.bold },
  email: { color: themeColors().grey.mild },
})
