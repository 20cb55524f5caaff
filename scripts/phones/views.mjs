import { layOut } from './layout.mjs'

const isText = ({ view }) => view === 'RCTRawText'

/** Lists the views and all views inside them, parents first. */
function walk(nodes, found = []) {
  for (const node of nodes) {
    found.push(node)
    walk(node.children, found)
  }
  return found
}

const textOf = (node) =>
  walk([node])
    .filter(isText)
    .map(({ props }) => props.text)
    .join('')

/** Mocks the native UI manager of React Native. Keeps the rendered views as a tree of plain objects. */
export function createViews(screen, emit) {
  let roots = []
  let dispatch = () => {}
  let frames
  const reported = new Map()
  /** The page of each pager and the offset of each scroll view, by tag. Native views keep them themselves. */
  const states = new Map()
  /** The animated values that follow a pager, such as the position of the line below the selected tab. */
  const followers = []

  const copy = (node, props, children) => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...(children ?? node.children)],
  })

  /** The frames of the visible views, by tag. */
  function framesNow() {
    frames ??= layOut(roots, screen)
    return frames
  }

  function reportLayout() {
    for (const { tag, handle, props } of walk(roots)) {
      const layout = props.onLayout && framesNow().get(tag)
      if (!layout || JSON.stringify(layout) === reported.get(tag)) continue
      reported.set(tag, JSON.stringify(layout))
      dispatch(handle, 'topLayout', { layout, target: tag })
    }
  }

  function movePager(handle, event) {
    dispatch(handle, 'topPageScroll', event)
    for (const { pager, key, tag } of followers) {
      if (pager === event.target) emit('onAnimatedValueUpdate', { tag, value: event[key] })
    }
    emit('onUserDrivenAnimationEnded', {})
  }

  function dispatchCommand({ tag, handle }, command, [x, y]) {
    if (command.startsWith('setPage')) {
      states.set(tag, { page: x })
      setTimeout(movePager, 0, handle, { position: x, offset: 0, target: tag })
      setTimeout(dispatch, 0, handle, 'topPageSelected', { position: x, target: tag })
    }
    if (command === 'scrollTo') states.set(tag, { x, y })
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
      frames = undefined
      setTimeout(reportLayout, 5)
    },
    registerEventHandler: (handler) => {
      dispatch = handler
    },
    dispatchCommand,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }
  for (const name of [
    'measure',
    'measureInWindow',
    'measureLayout',
    'setNativeProps',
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
    for (const { handle } of walk(roots).reverse()) {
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
    /** Lets an animated value follow a property of the pager's scroll events. */
    follow: (pager, key, tag) => followers.push({ pager, key, tag }),
    /** The rendered views. Each change makes a new array. */
    rendered: () => roots,
    texts: () =>
      walk(roots)
        .filter(isText)
        .map(({ props }) => props.text),

    /** Returns the texts whose lines have no room for six letters, unless the whole text is shorter. */
    squeezed: () =>
      walk(roots)
        .filter(({ view }) => view === 'RCTText')
        .filter((node) => {
          const letters = Math.min(textOf(node).trim().length, 6)
          // Hardly any letter is narrower than a fifth of the font size.
          return framesNow().get(node.tag)?.width < (letters * node.props.fontSize) / 5
        })
        .map(textOf),

    /** The views with their frames and states, for a picture. */
    drawing: () => ({ roots, frames: framesNow(), states }),

    /** Presses the frontmost pressable view that contains this test ID or text. Later nodes are in front. */
    press(name) {
      const isNamed = ({ props }) => props.testID === name || props.text === name
      const target = walk(roots).findLast((node) => node.props.onClick && walk([node]).some(isNamed))
      if (!target) throw new Error(`Nothing to press: ${name}`)
      dispatch(target.handle, 'topClick', { target: target.tag })
    },

    /** Types into the text field in front. */
    type(text) {
      const field = walk(roots).findLast(({ view }) => view.includes('TextInput'))
      dispatch(field.handle, 'topChange', { target: field.tag, text, eventCount: 1 })
    },

    /** Dispatches an event of a native view, such as a web view that is about to load a page. */
    tell(view, event, payload) {
      const target = walk(roots).find((node) => node.view === view)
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
