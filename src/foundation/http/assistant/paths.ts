import { inPath } from '@/foundation/http/inPath'

export const ROOT = '/ai-chatbot/v2/api'

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** The path of a share link, segment by segment. A link may hold it encoded already. */
export const inPathEach = (path: string) =>
  path
    .split('/')
    .map((segment) => inPath(decoded(segment)))
    .join('/')

/** `at('conversations', id, 'pin')`: the fixed words are safe as they are, ids become so. */
export const at = (...segments: string[]) => [ROOT, ...segments.map(inPath)].join('/')
