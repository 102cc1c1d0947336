/*
 * Lists plain links to information about the service. The rows come from a constant table, and a
 * press hands the row's screen and log name to the shared link helper.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { ChevronRightIcon } from '@/Component/Icon'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { font } from '@/Resource/font'
import { mypageLandingScreenStyles } from '../mypageLandingScreenStyles'
import { useMypageLink } from '../useMypageLink'

/**
 * `as const` keeps each screen name as a literal type; as a mere string it wouldn't fit a
 * parameter that takes known screens. The texts double as keys, so they must differ.
 */
const rows = [
  { text: '공지사항', screen: 'MypageNoticeScreen', log: MYPAGE_LOGS.landing.goto_notice_list },
  { text: '톨바네 정보', screen: 'MypageTolvaneInfoScreen', log: MYPAGE_LOGS.landing.goto_tolvane_info },
] as const

export const MypageLandingFunctionSection = () => {
  const follow = useMypageLink()
  // Each row is split into its text and the rest, and the rest goes to `follow` whole. A further
  // field in the table would therefore be passed on too.
  return (
    <View style={mypageLandingScreenStyles.boundary}>
      <SectionContainer>
        <H4 style={mypageLandingScreenStyles.caption}>서비스 안내</H4>
        {rows.map(({ text, ...link }) => (
          <TouchableOpacity
            key={text}
            role="button"
            activeOpacity={0.8}
            onPress={() => follow(link)}
            style={styles.row}
          >
            <H3 style={styles.text}>{text}</H3>
            <ChevronRightIcon width={20} height={20} />
          </TouchableOpacity>
        ))}
      </SectionContainer>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  text: { flex: 1, ...font.medium, color: themeColors().grey.deep },
})
