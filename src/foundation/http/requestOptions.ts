import type { AxiosRequestConfig } from 'axios'
import type { HttpMetric } from '@/platform/performance'

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False keeps the failures of this call out of crash reporting. */
    isAutoTrackingError?: boolean
    /** False hands over the whole answer body instead of its payload; `apiClient` only. */
    autoHandleDataField?: boolean
    metric?: HttpMetric
    /** The token that was stored when the request left. */
    sentFor?: string
  }
}

export type RequestOptions = Omit<AxiosRequestConfig, 'url' | 'method' | 'baseURL' | 'metric' | 'sentFor'>
