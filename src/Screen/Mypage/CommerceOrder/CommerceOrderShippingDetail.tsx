/*
 * Shows how far a parcel has come as a row of steps joined by dotted lines. The steps and their
 * labels come from the operation constants, and the order's status code picks the present one.
 * Steps before it are drawn as done, those after it in grey.
 */
import { StyleSheet, View } from 'react-native'
import { CartSymbol, CheckSymbol, HandsOnSymbol, TruckSymbol } from '@/Component/Symbol'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { CommerceOrder } from '@/Model/commerce'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'

/**
 * Matched to the steps by position. Mark gives the first step its check before it looks here, so
 * the first entry keeps the others in place.
 */
const symbols = [CheckSymbol, CartSymbol, TruckSymbol, HandsOnSymbol]

/** The way of a parcel, step by step. */
export const CommerceOrderShippingDetail = ({ order }: { order: CommerceOrder }) => {
  const steps = useDynamicOperationConstant(state => state.SHIPPING_STATUSES)
  // Draws nothing for an order without shipping, or whose shipping data is absent.
  if (!order.includeShipping || !order.shipping) return null
  const { statusCode } = order.shipping
  // findIndex gives -1 for a code that isn't among the steps; the maximum makes that 0, so the
  // first step counts as present. With the code at index 2 of 4, steps 0 and 1 are checked, 2 is
  // purple and 3 is grey.
  const active = Math.max(
    0,
    steps.findIndex(({ value }) => value === statusCode),
  )
  return (
    <View style={styles.section}>
      <H2 role="heading" style={styles.title}>
        배송 상세
      </H2>
      <View style={styles.steps}>
        {steps.map(({ value, label }, index) => (
          <View key={value} aria-current={index === active ? 'step' : undefined} style={styles.step}>
            {index > 0 && <View style={styles.connector} />}
            <Mark index={index} active={active} />
            <H4 style={[styles.label, index > active && styles.waitingLabel]}>{label}</H4>
          </View>
        ))}
      </View>
    </View>
  )
}

/** What is done has a check mark; the present step and those to come have signs of their own. */
const Mark = ({ index, active }: { index: number; active: number }) => {
  // The first step has its check even while it is the present one.
  if (index === 0 || index < active) return <CheckSymbol size={32} color={purple.main} />
  // Undefined if there are more steps than symbols; the disc is then drawn empty.
  const Sign = symbols[index]
  const isWaiting = index > active
  return (
    <View style={[styles.disc, isWaiting && styles.waitingDisc]}>
      {Sign && <Sign size={18} color={isWaiting ? grey.unfocused : grey.white} />}
    </View>
  )
}

const { grey, purple } = themeColors()
/**
 * The numbers of connector and disc belong together. A disc of 32 has its middle at 16, and the
 * line, 2 thick from 15, runs through it. It ends 22 left of the step's centre, 6 clear of the
 * disc's radius of 16.
 */
const styles = StyleSheet.create({
  section: {
    padding: moderateScale(20),
    borderBottomWidth: 10,
    borderBottomColor: grey.inactive,
  },
  title: { ...font.bold },
  steps: { flexDirection: 'row', marginTop: moderateScale(16) },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  connector: {
    position: 'absolute',
    top: 15,
    right: '50%',
    width: 41,
    marginRight: 22,
    borderTopWidth: 2,
    borderTopColor: grey.unfocused,
    borderStyle: 'dotted',
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: purple.main,
  },
  waitingDisc: { backgroundColor: grey.disabled },
  label: { ...font.medium, textAlign: 'center' },
  waitingLabel: { color: grey.mild },
})
