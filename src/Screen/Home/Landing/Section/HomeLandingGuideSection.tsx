/*
 * Lists the guides of the home tab as rows with a picture, a label and a caret. The rows come from
 * the service constants and not from code, and a press passes the row's destination on to
 * navigateInAppScreen.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { CaretSymbolV2 } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { dynamicServiceConstantRepo } from '@/Store/repos'

const { grey } = themeColors()

export const HomeLandingGuideSection = () => {
  const navigation = useAppNavigation()
  // Labels are the keys of the rows, so two guides must not share one. Each row but the first gets
  // a line above it: three guides have two lines. With an empty list the section stays, with its
  // margin but no rows.
  const guides = dynamicServiceConstantRepo.useState(state => state.HOME_LANDING_GUIDES)
  return (
    <SectionContainer style={styles.section}>
      {guides.map(({ label, destination, iconImageUrl }, place) => (
        <TouchableOpacity
          key={label}
          role="link"
          onPress={() => navigateInAppScreen({ navigation, destination })}
          style={[styles.row, place > 0 && styles.divided]}
        >
          <View style={styles.tile}>
            <FastImageContainer source={{ uri: iconImageUrl }} style={styles.icon} />
          </View>
          <View style={styles.label}>
            <H1 style={styles.labelText}>{label}</H1>
          </View>
          <CaretSymbolV2 size={24} color="#D2D6E1" strokeWidth={2} />
        </TouchableOpacity>
      ))}
    </SectionContainer>
  )
}

/**
 * The label's flex takes up the free width and keeps the carets in one column at the right.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 72 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  divided: { borderTopWidth: 1, borderColor: grey.disabled },
  // Pictures with white parts stand out from it.
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 10,
    backgroundColor: '#F3F6FB',
  },
  icon: { width: 24, height: 24 },
  label: { flex: 1 },
  labelText: { color: '#333333' },
})
