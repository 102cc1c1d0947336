/*
 * Shows feedback as a scrolling column of cards, with a floating button that leads to the upload
 * form. Each card keeps for itself whether it is open; the list knows nothing of it. The status of
 * a feedback shows only in the colour of its card's border and round mark.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { CreateIcon } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { type Feedback, sampleFeedbacks } from '@/Model/feedback'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'

/** What members have written, and what became of it. */
export const FeedbackListScreen = () => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.screen}>
      <BackButtonAndTitleScreenHeader title="의견 보내기" />
      <ScrollView contentContainerStyle={styles.list}>
        {sampleFeedbacks.map(feedback => (
          <FeedbackComponent key={feedback._id} feedback={feedback} />
        ))}
      </ScrollView>
      <CreateIcon
        accessibilityLabel="의견 보내기"
        onPress={() => navigation.navigate('FeedbackUploadScreen', {})}
        style={styles.create}
      />
    </View>
  )
}

/**
 * Closed, the card cuts the content to two lines; open, it lifts that limit and adds the admin's
 * comment, unless that is an empty string.
 */
const FeedbackComponent = ({ feedback }: { feedback: Feedback }) => {
  const { title, content, status, createdAt, adminComment } = feedback
  // Held by each card, so several can be open at once, and opening one closes no other.
  const [open, setOpen] = useState(false)
  // A status without an entry in borders falls back to the disabled grey instead of leaving the
  // border without a colour.
  const borderColor = borders[status] ?? grey.disabled
  return (
    <TouchableOpacity
      role="button"
      aria-expanded={open}
      activeOpacity={0.8}
      onPress={() => setOpen(!open)}
      style={[styles.card, { borderColor }]}
    >
      <View style={styles.head}>
        <View style={[styles.mark, { borderColor }]} />
        <H2 style={styles.title}>{title}</H2>
      </View>
      <H3 numberOfLines={open ? undefined : 2}>{content}</H3>
      <H4 style={styles.time}>{createdAt}</H4>
      {open && adminComment !== '' && <H3 style={styles.answer}>{adminComment}</H3>}
    </TouchableOpacity>
  )
}

/**
 * Has to stand above borders and styles, which read it while the module loads; the components
 * above read it only when they render.
 */
const { grey } = themeColors()
/**
 * Partial, so a new status compiles without a colour here and takes the fallback in
 * FeedbackComponent.
 */
const borders: Partial<Record<Feedback['status'], string>> = {
  WAITING: grey.mild,
  PROGRESS: '#8BBFF5',
  DONE: '#59cc55',
}

/**
 * The list's bottom padding of 100 lets the last card scroll clear of the create button, which
 * floats 18 above the edge. A mark 16 wide with a radius of 8 comes out as a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  list: { gap: 8, padding: 16, paddingBottom: 100 },
  create: { position: 'absolute', right: 18, bottom: 18 },
  card: { gap: 8, padding: moderateScale(16), borderWidth: 1, borderRadius: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  mark: { width: 16, height: 16, borderWidth: 2, borderRadius: 8 },
  title: { flex: 1, ...font.bold },
  time: { color: grey.mild },
  answer: { padding: moderateScale(12), borderRadius: 10, backgroundColor: grey.inactive },
})
