import { useUserStore } from './userStore'

/**
 * For answers that hold a member's own data: `const isSameMember = rememberMember()`, wait,
 * `if (!isSameMember()) return`. Somebody else may be logged in by then.
 */
export const rememberMember = () => {
  const id = useUserStore.getState().user._id
  return () => useUserStore.getState().user._id === id
}
