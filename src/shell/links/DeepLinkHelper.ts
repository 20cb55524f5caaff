import { ASSISTANT_LINK_MATCHERS, sliceAfterPrefix } from './assistantLinks'
import { type LinkTarget, webLinks } from './webLinks'

type Params = Record<string, string | undefined>

/** The parameters without which the screen behind an app path has nothing to show. */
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
  // Colleagues are filtered by department first: an office alone says nothing.
  if (path === 'support-contact/colleague') return Boolean(params.department || !params.office)
  return Object.hasOwn(required, path) && required[path].every((name) => params[name])
}

/** True for an app link that carries what its screen needs. */
function isValidDeepLink(url: string) {
  const parsed = new URL(url)
  return checkDeepLinkParams({ params: queryOf(parsed), path: parsed.pathname.replace('/', '') })
}

/** Where an address of the assistant's web pages leads, if it is one. */
function matchDynamicLink(url: string): LinkTarget | undefined {
  const { pathname } = new URL(url)
  for (const match of ASSISTANT_LINK_MATCHERS) {
    const target = match(pathname)
    if (target) return target
  }
  return undefined
}

/** The app path and parameters that show what a page of the company's web portal shows. */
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
