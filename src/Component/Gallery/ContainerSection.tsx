/*
 * Renders the kit's page layouts and smaller containers with their slots filled, one captioned
 * block for each group. The page layouts sit in frames of a fixed height, since the gallery page
 * around them scrolls and gives them no height of its own to fill. One set of question lines
 * serves as the body of both the `Screen` and the `ScrollViewPage` samples. The only state is the
 * text typed into the name field; everything else is fixed sample data.
 */
import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { BottomButton, RadiusButtonV3 } from '@/Component/Button'
import {
  BottomButtonContainer,
  CreateIcon,
  EmptyGuide,
  FastImageContainer,
  FullViewPage,
  InfoIcon,
  Screen,
  ScrollViewPage,
  SectionContainer,
} from '@/Component/Container'
import { CelebrateLottie } from '@/Component/Symbol'
import { H1, H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'
import { GallerySection, Samples } from './GallerySection'
import { samplePicture } from './samplePicture'

/**
 * Read once when the module loads, because the style sheet at the bottom is also built once and
 * takes its greys from here.
 */
const { grey, blue, purple } = themeColors()

/**
 * `Array.from` gets only a length, so the element is undefined and the index does the work: index
 * 0 gives "1번째 …" and index 11 gives "12번째 …". The number makes each string different, which lets
 * the text serve as its own key.
 */
const lines = Array.from({ length: 12 }, (_, index) => `${index + 1}번째 질문에 답해 주세요`)

/**
 * The handlers given to `EmptyGuide` do nothing, so pressing its buttons leaves the gallery as it
 * is.
 */
export const ContainerSection = () => {
  // The field is controlled: `value` comes from here and `setName` writes each edit back. Without
  // the setter the field would fall back to the empty string after every keystroke.
  const [name, setName] = useState('')
  // The same element array is placed under two parents. That works because elements are only
  // descriptions: React mounts separate instances in each place, and keys need to be unique only
  // among siblings.
  const questions = lines.map(line => <H3 key={line}>{line}</H3>)
  return (
    <GallerySection title="Container">
      <Samples name="Screen, BottomButtonContainer">
        <View style={styles.phone}>
          <Screen
            ScreenHeader={<H1 style={styles.header}>화면</H1>}
            ScreenContent={
              <SectionContainer style={styles.questions}>
                <TextInput
                  aria-label="이름"
                  placeholder="이름"
                  value={name}
                  onChangeText={setName}
                  style={styles.input}
                />
                {questions}
              </SectionContainer>
            }
            BottomButton={
              <BottomButtonContainer>
                <BottomButton color="PURPLE" text="다음" />
              </BottomButtonContainer>
            }
          />
        </View>
      </Samples>
      <Samples name="ScrollViewPage">
        <View style={styles.phone}>
          <ScrollViewPage
            UpperPart={<H1 style={styles.header}>설문</H1>}
            PageContent={<SectionContainer style={styles.questions}>{questions}</SectionContainer>}
            BottomPart={
              <SectionContainer>
                <RadiusButtonV3 text="제출하기" />
              </SectionContainer>
            }
          />
        </View>
      </Samples>
      <Samples name="FullViewPage">
        <View style={styles.phone}>
          <FullViewPage
            Background={<CelebrateLottie />}
            PageContent={
              <SectionContainer fullPage alignCenter>
                <H1>오늘의 루틴을 모두 마쳤어요!</H1>
              </SectionContainer>
            }
            BottomPart={
              <SectionContainer style={styles.bottom}>
                <RadiusButtonV3 text="확인" />
              </SectionContainer>
            }
          />
        </View>
      </Samples>
      <Samples name="EmptyGuide">
        <EmptyGuide
          title="아직 스크랩한 투표가 없어요"
          text="마음에 드는 투표를 모아 보세요."
          button={{ text: '투표 보러 가기', onPress: () => {} }}
          secondButton={{ text: '돌아가기', onPress: () => {} }}
        />
      </Samples>
      <Samples name="CreateIcon, InfoIcon" inRow>
        <CreateIcon />
        <CreateIcon style={{ backgroundColor: '#eeeeee' }} accessibilityLabel="맨 위로">
          <H1>↑</H1>
        </CreateIcon>
        <InfoIcon />
        <InfoIcon size={16} color={purple.main} />
        <InfoIcon size={22} hollow color={blue.main} symbolColor={blue.main} />
      </Samples>
      <Samples name="FastImageContainer">
        <FastImageContainer source={{ uri: samplePicture }} style={{ borderRadius: 12 }} />
        <View style={styles.pictures}>
          <FastImageContainer
            source={{ uri: samplePicture }}
            style={{ width: 64, height: 64, borderRadius: 32 }}
          />
          <FastImageContainer source={{ uri: samplePicture }} fitOnHeight style={{ height: 64 }} />
        </View>
      </Samples>
    </GallerySection>
  )
}

/**
 * `overflow: 'hidden'` on `phone` clips the page inside to the rounded corners. In `input` the
 * font is spread before `fontSize`, so 14 wins over any size the font might bring.
 */
const styles = StyleSheet.create({
  phone: {
    height: 300,
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 16,
    overflow: 'hidden',
  },
  header: { padding: 14, textAlign: 'center' },
  questions: { gap: 12 },
  input: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: grey.inactive,
    ...font.regular,
    fontSize: 14,
  },
  bottom: { paddingBottom: 16 },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
