import type { LinkTarget } from './webLinks'

/** The part of the path after the first matching prefix, or undefined. */
export function sliceAfterPrefix(path: string, prefixes: string[]) {
  const prefix = prefixes.find((each) => path.startsWith(each))
  return (prefix && path.slice(prefix.length)) || undefined
}

const restTo = (prefixes: string[], route: string, name: string) => (path: string) => {
  const rest = sliceAfterPrefix(path, prefixes)
  return rest ? { route, params: { [name]: rest } } : undefined
}

/** Matchers for the URLs of the assistant's web pages. The first one that returns a target is used. */
export const ASSISTANT_LINK_MATCHERS: ((path: string) => LinkTarget | undefined)[] = [
  restTo(['/ai-agents/artifacts/', '/artifacts/'], 'artifact-viewer', 'artifactPath'),
  restTo(['/ai-agents/projects/join/'], 'ai-agents/project-join', 'token'),
  (path) => {
    const agent = sliceAfterPrefix(path, ['/ai-agents/agent/'])?.split('/')[0]
    return agent ? { route: 'ai-agents/chat', params: { agentId: decodeURIComponent(agent) } } : undefined
  },
  (path) => (/^\/ai-agents\/?$/.test(path) ? { route: 'ai-agents/chat' } : undefined),
]
