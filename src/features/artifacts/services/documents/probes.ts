// Scripts that ask a document about itself. Each answers with one plain text.

/**
 * Tells the document's height whenever that changes. A frame that is too high would keep its height by itself, since
 * a document is never lower than its frame: then the root element tells. And a document that grows with its frame
 * would never end: it stays as it is.
 */
export const HEIGHT_REPORTER = `(function () {
  var root = document.documentElement
  var excess = 0
  var isNew = false
  function tell() {
    var room = window.innerHeight
    var height = root.scrollHeight
    if (height <= room) height = Math.ceil(root.getBoundingClientRect().height)
    if (isNew && height > room && height - room === excess) return
    excess = height - room
    window.ReactNativeWebView.postMessage(String(height))
  }
  window.addEventListener('resize', function () {
    isNew = true
    setTimeout(function () { isNew = false }, 100)
  })
  window.addEventListener('load', tell)
  if (window.ResizeObserver) new ResizeObserver(tell).observe(document.body)
  setTimeout(tell, 300)
})();true`

export const HEIGHT_PROBE =
  'window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight))'

export const CANVAS_PROBE = `(function () {
  var picture = ''
  try { picture = document.querySelector('canvas').toDataURL('image/png') } catch (error) {}
  window.ReactNativeWebView.postMessage(picture)
})()`
