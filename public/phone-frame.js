// The app is laid out for a phone. On a larger screen it runs inside a phone-sized frame, which fills a narrow
// window.
;(() => {
  /** Lets the framed app use the history of the window, which the browser's buttons and address bar belong to. */
  function shareHistory(outer) {
    const { history } = window
    const setAddress = history.replaceState.bind(history)
    const followAddress = () => setAddress(null, '', outer.location.href)
    for (const name of ['pushState', 'replaceState']) {
      history[name] = (...values) => {
        outer.history[name](...values)
        followAddress()
      }
    }
    for (const name of ['go', 'back', 'forward']) history[name] = (steps) => outer.history[name](steps)
    Object.defineProperty(history, 'state', { get: () => outer.history.state })
    Object.defineProperty(window, 'navigation', { value: outer.navigation })
    outer.addEventListener('popstate', ({ state }) => {
      followAddress()
      dispatchEvent(new PopStateEvent('popstate', { state }))
    })
  }

  /** Scrolls strips sideways while the mouse drags them, as a finger does. */
  function dragStrips() {
    let strip
    let from
    let isMoved = false
    const canScroll = (el) =>
      el.scrollWidth > el.clientWidth && /auto|scroll/.test(getComputedStyle(el).overflowX)
    const onDown = (event) => {
      isMoved = false
      strip =
        event.pointerType === 'mouse'
          ? event.composedPath().find((el) => el instanceof Element && canScroll(el))
          : undefined
      from = strip && event.clientX + strip.scrollLeft
    }
    const onMove = ({ buttons, clientX }) => {
      if (!strip || !buttons || (!isMoved && Math.abs(from - clientX - strip.scrollLeft) < 8)) return
      isMoved = true
      strip.scrollLeft = from - clientX
    }
    const onClick = (event) => {
      if (isMoved) event.stopImmediatePropagation()
      isMoved = false
    }
    addEventListener('pointerdown', onDown, true)
    addEventListener('pointermove', onMove, true)
    addEventListener('click', onClick, true)
  }

  if (window.top !== window) {
    dragStrips()
    return shareHistory(window.parent)
  }
  if (screen.width <= 600 || new URLSearchParams(location.search).has('unframed')) return

  // The open <template> swallows the rest of the page, so the app's scripts do not run outside the frame.
  document.write('<link rel="stylesheet" href="/phone-frame.css"><div id="phone"></div><template>')
  addEventListener('DOMContentLoaded', () => {
    const frame = document.createElement('iframe')
    frame.title = 'zuRidor'
    frame.allow = 'camera; microphone; clipboard-read; clipboard-write; fullscreen'
    frame.src = location.href // a path could begin with "//" and lead to another host
    const phone = document.getElementById('phone')
    // The app measures its window once, for its pictures. If the window is opened narrow, the frame keeps that width.
    if (innerWidth <= 600) phone.style.width = `${innerWidth}px`
    phone.append(frame)
  })
})()
