import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crash'
import { showSnackBar } from './calls'

type Props = { onFailed: () => void; children: ReactNode }

/** A sheet that cannot be loaded or drawn closes with a message; the screen below goes on. */
export class SheetBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: Error) {
    crashReporter.recordError(error)
    showSnackBar({ txMessage: 'general.anErrorHasOccured' })
    this.props.onFailed()
  }

  render() {
    return this.state.failed ? null : this.props.children
  }
}
