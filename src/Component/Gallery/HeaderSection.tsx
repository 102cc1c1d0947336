/*
 * Renders the kit's headers with fixed titles and slots, grouped by how alike they are, and ends
 * with a gradient container and a `Roller` fed with sample notifications. The section has no state
 * and its own handlers are empty. The `Roller` is the exception to the purely local data: it
 * receives the app's real `appNavigation` object.
 */
import { StyleSheet } from 'react-native'
import { ShareSymbol } from '@/Component/Symbol'
import { MoreText, SectionHeaderText } from '@/Component/Text'
import { H2 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { BlankNotification } from '@/Model/notification'
import { appNavigation } from '@/Navigation/navigation'
import {
  BackButtonAndFunctionScreenHeader,
  BackButtonAndTitleScreenHeader,
  BackButtonScreenHeader,
  FullOptionScreenHeader,
  LandingScreenHeader,
  LinearGradeintContainer,
  PageHeader,
  Roller,
  ScreenHeader,
  SectionHeader__Container,
  StepScreenHeader,
  TitleAndCloseIconScreenHeader,
  TitleScreenHeader,
} from '../Header'
import { NotificationButtonSegment } from '../Notification'
import { GallerySection, Samples } from './GallerySection'

/**
 * Needed at module level because the style sheet below is built when the module loads.
 */
const { grey } = themeColors()

/**
 * The blank notification is spread first so that `_id` and `title` override its values; in the
 * other order the blank ones would win. The title doubles as the id, so the titles must stay
 * different for the ids to be distinct.
 */
const news = ['내 투표에 새 댓글이 달렸어요', '새 프로젝트가 열렸어요', '크레딧 500을 받았어요'].map(
  title => ({
    ...BlankNotification,
    _id: title,
    title,
  }),
)

/**
 * The three `ScreenHeader` samples cover the forms of its slots: named buttons on both sides, no
 * sides at all, and an element in place of a name on the right. The third also has a long title,
 * to show how it fits between two occupied sides. Both `NotificationButtonSegment` samples take an
 * empty `navigateOnPress`, so that callback leads nowhere from here.
 */
export const HeaderSection = () => (
  <GallerySection title="Header">
    <Samples name="ScreenHeader">
      <ScreenHeader LeftComponents="BACK_BUTTON" title="알림 내역" RightComponents="CLOSE_BUTTON" />
      <ScreenHeader title="카테고리" />
      <ScreenHeader
        LeftComponents="BACK_BUTTON"
        title="대학생의 아침 식사 습관과 학업 성취도에 대한 설문조사"
        RightComponents={<ShareSymbol size={20} />}
      />
    </Samples>
    <Samples name="BackButtonAndTitleScreenHeader, BackButtonAndFunctionScreenHeader, BackButtonScreenHeader">
      <BackButtonAndTitleScreenHeader title="크레딧 사용내역" />
      <BackButtonAndFunctionScreenHeader rightComponents={<H2>건너뛰기</H2>} />
      <BackButtonScreenHeader />
    </Samples>
    <Samples name="StepScreenHeader, TitleAndCloseIconScreenHeader">
      <StepScreenHeader title="프로젝트 재등록" />
      <TitleAndCloseIconScreenHeader title="등록 비용 계산기" />
    </Samples>
    <Samples name="FullOptionScreenHeader, TitleScreenHeader">
      <FullOptionScreenHeader title="제목" rightComponents={<ShareSymbol size={20} />} />
      <TitleScreenHeader title="제목" />
    </Samples>
    <Samples name="LandingScreenHeader, NotificationButtonSegment">
      <LandingScreenHeader
        title="커뮤니티"
        RightComponents={<NotificationButtonSegment navigateOnPress={() => {}} />}
      />
      <LandingScreenHeader
        title="MY"
        RightComponents={<NotificationButtonSegment fill navigateOnPress={() => {}} />}
      />
    </Samples>
    <Samples name="PageHeader, SectionHeader__Container">
      <PageHeader text="프로젝트 세부 정보" />
      <SectionHeader__Container>
        <SectionHeaderText title="댓글" />
        <MoreText />
      </SectionHeader__Container>
    </Samples>
    <Samples name="LinearGradeintContainer">
      <LinearGradeintContainer style={styles.gradient}>
        <H2 style={styles.white}>오늘의 톨바네</H2>
      </LinearGradeintContainer>
    </Samples>
    <Samples name="Roller">
      <Roller navigation={appNavigation} datas={news} />
    </Samples>
  </GallerySection>
)

/**
 * `white` sets only the colour, so the heading on the gradient keeps the size and weight that `H2`
 * gives it.
 */
const styles = StyleSheet.create({
  gradient: { padding: 20, borderRadius: 12 },
  white: { color: grey.white },
})
