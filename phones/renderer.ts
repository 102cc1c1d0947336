/** Where React Native's renderer draws: a tree of plain records in place of a phone's views. */

export interface ViewNode {
  tag: number
  viewName: string
  props: Record<string, unknown>
  children: ViewNode[]
  /** React's own name for it, to which events go. */
  handle: unknown
}

type Props = Record<string, unknown>
type Dispatch = (handle: unknown, type: string, event: object) => void

const SCREEN = { width: 390, height: 844 }

/** Nothing is laid out here: what scrolls or fills is as large as the screen, everything else is as high as a row. */
const frameOf = ({ viewName }: ViewNode) => ({
  x: 0,
  y: 0,
  width: SCREEN.width,
  height: /ScrollView|Screen|Root/.test(viewName) ? SCREEN.height : 80,
})

const merged = (old: Props, changed: Props = {}) =>
  Object.fromEntries(Object.entries({ ...old, ...changed }).filter(([, value]) => value != null))

export const createRenderer = () => {
  let dispatch: Dispatch = () => {}
  const roots = new Map<number, ViewNode[]>()
  const seen = new Set<number>()
  const openWindows = new Set<number>()

  const fire = ({ handle, tag }: ViewNode, type: string, event: object = {}) =>
    dispatch(handle, type, { target: tag, ...event })

  /** Every view that stands there, from the first to the last. */
  const listViews = () => {
    const visit = (node: ViewNode): ViewNode[] => [node, ...node.children.flatMap(visit)]
    return [...roots.values()].flat().flatMap(visit)
  }

  /** A phone tells a view where it stands, and a window that it has slid in or out. */
  const tellViews = () => {
    for (const node of listViews()) {
      if (!seen.has(node.tag)) {
        seen.add(node.tag)
        if (node.props.onLayout) fire(node, 'topLayout', { layout: frameOf(node) })
      }
      const isOpen = node.viewName.endsWith('ModalHostView') && node.props.visible !== false
      if (isOpen === openWindows.has(node.tag)) continue
      fire(node, isOpen ? 'topShow' : 'topDismiss')
      if (isOpen) openWindows.add(node.tag)
      else openWindows.delete(node.tag)
    }
  }

  type Measured = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void
  const measure = (node: ViewNode, tell: Measured) => {
    const { x, y, width, height } = frameOf(node)
    tell(x, y, width, height, x, y)
  }

  const manager = {
    createNode: (tag: number, viewName: string, _root: number, props: Props, handle: unknown): ViewNode => ({
      tag,
      viewName,
      props: merged(props),
      children: [],
      handle,
    }),
    cloneNode: (node: ViewNode) => ({ ...node }),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => ({ ...node, children }),
    cloneNodeWithNewProps: (node: ViewNode, props: Props) => ({ ...node, props: merged(node.props, props) }),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, ...given: [Props] | [ViewNode[], Props]) => {
      const [children, props] = given.length === 2 ? given : [[], given[0]]
      return { ...node, children, props: merged(node.props, props) }
    },
    createChildSet: () => [],
    appendChild: (parent: ViewNode, child: ViewNode) => {
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (set: ViewNode[], child: ViewNode) => set.push(child),
    completeRoot: (tag: number, children: ViewNode[]) => {
      roots.set(tag, children)
      setImmediate(tellViews)
    },
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler
    },
    measure,
    measureInWindow: measure,
    measureLayout: (node: ViewNode, _relative: ViewNode, _fail: () => void, tell: Measured) =>
      measure(node, tell),
    getBoundingClientRect: (node: ViewNode) => Object.values(frameOf(node)),
    dispatchCommand: () => {},
    setNativeProps: () => {},
    setIsJSResponder: () => {},
    configureNextLayoutAnimation: () => {},
    sendAccessibilityEvent: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 2,
  }
  return { manager, listViews, fire, measure }
}
