import axios, { type AxiosError, type AxiosResponse } from 'axios'
import { buildConfig } from '@/foundation/config/buildConfig'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { getAuthKey } from '@/foundation/storage/appStorage'
import { isStoredForUs } from '@/foundation/storage/ownStorage'
import { crashReporter } from '@/platform/crash'
import { device } from '@/platform/device'
import { createHttpMetric, type HttpMetric } from '@/platform/performance'
import { quietly } from '@/platform/quietly'
import { loggableBody, reportPath, withoutInvitation } from './reportTexts'
import './requestOptions'

const TIMEOUT_MS = 60_000
const UPLOAD_TIMEOUT_MS = 600_000
const PATH_WITHOUT_TOKEN = '/auth/passport/login-by-office'

const readUserAgent = () => (device.isEmulator ? device.getUniqueId() : device.getUserAgent())

const stopMetric = (metric: HttpMetric | undefined, response?: AxiosResponse) =>
  quietly(async () => {
    if (!metric) return
    if (response?.status) metric.setHttpResponseCode(response.status)
    const type = response?.headers?.['content-type']
    if (type) metric.setResponseContentType(String(type))
    await metric.stop()
  })

/** Creates both HTTP clients. They differ only in how they handle a successful response. */
export function createHttpClient(handleAnswer: (response: AxiosResponse) => unknown) {
  const client = axios.create({
    baseURL: buildConfig.apiBaseUrl,
    // Every request carries the bearer token, so a URL from a caller must not lead to another host.
    allowAbsoluteUrls: false,
    timeout: TIMEOUT_MS,
    headers: { 'Content-Type': 'application/json', os: device.platform },
  })
  const userAgent = readUserAgent().catch(() => undefined)

  client.interceptors.request.use(async (config) => {
    // The stored token may belong to another user, whom another tab has signed in.
    if (!isStoredForUs()) throw new Error('Signed out in another tab')
    const token = getAuthKey('@TOKEN')
    config.sentFor = token
    if (token && config.url !== PATH_WITHOUT_TOKEN) config.headers.set('Authorization', `Bearer ${token}`)
    const agent = await userAgent
    if (agent) config.headers.set('User-Agent', agent)
    // With the default JSON type axios would send the form as JSON. The platform adds the boundary itself.
    if (config.data instanceof FormData) {
      config.headers.setContentType('multipart/form-data')
      // On Android, the timeout includes the whole upload. On iOS, it restarts with each part sent.
      if (device.os === 'android') config.timeout = UPLOAD_TIMEOUT_MS
    }

    await quietly(async () => {
      if (!config.method) return
      config.metric = createHttpMetric(
        withoutInvitation(`${config.baseURL ?? ''}${config.url ?? ''}`),
        config.method.toUpperCase(),
      )
      await config.metric.start()
    })
    return config
  })

  client.interceptors.response.use(
    async (response) => {
      await stopMetric(response.config.metric, response)
      return handleAnswer(response) as AxiosResponse
    },
    async (error: AxiosError) => {
      const { config, response } = error
      await stopMetric(config?.metric, response)
      if (config?.isAutoTrackingError !== false) {
        if (response) crashReporter.log(loggableBody(response.data))
        crashReporter.recordError(new Error(`${reportPath(config?.url)} --- ${error.message}`))
      }
      // Ignores a 401 for a request of an earlier session, which says nothing about the current one.
      if (response?.status === 401 && config?.sentFor === getAuthKey('@TOKEN'))
        MyEventEmitter.emit('serverUnAuthorized')
      throw error
    },
  )
  return client
}
