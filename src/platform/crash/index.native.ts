import {
  getCrashlytics,
  log,
  recordError,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics'
import { quietly } from '@/platform/quietly'
import { asError } from './asError'
import type { CrashReporter } from './types'

export const crashReporter: CrashReporter = {
  recordError: (error) => void quietly(() => recordError(getCrashlytics(), asError(error))),
  log: (text) => void quietly(() => log(getCrashlytics(), text)),
  setUserId: (id) => void quietly(() => setUserId(getCrashlytics(), id)),
  setAttributes: (attributes) => void quietly(() => setAttributes(getCrashlytics(), attributes)),
}
