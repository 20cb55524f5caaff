import { ASSISTANT_LINK_MATCHERS, sliceAfterPrefix } from './assistantLinks'
import { type LinkTarget, webLinks } from './webLinks'

type Params = Record<string, string | undefined>

/** The required query parameters of each app path. */
const required: Record<string, string[]> = {
  'contact-detail': ['contactId'],
  'wiki/category-detail': ['id'],
  'wiki/document-detail': ['id'],
  'event-detail': ['id'],
  'feed-detail': ['id'],
  'group-detail': ['id'],
  'task-detail': ['id'],
  'expense/transaction/detail': ['id'],
  'working-tools/my-asset/detail': ['id', 'modelId'],
  'artifact-viewer': ['artifactPath'],
  'ai-agents/project-join': ['token'],
  'support-center': [],
  'support-contact': [],
  'support-contact/department': [],
  'leave-request-form': [],
  'wfh-request-form': [],
  'my-introduction': [],
  'my-requests': [],
  'my-tasks': [],
  'request-portals': [],
  search: [],
  'support-center/my-requests': [],
  'support-center/support-form': [],
  'support-center/feedback-form': [],
  'wiki/type': [],
  'parking-face-access': [],
  'send-parcel-form': [],
  'user-detail': [],
  privacy: [],
  'working-tools/my-asset': [],
  'ai-agents/chat': [],
}

const queryOf = ({ searchParams }: URL): Params => Object.fromEntries(searchParams)

function checkDeepLinkParams({ params, path }: { params: Params; path: string }) {
  // Colleagues can only be filtered by office within a department.
  if (path === 'support-contact/colleague') return Boolean(params.department || !params.office)
  return Object.hasOwn(required, path) && required[path].every((name) => params[name])
}

/** Whether an app link has a known path and all required parameters. */
function isValidDeepLink(url: string) {
  const parsed = new URL(url)
  return checkDeepLinkParams({ params: queryOf(parsed), path: parsed.pathname.replace('/', '') })
}

/** The app path for a URL of the assistant's web pages, or undefined for any other URL. */
function matchDynamicLink(url: string): LinkTarget | undefined {
  const { pathname } = new URL(url)
  for (const match of ASSISTANT_LINK_MATCHERS) {
    const target = match(pathname)
    if (target) return target
  }
  return undefined
}

/**
 * Converts the URL of a web portal page to the app path and parameters with the same content. Throws if the
 * app has no such screen.
 */
function formatWebLink(url: string): LinkTarget {
  const parsed = new URL(url)
  const convert = Object.hasOwn(webLinks, parsed.pathname) ? webLinks[parsed.pathname] : undefined
  const target = matchDynamicLink(url) ?? convert?.(queryOf(parsed))
  if (!target) throw new Error('This web link not support yet!')
  return target
}

export const DeepLinkHelper = {
  checkDeepLinkParams,
  formatWebLink,
  isValidDeepLink,
  matchDynamicLink,
  sliceAfterPrefix,
}
