/*
 * Presents three reasons for registering a project and offers two ways out of the sheet: the
 * registration, or an inquiry about the price. Either way leaves a log entry, navigates and then
 * hides the sheet through the landing screen's context. The reasons are a plain table drawn in a
 * loop, so the wording can change without touching the layout.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FreeStyleModal } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useResearchLandingContext } from '../ResearchLandingScreenProvider'
import { saveProjectLandingLog } from '../saveProjectLandingLog'
import { DataCollectionPicture, DataPicture, DiscountPicture } from './guidePictures'

/**
 * The titles double as React keys and must differ from one another. `Picture` holds the component
 * itself, not an element, and is drawn as `<Picture />` in the loop, which passes it no props.
 */
const reasons: { Picture: ComponentType; title: string; text: string }[] = [
  {
    Picture: DataPicture,
    title: '양질의 데이터',
    text: '엄선된 응답자들로부터 확실한 인사이트를 얻어요',
  },
  {
    Picture: DiscountPicture,
    title: '합리적인 금액',
    text: '다른 설문 플랫폼보다 압도적 최저가로 이용해요',
  },
  {
    Picture: DataCollectionPicture,
    title: '빠른 수집',
    text: '원하는 기간 안에 가장 빠르게 수집할 수 있어요',
  },
]

/** Tells what a project of one's own brings, and leads to its registration. */
export const ResearchLandingLinkGuideModal = () => {
  const navigation = useAppNavigation()
  const setModalVisible = useResearchLandingContext(state => state.setModalVisible)

  // Logs under a name of its own, so that a start can be told apart from an estimate inquiry.
  const startRegistration = () => {
    saveProjectLandingLog('START')
    navigation.navigate('ResearchUploadScreen')
    // The landing screen's modal state is separate from navigation, so the sheet has to be hidden
    // explicitly.
    setModalVisible(false)
  }
  // Follows the same steps as `startRegistration`, with another log entry and another destination.
  const askForEstimate = () => {
    saveProjectLandingLog('ESTIMATE_INQUIRE')
    navigation.navigate('ResearchEstimationInquireScreen')
    setModalVisible(false)
  }

  // The button and the estimate line stand outside `ScrollingPart`, so they keep their place below
  // the reasons when a small screen makes those scroll. The estimate link is a `Text` within a
  // `Text`, which lets it flow and wrap with its sentence.
  return (
    <FreeStyleModal name="프로젝트 등록 안내" setModalVisible={setModalVisible} style={styles.sheet}>
      <ScrollingPart>
        <Text role="heading" style={styles.title}>
          <Text style={styles.purple}>좋은 데이터</Text>
          {'에 대한 고민,\n톨바네와 함께라면 당연한 결과입니다'}
        </Text>
        <Text style={styles.subtitle}>합리적인 비용으로 데이터를 직접 빠르게 수집해 보세요!</Text>
        <View style={styles.panel}>
          {reasons.map(({ Picture, title, text }) => (
            <View key={title} style={styles.reason}>
              <Picture />
              <View style={styles.reasonTexts}>
                <Text style={styles.reasonTitle}>{title}</Text>
                <Text style={styles.reasonText}>{text}</Text>
              </View>
            </View>
          ))}
        </View>
      </ScrollingPart>
      <RadiusButtonV3 text="시작하기" onPress={startRegistration} style={styles.button} />
      <Text style={styles.estimate}>
        {'먼저 예상 견적을 받아보고 싶다면? '}
        <Text role="link" onPress={askForEstimate} style={[styles.purple, styles.link]}>
          견적 문의하기
        </Text>
      </Text>
    </FreeStyleModal>
  )
}

/**
 * The theme's `purple` colours the panel; `styles.purple` is a fixed colour for words in the text,
 * and a change to one leaves the other alone.
 */
const { grey, purple } = themeColors()
/**
 * `flex: 1` on the texts of a reason gives them the width left beside the picture, so that long
 * lines wrap there and do not run past the panel.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '92%', paddingBottom: moderateScale(24) },
  title: {
    ...font.bold,
    marginTop: moderateScale(8),
    fontSize: moderateScale(19),
    lineHeight: moderateScale(28),
    color: grey.black,
    textAlign: 'center',
  },
  purple: { color: '#4B37C9' },
  subtitle: {
    ...font.medium,
    marginTop: moderateScale(8),
    fontSize: moderateScale(13),
    color: grey.mild,
    textAlign: 'center',
  },
  panel: {
    gap: moderateScale(18),
    marginVertical: moderateScale(20),
    marginHorizontal: moderateScale(16),
    padding: moderateScale(18),
    borderRadius: 14,
    backgroundColor: purple.mild,
  },
  reason: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(14) },
  reasonTexts: { flex: 1, gap: moderateScale(3) },
  reasonTitle: { ...font.bold, fontSize: moderateScale(15), color: grey.deep },
  reasonText: {
    ...font.regular,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(17),
    color: grey.main,
  },
  button: { height: moderateScale(48), marginHorizontal: moderateScale(16) },
  estimate: {
    ...font.regular,
    marginTop: moderateScale(16),
    fontSize: moderateScale(13),
    color: grey.mild,
    textAlign: 'center',
  },
  link: { ...font.bold },
})
