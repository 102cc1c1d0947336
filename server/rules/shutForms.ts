import { DAY } from '@/Model/durations'
import type { Research } from '@/Model/research'
import type { World } from '../world'
import { notify } from './notify'
import { changeResearch, hasEnded } from './projects'

/**
 * A participant found the project's form shut. That may be for a moment, and opening a project again can cost its fee
 * anew: the author is told first, and the project ends only when the form is still shut a day later.
 */
export const reportShutForm = (world: World, research: Research) => {
  if (hasEnded(research, world.now())) return
  const { _id: researchId, title: content, lastParticipatedAt } = research
  const tellAuthor = (news: { title: string; detail?: string }) => {
    const author = world.members.get(research.authorId)
    if (author) notify(world, author, { category: 'RESEARCH', content, researchId, ...news })
  }
  const time = world.now().getTime()
  const earlier = world.shutForms.get(researchId)
  const sinceTold = earlier ? time - earlier.toldAt : 0
  // Whoever has taken part since then found it open. After two days it may have been open, though nobody came.
  if (!earlier || earlier.lastParticipatedAt !== lastParticipatedAt || sinceTold >= 2 * DAY) {
    world.shutForms.set(researchId, { toldAt: time, lastParticipatedAt })
    tellAuthor({ title: '폼이 닫혀 있어요', detail: '하루 안에 다시 열지 않으면 프로젝트가 마감돼요' })
  } else if (sinceTold >= DAY) {
    changeResearch(world, research, { closed: true })
    tellAuthor({ title: '폼이 닫혀 있어 프로젝트를 마감했어요' })
  }
}
