/**
 * Tabs can lie on tabs: the newest view counts, and once it has left, the one below counts again.
 * Bind a list with `ref={researchListRef.bind}`, reach it through `researchListRef.current`.
 */
export const createTopView = <View>() => {
  const views: View[] = []
  return {
    get current() {
      return views.at(-1) ?? null
    },
    bind: (view: View | null) => {
      if (!view) return
      views.push(view)
      return () => {
        views.splice(views.indexOf(view), 1)
      }
    },
  }
}

export interface ScrollableList {
  scrollToOffset(options: { offset: number; animated?: boolean }): void
}
