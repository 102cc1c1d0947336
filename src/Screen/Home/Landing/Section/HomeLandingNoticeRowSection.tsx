/*
 * Shows a single unopened notice as a row with a badge, or nothing if there is none. A press opens
 * the notice's page and tells the operation store that it was opened, which is what later choices
 * go by.
 */
import { useState } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useOperationStore } from '@/Store/operationStore'

const { grey, purple } = themeColors()

/** One notice that wasn't opened on this device yet. It is chosen once for each showing of the page. */
export const HomeLandingNoticeRowSection = () => {
  const navigation = useAppNavigation()
  // Read through getState inside the initializer, so there is no subscription: marking the notice
  // as opened doesn't swap or remove the row while it is mounted.
  const [notice] = useState(() => useOperationStore.getState().findUnopenedNoticeRow())
  if (!notice) return null

  // Navigation goes by the id alone, while the store gets the whole notice.
  const open = () => {
    navigation.navigate('MypageNoticeDetailScreen', { noticeId: notice._id })
    useOperationStore.getState().openNoticeRow(notice)
  }
  return (
    <SectionContainer style={styles.section}>
      <TouchableOpacity role="link" activeOpacity={1} onPress={open} style={styles.row}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>공지사항</Text>
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {notice.row?.title}
        </Text>
      </TouchableOpacity>
    </SectionContainer>
  )
}

/**
 * The title's flex limits it to the width beside the badge, so a long one is cut to one line.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: 44,
    borderRadius: 16,
    backgroundColor: grey.white,
  },
  badge: {
    paddingVertical: moderateScale(3),
    paddingHorizontal: moderateScale(6),
    borderRadius: 4,
    backgroundColor: purple.main,
  },
  badgeText: { ...font.semibold, fontSize: moderateScale(12), color: grey.white },
  title: { ...font.semibold, flex: 1, fontSize: moderateScale(13), color: '#37373E' },
})
