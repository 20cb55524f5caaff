import { getPerformance, httpMetric } from '@react-native-firebase/perf'
import type { CreateHttpMetric } from './types'

export type { HttpMetric } from './types'

export const createHttpMetric: CreateHttpMetric = (url, method) =>
  httpMetric(getPerformance(), url, method as Parameters<typeof httpMetric>[2])
