import { platformUrl } from '@/platform/postToBackend'
import type { Identity, SignInRequest } from './types'

export type { SignInRequest } from './types'

const CLOSED_CHECK_MS = 400
const AWAITED = 'identity-awaited'

const pageAddress = ({ client_id = '', scopes }: SignInRequest, redirect?: string) => {
  const query = new URLSearchParams({ client_id, scope: scopes.join(' ') })
  if (redirect) query.set('redirect', redirect)
  return `${platformUrl('identity/authorize')}?${query}`
}

function waitForPopup(popup: Window) {
  return new Promise<string>((resolve, reject) => {
    const finish = (work: () => void) => {
      window.removeEventListener('message', hear)
      clearInterval(timer)
      work()
    }
    const { origin: identityOrigin } = new URL(platformUrl('identity/authorize'), window.location.href)
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source !== popup || origin !== identityOrigin || data?.type !== 'identity') return
      const { accessToken, error } = data
      finish(() => (accessToken ? resolve(accessToken) : reject(new Error(error ?? 'Sign-in failed'))))
    }
    // A successful sign-in also closes the window. Its message may arrive later, so wait for one more check.
    let wasClosed = false
    const timer = setInterval(() => {
      if (wasClosed) finish(() => reject(new Error('The sign-in window was closed')))
      wasClosed = popup.closed
    }, CLOSED_CHECK_MS)
    window.addEventListener('message', hear)
  })
}

export const identity: Identity = {
  requestAuthentication: async (request, onSuccess, onError) => {
    const popup = window.open(pageAddress(request), 'identity', 'popup,width=420,height=760')
    if (!popup) {
      sessionStorage.setItem(AWAITED, '1')
      // If the user goes back instead of signing in, the browser may restore this page from its cache.
      window.addEventListener('pageshow', () => onError(new Error('Sign-in was left')), { once: true })
      window.location.assign(pageAddress(request, window.location.href.split('#')[0]))
      return
    }
    let accessToken: string
    try {
      accessToken = await waitForPopup(popup)
    } catch (error) {
      await onError(error)
      return
    }
    await onSuccess(accessToken)
  },

  // The demo sign-in page keeps no session.
  signOut: () => {},

  takeReturnedToken: () => {
    const result = new URLSearchParams(window.location.hash.slice(1))
    if (!result.has('access_token') && !result.has('error')) return undefined
    window.history.replaceState(window.history.state, '', window.location.href.split('#')[0])
    // Only accept a token if this page has started the sign-in: a foreign link must not sign the user in.
    const isAwaited = sessionStorage.getItem(AWAITED) !== null
    sessionStorage.removeItem(AWAITED)
    return (isAwaited && result.get('access_token')) || undefined
  },
}
