/*
 * Lays out a finished transfer purely from its props: picture and message above, receiver and
 * account entry in two rows beneath. All wording comes ready from the caller, apart from the row
 * labels and the ending put after the name.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Amount and done run on in one line with nothing between them, so a space has to come with one of
 * the texts.
 */
interface Props {
  Picture: ReactNode
  name: string
  /** Such as "100 크레딧". */
  amount: string
  /** What has happened to it. */
  done: string
  /**
   * Shown as given, while name gets its ending in the head.
   */
  receiver: string
  /** As it stands in the account. */
  movement: string
}

/** The last page of a sending. */
export const SendReceipt = ({ Picture, name, amount, done, receiver, movement }: Props) => (
  <View style={styles.page}>
    <View style={styles.head}>
      <View style={styles.picture}>{Picture}</View>
      <H1 style={styles.line}>{`${name} 님에게`}</H1>
      <H1 style={styles.line}>
        {amount}
        <H1 style={[styles.line, styles.strong]}>{done}</H1>
      </H1>
    </View>
    <View style={styles.rows}>
      <View style={styles.row}>
        <H3 style={styles.label}>받는 분</H3>
        <H3 style={styles.value}>{receiver}</H3>
      </View>
      <View style={styles.row}>
        <H3 style={styles.label}>크레딧 내역</H3>
        <H3 style={[styles.value, styles.taken]}>{movement}</H3>
      </View>
    </View>
  </View>
)

const { grey, red } = themeColors()
/**
 * Head and rows share the height 15 to 8: of 460, they get 300 and 160. Labels never shrink, so a
 * long value wraps instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  head: { flex: 15, alignItems: 'center', justifyContent: 'center', gap: moderateScale(4) },
  picture: { marginBottom: moderateScale(16) },
  line: {
    maxWidth: '100%',
    fontSize: moderateScale(20),
    lineHeight: moderateScale(30),
    textAlign: 'center',
  },
  strong: { ...font.bold },
  rows: { flex: 8, gap: moderateScale(16) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: moderateScale(16) },
  label: { flexShrink: 0, color: grey.mild },
  value: { flexShrink: 1, minWidth: 0, ...font.medium, textAlign: 'right', lineHeight: moderateScale(20) },
  taken: { color: red.warning },
})
