import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crash'
import { LostCodeView } from './LostCodeView'

type State = { error?: unknown; attempt: number }

const isLostCode = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError'

/** A screen may fetch parts of its code later. One that gets lost costs this screen alone, no other failure does. */
export class LostCodeBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { attempt: 0 }

  static getDerivedStateFromError = (error: unknown): Partial<State> => ({ error })

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error)
  }

  retry = () => this.setState(({ attempt }) => ({ error: undefined, attempt: attempt + 1 }))

  render() {
    const { error, attempt } = this.state
    if (error === undefined) return this.props.children
    if (!isLostCode(error)) throw error
    return <LostCodeView attempt={attempt} onRetry={this.retry} />
  }
}
