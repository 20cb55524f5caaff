const isText = ({ view }) => view === 'RCTRawText'

function* walk(nodes) {
  for (const node of nodes) {
    yield node
    yield* walk(node.children)
  }
}

/** Mocks the native UI manager of React Native. Keeps the rendered views as a tree of plain objects. */
export function createViews({ width, height }) {
  let roots = []
  let lastChange = Date.now()
  let dispatch = () => {}
  const laidOut = new Set()

  const copy = (node, props, children) => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...(children ?? node.children)],
  })

  function layOut() {
    for (const { tag, handle, props, view } of walk(roots)) {
      if (!props.onLayout || laidOut.has(tag)) continue
      laidOut.add(tag)
      const frame = { x: 0, y: 0, width, height: /Scroll|Pager/.test(view) ? height - 150 : 120 }
      dispatch(handle, 'topLayout', { layout: frame, target: tag })
    }
  }

  const manager = {
    createNode: (tag, view, _root, props, handle) => ({
      REANIMATED_MAGIC_KEY: 1, // by this key, the animation library recognizes native nodes
      tag,
      view,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: (node) => copy(node),
    cloneNodeWithNewChildren: (node, children) => copy(node, {}, children ?? []),
    cloneNodeWithNewProps: (node, props) => copy(node, props),
    cloneNodeWithNewChildrenAndProps: (node, a, b) => copy(node, b ?? a, b ? a : []),
    createChildSet: () => [],
    appendChild: (parent, child) => {
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_root, set) => {
      roots = set
      lastChange = Date.now()
      setTimeout(layOut, 5)
    },
    registerEventHandler: (handler) => {
      dispatch = handler
    },
    measure: (_node, done) => done?.(0, 0, width, height, 0, 0),
    measureInWindow: (_node, done) => done?.(0, 0, width, height),
    getBoundingClientRect: () => [0, 0, width, height],
    getRelativeLayoutMetrics: () => [0, 0, 0, 0],
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }
  for (const name of [
    'measureLayout',
    'setNativeProps',
    'dispatchCommand',
    'findNodeAtPoint',
    'sendAccessibilityEvent',
    'configureNextLayoutAnimation',
    'findShadowNodeByTag_DEPRECATED',
    'compareDocumentPosition',
    'setIsJSResponder',
    'startSurface',
    'stopSurface',
  ])
    manager[name] = () => undefined

  /** Returns the root navigator's `navigation` object, found in the props of React's fibers. */
  function rootNavigation() {
    for (const { handle } of [...walk(roots)].reverse()) {
      for (let fiber = handle; fiber; fiber = fiber.return) {
        let { navigation } = fiber.memoizedProps ?? {}
        if (!navigation?.navigate) continue
        while (navigation.getParent()) navigation = navigation.getParent()
        return navigation
      }
    }
    throw new Error('No screen is drawn')
  }

  /** Returns the ref handle that opens sheets, also found in React's fibers. */
  function sheetHost() {
    let top = roots[0].handle
    while (top.return) top = top.return
    const waiting = [top.stateNode.current]
    for (const fiber of waiting) {
      const host = fiber.memoizedProps?.ref?.current
      if (host?.hideUnlessRequired) return host
      for (let child = fiber.child; child; child = child.sibling) waiting.push(child)
    }
    throw new Error('Nothing opens sheets')
  }

  return {
    manager,
    idleFor: () => Date.now() - lastChange,
    texts: () => [...walk(roots)].filter(isText).map(({ props }) => props.text),

    /** Presses the frontmost pressable view that contains this test ID or text. Later nodes are in front. */
    press(name) {
      const isNamed = ({ props }) => props.testID === name || props.text === name
      const target = [...walk(roots)].findLast(
        (node) => node.props.onClick && [...walk([node])].some(isNamed),
      )
      if (!target) throw new Error(`Nothing to press: ${name}`)
      dispatch(target.handle, 'topClick', { target: target.tag })
    },

    /** Types into the text field in front. */
    type(text) {
      const field = [...walk(roots)].findLast(({ view }) => view.includes('TextInput'))
      dispatch(field.handle, 'topChange', { target: field.tag, text, eventCount: 1 })
    },

    /** Dispatches an event of a native view, such as a web view that is about to load a page. */
    tell(view, event, payload) {
      const target = [...walk(roots)].find((node) => node.view === view)
      if (!target) throw new Error(`There is no ${view}`)
      dispatch(target.handle, event, { target: target.tag, ...payload })
    },

    rootNavigation,
    sheetHost,

    /** Returns the names of the focused routes, from the root navigator inwards. */
    routesInFront() {
      const names = []
      let state = rootNavigation().getState()
      while (state) {
        const { name, params, state: inner } = state.routes[state.index ?? 0]
        names.push(name)
        // A nested navigator that has just mounted has not reported its state yet.
        state = inner ?? (params?.screen && { routes: [{ name: params.screen, params: params.params }] })
      }
      return names
    },
  }
}
