/*
 * Shows a modal about today's welcome project and draws nothing when there is none. The order of
 * that project picks the content: day 1 gets a fixed invitation, a later day gets its number, the
 * caller's title and the row of progress circles. The guide text and the bottom button come from
 * the caller on either path.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { FreeStyleModal } from '@/Component/Modal'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { CrownPicture } from '@/Resource/CrownPicture'
import { font } from '@/Resource/font'
import { HalfLaurelPicture } from '@/Resource/HalfLaurelPicture'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getWelcomeProjectOrder } from '@/Store/Research/welcomeProject'
import { useTodayWelcomeProject } from './useTodayWelcomeProject'
import { WelcomProjectProgressCirclesRow } from './WelcomProjectProgressCirclesRow'

const { purple, orange } = themeColors()

interface Props {
  /**
   * Passed on to FreeStyleModal. No visibility is kept here, so the caller has to hold it.
   */
  setModalVisible: (visible: boolean) => void
  /** Shown from the second day on. */
  titleText: string
  /**
   * Shown on the first day as well as on the later ones.
   */
  guideText: string
  /**
   * A component, not an element, and rendered without props, so the caller must bind whatever it
   * needs. Its identity should stay the same between renders, since React mounts a new component
   * type afresh and drops the state of the old one.
   */
  BottomButton: ComponentType
}

/** Where the member stands in the series of welcome projects, and the way into today's. */
export const WelcomeProjectStateModal = ({ setModalVisible, titleText, guideText, BottomButton }: Props) => {
  const { projectInfo } = useTodayWelcomeProject()
  // Hooks have to stay above this return, because React needs the same ones on each render, with
  // or without a project.
  if (!projectInfo) return null
  const day = getWelcomeProjectOrder(projectInfo)
  return (
    <FreeStyleModal name="톨바네와 친해지기" setModalVisible={setModalVisible} style={styles.sheet}>
      <SectionContainer>
        {day === 1 ? (
          <FirstDay guideText={guideText} />
        ) : (
          <LaterDay day={day} titleText={titleText} guideText={guideText} />
        )}
        <BottomButton />
      </SectionContainer>
    </FreeStyleModal>
  )
}

/**
 * The 7 questions and the 1,500 are fixed words here; they do not follow the project list in the
 * constant store.
 */
const FirstDay = ({ guideText }: { guideText: string }) => (
  <>
    <View style={styles.crown}>
      <CrownPicture />
    </View>
    <View role="heading" style={styles.invitation}>
      <H1 style={styles.title}>질문 7개로 톨바네와 친해지고</H1>
      <View style={styles.row}>
        <CreditSymbol color="#FF8F1F" style={styles.coin} />
        <H1 style={styles.title}>
          <Text style={styles.credit}>1,500</Text>까지 받아보세요!
        </H1>
      </View>
    </View>
    <View style={[styles.guideBox, styles.firstGuideBox]}>
      <H1 style={styles.guide}>{guideText}</H1>
    </View>
  </>
)

interface LaterDayProps {
  day: number
  titleText: string
  guideText: string
}

const LaterDay = ({ day, titleText, guideText }: LaterDayProps) => {
  // Selecting the length instead of the list redraws this part only when the number of projects
  // changes. With seven projects, day 7 is the last and its heading stands between two halves of a
  // laurel. This relies on orders that run from 1 without gaps.
  const isLastDay = useDynamicResearchConstant(state => state.WELCOME_PROJECT_INFOS.length) === day
  return (
    <>
      <View style={[styles.row, styles.header]}>
        {isLastDay && <HalfLaurelPicture />}
        <H1 style={styles.headerText}>{` 친해지기 ${day}일차 `}</H1>
        {isLastDay && <HalfLaurelPicture mirrored />}
      </View>
      <H1 role="heading" style={[styles.title, styles.question]}>
        {titleText}
      </H1>
      <View style={styles.guideBox}>
        <H1 style={styles.guide}>{guideText}</H1>
      </View>
      <WelcomProjectProgressCirclesRow />
    </>
  )
}

/**
 * firstGuideBox follows guideBox in the style array, so its radius of 16 and its colour win over
 * the radius of 20 and the colour of the base, while margin and padding are kept.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: moderateScale(24) },
  crown: { alignItems: 'center', marginBottom: moderateScale(8) },
  invitation: { marginBottom: moderateScale(16) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: {
    ...font.bold,
    fontSize: moderateScale(24),
    lineHeight: moderateScale(32),
    textAlign: 'center',
  },
  coin: { marginRight: moderateScale(4) },
  credit: { color: orange.text },
  header: { marginBottom: moderateScale(8) },
  headerText: { ...font.bold, fontSize: moderateScale(14), color: purple.main },
  question: { marginBottom: moderateScale(18) },
  guideBox: {
    marginBottom: moderateScale(24),
    padding: moderateScale(16),
    borderRadius: 20,
    backgroundColor: '#f3f6fb',
  },
  firstGuideBox: { borderRadius: 16, backgroundColor: '#f5f4ff' },
  guide: {
    ...font.semibold,
    fontSize: moderateScale(15),
    lineHeight: moderateScale(21),
    textAlign: 'center',
  },
})
