import { type ResearchEditInput, useResearchEditScreenStore } from '@/Store/Research/researchEditScreenStore'

/** One field of the editing form, and what changes it. */
export const useEditField = <Field extends keyof ResearchEditInput>(field: Field) => {
  const value = useResearchEditScreenStore(state => state.researchEditInput[field])
  const setValue = (changed: ResearchEditInput[Field]) =>
    useResearchEditScreenStore.getState().setResearchEditInput({ [field]: changed })
  return [value, setValue] as const
}

/** Once a project is confirmed, much of it can't change any more. */
export const useIsFullEdit = () => useResearchEditScreenStore(state => state.editScope === 'FULL')
