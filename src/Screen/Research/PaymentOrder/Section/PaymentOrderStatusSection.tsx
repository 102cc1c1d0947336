/*
 * Sums up the project being paid for: how it is uploaded, how long it takes, what participants
 * earn and whether it is checked. The title comes from the project the order was opened with, the
 * rest from the bill.
 */
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { ResearchUploadMethodImage } from '@/Segment/ResearchForm'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { BillSection } from './BillSection'
import { InfoRow } from './InfoRow'

export const PaymentOrderStatusSection = () => {
  const title = usePaymentOrderContext(state => state.research.title)
  // The defaults cover a bill that leaves these fields out, so the rows read 0 instead of
  // "undefined".
  const {
    uploadMethod,
    estimatedTime = 0,
    userReceivingCredit = 0,
    confirmed,
  } = usePaymentOrderContext(state => state.bill)
  return (
    <BillSection title={title}>
      <InfoRow
        title="등록 방식"
        value={getResearchUploadMethodText(uploadMethod)}
        picture={<ResearchUploadMethodImage uploadMethod={uploadMethod} style={pictureSize} />}
      />
      <InfoRow title="소요 시간" value={`${estimatedTime}분`} />
      <InfoRow title="참여 보상" value={`${userReceivingCredit} 크레딧`} />
      <InfoRow
        title="검수 상태"
        value={confirmed ? '검수 완료' : '검수 대기'}
        valueStyle={{ color: themeColors().blue.text }}
      />
    </BillSection>
  )
}

/**
 * Built once at load and shared by each render.
 */
const pictureSize = { width: moderateScale(32) }
