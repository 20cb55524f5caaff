import { cast, flow, types } from 'mobx-state-tree'
import { onMutate } from 'mst-query'
import { navigate, navigationRef } from '@/foundation/navigation/navigationService'
import { getRootStore } from '@/foundation/state/getRootStore'
import { withMutationAction } from '@/foundation/state/withMutationAction'
import type { TextKey } from '@/i18n/textKeys'
import { HrProfileApi } from '../api/HrProfileApi'
import { formatHrProfile } from '../services/formatHrProfile'
import { type HrDetailInfoRecord, HrProfileModel } from './HrProfileModel'
import {
  accountSections,
  insuranceSections,
  myInfoSections,
  relationshipSection,
  taxSections,
} from './hrSections'
import { onMutationError } from './onMutationError'
import { type HrModule, SendOtpMutation, VerifyOrvexOtpMutation, VerifySmsOtpMutation } from './otpMutations'

/** A correct code gives access to the HR record for this long. Using the record does not extend it. */
const ACCESS_MS = 15 * 60_000

const CHILDREN = ['CHG', 'CHB']
const SPOUSE_OR_IN_LAWS = ['WF', 'HS', 'SP', 'MV', 'CC']

const screens = { 'hr-profile': 'hrProfile', payroll: 'payroll' } as const

/** "Orvex" is the company's own code, which needs no request; an "SMS" code is sent on demand. */
export type OtpType = 'Orvex' | 'SMS'

/** The employee's HR record and the one-time code that unlocks it. The record itself is never persisted. */
export const HrProfileStore = types
  .model('HrProfileStore', {
    expireTime: types.maybe(types.number),
    dataProfile: types.maybe(HrProfileModel),
    sendOtpMutation: types.optional(SendOtpMutation, {}),
    uuid: types.maybe(types.string),
    verifySmsOtpMutation: types.optional(VerifySmsOtpMutation, {}),
    verifyOrvexOtpMutation: types.optional(VerifyOrvexOtpMutation, {}),
  })
  .volatile(() => ({
    isRefreshing: false,
    otpType: 'Orvex' as OtpType,
    isRunCountDown: false,
    challenge: '',
    /** Translation key of the error under the code field. */
    messageError: undefined as TextKey | undefined,
  }))
  .views((self) => {
    const relationships = () => self.dataProfile?.relationships ?? []
    const sections = <T>(make: (info: HrDetailInfoRecord) => T[]) => {
      const info = self.dataProfile?.detailInfo
      return info ? make(info) : []
    }
    const has = (codes: string[]) => (person: { relationship_type_code?: string | null }) =>
      codes.includes(person.relationship_type_code ?? '')
    return {
      get isValidSession() {
        return Boolean(self.uuid && self.expireTime && Date.now() < self.expireTime)
      },
      get myInfoTemplate() {
        return sections(myInfoSections)
      },
      get accountSectionTemplate() {
        return sections(accountSections)
      },
      get taxSectionTemplate() {
        return sections(taxSections)
      },
      get insuranceSectionTemplate() {
        return sections(insuranceSections)
      },
      get familyInfoTemplate() {
        return relationships().map(relationshipSection)
      },
      get emergentContactTemplate() {
        return relationships()
          .filter((person) => person.is_emergency)
          .map(relationshipSection)
      },
      get totalChildren() {
        return relationships().filter(has(CHILDREN)).length
      },
      get isMarried() {
        return relationships().some(has(SPOUSE_OR_IN_LAWS))
      },
    }
  })
  .actions((self) => ({
    verifySuccess(uuid: string) {
      self.uuid = uuid
      self.expireTime = Date.now() + ACCESS_MS
    },
    changeIsRunCountDown(isRunning: boolean) {
      self.isRunCountDown = isRunning
    },
    changeMessageError(key?: TextKey) {
      self.messageError = key
    },
    codeSent(challenge: string) {
      self.challenge = challenge
      self.isRunCountDown = true
    },
    cleanOtpHandler() {
      self.otpType = 'Orvex'
      self.messageError = undefined
    },
    cleanSession() {
      self.expireTime = undefined
      self.uuid = undefined
      self.dataProfile = undefined
    },
  }))
  .actions((self) => ({
    /** Opens an HR screen, or the screen that asks for a code when access has expired. */
    checkSessionFlow(module: HrModule) {
      if (!self.isValidSession) navigate('authenticatorOTP', { module })
      else if (screens[module]) navigate('profileStack', { screen: screens[module] })
    },
    resendSMSOtp: flow(function* () {
      self.messageError = undefined
      // A second SMS would invalidate the code of the first.
      if (self.sendOtpMutation.isLoading) return
      yield self.sendOtpMutation.mutate({ request: undefined })
    }),
    /** Fetches the HR record of an employee code. Any failure ends the access. */
    fetchHrProfile: flow(function* (code: string) {
      const { uuid } = self
      if (!uuid) return
      self.isRefreshing = true
      try {
        const { data }: Awaited<ReturnType<typeof HrProfileApi.getHRProfile>> =
          yield HrProfileApi.getHRProfile(uuid)
        const entry = data?.[0]?.[code]
        if (!entry) throw new Error('Invalid data')
        // Ignore the response if the user has signed out meanwhile.
        if (self.uuid === uuid) self.dataProfile = cast(formatHrProfile(entry))
      } catch {
        if (self.uuid === uuid) self.cleanSession()
      } finally {
        self.isRefreshing = false
      }
    }),
    reset() {
      self.cleanSession()
      self.cleanOtpHandler()
    },
  }))
  .actions((self) => ({
    changeOtpType() {
      self.messageError = undefined // it belonged to the other code type
      if (self.otpType === 'Orvex') void self.resendSMSOtp()
      self.otpType = self.otpType === 'Orvex' ? 'SMS' : 'Orvex'
    },
  }))
  .actions(
    withMutationAction((self) => {
      const { sendOtpMutation, verifySmsOtpMutation, verifyOrvexOtpMutation } = self
      const isSignedIn = () => Boolean(getRootStore(self).userStore.selfUserId)

      onMutate(sendOtpMutation, (answer) => {
        const challenge = answer?.data?.challenge
        if (challenge) self.codeSent(challenge)
        else self.changeMessageError('profile.sendSmsFailed')
      })
      for (const mutation of [verifySmsOtpMutation, verifyOrvexOtpMutation]) {
        onMutate(mutation, (answer, { variables }) => {
          // A response that arrives after sign-out must not give the next user access to the record.
          if (!isSignedIn()) return
          const uuid = answer?.data?.uuid
          if (!uuid) return self.changeMessageError('profile.wrongOtp')
          self.verifySuccess(uuid)
          const module = variables.request?.module
          // Do not open the record if the user has left the code screen: someone else may be watching.
          const isAwaited = navigationRef.getCurrentRoute()?.name === 'authenticatorOTP'
          if (module && isAwaited) self.checkSessionFlow(module)
        })
      }
      onMutationError(self, [sendOtpMutation, verifySmsOtpMutation, verifyOrvexOtpMutation], () =>
        self.changeMessageError('general.somethingWentWrong'),
      )
    }),
  )

export const createHrProfileStore = () => types.optional(HrProfileStore, {})
