/*
 * Shows one advertisement with its reward, its plan and its notes, and below it the button for
 * taking part. The route gives only the id that is asked for; what is shown comes from the detail
 * store. Loading runs on mount and again on focus, and the store drops a request while another is
 * under way, so the two may coincide. The button is there only when an advertisement is loaded, so
 * each reload mounts it anew and with it starts a new check of whether the member may take part.
 */
import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { EmptyGuide, Screen } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { ParticipantsBookIcon } from '@/Component/Icon'
import { ThreeDotMenu } from '@/Component/Menu'
import { H1, H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { addresses } from '@/Device/addresses'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import type { PincruxAdvertisement } from '@/Model/operation'
import { PINCRUX_PUBLISHER_KEY, PINCRUX_SITE_URL } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { CreditAmount } from '@/Segment/Research/CreditAmount'
import { PincruxAdvertisementImage } from '@/Segment/Research/PincruxAdvertisementImage'
import { useUserStore } from '@/Store/Member/userStore'
import { OperationPincruxAdvertisementBottomButton } from './OperationPincruxAdvertisementBottomButton'
import { useOperationPincruxAdvertisementDetailScreenStore } from './operationPincruxAdvertisementDetailScreenStore'

/** What an advertisement of the offerwall asks for, and what it pays. */
export const OperationPincruxAdvertisementDetailScreen = ({
  route: { params },
}: ScreenProps<'OperationPincruxAdvertisementDetailScreen'>) => {
  const advertisement = useOperationPincruxAdvertisementDetailScreenStore(state => state.pincruxAdvertisement)
  const loading = useOperationPincruxAdvertisementDetailScreenStore(state => state.loading)
  const { onFocus } = useAppNavigation()

  // Also serves as the retry of the empty guide. The action is read at the call, so no
  // subscription is needed for it.
  const load = () =>
    useOperationPincruxAdvertisementDetailScreenStore
      .getState()
      .getPincruxAdvertisement(params.pincruxAdvertisement._id)
  // Effect events let the effect below run once and still use the params of the latest render.
  const onFocusing = useEffectEvent(load)
  // The member comes back from the advertiser with something done.
  const followFocus = useEffectEvent(() => onFocus(() => onFocusing()))
  useEffect(() => {
    onFocusing()
    // What onFocus returns becomes the cleanup of the effect, so it has to be the function that
    // ends the listening.
    return followFocus()
  }, [])
  // The store is shared by all openings of this screen: without clearing, the next advertisement
  // would begin with the content and the check of this one. Clearing also makes the store discard
  // answers still on their way. The participate screen reads the same advertisement, so this one
  // has to stay mounted beneath it.
  useEffect(() => () => useOperationPincruxAdvertisementDetailScreenStore.getState().clearStates(), [])

  const getContent = () => {
    // Asked first, because the store keeps the earlier advertisement during a reload; the spinner
    // then takes its place.
    if (loading) return <ActivityIndicator size="large" color={blue.main} style={styles.spinner} />
    // Covers both undefined and null. An empty answer to a reload replaces the earlier
    // advertisement as well, so the member gets the retry and not old content.
    if (!advertisement)
      return <EmptyGuide title="불러오지 못했어요" button={{ text: '다시 시도', onPress: load }} />
    return <Sections {...advertisement} />
  }

  return (
    <Screen
      ScreenHeader={<OperationPincruxAdvertisementDetailScreenHeader />}
      fullScreen={loading || !advertisement}
      ScreenContent={getContent()}
      BottomButton={!loading && advertisement && <OperationPincruxAdvertisementBottomButton />}
    />
  )
}

const OperationPincruxAdvertisementDetailScreenHeader = () => {
  // Opens the offerwall's help page with the member's id in the address. The user is read at the
  // press, so a login since the last render counts.
  const askForHelp = () => {
    const { _id: usrkey } = useUserStore.getState().user
    // Without an id the help page couldn't tell who is asking, so a toast asks for a login and
    // nothing opens.
    if (!usrkey) return showBlackToast({ text1: '로그인 후 이용해주세요' })
    // Encodes both values; inside the template string it turns into 'pubkey=…&usrkey=…'.
    const query = new URLSearchParams({ pubkey: PINCRUX_PUBLISHER_KEY, usrkey })
    addresses.open(`${PINCRUX_SITE_URL}/help.html?${query}`)
  }
  return (
    <ScreenHeader
      LeftComponents="BACK_BUTTON"
      RightComponents={
        <ThreeDotMenu menuOptions={[{ text: '해당 프로젝트 문의하기', onSelect: askForHelp }]} />
      }
    />
  )
}

/**
 * Gets the advertisement spread into props and passes it on whole to the image. The credit is
 * tested with a ternary because `credit && …` would leave a bare 0 in the View for a reward of 0,
 * and React Native fails on text outside a Text.
 */
const Sections = (advertisement: PincruxAdvertisement) => {
  const { ad_category, credit, app_nm, action_plan, participantsNum, context } = advertisement
  return (
    <>
      <View style={styles.section}>
        <View style={styles.row}>
          <H3 style={styles.category}>{ad_category}</H3>
          {credit ? <CreditAmount credit={credit} /> : null}
        </View>
        <H1 role="heading" style={styles.name}>
          {app_nm}
        </H1>
        <H2 style={styles.plan}>{action_plan}</H2>
        <PincruxAdvertisementImage {...advertisement} />
        <View style={styles.participants}>
          <View style={styles.badge}>
            <ParticipantsBookIcon />
          </View>
          <H3 style={styles.participantsText}>
            <Text style={styles.bold}>{participantsNum}</Text> 명이 프로젝트에 참여했어요
          </H3>
        </View>
      </View>
      <View style={styles.band} />
      <View style={styles.section}>
        <H1 style={styles.heading}>참여 방법 및 유의사항</H1>
        <H2 style={styles.context}>{context}</H2>
        <H4 style={styles.warning}>참여 완료 후, 크레딧 지급까지 시간이 걸리는 경우가 있습니다.</H4>
      </View>
    </>
  )
}

/**
 * Declared below the components that use it, which works because they read it when rendering,
 * after the module has run to its end.
 */
const { grey, blue, red } = themeColors()
const styles = StyleSheet.create({
  spinner: { flex: 1 },
  section: { padding: moderateScale(20) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  category: { ...font.semibold, color: blue.text },
  name: {
    width: '90%',
    marginTop: moderateScale(8),
    ...font.bold,
    fontSize: moderateScale(16),
    color: grey.black,
  },
  plan: { marginTop: moderateScale(6), marginBottom: moderateScale(16), color: grey.mild },
  participants: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: blue.pastel,
  },
  participantsText: { color: grey.deep },
  bold: { ...font.bold },
  band: { height: 5, backgroundColor: '#F5F5F5' },
  heading: { ...font.bold, color: grey.black },
  context: { marginTop: moderateScale(12), lineHeight: moderateScale(22), color: grey.main },
  warning: { marginTop: moderateScale(16), color: red.text },
})
