import { files } from '@/platform/files'

const TIMEOUT_MS = 10_000
const PNG = 'data:image/png;base64,'
/** A transparent image that replaces images which cannot be loaded. */
const CLEAR = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'
/** Safari on iPhones does not draw a larger canvas. */
const MOST_PIXELS = 16_000_000

type Look = { backgroundColor: string; needsContent: boolean }

/**
 * The script that draws the document from inside the frame, because phones cannot capture such a frame from
 * outside. It is subject to the document's policy, so images of other sites are missing.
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
  // The first drawing on an iPhone lacks the document's images.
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

/** `run` runs a script in the document. `tell` is the code by which that script sends a picture to `hear`. */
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
