import type { LinkTarget } from './webLinks'

/** What follows the first of the prefixes that the path begins with. */
export function sliceAfterPrefix(path: string, prefixes: string[]) {
  const prefix = prefixes.find((each) => path.startsWith(each))
  return (prefix && path.slice(prefix.length)) || undefined
}

const restTo = (prefixes: string[], route: string, name: string) => (path: string) => {
  const rest = sliceAfterPrefix(path, prefixes)
  return rest ? { route, params: { [name]: rest } } : undefined
}

/** The assistant's own web addresses; the first matcher that gives a target wins. */
export const ASSISTANT_LINK_MATCHERS: ((path: string) => LinkTarget | undefined)[] = [
  restTo(['/ai-agents/artifacts/', '/artifacts/'], 'artifact-viewer', 'artifactPath'),
  restTo(['/ai-agents/projects/join/'], 'ai-agents/project-join', 'token'),
  (path) => {
    const agent = sliceAfterPrefix(path, ['/ai-agents/agent/'])?.split('/')[0]
    return agent ? { route: 'ai-agents/chat', params: { agentId: decodeURIComponent(agent) } } : undefined
  },
  (path) => (/^\/ai-agents\/?$/.test(path) ? { route: 'ai-agents/chat' } : undefined),
]
