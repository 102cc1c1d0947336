import { useUserStore } from './userStore'

/**
 * Where something remains to be done although somebody else may be logged in by then: `const isSameMember =
 * rememberMember()`, wait, ask it. Answers that are the member's own pass through `forMember` of the client instead.
 */
export const rememberMember = () => {
  const id = useUserStore.getState().user._id
  return () => useUserStore.getState().user._id === id
}
