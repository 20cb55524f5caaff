// Runs inside the sandboxed frames that show tables. Applies their styles by script, because the page's
// Content-Security-Policy blocks style elements and style attributes.
const sheet = new CSSStyleSheet()
sheet.replaceSync(document.querySelector('meta[name="content-css"]').content)
document.adoptedStyleSheets = [sheet]

const send = (message) => parent.postMessage(message, '*')

addEventListener('DOMContentLoaded', () => {
  for (const element of document.querySelectorAll('[data-style]')) {
    element.style.cssText = element.dataset.style
  }
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]')
    if (!link) return
    event.preventDefault()
    send({ link: link.getAttribute('href') })
  })
  new ResizeObserver(() => send({ height: Math.ceil(document.body.scrollHeight) })).observe(document.body)
})
