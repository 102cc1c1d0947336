/*
 * Lists the notices held in the operation store, or says that there are none. A press is logged
 * and then leads either to the notice's own address or to the detail screen, depending on the
 * platform and on whether the notice has a contentUrl.
 */
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native'
import { EmptyGuide } from '@/Component/Container'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { addresses } from '@/Device/addresses'
import { getPhoneOS } from '@/Device/phoneOS'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToYYYYMMDD } from '@/Helper/timeText'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import type { Notice } from '@/Model/operation'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useOperationStore } from '@/Store/operationStore'
import { MypageScreen } from '../MypageScreen'

export const MypageNoticeScreen = () => {
  const navigation = useAppNavigation()
  // Nothing is fetched here; the screen follows the store and is drawn again when the list there
  // changes.
  const notices = useOperationStore(state => state.notices)

  const open = (notice: Notice) => {
    makeFirebaseLogEvent(MYPAGE_LOGS.notice_list.goto_notice_detail)
    // On iOS a notice with a contentUrl is opened by address and passes the detail screen by, so
    // the view report made there isn't sent on this path. Otherwise the whole notice goes along as
    // a param, and the detail screen can draw it without a request.
    if (notice.contentUrl && getPhoneOS() === 'ios') addresses.open(notice.contentUrl)
    else navigation.navigate('MypageNoticeDetailScreen', { notice })
  }

  return (
    <MypageScreen title="공지사항">
      {notices.length === 0 ? (
        <EmptyGuide title="받은 공지사항이 없어요" />
      ) : (
        <FlatList
          data={notices}
          keyExtractor={({ _id }) => _id}
          contentContainerStyle={styles.list}
          style={styles.ground}
          renderItem={({ item }) => (
            <TouchableOpacity
              role="button"
              activeOpacity={0.8}
              onPress={() => open(item)}
              style={styles.notice}
            >
              <H2 style={styles.title}>{item.title}</H2>
              {item.createdAt && (
                <H4 style={styles.date}>{convertTimeToYYYYMMDD(item.createdAt, { splitter: '.' })}</H4>
              )}
            </TouchableOpacity>
          )}
        />
      )}
    </MypageScreen>
  )
}

/**
 * The style sheet below reads these colours while the module loads, so they have to be declared
 * ahead of it.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  ground: { backgroundColor: purple.mild },
  list: { gap: moderateScale(10), padding: 16 },
  notice: {
    gap: 6,
    padding: moderateScale(16),
    borderRadius: 14,
    backgroundColor: grey.white,
  },
  title: { ...font.bold },
  date: { color: grey.mild },
})
