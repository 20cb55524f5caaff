import { streamSSE } from 'hono/streaming'
import { bodyOf, type Routes } from '../backend'
import type { PushMessage } from '../control'
import { GIFS } from '../seed/gifs'

const HEARTBEAT = 25_000

/** The settings that a phone build contains. */
const appConfig = (origin: string, mediaOrigin: string) => ({
  API_BASE_URL: origin,
  ENV_NAME: 'Local',
  // The app builds the links that users copy with the first prefix.
  DEEP_LINKS_PREFIXES: `${origin},https://staff.zuridor.example`,
  AIRBRIDGE_LINKS: 'https://go.zuridor.example',
  AZURE_TENANT_ID: 'local-tenant',
  AZURE_MOBILE_CLIENT_ID: 'local-mobile-client',
  AZURE_CLIENT_ID: 'local-client',
  GIPHY_API_KEY_ANDROID: 'local',
  GIPHY_API_KEY_IOS: 'local',
  REVOPUSH_ANDROID_DEPLOYMENT_KEY: 'local',
  REVOPUSH_IOS_DEPLOYMENT_KEY: 'local',
  COMPANY_MAIL_DOMAIN: 'zuridor.example',
  // zuRidor News
  COMPANY_NEWS_GROUP_ID: 'g201',
  MAP_SHORT_LINK_PREFIX: 'https://maps.zuridor.example/maps',
  STORED_IMAGE_URL_PREFIX: `${mediaOrigin}/media/`,
  CHART_SCRIPT_CDN_ORIGIN: mediaOrigin,
  PAGE_SCRIPT_CDN_ORIGIN: mediaOrigin,
  QUIBO_HOST: 'chat.quibo.example',
  PARCEL_TRACKING_PAGE: 'https://courier.zuridor.example/track',
  RECEPTION_PHONE_NUMBER: '+842873001234',
  IT_SUPPORT_SERVICE_ID: 'service-it',
  IT_HELPDESK_PHONE_NUMBER: '+842873001299',
})

/** Provides for browsers what phones get from the system and from external services. */
export const platformRoutes: Routes = (app, backend) => {
  const { control } = backend

  app.get('/app-config.js', (c) => {
    const config = JSON.stringify(appConfig(new URL(c.req.url).origin, backend.mediaOrigin), null, 2)
    return c.body(`globalThis.__APP_CONFIG__ = ${config}\n`, 200, {
      'content-type': 'text/javascript; charset=utf-8',
      'cache-control': 'no-store',
    })
  })

  app.get('/platform/remote-settings', (c) => c.json(control.remoteSettings))
  app.get('/platform/updates', (c) => c.json(control.updates))

  app.get('/platform/push/stream', (c) =>
    streamSSE(c, async (stream) => {
      const waiting: PushMessage[] = []
      let wake = () => {}
      const stop = control.onPush((message) => {
        waiting.push(message)
        wake()
      })
      stream.onAbort(() => {
        stop()
        wake()
      })
      await stream.write(': open\n\n')
      while (!stream.aborted) {
        const message = waiting.shift()
        if (message) {
          await stream.writeSSE({ data: JSON.stringify(message) })
          continue
        }
        let timer: ReturnType<typeof setTimeout> | undefined
        const isQuiet = await new Promise<boolean>((resolve) => {
          wake = () => resolve(false)
          timer = setTimeout(() => resolve(true), HEARTBEAT)
        })
        clearTimeout(timer)
        if (isQuiet) await stream.write(': still here\n\n')
      }
    }),
  )
  app.post('/platform/push/send', async (c) => {
    const { notification = {}, data = {} } = await bodyOf<PushMessage>(c)
    return c.json({ reached: control.push({ notification, data }) })
  })

  app.post('/platform/crash', async (c) => {
    control.keep('crashes', await bodyOf(c))
    return c.body(null, 204)
  })
  app.post('/platform/analytics', async (c) => {
    control.keep('analytics', await bodyOf(c))
    return c.body(null, 204)
  })

  app.get('/platform/gifs', (c) => {
    const word = (c.req.query('search') ?? '').trim().toLowerCase()
    const found = GIFS.filter((gif) => gif.words.includes(word))
    return c.json(
      found.map(({ id, aspectRatio }) => ({
        id,
        url: `${backend.mediaOrigin}/media/gifs/${id}.gif`,
        aspectRatio,
      })),
    )
  })

  app.get('/platform/sso', (c) => c.html('<!DOCTYPE html><title>Sign in</title><p>Please sign in again.</p>'))
}
