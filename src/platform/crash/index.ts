import { postToBackend } from '@/platform/postToBackend'
import { asError } from './asError'
import type { CrashReporter } from './types'

const KEPT_LINES = 50

let userId = ''
let attributes: Record<string, string> = {}
let lines: string[] = []

export const crashReporter: CrashReporter = {
  recordError: (error) => {
    const { name, message, stack } = asError(error)
    postToBackend('crash', { name, message, stack, lines, userId, attributes })
    lines = []
  },
  log: (text) => {
    lines = [...lines, text].slice(-KEPT_LINES)
  },
  setUserId: (id) => {
    userId = id
  },
  setAttributes: (added) => {
    attributes = { ...attributes, ...added }
  },
}
