import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GatewayProps, PaymentGateway } from './contract'
import { onStandInAnswer } from './standIn'
import { standInPages } from './standIns'

const GatewayPage = ({
  party,
  data,
  loading,
  callback,
}: GatewayProps<object> & { party: 'certification' | 'payment' }) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [loaded, setLoaded] = useState(false)
  // Calls the newest `callback`, though the effect doesn't run again when that changes.
  const answered = useEffectEvent(callback)

  useLayoutEffect(() => {
    // A layout effect listens as soon as the frame is in the document, before its page can answer.
    // What `onStandInAnswer` gives back is React's cleanup.
    if (frame.current) return onStandInAnswer(frame.current, party, ({ answer }) => answered(answer))
  }, [party])

  return (
    <View style={styles.page}>
      <iframe
        ref={frame}
        title={party}
        src={`${standInPages[party]}?data=${encodeURIComponent(JSON.stringify(data))}`}
        onLoad={() => setLoaded(true)}
        style={{ display: 'block', border: 0, width: '100%', height: '100%' }}
      />
      {loaded ? null : <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  )
}

export const paymentGateway: PaymentGateway = {
  Certification: props => <GatewayPage party="certification" {...props} />,
  Payment: props => <GatewayPage party="payment" {...props} />,
}

const styles = StyleSheet.create({ page: { flex: 1 } })
