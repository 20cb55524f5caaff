import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crashReporter } from '@/platform/crash'
import { splash } from '@/platform/splash'
import { ErrorBoundary } from './ErrorBoundary'

jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))
jest.mock('@/platform/splash', () => ({ splash: { hide: jest.fn(async () => {}) } }))
jest.mock('@/platform/crash', () => ({ crashReporter: { log: jest.fn(), recordError: jest.fn() } }))

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

let thrown: { value: unknown } | undefined

function App() {
  if (thrown) throw thrown.value
  return <Text>app</Text>
}

test.each([
  ['an error', new Error('broken')],
  ['nothing at all', null],
])('%s thrown during a render is reported, and Back renders the app again', (_, value) => {
  thrown = { value }
  render(
    <ErrorBoundary>
      <App />
    </ErrorBoundary>,
  )
  expect(crashReporter.recordError).toHaveBeenCalledTimes(1)
  expect(crashReporter.recordError).toHaveBeenCalledWith(value)
  expect(splash.hide).toHaveBeenCalled()
  expect(crashReporter.log).toHaveBeenCalledWith(expect.stringContaining('ErrorBoundary'))

  fireEvent.press(screen.getByText('Back'))
  expect(crashReporter.recordError).toHaveBeenCalledTimes(2)

  thrown = undefined
  fireEvent.press(screen.getByText('Back'))
  expect(screen.getByText('app')).toBeTruthy()
})
