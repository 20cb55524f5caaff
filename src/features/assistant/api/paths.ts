export const ROOT = '/ai-chatbot/v2/api'

/**
 * A value as one segment of a path. Ids come from links, too: nothing of them may lead to another call of the
 * back end.
 */
export function inPath(value: string) {
  const text = String(value ?? '')
  if (text === '' || text === '.' || text === '..') throw new Error('Not an id')
  return encodeURIComponent(text)
}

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
