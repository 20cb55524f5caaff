import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crashReporter } from '@/platform/crash'
import { type Failure, FailureBoundary } from './FailureBoundary'

jest.mock('@/platform/crash', () => ({ crashReporter: { log: jest.fn(), recordError: jest.fn() } }))

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

const bad = new Error('broken')

function Name({ of }: { of: unknown }) {
  if (of instanceof Error) throw of
  return <Text>{String(of)}</Text>
}
const row = (record: unknown) => (
  <FailureBoundary of={record}>
    <Name of={record} />
  </FailureBoundary>
)

test('a render error replaces only its own row, is reported once, and clears with a new record', () => {
  render(
    <>
      {row('one')}
      {row(bad)}
      {row(bad)}
      {row('four')}
    </>,
  )
  expect(screen.getByText('one')).toBeTruthy()
  expect(screen.getByText('four')).toBeTruthy()
  expect(screen.getAllByText('Something went wrong')).toHaveLength(2)
  expect(jest.mocked(crashReporter.recordError).mock.calls).toEqual([[bad]])

  screen.rerender(
    <>
      {row('one')}
      {row('two')}
      {row(bad)}
    </>,
  )
  expect(screen.getByText('two')).toBeTruthy()
})

const lost = Object.assign(new Error('gone'), { name: 'AsyncRequireError' })
let found: unknown = lost
const Part = () => row(found)
const Retry = ({ attempt, retry }: Failure) => <Text onPress={retry}>retry {attempt}</Text>

test('a failed code download is passed on to the boundary that can retry it', () => {
  render(
    <FailureBoundary Fallback={Retry}>
      <Part />
    </FailureBoundary>,
  )
  fireEvent.press(screen.getByText('retry 0'))
  found = 'there'
  fireEvent.press(screen.getByText('retry 1'))
  expect(screen.getByText('there')).toBeTruthy()
})
