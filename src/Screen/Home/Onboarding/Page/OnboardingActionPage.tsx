/*
 * Lets the visitor choose one emotion and record it. The choice stays in local state while the
 * visitor tries the tiles, and reaches the onboarding store on submit, which also moves on to the
 * next page. The description below the tiles and the button both follow from that one choice.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { CreditDisplayBox } from '@/Component/Credit'
import { BackButtonAndFunctionScreenHeader } from '@/Component/Header'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { OPERATION_RESOURCE_PREFIX } from '@/Model/settings'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useHomeOnboardingContext } from '../HomeOnboardingScreenProvider'
import { pageStyles } from './pageStyles'

const { grey, purple } = themeColors()

/** The visitor picks the emotion of the day. */
export const OnboardingActionPage = () => {
  const emotions = useDynamicOperationConstant(state => state.EMOTIONS)
  const submitAnswer = useHomeOnboardingContext(state => state.submitAnswer)
  const gotoNextStep = useHomeOnboardingContext(state => state.gotoNextStep)
  // Holds the value of the emotion, not its place in the list. Undefined means that nothing is
  // chosen: the button is disabled and the description empty.
  const [selected, setSelected] = useState<string>()

  const submit = () => {
    // Guards the same condition as the disabled button and narrows the type to a string for the
    // call below.
    if (!selected) return
    submitAnswer(selected)
    // Comes last, since the new step takes this page off the screen; the emotion has been handed
    // over by then.
    gotoNextStep()
  }
  return (
    <View style={pageStyles.page}>
      <BackButtonAndFunctionScreenHeader />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <H1 props={{ role: 'heading' }} style={styles.title}>
            어떤 하루를 보내고 있나요?
          </H1>
          <CreditDisplayBox credit={10} />
        </View>
        <View style={styles.emotions}>
          {emotions.map(({ value, name }) => {
            // At most one tile is selected, as a press on another replaces the value. A press on
            // the selected tile clears it, which is why the tiles have the role of checkboxes: a
            // radio button can't be unchecked by pressing it.
            const isSelected = value === selected
            return (
              <View key={value} style={styles.cell}>
                <TouchableOpacity
                  role="checkbox"
                  aria-checked={isSelected}
                  aria-label={name}
                  activeOpacity={0.8}
                  onPress={() => setSelected(isSelected ? undefined : value)}
                  style={[styles.tile, isSelected && styles.selected]}
                >
                  <FastImageContainer
                    source={{ uri: `${OPERATION_RESOURCE_PREFIX}/daily-emotions/${value}.png` }}
                    style={styles.picture}
                  />
                </TouchableOpacity>
              </View>
            )
          })}
        </View>
      </ScrollView>
      <View style={pageStyles.bottom}>
        <H1 props={{ 'aria-live': 'polite', accessibilityLiveRegion: 'polite' }} style={styles.description}>
          {emotions.find(({ value }) => value === selected)?.description}
        </H1>
        <RadiusButtonV3
          text="기록하기"
          variant="SOLID"
          disabled={!selected}
          onPress={submit}
          style={pageStyles.button}
        />
      </View>
    </View>
  )
}

/**
 * Three cells fill a row exactly, so the space between the tiles is padding inside the cells; a
 * gap would push the third onto the next row. The cell's 4 and the content's 12 put the tiles 16
 * from the edge, in line with the heading. The description keeps the height of two lines, 46 for
 * 23 each, so the button doesn't jump when a text appears.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 12, paddingBottom: 16 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 8,
    marginBottom: 20,
    paddingHorizontal: 4,
  },
  title: { ...font.bold, flexShrink: 1, fontSize: moderateScale(22), lineHeight: moderateScale(31) },
  emotions: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 3}%`, padding: 4 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 1,
    borderRadius: 16,
    backgroundColor: '#F9FBFD',
  },
  selected: { backgroundColor: purple.main },
  picture: { width: '70%', height: '70%' },
  description: {
    minHeight: moderateScale(46),
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    textAlign: 'center',
    color: grey.mild,
  },
})
