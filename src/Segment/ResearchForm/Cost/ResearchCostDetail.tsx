/*
 * Lists what a bill holds, line by line: price, upload method, and, unless minimized, minutes and
 * goal. The price texts come from `getCostDetailTexts`, and the local `Row` gives each line its
 * label and its place. Nothing is computed or stored here, so the box follows the `bill` it is
 * given.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ResearchBill } from '@/Model/research'
import { font } from '@/Resource/font'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { ResearchUploadMethodImage } from '../Method/ResearchUploadMethodImage'
import { getCostDetailTexts } from './costTexts'

interface Props {
  bill: ResearchBill
  title: string
  /** Leaves out minutes and goal. */
  minimize?: boolean
  style?: StyleProp<ViewStyle>
}

/** The summary of a project's bill. */
export const ResearchCostDetail = ({ bill, title, minimize = false, style }: Props) => {
  // `price` includes VAT while `struckPrice` doesn't. An initial price of 10000 reduced to 8000,
  // with a final price of 8800, shows 8800 and strikes 10000. Without a reduction `struckPrice` is
  // undefined and its line is left out. The whole price row is missing for `ZERO_REWARD`, whatever
  // the bill's amounts are. Further down, a goal of 0 reads as unlimited just like a missing one,
  // whereas missing minutes read as 0.
  const { price, struckPrice } = getCostDetailTexts(bill)
  return (
    <View style={[styles.box, style]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.rule} />
      {bill.uploadMethod !== 'ZERO_REWARD' && (
        <Row label="등록 비용">
          <View style={styles.prices}>
            <Text style={styles.value}>{price}</Text>
            {struckPrice && <Text style={styles.struck}>{struckPrice}</Text>}
          </View>
        </Row>
      )}
      <Row label="등록 방식">
        <View style={styles.method}>
          <ResearchUploadMethodImage
            uploadMethod={bill.uploadMethod}
            style={{ width: moderateScale(32), height: moderateScale(32) }}
          />
          <Text style={styles.value}>{getResearchUploadMethodText(bill.uploadMethod)}</Text>
        </View>
      </Row>
      {!minimize && (
        <>
          <Row label="프로젝트 소요 시간">
            <Text style={styles.value}>{`${bill.estimatedTime ?? 0} 분`}</Text>
          </Row>
          <Row label="목표 데이터 수">
            <Text style={styles.value}>
              {bill.goalParticipants ? `${bill.goalParticipants}건` : '무제한'}
            </Text>
          </Row>
        </>
      )}
    </View>
  )
}

/**
 * Puts the label at the left and its children at the right edge. Several texts need a wrapping
 * `View`, as with the two prices, or `space-between` would spread them over the line.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
)

const { grey, blue } = themeColors()
/**
 * `tabular-nums` gives the digits of a value equal widths, so they line up from row to row.
 */
const styles = StyleSheet.create({
  box: {
    gap: moderateScale(14),
    padding: moderateScale(16),
    borderWidth: 1,
    borderColor: blue.pastel,
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  title: { ...font.bold, fontSize: moderateScale(15), color: grey.black },
  rule: { height: 1, backgroundColor: grey.disabled },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...font.regular, fontSize: moderateScale(13), color: grey.mild },
  prices: { alignItems: 'flex-end', gap: moderateScale(2) },
  value: {
    ...font.bold,
    fontSize: moderateScale(14),
    fontVariant: ['tabular-nums'],
    color: grey.black,
  },
  struck: {
    ...font.regular,
    fontSize: moderateScale(11),
    textDecorationLine: 'line-through',
    color: grey.mild,
  },
  method: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
})
