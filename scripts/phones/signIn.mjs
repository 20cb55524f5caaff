import { createHash, randomUUID } from 'node:crypto'

/** Mocks the system's sign-in window: picks the first user on the identity service's page. */
export async function signInAtBackend(backend, [, redirect, client]) {
  const identity = `${backend}/platform/identity`
  const verifier = randomUUID()
  const request = new URLSearchParams({
    client_id: client,
    redirect_uri: redirect,
    state: 'x',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  })
  const page = await (await fetch(`${identity}/authorize?${request}`)).text()
  const [, choice] = /href="([^"]*choose[^"]*)"/.exec(page)
  const answer = await fetch(backend + choice.replaceAll('&amp;', '&'), { redirect: 'manual' })
  const code = new URL(answer.headers.get('location')).searchParams.get('code')
  const body = new URLSearchParams({ code, redirect_uri: redirect, code_verifier: verifier })
  const { access_token: accessToken } = await (
    await fetch(`${identity}/token`, { method: 'POST', body })
  ).json()
  return { accessToken }
}
