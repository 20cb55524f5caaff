import type { ReactNode } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { showSnackBar } from './calls'

type Props = { onFailed: () => void; children: ReactNode }

const Nothing = () => null

/** Closes a sheet with an error message if it fails to load or render. The screen below keeps working. */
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
