import { Pressable, StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useCommunityLandingScreenStore } from '../communityLandingScreenStore'

const { grey, purple } = themeColors()

export const CommunityLandingTabHeader = () => {
  const tab = useCommunityLandingScreenStore(state => state.tab)
  const setTab = useCommunityLandingScreenStore(state => state.setTab)

  const onPressRecent = () => {
    makeFirebaseLogEvent(VOTE_LOGS.landing.goto_recent)
    setTab('RECENT')
  }
  const onPressHot = () => {
    makeFirebaseLogEvent(VOTE_LOGS.landing.goto_hot)
    setTab('HOT')
  }

  return (
    <View role="tablist" style={styles.row}>
      <TabLabel text="최신" selected={tab === 'RECENT'} onPress={onPressRecent} />
      <TabLabel text="HOT" selected={tab === 'HOT'} onPress={onPressHot} />
    </View>
  )
}

const TabLabel = ({ text, selected, onPress }: { text: string; selected: boolean; onPress: () => void }) => (
  <Pressable role="tab" aria-selected={selected} onPress={onPress} style={styles.tab}>
    <Text style={[styles.label, selected && styles.selected]}>{text}</Text>
    {selected && <View style={styles.bar} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E7EE',
    backgroundColor: grey.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: moderateScale(44) },
  label: { ...font.regular, fontSize: moderateScale(15), color: grey.mild },
  selected: { ...font.medium, color: grey.black },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '85%',
    height: 3,
    borderRadius: 3,
    backgroundColor: purple.main,
  },
})
