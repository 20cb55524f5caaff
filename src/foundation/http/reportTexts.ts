// What of an exchange may reach a crash log: no token, no access id, no query of a sign-in address.

const SECRET_FIELD = /("(?:accessToken|tokenId|token|uuid)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|[^",}\]\s]+)/g
const ADDRESS_QUERY = /(https?:\/\/[^\s"'<>?]+)\?[^\s"'<>]*/g

export function loggableBody(body: unknown) {
  const text = typeof body === 'string' ? body : (JSON.stringify(body) ?? '')
  return text.replace(SECRET_FIELD, '$1""').replace(ADDRESS_QUERY, '$1')
}

export const isSignInRedirect = (url: string) => url.includes('sso_handle=true')

/** Whoever has the last part of an invitation's path can join the project. */
export const withoutInvitation = (path: string) => path.replace(/(\/projects\/invite\/).+/, '$1*')

export function loggableUrl(url: string) {
  const address = withoutInvitation(url.split(/[?#]/)[0])
  return isSignInRedirect(url) ? `${address}?sso_handle=true` : address
}

/** The path without a trailing record number, so that failures of one endpoint fall together. */
export const reportPath = (path = '') => withoutInvitation(path.split('?')[0]).replace(/\/\d*$/, '')
