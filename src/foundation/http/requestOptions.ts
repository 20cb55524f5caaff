import type { AxiosRequestConfig } from 'axios'
import type { HttpMetric } from '@/platform/performance'

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False keeps errors of this request out of crash reporting. */
    isAutoTrackingError?: boolean
    /** False returns the whole response body instead of its payload; `apiClient` only. */
    autoHandleDataField?: boolean
    metric?: HttpMetric
    /** The token that was stored when the request was sent. */
    sentFor?: string
  }
}

export type RequestOptions = Omit<AxiosRequestConfig, 'url' | 'method' | 'baseURL' | 'metric' | 'sentFor'>
