/**
 * Runs in an untrusted document before the document's own content. The content security policy blocks most
 * requests, but neither WebRTC nor links that prefetch, so this script removes both. Pictures may load from any
 * https address, so a document can still send out what it contains. Frames inside the document start with the
 * same script, and frames that load a URL are removed. The document's scripts may replace built-in functions,
 * so this script keeps references to those that it needs later.
 */
const CLOSE_LEAKS = `(function () {
  ;['RTCPeerConnection', 'webkitRTCPeerConnection', 'mozRTCPeerConnection', 'WebTransport'].forEach(function (way) {
    delete window[way]
  })
  var self = document.currentScript
  var source = self.outerHTML
  self.remove()
  var apply = Reflect.apply
  var keep = function (owner, name) {
    var method = owner.prototype[name]
    return function (subject, values) { return apply(method, subject, values) }
  }
  var find = keep(Document, 'querySelectorAll')
  var findInShadow = keep(DocumentFragment, 'querySelectorAll')
  var read = keep(Element, 'getAttribute')
  var write = keep(Element, 'setAttribute')
  var remove = keep(Element, 'remove')
  var indexOf = keep(String, 'indexOf')
  var observe = keep(MutationObserver, 'observe')
  var create = keep(Document, 'createElement')
  var attachShadow = keep(Element, 'attachShadow')
  var Observer = MutationObserver
  var ahead = ['link[rel*="fetch" i],link[rel*="pre" i]']
  var frames = ['iframe,frame']

  function watch(place, search) {
    function check() {
      var found = search(place, ahead)
      for (var i = 0; i < found.length; i++) remove(found[i], [])
      found = search(place, frames)
      for (var j = 0; j < found.length; j++) {
        var content = read(found[j], ['srcdoc'])
        if (content === null) {
          if (read(found[j], ['src'])) remove(found[j], [])
        } else if (indexOf(content, [source]) !== 0) write(found[j], ['srcdoc', source + content])
      }
    }
    observe(new Observer(check), [place, { childList: true, subtree: true, attributes: true }])
  }
  watch(document, find)
  // A link element would send its request before it can be removed, so create another element in its place.
  // The policy blocks all other links anyway.
  var Link = HTMLLinkElement.prototype
  var prototypeOf = Object.getPrototypeOf
  Document.prototype.createElement = function (name, options) {
    var element = create(this, [name, options])
    return prototypeOf(element) === Link ? create(this, ['x-link']) : element
  }
  Element.prototype.attachShadow = function (options) {
    var shadow = attachShadow(this, [options])
    watch(shadow, findInShadow)
    return shadow
  }
})()`

const AHEAD = /<link(?=[^>]*(?:fetch|pre))/gi
const REFRESH = /<meta(?=[^>]*refresh)/gi

/** Disables a meta refresh, which would navigate to another page without any script. */
export const staying = (html: string) => html.replace(REFRESH, '<x-meta')

/** Puts `head` before the whole document, where no comment or script of the document can disable it. */
export const behind = (head: string, html: string) =>
  `${/<!doctype/i.test(html) ? '<!DOCTYPE html>' : ''}${head}${staying(html).replace(AHEAD, '<x-link')}`

export const walled = (html: string, rules = '') => behind(`${rules}<script>${CLOSE_LEAKS}</script>`, html)
