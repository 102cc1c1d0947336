/*
 * Lists a button for each sheet, popup and card, and opens the one whose name is pressed. A single
 * `shown` name drives three kinds of member: those that are mounted only while wanted, those that
 * stay mounted and get a `visible` flag, and cards placed inside one shared
 * `BlackBackgroundModal`. Closing runs the other way: buttons call `hide` and the modals receive
 * `setVisible`, and both clear the name. The names must therefore differ across the three tables,
 * or one press would open two things.
 */
import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CelebrateLottie, CreditSymbol } from '@/Component/Symbol'
import { H2, H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { BorderedTextInput } from '../Input'
import {
  AnimatedModal,
  AnimatedPopup,
  BlackBackgroundModal,
  BlankModal,
  FreeStyleModal,
  FreeStylePopup,
  FullPagePopup,
  ImageModal,
  ModalContentContainer,
  StandardModal,
  StandardPopup,
  TitleContentModal,
  TitleModal,
} from '../Modal'
import { GallerySection, Samples } from './GallerySection'
import { samplePicture } from './samplePicture'

const { grey } = themeColors()

type SetVisible = (visible: boolean) => void

const long =
  '참여 기록이 남아 있어요. 이어서 진행하면 지금까지 응답한 내용을 그대로 불러와 마지막 질문부터 다시 시작할 수 있어요.'

/**
 * Builds a new pair for each use, with both buttons closing the modal. The keys are needed because
 * the pair is passed as an array.
 */
const buttons = (hide: () => void) => [
  <RadiusButtonV3 key="later" variant="INVERTED" text="나중에" onPress={hide} />,
  <RadiusButtonV3 key="now" text="이어서 하기" onPress={hide} />,
]

/** Mounted while they are wanted. */
const selfOpening: Record<string, (setVisible: SetVisible, hide: () => void) => ReactElement> = {
  // The builder takes both callbacks: `setVisible` for the sheet itself and `hide` for the buttons
  // in it.
  StandardModal: (setVisible, hide) => (
    <StandardModal
      setModalVisible={setVisible}
      Image={<CreditSymbol size={96} />}
      header="작성을 진행 중인 프로젝트가 있어요!"
      title="이어서 진행할까요?"
      content={long}
      Buttons={buttons(hide)}
    />
  ),
  'StandardModal, force, buttonVertical': (setVisible, hide) => (
    <StandardModal
      setModalVisible={setVisible}
      options={{ force: true, buttonVertical: true }}
      title="내일도 잊지 않도록 새 프로젝트가 열리면 알림드릴까요?"
      Buttons={buttons(hide)}
    />
  ),
  FreeStyleModal: setVisible => (
    <FreeStyleModal setModalVisible={setVisible} headerText="프로젝트 유형">
      <View style={styles.content}>
        <H2>설문조사</H2>
        <H2>인터뷰</H2>
        <H2>{long}</H2>
        <BorderedTextInput props={{ placeholder: '다른 유형을 알려 주세요' }} />
      </View>
    </FreeStyleModal>
  ),
  // `BlankModal` gets a white card from `onGround` here, so the text has a light ground under it.
  BlankModal: setVisible => (
    <BlankModal name="BlankModal" setModalVisible={setVisible}>
      <View style={[styles.content, styles.onGround]}>
        <H2>어두운 화면 위에 바로 놓인 글</H2>
      </View>
    </BlankModal>
  ),
  // The title is a string in braces because `\n` becomes a line break only there; in a plain
  // quoted JSX attribute the backslash would stay as text.
  StandardPopup: (setVisible, hide) => (
    <StandardPopup
      setModalVisible={setVisible}
      title={'프로젝트 응답을\n그만두시겠습니까?'}
      content={long}
      Buttons={buttons(hide)}
    />
  ),
  FreeStylePopup: setVisible => (
    <FreeStylePopup name="FreeStylePopup" setModalVisible={setVisible}>
      <H2>가운데에 놓인 카드</H2>
    </FreeStylePopup>
  ),
  // This popup is given no `setModalVisible`, so the first argument is ignored and the button is
  // its way to close. The animation fills the page absolutely and comes first, which keeps it out
  // of the centred layout and behind the button.
  FullPagePopup: (_, hide) => (
    <FullPagePopup name="FullPagePopup">
      <View style={styles.page}>
        <CelebrateLottie style={StyleSheet.absoluteFill} />
        <RadiusButtonV3 text="닫기" onPress={hide} />
      </View>
    </FullPagePopup>
  ),
}

/**
 * Unlike the members above, these stay mounted and follow `visible`, so they are told about
 * closing rather than removed at once.
 */
const animated = { AnimatedModal, AnimatedPopup }

/** On the darker ground of one `BlackBackgroundModal`. */
const cards: Record<string, (hide: () => void) => ReactElement> = {
  // Ignores `hide` because the card has no button; `BlackBackgroundModal` holds the setter that
  // can close it.
  ModalContentContainer: () => (
    <ModalContentContainer>
      <H3>{long}</H3>
    </ModalContentContainer>
  ),
  TitleContentModal: hide => (
    <TitleContentModal
      title="프로젝트를 삭제할까요?"
      content="삭제한 프로젝트는 다시 볼 수 없어요."
      furtherInfo="* 이미 지급된 크레딧은 돌려받지 못해요"
      buttonSymmetric={false}
      LeftButton={<RadiusButtonV3 variant="INVERTED" text="취소" onPress={hide} />}
      RightButton={<RadiusButtonV3 text="삭제하기" onPress={hide} />}
    />
  ),
  // Passes only a left button, to show the card with a single action.
  TitleModal: hide => (
    <TitleModal
      title="이미 참여한 프로젝트예요"
      buttonSymmetric={false}
      LeftButton={<RadiusButtonV3 text="확인" onPress={hide} />}
    />
  ),
  ImageModal: hide => (
    <ImageModal
      imageSource={{ uri: samplePicture }}
      title="축하해요!"
      content="오늘의 루틴을 모두 마쳤어요"
      LeftButton={<RadiusButtonV3 variant="INVERTED" text="닫기" onPress={hide} />}
      RightButton={<RadiusButtonV3 text="공유하기" onPress={hide} />}
    />
  ),
}

/**
 * Tracing a press on "TitleModal": `shown` becomes that name, the lookup in `selfOpening` finds
 * nothing, both animated members get `visible` false, and the lookup in `cards` makes the black
 * background visible with the card inside.
 */
export const ModalSection = () => {
  const [shown, setShown] = useState<string>()
  const hide = () => setShown(undefined)
  // Reacts only to `false`. A call with `true` changes nothing, because opening needs a name and
  // goes through the buttons.
  const setVisible: SetVisible = visible => !visible && hide()
  // The same string is key, label and the value stored in `shown`, so it has to be a key of one of
  // the tables.
  const openers = (names: string[]) =>
    names.map(name => (
      <RadiusButtonV3 key={name} variant="HOLLOW" text={name} onPress={() => setShown(name)} />
    ))
  // The optional calls matter: `shown` may name a member of another table, and then the lookup is
  // undefined and nothing is drawn. `Boolean` turns the name-and-card check into the plain flag
  // that `modalVisible` takes.
  return (
    <GallerySection title="Modal">
      <Samples name="Sheet, Popup">{openers(Object.keys({ ...selfOpening, ...animated }))}</Samples>
      <Samples name="BlackBackgroundModal">{openers(Object.keys(cards))}</Samples>

      {shown && selfOpening[shown]?.(setVisible, hide)}
      {Object.entries(animated).map(([name, AnimatedMember]) => (
        <AnimatedMember
          key={name}
          name={name}
          visible={shown === name}
          setModalVisible={setVisible}
          containerStyle={[styles.content, name === 'AnimatedPopup' && styles.card]}
        >
          <H2>{long}</H2>
        </AnimatedMember>
      ))}
      <BlackBackgroundModal
        name={shown ?? ''}
        modalVisible={Boolean(shown && cards[shown])}
        setModalVisible={setVisible}
      >
        {shown && cards[shown]?.(hide)}
      </BlackBackgroundModal>
    </GallerySection>
  )
}

/**
 * `card` is added only for `AnimatedPopup`, narrowing it to 86% of its parent; `AnimatedModal`
 * gets `content` alone.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { width: '86%' },
  onGround: { margin: 16, borderRadius: 16, backgroundColor: grey.white },
  page: { flex: 1, justifyContent: 'center', gap: 20, padding: 20 },
})
