/*
 * Lays the methods out as a horizontally scrolling row of radio cards, with a carousel below that
 * explains the chosen one and, on some forms, a link to the calculator. `getMethodOrder` filters
 * and sorts the methods once per render, and cards and carousel share the result, so their
 * positions agree. The choice belongs to the caller: a tap goes out through `toggleUploadMethod`
 * and comes back as `uploadMethod`.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { UploadMethod } from '@/Model/enumerations'
import { font } from '@/Resource/font'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { getMethodOrder } from './methodOrder'
import { ResearchCalculateButton } from './ResearchCalculateButton'
import { ResearchUploadMethodImage } from './ResearchUploadMethodImage'
import { UploadMethodExplainCarousel } from './UploadMethodExplainCarousel'

interface Props {
  /**
   * May include ZERO_REWARD, which gets no card here. If that is the chosen method, each card
   * shown counts as one of the others and is dimmed.
   */
  allowingMethods: UploadMethod[]
  uploadMethod?: UploadMethod
  /** Hears each tap; a tap on the chosen method is meant to clear it. */
  toggleUploadMethod: (method: UploadMethod) => void
  isCalculator?: boolean
  /** The form around it. */
  screenType?: 'UPLOAD' | 'EDIT' | 'EXTEND'
}

/**
 * Used as the row's padding and taken off twice from the carousel's width, so that both line up at
 * the sides. A view 365 wide leaves 365 - 24 = 341 for the carousel.
 */
const INSET = 12

/** The ways to register a project, side by side. */
export const ResearchUploadMethodInputV2 = ({
  allowingMethods,
  uploadMethod,
  toggleUploadMethod,
  isCalculator = false,
  screenType,
}: Props) => {
  // Zero until the first layout, and until then neither cards nor carousel are drawn, as both need
  // a real width. A measured 365 gives cards of floor(365 / 3.65) = 100. A later layout, such as
  // after a rotation, sizes them anew.
  const [width, setWidth] = useState(0)
  const methods = getMethodOrder(allowingMethods)
  // The test for undefined also narrows `screenType` for the link, which accepts just UPLOAD and
  // EDIT.
  const hasCalculatorLink = !isCalculator && screenType !== undefined && screenType !== 'EXTEND'

  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {width > 0 && (
        <>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[
              styles.cards,
              { minWidth: width },
              methods.length === 3 && styles.three,
              methods.length < 3 && styles.few,
            ]}
          >
            {methods.map(method => (
              <MethodCard
                key={method}
                method={method}
                uploadMethod={uploadMethod}
                width={Math.floor(width / 3.65)}
                onPress={() => toggleUploadMethod(method)}
              />
            ))}
          </ScrollView>
          <UploadMethodExplainCarousel
            width={width - INSET * 2}
            uploadMethod={uploadMethod}
            methods={methods}
          />
        </>
      )}
      {hasCalculatorLink && <ResearchCalculateButton screenType={screenType} />}
    </View>
  )
}

interface CardProps {
  method: UploadMethod
  uploadMethod?: UploadMethod
  width: number
  onPress: () => void
}

/**
 * Stays tappable when chosen, so that the caller can clear the choice. The empty `forcedStyle` has
 * an effect: since it isn't nullish, it replaces the badge's usual smaller width and leaves the
 * base square of 44 units.
 */
const MethodCard = ({ method, uploadMethod, width, onPress }: CardProps) => {
  const isChosen = method === uploadMethod
  // While nothing is chosen, no card is an other one and each badge keeps its full colour.
  const isOther = uploadMethod !== undefined && !isChosen
  const name = getResearchUploadMethodText(method)
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      aria-label={name}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, { width }, isChosen && styles.chosen, isOther && styles.other]}
    >
      <ResearchUploadMethodImage uploadMethod={method} active={!isOther} forcedStyle={{}} />
      <Text
        numberOfLines={1}
        style={[styles.name, isChosen && styles.chosenName, isOther && styles.otherName]}
      >
        {name}
      </Text>
    </TouchableOpacity>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  cards: { gap: moderateScale(8), paddingHorizontal: INSET },
  three: { justifyContent: 'space-between' },
  few: { justifyContent: 'space-evenly' },
  card: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(14),
    borderWidth: 1.5,
    borderColor: blue.pastel,
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  chosen: { borderColor: blue.main, backgroundColor: blue.main },
  other: { borderColor: '#D3D4D4' },
  name: { ...font.bold, fontSize: moderateScale(14), color: grey.deep },
  chosenName: { color: grey.white },
  otherName: { ...font.medium, color: grey.mild },
})
