/*
 * Renders the whole symbol set twice, first as a labelled grid at size 28 and then as a row at
 * size 16, so shapes can be checked at both scales. Both come from one merged table, so a new
 * export in either symbol module shows up without a change here. Hand-written blocks follow for
 * props the loops don't cover, such as direction, fill and stroke.
 */
import { StyleSheet, View } from 'react-native'
import {
  BellSymbol,
  CaretSymbol,
  CelebrateLottie,
  CheckSymbol,
  CheckSymbolOld,
  CreditSymbol,
  FilledCaret,
  HeartSymbol,
  InfoSymbol,
  PlusSymbol,
  XSymbol,
} from '@/Component/Symbol'
import * as Filled from '@/Component/Symbol/filledSymbols'
import * as Lines from '@/Component/Symbol/lineSymbols'
import { MagnifierSymbol } from '@/Component/Symbol/MagnifierSymbol'
import { H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { GallerySection, Samples } from './GallerySection'

const { grey, purple } = themeColors()

/**
 * Each export of the two modules is drawn as a component with `size` and `color`, so anything else
 * exported there would break the loops. On a name clash the later spread wins.
 */
const family = { ...Lines, ...Filled, MagnifierSymbol, CheckSymbolOld }
/** A long name may break between its words. */
const inWords = (name: string) => name.replace('Symbol', '').replace(/(?<=[a-z])(?=[A-Z])/g, '\u200B')
/**
 * `as const` keeps the four literal types; without it the elements would be plain strings and
 * wouldn't fit a `direction` prop limited to these values.
 */
const directions = ['LEFT', 'UP', 'RIGHT', 'DOWN'] as const

/**
 * Labels pass through `inWords`: "CheckSymbolOld" loses "Symbol" and becomes "CheckOld", then gets
 * a zero-width space between "k" and "O". That allows a line break in a narrow cell without
 * showing a gap. React keys use the full name, which stays unique.
 */
export const SymbolSection = () => (
  <GallerySection title="Symbol">
    <View style={styles.grid}>
      {Object.entries(family).map(([name, Drawing]) => (
        <View key={name} style={styles.cell}>
          <Drawing size={28} />
          <H4 style={styles.name}>{inWords(name)}</H4>
        </View>
      ))}
    </View>
    <Samples name="16" inRow>
      {Object.entries(family).map(([name, Drawing]) => (
        <Drawing key={name} size={16} color="#333333" />
      ))}
    </Samples>
    <Samples name="CheckSymbol 8, 12, 16, 24, 48" inRow>
      {[8, 12, 16, 24, 48].map(size => (
        <CheckSymbol key={size} size={size} color={purple.main} />
      ))}
    </Samples>
    <Samples name="CaretSymbol, FilledCaret" inRow>
      {directions.map(direction => (
        <CaretSymbol key={direction} direction={direction} />
      ))}
      {directions.map(direction => (
        <FilledCaret key={direction} direction={direction} />
      ))}
    </Samples>
    <Samples name="BellSymbol, HeartSymbol, CreditSymbol" inRow>
      <BellSymbol />
      <BellSymbol fill />
      <HeartSymbol color="#666666" />
      <HeartSymbol fill color="#FF2D55" />
      <CreditSymbol size={14} />
      <CreditSymbol size={20} />
      <CreditSymbol size={26} />
    </Samples>
    <Samples name="XSymbol, InfoSymbol, PlusSymbol, CreditSymbol" inRow dark>
      <XSymbol />
      <XSymbol size={16} color={grey.white} onPress={() => undefined} />
      <InfoSymbol />
      <InfoSymbol size={4} />
      <PlusSymbol size={10} color="white" strokeWidth={4.5} strokeLinecap="square" />
      <PlusSymbol size={16} color="white" strokeWidth={3} />
      <CreditSymbol size={20} color={grey.white} />
    </Samples>
    <Samples name="CelebrateLottie">
      <View style={styles.celebration}>
        <CelebrateLottie />
      </View>
    </Samples>
  </GallerySection>
)

/**
 * Cells of 25% put four in a row. Only `rowGap` is set, because a column gap would push four cells
 * past the full width and wrap the last one.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '25%', alignItems: 'center', gap: 6 },
  name: { width: '100%', fontSize: 9, color: grey.mild, textAlign: 'center' },
  celebration: { height: 160, borderRadius: 12, backgroundColor: purple.mild },
})
