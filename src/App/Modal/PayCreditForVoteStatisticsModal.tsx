/*
 * Offers two ways to a vote's result: close the card and take part, or pay credits at once. The
 * vote comes from the app store's modal props, the price from the dynamic vote constants. Paying
 * asks the vote store for a ticket; only when one is given and the card is still shown does it
 * close and give way to the statistics screen.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'
import { appNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useVoteStore } from '@/Store/Vote/voteStore'

/** A vote's statistics come free with taking part, or cost credits. */
export const PayCreditForVoteStatisticsModal = () => {
  const given = useAppStore(state => state.appModalProps.payCreditForVoteStat)
  const credit = useDynamicVoteConstant(state => state.VOTE_STAT_TICKET_CREDIT)
  // While a payment runs, `paying` marks the card as sending, disables the first button and shows
  // the second as loading.
  const [paying, run] = useBusy()
  const isShown = useIsShown()
  const { setAppModalVisible } = useAppStore.getState()

  const pay = async () => {
    // Without a vote in the modal props there is nothing to buy, so the press ends before any
    // request.
    if (!given) return
    const { _id: voteId, title: voteTitle, options } = given.vote
    const paid = await useVoteStore.getState().issueVoteStatTicket({ voteId, voteTitle })
    // Without a ticket the card stays open for another try. If the card has gone in the meantime,
    // the ticket isn't taken back, but the member isn't pulled to another screen either.
    if (!paid || !isShown()) return
    makeFirebaseLogEvent('goto_vote_analysis_by_pay')
    setAppModalVisible(false)
    appNavigation.navigate('VoteStatisticsScreen', { voteId, options })
  }

  return (
    <ModalContentContainer sending={paying} style={styles.card}>
      <H1 role="heading" style={styles.title}>
        투표 결과가 궁금하시나요?
      </H1>
      <H2 style={styles.content}>
        투표에 참여하시면 결과를 확인할 수 있어요! 결과만 확인하시려면{' '}
        <H2 style={styles.price}>{`${credit}크레딧이 `}</H2>
        필요해요
      </H2>
      <RadiusButtonNew text="투표하러 가기" disabled={paying} onPress={() => setAppModalVisible(false)} />
      <RadiusButtonNew
        priority="SECONDARY"
        text={`${credit}크레딧 사용하고 결과보기`}
        loading={paying}
        onPress={() => run(pay)}
      />
    </ModalContentContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: moderateScale(8), paddingBottom: moderateScale(20) },
  title: {
    marginBottom: moderateScale(4),
    ...font.bold,
    fontSize: moderateScale(16),
    color: grey.deep,
    textAlign: 'center',
  },
  content: {
    marginBottom: moderateScale(16),
    lineHeight: moderateScale(21),
    color: grey.main,
    textAlign: 'center',
  },
  price: { ...font.bold, color: grey.main },
})
