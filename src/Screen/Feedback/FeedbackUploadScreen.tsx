/*
 * Lays out the form for new feedback, with its upload button and the notice that opens over it.
 * Form and button share no props: both read feedbackStore, where the fields write each change and
 * the button finds what to send. The input therefore outlives the screen, and a half-written text
 * is there again on return. Once an upload succeeds, the store empties the input and the screen
 * goes back.
 */
import { StyleSheet, View } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer, Screen } from '@/Component/Container'
import { BlankDropdown } from '@/Component/Dropdown'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { BorderedTextInput } from '@/Component/Input'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { FeedbackUploadModal } from './FeedbackUploadModal'
import { useFeedbackStore } from './feedbackStore'

/** What members wish for, or what goes wrong. */
export const FeedbackUploadScreen = () => (
  <Screen
    ScreenHeader={<BackButtonAndTitleScreenHeader title="의견 보내기" />}
    ScreenContent={<FeedbackForm />}
    BottomButton={<UploadButton />}
    Modal={<FeedbackUploadModal />}
    contentContainerStyle={styles.content}
  />
)

/**
 * The fields hold no state of their own; what they show is what the store has, including the
 * emptiness after a successful upload.
 */
const FeedbackForm = () => {
  const { title, type, content } = useFeedbackStore(state => state.feedbackUploadInput)
  // Locks both text fields while the feedback is on its way, since a success empties the input and
  // would take later typing with it.
  const uploading = useFeedbackStore(state => state.uploading)
  const types = useDynamicServiceConstant(state => state.feedbackTypes)
  // Taken without a subscription, as the setter is created once with the store and doesn't change.
  const { setFeedbackUploadInput } = useFeedbackStore.getState()
  return (
    <>
      <View>
        <H2 style={styles.label}>제목</H2>
        <BorderedTextInput
          active={title !== ''}
          style={styles.field}
          props={{
            accessibilityLabel: '제목',
            placeholder: '제목을 입력해주세요',
            maxLength: 120,
            editable: !uploading,
            value: title,
            // Passes the title alone; the store merges it into the input, so type and content stay
            // as they are.
            onChangeText: text => setFeedbackUploadInput({ title: text }),
          }}
        />
      </View>
      <View>
        <H2 style={styles.label}>유형</H2>
        <BlankDropdown
          data={types}
          onSelect={option => setFeedbackUploadInput({ type: option.value })}
          buttonStyle={[styles.type, type !== '' && styles.chosenType]}
          buttonTextStyle={[styles.typeText, type !== '' && styles.chosenTypeText]}
          props={{
            accessibilityLabel: '유형',
            defaultButtonText: '건의 유형을 선택해주세요',
            defaultValue: types.find(({ value }) => value === type),
          }}
        />
      </View>
      <View>
        <H2 style={styles.label}>내용</H2>
        <BorderedTextInput
          active={content !== ''}
          style={styles.text}
          props={{
            accessibilityLabel: '내용',
            placeholder:
              '서비스 이용 중 불편함이나 어려움을 겪으신 적이 있나요?\n\n혹은, 개선될 필요가 있는 부분이 있다면 알려주세요!',
            multiline: true,
            maxLength: 1200,
            editable: !uploading,
            value: content,
            onChangeText: text => setFeedbackUploadInput({ content: text }),
          }}
        />
      </View>
    </>
  )
}

/**
 * Sits apart from the form, so it follows the store on its own and not through the form's
 * rendering.
 */
const UploadButton = () => {
  const { goBack } = useAppNavigation()
  // Yields a single boolean, which changes only when the first character arrives in the last empty
  // field or one is emptied again. The type has no say in it, and a space counts as text.
  const isReady = useFeedbackStore(
    ({ feedbackUploadInput: { title, content } }) => title !== '' && content !== '',
  )
  const uploading = useFeedbackStore(state => state.uploading)
  // uploadFeedback answers false when another upload is under way, when the reply is empty, or
  // when the member has left meanwhile. The screen then stays; after an empty reply the text is
  // still there for another try.
  const upload = async () => {
    if (await useFeedbackStore.getState().uploadFeedback()) goBack()
  }
  return (
    <BottomButtonContainer>
      <BottomButton
        text="의견 보내기"
        loadingText="잠시만 기다려주세요"
        loading={uploading}
        disabled={!isReady}
        onPress={upload}
      />
    </BottomButtonContainer>
  )
}

/**
 * Comes before styles because those read the colours while the module loads.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  content: { gap: moderateScale(22), padding: moderateScale(20) },
  label: { marginBottom: moderateScale(8), ...font.semibold },
  field: { minHeight: 48 },
  type: { minHeight: 48, borderBottomWidth: 1.5, borderBottomColor: grey.unfocused },
  chosenType: { borderBottomColor: blue.main },
  typeText: { color: grey.mild },
  chosenTypeText: { color: grey.deep },
  text: { height: moderateScale(360), textAlignVertical: 'top', lineHeight: moderateScale(20) },
})
