import { inPath } from '@/foundation/http/inPath'

export const ROOT = '/ai-chatbot/v2/api'

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Encodes the path of a share link segment by segment. Decodes it first, as links may be encoded already. */
export const inPathEach = (path: string) =>
  path
    .split('/')
    .map((segment) => inPath(decoded(segment)))
    .join('/')

/** Builds a request path from segments and encodes each: `at('conversations', id, 'pin')`. */
export const at = (...segments: string[]) => [ROOT, ...segments.map(inPath)].join('/')
