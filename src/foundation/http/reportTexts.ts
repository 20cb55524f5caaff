// Removes secrets from texts for the crash log: tokens, access ids and the queries of sign-in URLs.

const SECRET_FIELD = /("(?:accessToken|tokenId|token|uuid)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|[^",}\]\s]+)/g
const ADDRESS_QUERY = /(https?:\/\/[^\s"'<>?]+)\?[^\s"'<>]*/g

export function loggableBody(body: unknown) {
  const text = typeof body === 'string' ? body : (JSON.stringify(body) ?? '')
  return text.replace(SECRET_FIELD, '$1""').replace(ADDRESS_QUERY, '$1')
}

export const isSignInRedirect = (url: string) => url.includes('sso_handle=true')

/** The last part of an invitation's path is secret, because it lets anyone join the project. */
export const withoutInvitation = (path: string) => path.replace(/(\/projects\/invite\/).+/, '$1*')

export function loggableUrl(url: string) {
  const address = withoutInvitation(url.split(/[?#]/)[0])
  return isSignInRedirect(url) ? `${address}?sso_handle=true` : address
}

/** The path without a trailing record id, so that crash reports group all errors of an endpoint. */
export const reportPath = (path = '') => withoutInvitation(path.split('?')[0]).replace(/\/\d*$/, '')
