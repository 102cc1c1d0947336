/*
 * Binds the participation store to a provider and two hooks: one reads a value through a selector,
 * the other gives the store itself.
 */
import { createScreenStore } from '@/Helper/screenStore'
import { createParticipation } from './participation'

export const [ResearchParticipateScreenProvider, useResearchParticipateContext, useParticipation] =
  createScreenStore({
    create: createParticipation,
    missing: 'ResearchParticipate 콘텍스트가 제공되지 않았습니다.',
  })
