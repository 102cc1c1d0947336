/*
 * Shows a single bar: a draft comes before the first uploaded project, and with neither there is
 * nothing. The top component owns the deletion of the draft and hands it down, so the busy state
 * outlives the draft in the store. The draft's buttons either go on with it or delete it first,
 * and both ways end in the same step to the upload screen. The bar of an uploaded project works
 * out its status again as time passes.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CaretSymbolV2 } from '@/Component/Symbol'
import { H1, H3 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { now } from '@/Helper/clock'
import { useBusy } from '@/Helper/useBusy'
import { useClockReading } from '@/Helper/useClockReading'
import { useIsShown } from '@/Helper/useIsShown'
import type { Research } from '@/Model/research'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useReading } from '@/Store/useReading'
import { useIsFree } from '../useIsFree'
import { ProcessFlow } from './ProcessFlow'
import { getUploadedResearchStatus } from './uploadedResearchStatus'

const { grey } = themeColors()

/** Tells an author at the lower edge of the page where their own project stands. */
export const HomeLandingUploadedResearchStatusSection = () => {
  // Reduced to a boolean, so that changes inside the draft don't redraw the bar.
  const hasDraft = useResearchStore(state => Boolean(state.researchDraft))
  const uploadedResearch = useResearchStore(state => state.uploadedResearches[0])
  // The store lets go of a draft before the server has.
  const [deleting, run] = useBusy()
  const deleteDraft = (whenDone: () => void) =>
    run(async () => {
      // whenDone waits for the deletion to succeed. If it throws, the callback is skipped and the
      // upload screen doesn't open over a draft that may still exist.
      await useResearchStore.getState().deleteResearchDraft()
      whenDone()
    })

  // Once the store has dropped the draft, hasDraft is false while the request still runs. Checking
  // deleting as well keeps the same bar mounted with its loading button, instead of swapping it
  // for the uploaded project halfway.
  if (hasDraft || deleting) return <Draft deleting={deleting} deleteDraft={deleteDraft} />
  return uploadedResearch ? <UploadedResearch uploadedResearch={uploadedResearch} /> : null
}

interface DraftProps {
  deleting: boolean
  deleteDraft: (whenDone: () => void) => void
}

const Draft = (props: DraftProps) => {
  const [expanded, setExpanded] = useState(false)
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        role="button"
        aria-expanded={expanded}
        activeOpacity={1}
        onPress={() => setExpanded(!expanded)}
        style={styles.draftTitle}
      >
        <H1 style={styles.text}>등록을 진행하던 프로젝트가 있어요!</H1>
        <CaretSymbolV2
          size={20}
          color="#130F26"
          direction={expanded ? 'DOWN' : 'RIGHT'}
          style={styles.draftCaret}
        />
      </TouchableOpacity>
      {expanded && <DraftButtons {...props} fold={() => setExpanded(false)} />}
    </View>
  )
}

const DraftButtons = ({ deleting, deleteDraft, fold }: DraftProps & { fold: () => void }) => {
  const navigation = useAppNavigation()
  const isShown = useIsShown()
  const isFree = useIsFree()
  // Folds the bar as well, so that it isn't still open when the member comes back.
  const register = () => {
    navigation.navigate('ResearchUploadScreen')
    fold()
  }
  // The checks run after the deletion, not at the press, which is why isShown and isFree are
  // functions and the modal is read through getState. If one of them fails, the draft is gone but
  // the member stays where they are.
  const startAnew = () =>
    deleteDraft(() => {
      // The member may have turned to something else by then.
      if (isShown() && isFree() && !useAppStore.getState().appModalVisible) register()
    })
  return (
    <View style={styles.buttons}>
      <RadiusButtonV3
        text="새로 등록하기"
        variant="HOLLOW"
        loading={deleting}
        onPress={startAnew}
        style={styles.button}
      />
      <RadiusButtonV3
        text="이어하기"
        variant="SOLID"
        disabled={deleting}
        onPress={register}
        style={styles.button}
      />
    </View>
  )
}

const MINUTE = 60_000
/**
 * Counts whole minutes, so the reading changes only at a minute's edge: 60,000 ms and 119,999 ms
 * both give 1, and 120,000 ms gives 2.
 */
const getMinute = () => Math.floor(now().getTime() / MINUTE)

const UploadedResearch = ({ uploadedResearch }: { uploadedResearch: Research }) => {
  const navigation = useAppNavigation()
  // A deadline passes, and news grows old.
  useClockReading(getMinute, MINUTE)
  const shown = useReading(() => getUploadedResearchStatus(uploadedResearch))
  // Some projects have nothing to tell, and then the bar is left out. This return has to stay
  // below the hooks.
  if (!shown) return null
  const open = () => navigation.navigate('ResearchDetailScreen', { researchId: uploadedResearch._id })
  // A text takes the place of the process flow, which is drawn from the status only when there is
  // none. In the line above it the name shrinks and is cut to one line, while the suffix keeps its
  // full width.
  return (
    <TouchableOpacity role="link" activeOpacity={1} onPress={open} style={[styles.bar, styles.project]}>
      <View style={styles.line}>
        <H3 props={{ numberOfLines: 1 }} style={styles.name}>
          {uploadedResearch.title}
        </H3>
        {shown.suffix && <H3 style={styles.suffix}>{shown.suffix}</H3>}
      </View>
      {shown.text ? <H1 style={styles.text}>{shown.text}</H1> : <ProcessFlow status={shown.status} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: grey.white,
    boxShadow: '0 -2px 12px rgba(31, 34, 51, 0.1)',
  },
  draftTitle: { alignItems: 'center', justifyContent: 'center', minHeight: 52, paddingHorizontal: 24 },
  draftCaret: { position: 'absolute', right: 0 },
  text: { ...font.semibold, textAlign: 'center', color: '#37373E' },
  buttons: { flexDirection: 'row', gap: 12, paddingBottom: 16 },
  button: { flex: 1, minHeight: 48 },
  project: { alignItems: 'center', gap: 8, paddingVertical: 14 },
  line: { flexDirection: 'row', maxWidth: '100%' },
  name: { flexShrink: 1, color: grey.mild },
  suffix: { ...font.semibold, flexShrink: 0, color: '#37373e' },
})
