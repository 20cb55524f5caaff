import { randomUUID } from 'node:crypto'

interface Session {
  userId: string
  expireTime: number
}

const ACCESS_LIFE = 10 * 60_000
const TOKEN_LIFE = 30 * 86_400_000

/** The identity platform's access tokens and the bearer tokens they are exchanged for. */
export class Sessions {
  private access = new Map<string, Session>()
  private tokens = new Map<string, Session>()

  grantAccess(userId: string) {
    const accessToken = `access-${randomUUID()}`
    this.access.set(accessToken, { userId, expireTime: Date.now() + ACCESS_LIFE })
    return accessToken
  }

  exchange(accessToken: string) {
    const grant = this.access.get(accessToken)
    this.access.delete(accessToken)
    return grant && grant.expireTime > Date.now() ? this.open(grant.userId) : undefined
  }

  open(userId: string, life = TOKEN_LIFE) {
    const tokenId = `token-${randomUUID()}`
    const session = { userId, expireTime: Date.now() + life }
    this.tokens.set(tokenId, session)
    return { tokenId, ...session }
  }

  userOf(authorization: string | undefined) {
    const session = this.tokens.get(authorization?.replace(/^Bearer /, '') ?? '')
    return session && session.expireTime > Date.now() ? session.userId : undefined
  }
}
