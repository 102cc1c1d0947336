import IMP from 'iamport-react-native'
import type { PaymentGateway, Texts } from './contract'

/** The kit answers with texts from an address or with values from a page's script. */
const inTexts = (callback: (answer: Texts) => void) => (answer: Record<string, unknown>) =>
  callback(Object.fromEntries(Object.entries(answer).map(([name, value]) => [name, String(value ?? '')])))

// The kit writes into the record that it is given: it gets one of its own.
export const paymentGateway: PaymentGateway = {
  Certification: ({ merchantId, data, loading, callback }) => (
    <IMP.Certification
      userCode={merchantId}
      data={{ ...data }}
      loading={loading}
      callback={inTexts(callback)}
    />
  ),
  Payment: ({ merchantId, data, loading, callback }) => (
    <IMP.Payment userCode={merchantId} data={{ ...data }} loading={loading} callback={inTexts(callback)} />
  ),
}
