import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sheet } from '@/Component/Modal/Sheet'
import { moderateScale } from '@/Helper/scale'
import { useIsShown } from '@/Helper/useIsShown'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { EtcShare } from './EtcShare'
import { Header } from './Header'
import { KakaoShare } from './KakaoShare'
import { LinkCopy } from './LinkCopy'
import { SharerInfo } from './SharerInfo'
import { type Gift, isResearch, type SharedItem } from './sharedItem'

interface Props extends Gift {
  item: SharedItem
  /** Called with false to close whatever frames the sheet. */
  setModalVisible: (visible: boolean) => void
  /** Logged each time it was shared. */
  firebaseLogEventOnShare?: string
  /** The project is given to a friend: `giftType` and `message` count. */
  isGiftModal?: boolean
  /** The gift's picture for the header. */
  selectedIconSource?: ReactNode
}

/** The sheet with which a project or vote is shared. It stands at the lower edge of a `BlackBackgroundModal`. */
export const ShareModalSegment = ({
  item,
  setModalVisible,
  firebaseLogEventOnShare,
  isGiftModal = false,
  selectedIconSource,
  giftType,
  message,
}: Props) => {
  const isShown = useIsShown()
  const gift = isGiftModal ? { giftType, message } : undefined

  const onShared = () => {
    if (firebaseLogEventOnShare) makeFirebaseLogEvent(firebaseLogEventOnShare)
    if (isShown()) setModalVisible(false)
  }

  return (
    <Sheet style={styles.sheet}>
      <View style={styles.content}>
        <Header item={item} Picture={isGiftModal ? selectedIconSource : undefined} />
        {isResearch(item) && <SharerInfo close={() => setModalVisible(false)} />}
        <View style={styles.ways}>
          <KakaoShare item={item} gift={gift} onShared={onShared} />
          <LinkCopy item={item} gift={gift} onShared={onShared} />
          <EtcShare item={item} onShared={onShared} />
        </View>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: { width: '100%', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  content: { gap: moderateScale(24), padding: moderateScale(20), paddingBottom: moderateScale(28) },
  ways: { flexDirection: 'row', justifyContent: 'space-evenly' },
})
