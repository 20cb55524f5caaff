import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { ErrorView } from './ErrorView'

jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))

const press = () => {}
const PERMISSION = 'Open settings'

test.each<[string, ReactElement, string[], string[]]>([
  [
    'a ready title wins',
    <ErrorView key="1" title="Gone" txTitle="general.oops" />,
    ['Gone'],
    [/Oops/.source],
  ],
  [
    'ready labels win',
    <ErrorView
      key="2"
      onPrimaryBtnPress={press}
      primaryBtnLabel="Leave"
      onSubBtnPress={press}
      subBtnLabel="Ask"
      txSubBtnLabel="general.refresh"
    />,
    ['Leave', 'Ask'],
    ['Go Back', 'Refresh'],
  ],
  [
    'a label alone makes no button',
    <ErrorView key="3" txSubBtnLabel="general.refresh" />,
    [],
    ['Refresh', 'Go Back'],
  ],
  ['no way back without a callback', <ErrorView.LoginFailed key="4" />, ['Login failed'], ['Go Back']],
  ['a detail without data', <ErrorView.Empty key="5" />, ['Oops! No data', 'Go Back'], []],
  ['and without a way back', <ErrorView.Empty key="6" allowGoBack={false} />, [], ['Go Back']],
  ['a member keeps a given title', <ErrorView.Expired key="7" title="Over" />, ['Over'], [PERMISSION]],
])('%s', (_, view, present, absent) => {
  render(view)
  for (const text of present) expect(screen.getByText(text)).toBeTruthy()
  for (const text of absent) expect(screen.queryByText(new RegExp(text))).toBeNull()
})
