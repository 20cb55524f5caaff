import type { ReactNode } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { showSnackBar } from './calls'

type Props = { onFailed: () => void; children: ReactNode }

const Nothing = () => null

/** A sheet that cannot be loaded or drawn closes with a message; the screen below goes on. */
export const SheetBoundary = ({ onFailed, children }: Props) => (
  <FailureBoundary
    Fallback={Nothing}
    onFailed={() => {
      showSnackBar({ txMessage: 'general.anErrorHasOccured' })
      onFailed()
    }}
  >
    {children}
  </FailureBoundary>
)
