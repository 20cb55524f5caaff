import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { crashReporter } from '@/platform/crash'

export type Failure = { attempt: number; retry: () => void }

type Props = {
  children?: ReactNode
  /**
   * The record or text that the children show. When it changes, the boundary resets and renders them again.
   */
  of?: unknown
  /** Shown in place of the failed children. Defaults to a short message. */
  Fallback?: ComponentType<Failure>
  onFailed?: () => void
}
type State = { of?: unknown; isFailed: boolean; error?: unknown; attempt: number }

// Each error is reported once: a bad record fails on every refresh and on every screen that shows it.
const reported = new Set<string>()

const isLostCode = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError'

/** Error boundary for a part of a screen: a render error replaces only its children, and is reported once. */
export class FailureBoundary extends Component<Props, State> {
  state: State = { of: this.props.of, isFailed: false, attempt: 0 }

  static getDerivedStateFromError = (error: unknown): Partial<State> => ({ isFailed: true, error })

  static getDerivedStateFromProps = ({ of }: Props, state: State): State | null =>
    of === state.of ? null : { of, isFailed: false, attempt: 0 }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const name = String((error instanceof Error && error.stack) || error)
    if (!reported.has(name)) {
      reported.add(name)
      if (componentStack) crashReporter.log(componentStack)
      crashReporter.recordError(error)
    }
    this.props.onFailed?.()
  }

  retry = () => this.setState(({ attempt }) => ({ isFailed: false, attempt: attempt + 1 }))

  render() {
    const { isFailed, error, attempt } = this.state
    const { children, Fallback } = this.props
    if (!isFailed) return children
    if (Fallback) return <Fallback key={attempt} attempt={attempt} retry={this.retry} />
    // Code that failed to load is handled by the boundary of the whole screen, which can load the code again.
    if (isLostCode(error)) throw error
    return <BaseText variant="body1" multilangKey="general.messageBoundaryError" style={styles.line} />
  }
}

const styles = StyleSheet.create({
  line: { padding: Spacing.L, textAlign: 'center', color: Colors.grey_05 },
})
