import { fireEvent, render, screen } from '@testing-library/react-native'
import { FormDateTimePicker, type FormDateTimePickerProps } from './FormDateTimePicker'

// Keeps the calendar's fade animation from running on after a test.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const draw = (props: FormDateTimePickerProps) => {
  const onChange = jest.fn()
  const onInvalidPick = jest.fn()
  render(
    <FormDateTimePicker
      enabled
      value="2031-05-20T09:30"
      minDate="2031-05-01"
      minDateTimeISO="2031-05-10T09:30"
      maxDateTimeISO="2031-05-25 09:00"
      {...{ onChange, onInvalidPick }}
      {...props}
    />,
  )
  return { onChange, onInvalidPick }
}
const press = (label: string) => fireEvent.press(screen.getByLabelText(label))

it.each([
  ['equal to the lower bound', 'May 10, 2031', ['2031-05-10 09:30'], []],
  ['too early', 'May 9, 2031', [], ['Start time must be at least 1 hour later']],
  ['too late', 'May 25, 2031', [], ['End time must be after start time']],
])('reports or refuses a picked day that is %s', (_, day, changes, refusals) => {
  const { onChange, onInvalidPick } = draw({})
  fireEvent.press(screen.getByTestId('date-box'))
  press(day)
  expect(onChange.mock.calls.flat()).toEqual(changes)
  expect(onInvalidPick.mock.calls.flat()).toEqual(refusals)
  expect(screen.getByTestId('date-box').props.accessibilityState?.expanded).toBe(false)
})

it('reports a picked time as an ISO date-time, and nothing after Cancel', () => {
  const { onChange } = draw({})
  fireEvent.press(screen.getByTestId('time-box'))
  fireEvent.press(screen.getByText('Cancel'))
  expect(onChange).not.toHaveBeenCalled()

  fireEvent.press(screen.getByTestId('time-box'))
  fireEvent.scroll(screen.getByTestId('time-hour').findByType('RCTScrollView' as never), {
    nativeEvent: { contentOffset: { y: 14 * 40 } },
  })
  fireEvent.press(screen.getByText('OK'))
  expect(onChange.mock.calls).toEqual([['2031-05-20T14:30']])
})

it('shows no date and opens no calendar while disabled', () => {
  const onEnabledChange = jest.fn()
  draw({ labelDate: 'Ends', enabled: false, onEnabledChange })
  expect(screen.queryByText('May 20, 2031')).toBeNull()
  fireEvent.press(screen.getByTestId('date-box'))
  expect(screen.queryByText('May 2031')).toBeNull()
  fireEvent.press(screen.getByRole('checkbox'))
  expect(onEnabledChange).toHaveBeenCalledWith(true)
})
