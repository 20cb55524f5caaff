import type { AxiosResponse } from 'axios'
import { crashReporter } from '@/platform/crash'
import { AppError, AppErrorCode } from './AppError'
import { createHttpClient } from './createHttpClient'
import { refusePage } from './refusePage'
import { isSignInRedirect, loggableBody, loggableUrl, reportPath } from './reportTexts'
import type { RequestOptions } from './requestOptions'

export type ApiAnswer<T> = { data: T; status: 200; statusText: 'Success' }

type Call = <T = any>(path: string, options?: RequestOptions) => Promise<ApiAnswer<T>>
type CallWithBody = <T = any>(path: string, body?: unknown, options?: RequestOptions) => Promise<ApiAnswer<T>>

export interface ApiClient {
  get: Call
  delete: Call
  post: CallWithBody
  put: CallWithBody
  patch: CallWithBody
  postForm: CallWithBody
}

const answer = (data: unknown) => ({ data, status: 200, statusText: 'Success' })

/** The URL of the response after redirects. Node has it in another place than browsers and phones. */
const finalUrl = ({ request }: AxiosResponse): string =>
  request?.responseURL ?? request?.res?.responseUrl ?? ''

function refuse(response: AxiosResponse): never {
  const { config, data: body } = response
  const url = finalUrl(response)
  const path = reportPath(config.url)
  const error = body?.error ? JSON.stringify(body.error) : ''

  if (config.isAutoTrackingError !== false) {
    const text = loggableBody(body)
    crashReporter.log(text)
    crashReporter.recordError(
      new Error(
        error
          ? `${loggableBody(error)} --- ${path}`
          : `${loggableUrl(url)} --- ${path}  --- Invalid response data: ${text.slice(0, 1024)}`,
      ),
    )
  }
  if (isSignInRedirect(url)) {
    crashReporter.log(`sso-handler - ${loggableUrl(url)}`)
    throw new AppError('SSO Authentication required', AppErrorCode.SSO)
  }
  throw new AppError(error)
}

/**
 * Resolves with the payload of the server's envelope, or with the whole body if it has no payload. Rejects if
 * the body contains an error in place of a payload, or is not an object.
 */
export const apiClient = createHttpClient((response) => {
  const { config, data: body, status } = response
  if (config.autoHandleDataField === false || status === 204) {
    // A file that is requested as text can be a page itself.
    if (config.responseType !== 'text') refusePage(body)
    return answer(body)
  }
  if (body?.data) return answer(body.data)
  if (body !== null && typeof body === 'object' && (Array.isArray(body) || !body.error)) return answer(body)
  return refuse(response)
}) as unknown as ApiClient
