import type { ApiAnswer } from '@/foundation/http/apiClient'
import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import { crashReporter } from '@/platform/crash'
import type { HrDetailInfoRecord, HrEmergentRecord } from '../model/HrProfileModel'

export type HrPart =
  | { data_type: 'profile'; data?: HrDetailInfoRecord | null }
  | { data_type: 'relationship'; data?: HrEmergentRecord[] | null }

/** An employee's record as the HR system keeps it. */
export interface HrEntry {
  employee_id?: string | number
  code: string
  login: string
  data: HrPart[]
}

export type ChallengeAnswer = { data?: { challenge?: string } | null }
export type AccessAnswer = { data?: { uuid?: string } | null }

// The client's own error report includes the raw response: here payroll data, or the key to it.
const options = { autoHandleDataField: false, isAutoTrackingError: false }

async function reported<T>(path: string, call: Promise<ApiAnswer<T>>) {
  try {
    return (await call).data
  } catch (error) {
    crashReporter.recordError(new Error(`${path} --- ${(error as Error).message}`))
    throw error
  }
}

const post = <T>(path: string, body: object) => reported(path, apiClient.post<T>(path, body, options))
const get = <T>(path: string, params?: object) =>
  reported(path, apiClient.get<T>(path, { ...options, params }))

const AUTH = '/integration/api/v2/zuridor/auth'

/** Requests for one-time codes and for the HR record. Each resolves with the whole response body. */
export const HrProfileApi = {
  sendOTP: () => get<ChallengeAnswer>(`${AUTH}/sendOTPSMS`),
  verifySMSOTP: ({ code, challenge }: { code: string; challenge: string }) =>
    post<AccessAnswer>(`${AUTH}/verifyOTPSMS`, { code, challenge }),
  verifyOrvexOTP: ({ code }: { code: string }) => post<AccessAnswer>(`${AUTH}/verifyOrvexOTP`, { code }),
  getHRProfile: (identityKey: string) =>
    get<{ data?: Record<string, HrEntry | undefined>[] | null }>('/integration/api/hr/profile', {
      identityKey,
    }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    HrProfileApi: typeof HrProfileApi
  }
}
registerApis({ HrProfileApi })
