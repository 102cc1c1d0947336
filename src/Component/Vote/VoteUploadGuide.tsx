/*
 * Shows a fixed box of three rules: when a post can be deleted, what can be edited and how large
 * the pictures may be together. The texts are plain strings, so their limits of 10 people and 8MB
 * don't follow any setting.
 */
import { StyleSheet, View } from 'react-native'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/** The rules for whoever writes a vote. */
export const VoteUploadGuide = () => (
  <View style={styles.box}>
    <H2 style={styles.title}>커뮤니티 투표글 작성</H2>
    <H4 style={styles.line}>• 투표 참여자가 10명 미만인 경우에만 게시물 삭제가 가능해요.</H4>
    <H4 style={styles.line}>• 게시물 수정의 경우 제목과 내용만 가능해요.</H4>
    <H4 style={[styles.line, styles.important]}>• 첨부하는 사진의 전체 용량은 최대 8MB까지 가능해요.</H4>
  </View>
)

/**
 * Stands below the component because it is read only at render, once the module has run.
 */
const { grey, red } = themeColors()
const styles = StyleSheet.create({
  box: { gap: moderateScale(6), padding: moderateScale(16), borderRadius: 8, backgroundColor: '#f8f8f8' },
  title: { marginBottom: moderateScale(4), ...font.bold, color: grey.deep },
  line: { lineHeight: moderateScale(18), color: grey.main },
  important: { color: red.warning },
})
