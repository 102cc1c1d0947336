/*
 * Lets the writer enter the vote in the running event's challenge. The event comes from the
 * dynamic constants, while the choice lives in the draft in the upload store, so it is kept with
 * the other inputs. Choosing it also opens a note with the credits it costs.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { GoldenCircleCheckBox } from '@/Component/Choice'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { voteConstants } from '@/Model/constants/vote'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'
import { font } from '@/Resource/font'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { isEventRunning } from '../voteDraft'
import { useVoteUploadStore } from '../voteUploadStore'

const eventSymbol = { uri: `${RESOURCE_ENDPOINT_PREFIX}/votes/event/SYMBOL.png` }

/** While an event runs, a vote may take part in its challenge. */
export const VoteUploadChallengeSection = () => {
  // The hooks stand above the early return, because React needs them in the same order on each
  // render, with or without an event.
  const event = useDynamicVoteConstant(state => state.onGoingEvent)
  const challenge = useVoteUploadStore(state => state.voteUploadInput.challenge)
  const uploading = useVoteUploadStore(state => state.uploading)
  // Without a running event an empty strip, 12 before scaling, takes the section's place and keeps
  // the distance to the next one.
  if (!isEventRunning(event)) return <SectionContainer style={styles.gap} />

  // The later spread wins: the built-in values fill in only for keys that the event doesn't have.
  // A key that is there but undefined still replaces the built-in value.
  const { name, uploadCredit } = { ...voteConstants.onGoingEvent, ...event }

  // Reads the input at the moment of the press, so the copy carries the texts as they are in the
  // store then. Only challenge is turned over: from false to true on the first press, which shows
  // the note, and back on the next.
  const toggle = () => {
    const { voteUploadInput, setVoteUploadInput } = useVoteUploadStore.getState()
    setVoteUploadInput({ ...voteUploadInput, challenge: !challenge })
  }

  return (
    <SectionContainer style={styles.section}>
      <TouchableOpacity
        role="checkbox"
        aria-checked={challenge}
        disabled={uploading}
        activeOpacity={0.8}
        onPress={toggle}
        style={[styles.button, challenge && styles.chosen]}
      >
        <FastImageContainer source={eventSymbol} style={styles.symbol} />
        <H2 style={[styles.text, challenge && styles.chosenText]}>{`${name} 챌린지 도전!`}</H2>
        <GoldenCircleCheckBox active={challenge} />
      </TouchableOpacity>
      {challenge && (
        <View style={styles.note}>
          <H4 style={styles.bold}>{`챌린지 도전 시 ${uploadCredit}크레딧이 차감됩니다.`}</H4>
          <H4 style={styles.line}>더 자세한 내용은 마이페이지 - 공지사항 내용을 참고해주세요.</H4>
        </View>
      )}
    </SectionContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  section: { paddingVertical: moderateScale(12) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(52),
    paddingHorizontal: moderateScale(14),
    borderWidth: 1.5,
    borderColor: '#E9D9A6',
    borderRadius: 12,
    backgroundColor: '#FFFDF6',
  },
  chosen: { borderColor: '#E0B84C', backgroundColor: '#FFF6DC' },
  symbol: { width: 24, height: 24 },
  text: { flex: 1, ...font.semibold, color: grey.mild },
  chosenText: { color: grey.black },
  note: {
    gap: moderateScale(4),
    marginTop: moderateScale(8),
    padding: moderateScale(12),
    borderRadius: 8,
    backgroundColor: grey.inactive,
  },
  bold: { ...font.bold, color: grey.deep },
  line: { color: grey.main },
})
