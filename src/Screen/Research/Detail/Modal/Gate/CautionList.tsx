/*
 * Shows the cautions as a list of checkboxes and enables the participate button once all of them
 * are ticked. The ticks are local state, so they start empty each time the sheet is mounted, and
 * what participating means is left to the caller's callback.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CheckBox } from '@/Component/Choice'
import { FreeStyleModal } from '@/Component/Modal'
import { ScrollingPart } from '@/Component/Modal/ScrollingPart'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  cautions: string[]
  participate: () => void
  setModalVisible: (visible: boolean) => void
}

/** Lets nobody in who hasn't ticked every line. */
export const CautionList = ({ cautions, participate, setModalVisible }: Props) => {
  // One flag per caution, matched by position. The array is built only on the first render, so the
  // list must keep its length and order while the sheet is shown.
  const [accepted, setAccepted] = useState(cautions.map(() => false))
  // An empty list gives true, as every does on an empty array, so the button would be enabled at
  // once.
  const allAccepted = accepted.every(Boolean)
  // Builds a new array so that React notices the change. With [false, true, false], toggling place
  // 0 gives [true, true, false]; ticking a line again clears it.
  const toggle = (place: number) =>
    setAccepted(accepted.map((each, index) => (index === place ? !each : each)))

  return (
    <FreeStyleModal
      headerText="참여 전에 꼭 확인해주세요!"
      setModalVisible={setModalVisible}
      style={styles.sheet}
    >
      <Text lineBreakStrategyIOS="hangul-word" style={styles.guide}>
        주의 사항을 지키지 않아 발생하는 불이익에 대해서는 책임지지 않습니다.
      </Text>
      <ScrollingPart contentContainerStyle={styles.rows}>
        {cautions.map((text, place) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and two lines may be the same
            key={place}
            role="checkbox"
            aria-checked={accepted[place]}
            onPress={() => toggle(place)}
            style={styles.row}
          >
            <CheckBox checked={accepted[place]} color="PURPLE" style={styles.box} />
            <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
              {text}
            </Text>
          </Pressable>
        ))}
      </ScrollingPart>
      <View style={styles.foot}>
        <RadiusButtonV3
          text={allAccepted ? '참여하기' : '모든 주의사항을 확인해주세요'}
          disabled={!allAccepted}
          onPress={participate}
          style={styles.button}
        />
      </View>
    </FreeStyleModal>
  )
}

const { grey } = themeColors()
/**
 * The sheet's height is capped, and the guide and the button sit outside the scrolling part, so a
 * long list scrolls between them.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: '85%' },
  guide: {
    ...font.medium,
    marginTop: moderateScale(8),
    paddingHorizontal: moderateScale(56),
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: grey.mild,
    textAlign: 'center',
  },
  rows: { paddingVertical: moderateScale(12), paddingHorizontal: moderateScale(20) },
  row: { flexDirection: 'row', paddingVertical: moderateScale(10) },
  box: { marginTop: moderateScale(3), marginRight: moderateScale(10) },
  text: {
    ...font.medium,
    flex: 1,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(22),
    color: grey.deep,
  },
  foot: { paddingBottom: moderateScale(24), paddingHorizontal: moderateScale(16) },
  button: { minHeight: moderateScale(48) },
})
