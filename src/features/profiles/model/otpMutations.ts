import { types } from 'mobx-state-tree'
import { createMutation } from 'mst-query'
import { type AccessAnswer, type ChallengeAnswer, HrProfileApi } from '../api/HrProfileApi'

/** The screen to open after a correct code. */
export type HrModule = 'hr-profile' | 'payroll'

export const SendOtpMutation = createMutation('SendOtpMutation', {
  data: types.frozen<ChallengeAnswer>(),
  request: types.frozen<undefined>(),
  endpoint: () => HrProfileApi.sendOTP(),
})

export const VerifySmsOtpMutation = createMutation('VerifySmsOtpMutation', {
  data: types.frozen<AccessAnswer>(),
  request: types.frozen<{ code: string; challenge: string; module?: HrModule }>(),
  endpoint: ({ request }) => HrProfileApi.verifySMSOTP(request),
})

export const VerifyOrvexOtpMutation = createMutation('VerifyOrvexOtpMutation', {
  data: types.frozen<AccessAnswer>(),
  request: types.frozen<{ code: string; module?: HrModule }>(),
  endpoint: ({ request }) => HrProfileApi.verifyOrvexOTP(request),
})
