/*
 * Draws one registration method as a card whose look follows from three things: whether it is the
 * chosen one, whether another is chosen, and whether it is offered at all. The card keeps no
 * choice of its own; a tap reports the method through `onPress`, and the caller passes the new
 * choice back as `uploadMethod`. Only the chosen card lists its bullets, so its height changes
 * with the choice.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getMethodTexts } from '@/Model/constants/uploadMethodTexts'
import type { UploadMethod } from '@/Model/enumerations'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'

import { ResearchUploadMethodImage } from './ResearchUploadMethodImage'

interface Props {
  method: UploadMethod
  /** The one chosen so far. */
  uploadMethod?: UploadMethod
  /**
   * Without it the card is for reading only: it loses its radio role and its checked state and is
   * disabled.
   */
  onPress?: (method: UploadMethod) => void
  /**
   * Unlike `allowed`, this blocks the tap when false, and it is also the condition for showing
   * `unavailableMessage`.
   */
  available: boolean
  /** False only dims the card. */
  allowed?: boolean
  unavailableMessage?: string
}

/** Explains one way to register a project, at length when it is the chosen one. */
export const ResearchUploadMethodCard = ({
  method,
  uploadMethod,
  onPress,
  available,
  allowed = true,
  unavailableMessage,
}: Props) => {
  // Read once per render and not subscribed to, so changed constants show only when something else
  // renders the card again. The optional chaining below leaves headline and bullets empty for a
  // method without texts.
  const texts = getMethodTexts(method, useDynamicResearchConstant.getState())
  const isSelected = method === uploadMethod
  const isOffered = allowed && available
  // Open means that the choice is still to be made: as soon as any method is chosen, no card is
  // open and the others turn dim.
  const isOpen = isOffered && !uploadMethod
  // Being chosen is tested first, so a chosen card stays blue even where it isn't offered; its
  // badge, which also needs `isOffered`, is then dimmed.
  const look = isSelected ? styles.selected : isOpen ? styles.open : styles.dimmed
  // The headline is pale on an open card too, where the name keeps its black.
  const headline = isSelected ? styles.onBlue : styles.pale

  return (
    <View>
      <TouchableOpacity
        role={onPress ? 'radio' : undefined}
        aria-checked={onPress && isSelected}
        activeOpacity={0.8}
        disabled={!available || !onPress}
        onPress={() => onPress?.(method)}
        style={[styles.card, look]}
      >
        <View style={styles.upperPart}>
          <View style={styles.badge}>
            <ResearchUploadMethodImage
              uploadMethod={method}
              active={isOffered && (isSelected || !uploadMethod)}
              forcedStyle={styles.wholeBadge}
            />
          </View>
          <View style={styles.texts}>
            <Text style={[styles.name, isSelected ? styles.onBlue : !isOpen && styles.pale]}>
              {getResearchUploadMethodText(method)}
            </Text>
            <Text lineBreakStrategyIOS="hangul-word" style={[styles.headline, headline]}>
              {texts?.headline}
            </Text>
          </View>
        </View>
        {isSelected && (
          <View style={styles.bullets}>
            {texts?.bullets.map(bullet => (
              <Text key={bullet} lineBreakStrategyIOS="hangul-word" style={styles.bullet}>
                {`• ${bullet}`}
              </Text>
            ))}
          </View>
        )}
      </TouchableOpacity>
      {!available && unavailableMessage && <TextInputSubText visible text={unavailableMessage} />}
    </View>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  card: { padding: moderateScale(16), borderWidth: 1, borderRadius: 12 },
  selected: { borderColor: blue.main, backgroundColor: blue.main },
  open: { borderColor: blue.pastel, backgroundColor: grey.white },
  dimmed: { borderColor: '#D3D4D4', backgroundColor: grey.white },
  upperPart: { flexDirection: 'row', alignItems: 'center' },
  badge: { width: '30%', alignItems: 'center', paddingRight: moderateScale(16) },
  wholeBadge: { width: '100%', maxWidth: moderateScale(72) },
  texts: { flex: 1, gap: moderateScale(4) },
  name: { ...font.bold, fontSize: moderateScale(18), color: grey.black },
  headline: { ...font.medium, fontSize: moderateScale(13), lineHeight: moderateScale(19) },
  onBlue: { color: grey.white },
  pale: { color: grey.mild },
  bullets: {
    gap: moderateScale(6),
    marginTop: moderateScale(14),
    paddingTop: moderateScale(14),
    borderTopWidth: 1,
    borderTopColor: grey.white,
  },
  bullet: {
    ...font.regular,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: grey.white,
  },
})
