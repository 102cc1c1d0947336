import type { ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { ResearchThumbnailIcon } from '@/Component/Icon'
import { QuillSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { didDatePassed } from '@/Helper/serviceDay'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useResearchStore } from '@/Store/researchStore'
import { useReading } from '@/Store/useReading'
import { ResearchDday } from './ResearchDday'

interface Props {
  research: Research
  /** In place of the way to the project. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** One line of a list of projects: how far the author's own has come, or how long it runs. */
export const ResearchMypageListItem = (props: Props) => {
  if (!props.research.confirmed) return <ResearchMypageListItemBeforeConfirm {...props} />
  if (props.research.paid) return <ResearchMypageListItemAvailable {...props} />
  return <ResearchMypageListItemBeforePaid {...props} />
}

const ResearchMypageListItemBeforeConfirm = (props: Props) => (
  <Row
    {...props}
    rowStyle={styles.dashed}
    Thumbnail={
      <View style={styles.circle}>
        <QuillSymbol size={moderateScale(20)} color={blue.main} />
      </View>
    }
  >
    <Text style={styles.rightText}>검수 중</Text>
  </Row>
)

const ResearchMypageListItemBeforePaid = (props: Props) => (
  <Row
    {...props}
    Thumbnail={
      <View style={[styles.circle, styles.fullCircle]}>
        <QuillSymbol size={moderateScale(20)} color={grey.white} />
      </View>
    }
  >
    <Text style={styles.rightText}>검수 완료</Text>
  </Row>
)

const ResearchMypageListItemAvailable = (props: Props) => {
  const { _id, closed, deadline } = props.research
  const participated = useResearchStore(state => state.isParticipatedResearch(_id))
  const available = useReading(() => !participated && !closed && !didDatePassed(deadline))
  return (
    <Row
      {...props}
      rowStyle={!available && styles.unavailable}
      titleStyle={available && styles.availableTitle}
      Thumbnail={<ResearchThumbnailIcon available={available} />}
    >
      <ResearchDday deadline={deadline} closed={closed} participated={participated} useUnderline={false} />
    </Row>
  )
}

interface RowProps extends Props {
  rowStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  Thumbnail: ReactNode
  children: ReactNode
}

const Row = ({ research, onPress, style, rowStyle, titleStyle, Thumbnail, children }: RowProps) => {
  const { navigate } = useAppNavigation()
  const defaultOnPress = () => navigate('ResearchDetailScreen', { research })
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={0.8}
      onPress={onPress ?? defaultOnPress}
      style={[styles.row, rowStyle, style]}
    >
      {Thumbnail}
      <View style={styles.texts}>
        <Text numberOfLines={2} lineBreakStrategyIOS="hangul-word" style={[styles.title, titleStyle]}>
          {research.displayingTitle || research.title}
        </Text>
        <Text numberOfLines={1} style={styles.target}>
          {research.target}
        </Text>
      </View>
      <View style={styles.right}>{children}</View>
    </TouchableOpacity>
  )
}

const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(90),
    marginBottom: moderateScale(6),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(18),
    borderWidth: 1.5,
    borderColor: '#8BBFF5',
    borderRadius: 10,
  },
  dashed: { borderStyle: 'dashed' },
  unavailable: { borderColor: '#C4C4C4' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(38),
    height: moderateScale(38),
    borderWidth: 1.2,
    borderColor: blue.main,
    borderRadius: 100,
  },
  fullCircle: { backgroundColor: blue.main },
  texts: { flex: 1, gap: moderateScale(6), marginLeft: moderateScale(16) },
  title: { ...font.bold, fontSize: moderateScale(14), lineHeight: moderateScale(18), color: grey.mild },
  availableTitle: { color: grey.deep },
  target: { ...font.regular, fontSize: moderateScale(12), color: grey.mild },
  right: { alignItems: 'flex-end', width: moderateScale(56) },
  rightText: { ...font.medium, fontSize: moderateScale(12), color: grey.mild },
})
