import type { ShowSystemActionSheet } from './types'

export const showSystemActionSheet = undefined as ShowSystemActionSheet
