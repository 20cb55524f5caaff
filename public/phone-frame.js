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

  /** Lets the mouse drag strips that scroll sideways, as a finger does. */
  function dragStrips() {
    let strip
    let start
    let hasMoved = false
    const isStrip = (el) =>
      el.scrollWidth > el.clientWidth && /auto|scroll/.test(getComputedStyle(el).overflowX)
    /** Whether a drag that starts here selects text. Text on buttons has another cursor. */
    const isText = (el) =>
      el.matches('input, textarea') ||
      (getComputedStyle(el).cursor === 'auto' && [...el.childNodes].some((node) => node instanceof Text))

    const onDown = ({ pointerType, button, target, clientX }) => {
      hasMoved = false
      strip = pointerType === 'mouse' && button === 0 && !isText(target) ? target : null
      while (strip && !isStrip(strip)) strip = strip.parentElement
      start = strip && { x: clientX, left: strip.scrollLeft }
    }
    const onMove = ({ buttons, clientX }) => {
      if (!strip || !buttons || (!hasMoved && Math.abs(clientX - start.x) < 8)) return
      hasMoved = true
      strip.style.scrollSnapType = 'none' // would hold the strip until it is half a page further
      strip.scrollLeft = start.left + start.x - clientX
    }
    const onUp = () => {
      if (strip) strip.style.scrollSnapType = ''
      strip = null
    }
    const onClick = (event) => {
      if (!hasMoved || event.detail === 0) return // the click of a key has no detail
      event.preventDefault()
      event.stopImmediatePropagation()
    }
    // Otherwise the browser drags the picture or the link under the mouse, or selects text beside the strip.
    const onOtherDrag = (event) => strip && event.preventDefault()

    addEventListener('pointerdown', onDown, true)
    addEventListener('pointermove', onMove, true)
    addEventListener('pointerup', onUp, true)
    addEventListener('click', onClick, true)
    addEventListener('dragstart', onOtherDrag, true)
    addEventListener('selectstart', onOtherDrag, true)
  }

  /** Browsers would open a dropped file in place of the app, and everything written there would be lost. */
  function refuseFiles(event) {
    if (!event.dataTransfer?.types.includes('Files')) return
    event.preventDefault()
    event.dataTransfer.dropEffect = 'none'
  }
  addEventListener('dragover', refuseFiles)
  addEventListener('drop', refuseFiles)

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
