import { files } from '@/platform/files'

const TIMEOUT_MS = 10_000
const PNG = 'data:image/png;base64,'
/** A clear picture, in the place of one that cannot be had. */
const CLEAR = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'
/** The browser of an iPhone draws none that is larger. */
const MOST_PIXELS = 16_000_000

type Look = { backgroundColor: string; needsContent: boolean }

/**
 * Draws the document from the inside: no phone gives a picture of such a frame from without. The document's own policy
 * holds, so that pictures of other sites are missing.
 */
const pictureScript = (painter: string, tell: string, { backgroundColor, needsContent }: Look) => `(() => {
  // The painter draws a copy as XML, which can hold neither "--" in a comment nor an attribute such as "@click".
  class XMLSerializer extends window.XMLSerializer {
    serializeToString(copy) {
      for (const element of copy.querySelectorAll('*')) {
        for (const attribute of [...element.attributes]) {
          const isXml = attribute.namespaceURI || /^(xmlns:)?[a-z_][\\w.-]*$/i.test(attribute.name)
          if (!isXml) element.removeAttributeNode(attribute)
        }
      }
      return super.serializeToString(copy).replace(/<!--[^]*?-->/g, '')
    }
  }
  ${painter}
  const tell = ${tell}
  const { innerWidth: width, innerHeight: height } = window
  const look = {
    width, height, skipFonts: true, backgroundColor: ${JSON.stringify(backgroundColor)},
    imagePlaceholder: ${JSON.stringify(CLEAR)},
    pixelRatio: Math.min(devicePixelRatio, Math.sqrt(${MOST_PIXELS} / width / height)),
  }
  const draw = () => htmlToImage.toCanvas(document.documentElement, look)
  // An iPhone leaves out the pictures in it the first time.
  const first = navigator.vendor.startsWith('Apple') ? draw() : Promise.resolve()
  first.then(draw).then((canvas) => {
    const isPlain = () => {
      const { data } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height)
      return new Uint32Array(data.buffer).every((pixel, _, all) => pixel === all[0])
    }
    tell(${needsContent} && isPlain() ? '' : canvas.toDataURL())
  }).catch(() => tell(''))
})()`

let count = 0

/** `run` runs a script in the document, in which the expression `tell` is a function that brings `hear` its picture. */
export function createPainter(run: (script: string) => void, tell: string) {
  let hear: ((picture: unknown) => void) | undefined
  return {
    hear: (picture: unknown) => hear?.(picture),
    async takePicture(backgroundColor = '#fff', needsContent = false) {
      const { default: painter } = await import('html-to-image/dist/html-to-image.js')
      const picture = await new Promise((resolve) => {
        hear = resolve
        setTimeout(resolve, TIMEOUT_MS)
        run(pictureScript(painter, tell, { backgroundColor, needsContent }))
      })
      if (typeof picture !== 'string' || !picture.startsWith(PNG)) {
        throw new Error('The document cannot be drawn')
      }
      const path = `${files.temporaryFolder}document-${++count}.png`
      await files.write(path, picture.slice(PNG.length), 'base64')
      return path
    },
  }
}
