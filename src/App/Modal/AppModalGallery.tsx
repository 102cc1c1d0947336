/*
 * Offers a button for each modal type and sample look, above a running app stack in which the
 * modals open. A press runs the sample's `prepare`, which fills the stores that the modal reads,
 * and then opens the type through the app store; AppModal, inside the same container, draws it.
 * The samples write to the app's real stores and nothing here resets them, so a look can depend on
 * the buttons pressed before: the plain INDUCE_DAILY_CONTENT comes before its 'after fortune'. The
 * line in the middle names the current route, which tells where a modal's button has led.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { RadiusButtonV3 } from '@/Component/Button'
import { samplePicture } from '@/Component/Gallery/samplePicture'
import { themeColors } from '@/Component/Theme/theme'
import { ToastHost } from '@/Component/Toast'
import { now } from '@/Helper/clock'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { BlankEvent, type Event } from '@/Model/operation'
import { BlankResearch } from '@/Model/research'
import { BlankVote } from '@/Model/vote'
import { navigationRef } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { type AppModalProps, type AppModalType, useAppStore } from '@/Store/appStore'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { updateServiceConstants, useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useOperationStore } from '@/Store/operationStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { AppStackScreen } from '../AppStackScreen'
import { AppModal } from './AppModal'
import { appModals } from './appModals'

const { grey, purple } = themeColors()

/**
 * Shared by the event, caution and notification samples, so a followed link shows up in the line
 * that names the route.
 */
const destination = { inAppLink: 'NOTICE' }

/**
 * Only puts the event into the store; the modal opens afterwards, through showAppModal. The given
 * fields are spread last and win, so `modalType: 'FULL'` alone changes the look and keeps the
 * sample picture and name.
 */
const showEvent = (event: Partial<Event>) =>
  useOperationStore.setState({
    appModalEvent: {
      ...BlankEvent,
      name: 'sample',
      modalImageUrl: samplePicture,
      backgroundColor: purple.pastel,
      destination,
      ...event,
    },
  })

/**
 * Replaces the whole list with one entry for the current service day; the store's other fields
 * stay, as setState merges at the top level.
 */
const takeFortune = () =>
  useOperationStore.setState({
    dailyContentParticipations: [{ date: getUnifiedDateString() }],
  })

/**
 * One accomplishment dated with the current service day, on a run of 7 days and with a credit of
 * 1234. The certificate sample 'credit after the routine' and the seven-day sample both use it.
 */
const finishDay = () =>
  useOperationStore.setState({
    dailyAccomplishments: [
      { _id: '1', dateString: getUnifiedDateString(), consecutiveDays: 7, credit: 1234 },
    ],
  })

/** As if the welcome projects before that day had been taken long ago. */
const reachWelcomeDay = (day: number) =>
  useResearchStore.setState({
    researchParticipations: useDynamicResearchConstant
      .getState()
      .WELCOME_PROJECT_INFOS.slice(0, day - 1)
      .map(({ researchId, order }) => ({
        _id: researchId,
        researchId,
        userId: '',
        consumedTime: 0,
        createdAt: `2024-01-0${order}T12:00:00Z`,
      })),
  })

/**
 * Stands in the share, report and credit samples, and its `_id` links the recorded participation
 * to it. Of its two options, index 0 is the first, which that participation selects.
 */
const vote = {
  ...BlankVote,
  _id: 'vote-brunch',
  title: '점심으로 뭐가 좋을까요?',
  author: { nickname: '배고픈부엉이' },
  options: [{ content: '국밥' }, { content: '샐러드' }],
  imageUrls: [samplePicture],
}
const research = {
  ...BlankResearch,
  _id: 'project-fridge',
  title: '대학생의 아침 식사 습관을 알아보는 설문',
  author: { nickname: '연구하는부엉이' },
  imageUrls: [samplePicture],
}

/**
 * Modals differ in where they read from: `props` go to showAppModal, while `prepare` fills other
 * stores first. With neither, the type opens on whatever the stores hold.
 */
interface Sample {
  prepare?: () => void
  props?: AppModalProps
}

/** What a type needs to have something to show, once for each of its looks. */
const samples: Partial<Record<AppModalType, Record<string, Sample>>> = {
  COMPLETE_CERTIFICATE: {
    '': { props: {} },
    credit: { props: { completeCertification: { creditReceived: true } } },
    'credit after the routine': {
      props: { completeCertification: { creditReceived: true } },
      prepare: finishDay,
    },
  },
  CHECK_SEVEN_DAY_ACCOMPLISHMENT_CREDIT: { '': { prepare: finishDay } },
  INDUCE_DAILY_CONTENT: {
    '': {},
    'after fortune': { prepare: takeFortune },
    'after fortune and vote': {
      prepare: () => {
        takeFortune()
        // Read at the press and not when the module loads, so a gallery left open overnight still
        // records a participation of the current day.
        const createdAt = now().toISOString()
        useVoteStore.setState({
          voteParticipations: [{ _id: '1', voteId: vote._id, selectedOptionIndexes: [0], createdAt }],
        })
      },
    },
  },
  REQUIRE_LOGIN: {
    '': { props: { requireLogin: { type: 'VOTE_STAT' } } },
    project: { props: { requireLogin: { type: 'RESEARCH_PARTICIPATE' } } },
  },
  REQUIRE_CERTIFICATE: {
    '': { props: { requireCertificate: { type: 'RESEARCH_PARTICIPATE' } } },
    vote: { props: { requireCertificate: { type: 'VOTE_PARTICIPATE' } } },
  },
  TODAY_WELCOME_PROJECT: {
    'day 1': { prepare: () => reachWelcomeDay(1) },
    'day 3': { prepare: () => reachWelcomeDay(3) },
    'day 7': { prepare: () => reachWelcomeDay(7) },
  },
  EVENT: {
    '': {
      // The footer begins to fade in one second after its layout. The two button texts differ
      // because CommonModal uses them as keys.
      prepare: () =>
        showEvent({
          forceExposureDuration: 1_000,
          modalButtons: [
            { text: '참여하러 가기', backgroundColor: purple.main, textColor: grey.white, destination },
            { text: '더 알아보기', backgroundColor: grey.white, textColor: purple.main, destination },
          ],
        }),
    },
    full: { prepare: () => showEvent({ modalType: 'FULL' }) },
  },
  CAUTION: {
    '': {
      // AppCautionModal takes no props and reads the service constants, so the notice has to be
      // put there. Showing it also writes 'sample-caution' to the device's storage if that key is
      // free.
      prepare: () =>
        updateServiceConstants({
          CAUTION_MODAL: {
            name: 'sample-caution',
            title: '꼭 확인해 주세요',
            subTitle: '프로젝트 응답 기준이 바뀌었어요',
            contents: [
              '같은 답을 반복해서 고르면 참여가 취소될 수 있어요.',
              '질문을 끝까지 읽고 솔직하게 답해 주세요.',
            ],
            button: { text: '자세히 보기' },
            destination,
          },
        }),
    },
  },
  NOTIFICATION: {
    '': {
      // The content goes into the app store through setAppModal; the showAppModal call that
      // follows gets no props for this type.
      prepare: () =>
        useAppStore.getState().setAppModal({
          type: 'IMAGE',
          imageUrl: samplePicture,
          button: { text: '확인' },
          destination,
        }),
    },
  },
  INDUCE_UPDATE: {
    '': {
      // The spread carries over what APP_VERSION_INFO already holds; without it the new object
      // would consist of `updateList` alone.
      prepare: () =>
        updateServiceConstants({
          APP_VERSION_INFO: {
            ...useDynamicServiceConstant.getState().APP_VERSION_INFO,
            updateList: ['투표 결과를 더 빠르게 볼 수 있어요', '감정 기록 달력이 새로워졌어요'],
          },
        }),
    },
  },
  SHARE: {
    '': { props: { share: { item: vote, firebaseLogNameOnShare: 'share_sample' } } },
    project: { props: { share: { item: research } } },
  },
  USER_REPORT: { '': { props: { reportUser: { targetUserId: 'member-author', voteId: vote._id } } } },
  INSUFFICIENT_PARTICIPANTS: { '': { props: { insufficientParticipants: { vote } } } },
  CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT: { '': { props: { payCreditForVoteResult: { vote } } } },
  PAY_CREDIT_FOR_VOTE_STATISTICS: { '': { props: { payCreditForVoteStat: { vote } } } },
}

/**
 * Taken from the same map that AppModal draws from, so a type added there gets a button even
 * before it has a sample. The cast is needed because Object.keys returns plain strings.
 */
const types = Object.keys(appModals) as AppModalType[]

/** Every type of the app-wide modal, above the app's own stack, which shows where the buttons lead. */
export const AppModalGallery = () => {
  const [place, setPlace] = useState('')
  const sayPlace = () => {
    // The fallback covers the time when there is no current route; the line is then empty.
    const { name, params } = navigationRef.getCurrentRoute() ?? {}
    // A login's token travels as a parameter too; nobody should read it here.
    const shown = params && JSON.stringify({ ...params, jwt: undefined })
    // JSON.stringify leaves out undefined fields, so params of a jwt and `voteId: '1'` show only
    // the voteId. A route without params shows its bare name, since the filter drops the missing
    // part together with its space.
    setPlace([name, shown].filter(Boolean).join(' '))
  }
  // A type without samples still gets one button, with an empty look. The initial state has no
  // index, so the stack opens on its last route: GuideScreen shows, with the tabs beneath it to go
  // back to.
  return (
    <SafeAreaProvider>
      <ScrollView style={styles.list} contentContainerStyle={styles.buttons}>
        {types.flatMap(type =>
          Object.entries(samples[type] ?? { '': {} }).map(([look, { prepare, props }]) => (
            <RadiusButtonV3
              key={type + look}
              variant="INVERTED"
              text={`${type} ${look}`.trim()}
              onPress={() => {
                // Must come before the modal opens: AppEventModal, for one, logs the name of the
                // event it finds in the store when it mounts.
                prepare?.()
                useAppStore.getState().showAppModal(type, props)
              }}
            />
          )),
        )}
      </ScrollView>
      <Text role="status" style={styles.place}>
        {place}
      </Text>
      <View style={styles.app}>
        <NavigationContainer
          ref={navigationRef}
          initialState={{ routes: [{ name: 'LandingBottomTabNavigator' }, { name: 'GuideScreen' }] }}
          documentTitle={{ enabled: false }}
          onReady={sayPlace}
          onStateChange={sayPlace}
        >
          <AppStackScreen />
          <AppModal />
          <ToastHost />
        </NavigationContainer>
      </View>
    </SafeAreaProvider>
  )
}

/**
 * `list` and `app` both have flex 1, so they share equally the height that the route line leaves.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: grey.white },
  buttons: { gap: 8, padding: 12 },
  place: { padding: 12, ...font.medium, backgroundColor: grey.inactive },
  app: { flex: 1 },
})
