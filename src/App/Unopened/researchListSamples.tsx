/*
 * Draws one list item for each entry of `stages`, each laid over the first research in the store,
 * and below them a `ResearchDday` with a deadline of its own. A stage is spread last, so its
 * fields win over the stored ones and the rest of the record stays as it is. While the store holds
 * no research, only the `ResearchDday` shows.
 */
import { ScrollView } from 'react-native'
import { getFutureISOTime } from '@/Helper/serviceDay'
import type { Research } from '@/Model/research'
import { ResearchDday } from '@/Segment/Research/ResearchDday'
import { ResearchMypageListItem } from '@/Segment/Research/ResearchMypageListItem'
import { useResearchStore } from '@/Store/Research/researchStore'
import type { Samples } from './samples'

/**
 * These deadlines are worked out once, when the module loads, and not at each drawing.
 */
const stages: Record<string, Partial<Research>> = {
  inspection: { confirmed: false },
  payment: { paid: false },
  running: { deadline: getFutureISOTime({ day: 9 }) },
  ending: { deadline: getFutureISOTime({ day: 2, hour: 1 }) },
  endless: { deadline: '' },
  closed: { closed: true },
}

/** One project at every stage. */
const Stages = () => {
  const research = useResearchStore(state => state.researches.at(0))
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      {research &&
        Object.entries(stages).map(([name, stage]) => (
          <ResearchMypageListItem
            key={name}
            research={{ ...research, target: research.target || '누구나', ...stage }}
          />
        ))}
      <ResearchDday deadline={getFutureISOTime({ day: 5, hour: 1 })} closed={false} participated={false} />
    </ScrollView>
  )
}

export const researchListSamples: Samples = { ResearchMypageListItem: Stages }
