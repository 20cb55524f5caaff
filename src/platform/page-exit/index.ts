import type { GuardPageExit } from './types'

export const guardPageExit: GuardPageExit = (isUnsaved) => {
  const ask = (event: BeforeUnloadEvent) => {
    if (isUnsaved()) event.preventDefault()
  }
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
