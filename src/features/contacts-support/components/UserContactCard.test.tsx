import { fireEvent, render, screen } from '@testing-library/react-native'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import * as overlays from '@/overlays/hosts/calls'
import { HorizontalContactBar } from './HorizontalContactBar'
import { UserContactCard, type UserContactCardProps } from './UserContactCard'

const service = { displayName: 'IT', phone: '+84901234567', email: 'it@mail.example' }
const labels = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)

test.each<[string, UserContactCardProps, string[]]>([
  ['no way to call without a number', { showPhoneCall: true, phoneNumber: '' }, []],
  ['no way to call a text', { showPhoneCall: true, phoneNumber: 'ask Mai' }, []],
  ['a way to call', { showPhoneCall: true, phoneNumber: service.phone }, ['Call']],
  ['channels once selected', { isSelected: true, contactData: service }, ['Phone', 'Email', 'Profile']],
  ['none for the reader', { isSelected: true, isOwner: true, contactData: service }, []],
])('a card offers %s', (_, props, expected) => {
  render(<UserContactCard title="Linh" {...props} />)
  expect(labels()).toEqual(expected)
  expect(screen.getByText(props.isOwner ? 'You' : 'Linh')).toBeTruthy()
})

test('the number is called only after the last button of the confirmation is pressed', () => {
  const ask = jest.spyOn(overlays, 'showActionSheet').mockImplementation()
  const call = jest.spyOn(NativeHelper, 'phoneCall').mockResolvedValue()
  render(<UserContactCard title="IT" showPhoneCall phoneNumber={service.phone} />)
  fireEvent.press(screen.getByRole('button', { name: 'Call' }))
  const [{ onCancel, ...question }] = ask.mock.calls[0]
  expect(question).toMatchObject({ message: service.phone, txLabelCancel: 'general.call' })
  expect(question).not.toHaveProperty('onConfirm')
  onCancel?.()
  expect(call).toHaveBeenCalledWith({ phoneNumber: service.phone })
})

test('pressing Teams for a service without an e-mail address shows a message', () => {
  const say = jest.spyOn(overlays, 'showSnackBar').mockImplementation()
  render(<HorizontalContactBar contact={{ ...service, email: null, isQuibo: true, isTeams: true }} />)
  expect(labels()).toEqual(['Phone', 'Quibo', 'Microsoft Teams', 'Email', 'Profile'])
  fireEvent.press(screen.getByRole('button', { name: 'Microsoft Teams' }))
  expect(say).toHaveBeenCalledWith(expect.objectContaining({ tOptions: { name: 'IT' } }))
})
