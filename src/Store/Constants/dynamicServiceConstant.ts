/*
 * Holds the service constants and finds the student event that runs now. The list may be absent,
 * and where events overlap, the one that stands first in it wins.
 */
import { didDatePassedDeadline } from '@/Helper/serviceDay'
import { type ServiceConstants, type StudentEvent, serviceConstants } from '@/Model/constants/service'
import { createGlobalStore } from '@/Store/globalStore'
import { takeConstants } from './takeConstants'

type ServiceConstantStore = ServiceConstants & {
  /** The first event for students that runs now. */
  getOngoingStudentEvent: () => StudentEvent | undefined
}

/**
 * Both edges belong to the event: it runs from the very moment of startAt, and `strict` keeps it
 * running at the moment of endAt.
 */
const isOngoing = ({ startAt, endAt }: StudentEvent) =>
  didDatePassedDeadline({ deadline: startAt, defaultValue: true }) &&
  !didDatePassedDeadline({ deadline: endAt, strict: true })

export const useDynamicServiceConstant = createGlobalStore<ServiceConstantStore>((_, get) => ({
  ...serviceConstants,

  getOngoingStudentEvent: () => get().studentEvents?.find(isOngoing),
}))

export const updateServiceConstants = (part?: Partial<ServiceConstants>) =>
  takeConstants(useDynamicServiceConstant, part)
