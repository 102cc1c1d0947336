import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'

/** What the platform calls this part of the routine. */
export const useSleepLabel = () =>
  useDynamicOperationConstant(
    state => state.DAILY_CONTENTS.find(({ value }) => value === 'SLEEP')?.label ?? '',
  )
