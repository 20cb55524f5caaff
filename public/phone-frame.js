// The app is laid out for a phone. In a wide window it runs inside a phone-sized frame, and the address bar
// follows the frame.
;(() => {
  if (
    window.top !== window ||
    window.innerWidth <= 600 ||
    new URLSearchParams(location.search).has('unframed')
  )
    return

  // The open <template> swallows the rest of the page, so the app's scripts do not run outside the frame.
  document.write('<link rel="stylesheet" href="/phone-frame.css"><div id="phone"></div><template>')
  addEventListener('DOMContentLoaded', () => {
    const frame = document.createElement('iframe')
    frame.title = 'zuRidor'
    frame.allow = 'camera; microphone; clipboard-read; clipboard-write; fullscreen'
    frame.src = location.pathname + location.search + location.hash
    document.getElementById('phone').append(frame)
    setInterval(() => {
      const inside = frame.contentWindow.location
      const address = inside.pathname + inside.search + inside.hash
      if (inside.protocol !== 'about:' && address !== location.pathname + location.search + location.hash) {
        history.replaceState(null, '', address)
      }
    }, 300)
  })
})()
