/*
 * Draws one outside offer as a row of the project list: type and credit, then title and plan, then
 * a picture. The row takes the offer apart and hands each piece only the fields it needs. A press
 * logs the offer's place and opens the detail screen with the whole offer.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import type { PincruxAdvertisement } from '@/Model/operation'
import type { AppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { CreditAmount } from './CreditAmount'
import { PincruxAdvertisementImage } from './PincruxAdvertisementImage'
import { ResearchTypeChip } from './ResearchTypeChip'

/** An advertisement with its place among all, from 1. */
export interface ListedPincruxAdvertisement extends PincruxAdvertisement {
  /**
   * Used here for the log alone; the row doesn't show it. The third offer is logged as "3".
   */
  index: number
}

interface Props {
  navigation: AppNavigation
  /**
   * `memo` compares it by reference: a list that builds new objects at each drawing would redraw
   * each row.
   */
  pincruxAdvertisement: ListedPincruxAdvertisement
}

/** An offer from outside in the list of projects. */
export const PincruxAdvertisementFeedItem = memo(({ navigation, pincruxAdvertisement }: Props) => {
  const { index, ad_category, credit, app_nm, action_plan, add_img1, add_img2, add_img3 } =
    pincruxAdvertisement

  // The offer travels whole in the route's parameters, `index` included.
  const openDetail = () => {
    makeFirebaseLogEvent(PROJECT_LOGS.landing.goto_pincrux_detail(`${index}`))
    navigation.navigate('OperationPincruxAdvertisementDetailScreen', { pincruxAdvertisement })
  }

  return (
    <Pressable role="link" onPress={openDetail} style={styles.row}>
      <PincruxAdvertisementCategoryAndCredit ad_category={ad_category} credit={credit} />
      <PincruxAdvertisementTitle app_nm={app_nm} action_plan={action_plan} />
      <PincruxAdvertisementImage
        add_img1={add_img1}
        add_img2={add_img2}
        add_img3={add_img3}
        borderRadius={8}
      />
    </Pressable>
  )
})

/**
 * With a credit of 0 `CreditAmount` draws nothing, and the chip stays alone at the left.
 */
const PincruxAdvertisementCategoryAndCredit = ({
  ad_category,
  credit,
}: Pick<PincruxAdvertisement, 'ad_category' | 'credit'>) => (
  <View style={styles.header}>
    <ResearchTypeChip type={ad_category} />
    <CreditAmount credit={credit} />
  </View>
)

/**
 * At most two lines of title and one of plan, so a long text can't stretch the row. On iOS, Korean
 * titles break between words.
 */
const PincruxAdvertisementTitle = ({
  app_nm,
  action_plan,
}: Pick<PincruxAdvertisement, 'app_nm' | 'action_plan'>) => (
  <View style={styles.texts}>
    <Text numberOfLines={2} lineBreakStrategyIOS="hangul-word" style={styles.title}>
      {app_nm}
    </Text>
    <Text numberOfLines={1} style={styles.plan}>
      {action_plan}
    </Text>
  </View>
)

const { grey } = themeColors()
/**
 * The row has 24 above and only 8 below, because the picture's frame brings a bottom margin of 16;
 * before scaling both sides come to 24. A change to that margin has to be matched here.
 */
const styles = StyleSheet.create({
  row: {
    paddingTop: moderateScale(24),
    paddingBottom: moderateScale(8),
    paddingHorizontal: moderateScale(21),
    backgroundColor: grey.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { marginVertical: moderateScale(10), gap: moderateScale(4) },
  title: { ...font.bold, fontSize: moderateScale(16), lineHeight: moderateScale(23), color: grey.deep },
  plan: { ...font.regular, fontSize: moderateScale(13), lineHeight: moderateScale(18), color: grey.mild },
})
