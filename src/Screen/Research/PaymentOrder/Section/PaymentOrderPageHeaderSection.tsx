/*
 * Titles the page by upload method and purpose. Only "EXTEND" reads as an extension; "UPLOAD" and
 * the older "UPLOAD_RESEARCH" both read as a registration.
 */
import { PageHeader } from '@/Component/Header'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'

export const PaymentOrderPageHeaderSection = () => {
  const { uploadMethod, type } = usePaymentOrderContext(state => state.bill)
  const purpose = type === 'EXTEND' ? '연장' : '등록'
  return <PageHeader text={`${getResearchUploadMethodText(uploadMethod)} 프로젝트 ${purpose}`} />
}
