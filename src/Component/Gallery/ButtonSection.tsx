/*
 * Lays out the button components of the app side by side, in their colours, variants and states,
 * so that they can be looked at and tried. The samples are grouped by component, and lists of
 * types, colours and variants produce the plain ones, while special cases are written out. The
 * samples that take presses share one handler, which raises the count shown at the top, so a press
 * that gets through can be seen there.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  BottomButton,
  PillButton,
  RadiusButton,
  RadiusButtonNew,
  type RadiusButtonType,
  RadiusButtonV2,
  RadiusButtonV3,
} from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { CreditSymbol, RightCaretSymbol } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { GallerySection, Samples } from './GallerySection'

const { grey } = themeColors()

/**
 * Each of these becomes a `RadiusButton` with the narrow style and its own name as text, so a
 * button can be matched to its type by reading it. A type added to the union doesn't appear here
 * by itself.
 */
const types: RadiusButtonType[] = [
  'BLUE',
  'BLUE_CONFIRM',
  'BLUE_CANCEL',
  'PURPLE',
  'PURPLE_CONFIRM',
  'PURPLE_CANCEL',
  'PURPLE_INACTIVE',
  'BLACK',
  'GREY',
]
/**
 * Kept apart from the larger types because they are drawn in a row, without a `styleType` and with
 * one short text in place of their names.
 */
const smallTypes: RadiusButtonType[] = [
  'BLUE_SMALL_FILL',
  'BLUE_SMALL_HOLLOW',
  'PURPLE_SMALL_FILL',
  'PURPLE_SMALL_HOLLOW',
]
/**
 * Used for two components: `RadiusButtonV2` draws a primary and a secondary button for each
 * colour, which makes four pairs, and `RadiusButtonNew` draws one button for each. BLACK isn't in
 * the list and has its own sample under `RadiusButtonV2`. Without `as const` the entries would
 * widen to plain strings and no longer fit a colour prop limited to certain names.
 */
const colors = ['BLUE', 'RED', 'PURPLE', 'GREY'] as const
/**
 * Each name is at once the variant, the key and the text of its button.
 */
const variants = ['SOLID', 'LIGHT', 'HOLLOW', 'INVERTED'] as const
/**
 * A label too long for most phones' width, to show what each kind of button does with text that
 * doesn't fit on one line.
 */
const long = '본인 인증을 마치고 지금 바로 프로젝트에 참여해서 크레딧 받기'
/** How a button looks while a finger is on it. */
const pressed = { opacity: 0.8 }

export const ButtonSection = () => {
  const [presses, setPresses] = useState(0)
  // Counts on from the number last drawn: at 3 a press sets 4, the section is drawn again, and the
  // next handler starts from 4.
  const press = () => setPresses(presses + 1)
  // Loading is shown in several forms, because a button may get no `loadingText`, an empty one or
  // a real one; `RadiusButtonV2` has a sample of each. Its loading samples and the first
  // `BottomButton` have no handler, while other loading and disabled samples do get `press`, so
  // the count tells whether they let it through. `PillButton` takes its handler inside `props`,
  // unlike the others.
  return (
    <GallerySection title="Button">
      <H4>{`누른 횟수 ${presses}`}</H4>

      <Samples name="RadiusButtonV3">
        {variants.map(variant => (
          <RadiusButtonV3 key={variant} variant={variant} text={variant} onPress={press} />
        ))}
        <RadiusButtonV3 text="누르는 중" style={pressed} onPress={press} />
        <RadiusButtonV3 text="저장" loading loadingText="저장하고 있어요" onPress={press} />
        <RadiusButtonV3 text="다음" disabled onPress={press} />
        <RadiusButtonV3
          text="크레딧 받기"
          TextLeftIcon={<CreditSymbol size={18} color={grey.white} />}
          TextRightIcon={<RightCaretSymbol size={16} color={grey.white} />}
          onPress={press}
        />
        <RadiusButtonV3 variant="HOLLOW" text={long} onPress={press} />
      </Samples>

      <Samples name="RadiusButtonV2">
        {colors.map(color => (
          <View key={color} style={styles.pair}>
            <RadiusButtonV2
              color={color}
              priority="PRIMARY"
              text={color}
              style={styles.half}
              onPress={press}
            />
            <RadiusButtonV2
              color={color}
              priority="SECONDARY"
              text="취소"
              style={styles.half}
              onPress={press}
            />
          </View>
        ))}
        <View style={styles.pair}>
          <RadiusButtonV2 color="BLACK" priority="PRIMARY" text="BLACK" style={styles.half} onPress={press} />
          <RadiusButtonV2
            color="PURPLE"
            priority="TERNARY"
            text="TERNARY"
            style={styles.half}
            onPress={press}
          />
        </View>
        <View style={styles.pair}>
          <RadiusButtonV2
            hollow
            color="BLUE"
            priority="PRIMARY"
            text="빈 버튼"
            style={styles.half}
            onPress={press}
          />
          <RadiusButtonV2
            hollow
            color="PURPLE"
            priority="PRIMARY"
            text="보내기"
            loading
            style={styles.half}
          />
        </View>
        <View style={styles.pair}>
          <RadiusButtonV2
            color="PURPLE"
            priority="PRIMARY"
            text="신고하기"
            loading
            loadingText=""
            style={styles.half}
          />
          <RadiusButtonV2
            color="PURPLE"
            priority="PRIMARY"
            text="신고하기"
            loading
            loadingText="신고 중"
            greyOnDisabled={false}
            style={styles.half}
          />
        </View>
        <RadiusButtonV2 color="BLACK" priority="PRIMARY" text={long} onPress={press} />
      </Samples>

      <Samples name="RadiusButtonNew">
        {colors.map(color => (
          <RadiusButtonNew key={color} color={color} text={color} onPress={press} />
        ))}
        <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="SECONDARY" onPress={press} />
        <RadiusButtonNew color="PURPLE" text="결과 보기" loading onPress={press} />
        <RadiusButtonNew color="RED" text="삭제" disabled onPress={press} />
        <RadiusButtonNew text={long} onPress={press} />
      </Samples>

      <Samples name="RadiusButton">
        {types.map(type => (
          <RadiusButton key={type} type={type} styleType="NARROW" text={type} onPress={press} />
        ))}
        <RadiusButton type="BLUE_CONFIRM" text="비밀번호 변경" loading onPress={press} />
        <RadiusButton type="PURPLE_CONFIRM" text={long} onPress={press} />
      </Samples>
      <Samples name="RadiusButton, SMALL" inRow>
        {smallTypes.map(type => (
          <RadiusButton key={type} type={type} text="진행 중" onPress={press} />
        ))}
      </Samples>

      <Samples name="PillButton" inRow>
        <PillButton text="팔로우" props={{ onPress: press }} />
        <PillButton type="ADD_VOTE_OPTION" text="+ 항목 추가" props={{ onPress: press }} />
      </Samples>

      <Samples name="BottomButton">
        <BottomButtonContainer>
          <BottomButton flex={1} color="GREY" text="23" greyOnDisabled={false} loading />
          <BottomButton flex={5} text="프로젝트 참여하기" onPress={press} />
        </BottomButtonContainer>
        <BottomButtonContainer>
          <BottomButton color="GREY" priority="SECONDARY" text="이전" onPress={press} />
          <BottomButton color="PURPLE" text="다음" onPress={press} />
          <BottomButton color="RED" text="삭제" onPress={press} />
        </BottomButtonContainer>
        <BottomButtonContainer>
          <BottomButton priority="SECONDARY" text="취소" onPress={press} />
          <BottomButton text="보내기" loading loadingText="보내는 중" onPress={press} />
        </BottomButtonContainer>
        <BottomButtonContainer>
          <BottomButton color="PURPLE" text={`${long}, 그리고 친구에게 선물하기`} onPress={press} />
        </BottomButtonContainer>
      </Samples>
    </GallerySection>
  )
}

/**
 * Two halves share what the gap leaves: in a row 328 wide each gets (328 - 8) / 2 = 160.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
})
