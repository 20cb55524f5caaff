import { fireEvent, render, screen } from '@testing-library/react-native'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import { ContactCard } from './ContactCard'

const contact = {
  domain: 'linh.nguyen',
  displayName: 'Linh',
  workingEmail: 'linh@mail.example',
  hasQuibo: true,
}

test.each([
  ['every channel', contact, ['Phone', 'Quibo', 'Microsoft Teams', 'Email', 'Profile'], 5],
  ['no Quibo', { ...contact, hasQuibo: false }, ['Phone', 'Microsoft Teams', 'Email', 'Profile'], 4],
  [
    'no Teams and no mail without a company address',
    { ...contact, workingEmail: null },
    ['Phone', 'Quibo', 'Profile'],
    3,
  ],
])('a contact has %s', (_, person, channels, opened) => {
  const open = jest.fn()
  for (const name of ['phoneCall', 'openQuiboApp', 'openTeamsApp', 'sendEmail'] as const)
    jest.spyOn(NativeHelper, name).mockImplementation(open)
  render(<ContactCard contact={person} showContact onPressProfile={open} />)
  const buttons = screen.getAllByRole('button')
  expect(buttons.map((button) => button.props.accessibilityLabel)).toEqual(channels)
  for (const button of buttons) fireEvent.press(button)
  expect(open).toHaveBeenCalledTimes(opened)
})
