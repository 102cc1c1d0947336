/*
 * Thanks a member for their answers, shows the credit if there is any, and refreshes the user's
 * properties before leaving. The confirmation runs through `useBusy`, whose flag shows on the
 * button while the refresh is awaited. `LONGEST_WAIT` limits that wait.
 */
import { RadiusButtonV2 } from '@/Component/Button'
import { useBusy } from '@/Helper/useBusy'
import { ChartPicture } from '@/Resource/ChartPicture'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { Amount, Messages, ResultCard, ResultText, ResultTitle } from './ResultCard'
import { resultButton } from './resultButton'

/** Nobody is kept for longer: the project's own screen asks for the same answers. */
const LONGEST_WAIT = 3000

export const ResearchParticipateSuccessModal = () => {
  const nickname = useUserStore(state => state.user.nickname)
  const leave = useResearchParticipateContext(state => state.leave)
  const [loading, run] = useBusy()

  // The answers may open further projects.
  const confirm = () =>
    run(async () => {
      // Whichever ends first ends the wait. A refresh of 800 ms lets the member go after 800 ms;
      // one of ten seconds lets them go after 3000 ms and carries on by itself, since a race
      // cancels nothing.
      await Promise.race([
        useUserStore.getState().refreshAdvancedProperties(),
        new Promise(done => setTimeout(done, LONGEST_WAIT)),
      ])
      leave()
    })

  return (
    <ResultCard>
      <ResultTitle>참여 완료!</ResultTitle>
      <ResultText>소중한 답변 감사합니다.</ResultText>
      <Credit />
      <Messages owner={nickname || '회원'} />
      <RadiusButtonV2
        color="BLUE"
        priority="PRIMARY"
        text="확인"
        loading={loading}
        onPress={confirm}
        style={resultButton}
      />
    </ResultCard>
  )
}

const Credit = () => {
  const credit = useResearchParticipateContext(state => state.participatingResearch.credit)
  // Written as a negation so that a missing credit counts like 0: `undefined <= 0` is false and
  // would slip through to the amount. A credit of 500 shows the coins and the sum, 0 just the
  // chart.
  if (!(credit > 0)) return <ChartPicture height={96} />
  return (
    <>
      <StackedCoinsPicture height={96} />
      <ResultText>감사한 마음을 담아</ResultText>
      <Amount credit={credit} />
    </>
  )
}
