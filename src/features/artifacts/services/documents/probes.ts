// Scripts that run in a document and report about it. Their messages are plain text.

/**
 * Reports the document's height whenever it changes. `scrollHeight` is never smaller than the frame, so in a
 * frame that is too high the root element is measured instead. If the document grows together with its frame,
 * the new height is not reported, because the frame would grow forever.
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
