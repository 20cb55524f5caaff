import { Component, type ErrorInfo, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crash'
import { ErrorBoundaryView } from './ErrorBoundaryView'

type Props = { children?: ReactNode }
type State = { error?: unknown; errorInfo?: ErrorInfo }

const NOTHING_CAUGHT: State = { error: undefined, errorInfo: undefined }

/**
 * Outermost error boundary: reports render errors that no other boundary has caught, and lets the user render
 * the app again.
 */
export class ErrorBoundary extends Component<Props, State> {
  state = NOTHING_CAUGHT

  // `undefined` can be thrown too, but as state it means that there is no error.
  static getDerivedStateFromError = (error: unknown): State => ({
    error: error ?? new Error('Something empty was thrown while drawing'),
  })

  componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    this.setState({ errorInfo })
    if (errorInfo?.componentStack) crashReporter.log(errorInfo.componentStack)
    crashReporter.recordError(error)
  }

  shouldComponentUpdate(props: Props, state: State) {
    return state.error !== this.state.error || props.children !== this.props.children
  }

  resetError = () => this.setState(NOTHING_CAUGHT)

  render() {
    return this.state.error === undefined ? (
      this.props.children
    ) : (
      <ErrorBoundaryView resetError={this.resetError} />
    )
  }
}
