import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { ErrorView } from './ErrorView'

jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))

const press = () => {}
const PERMISSION = 'Open settings'

test.each<[string, ReactElement, string[], string[]]>([
  [
    'a ready title takes precedence over its translation key',
    <ErrorView key="1" title="Gone" txTitle="general.oops" />,
    ['Gone'],
    [/Oops/.source],
  ],
  [
    'ready button labels take precedence over their translation keys',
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
    'a label without a callback shows no button',
    <ErrorView key="3" txSubBtnLabel="general.refresh" />,
    [],
    ['Refresh', 'Go Back'],
  ],
  [
    'LoginFailed shows no Go Back button without a callback',
    <ErrorView.LoginFailed key="4" />,
    ['Login failed'],
    ['Go Back'],
  ],
  [
    'Empty shows its message and a Go Back button',
    <ErrorView.Empty key="5" />,
    ['Oops! No Data', 'Go Back'],
    [],
  ],
  [
    'Empty shows no Go Back button if allowGoBack is false',
    <ErrorView.Empty key="6" allowGoBack={false} />,
    [],
    ['Go Back'],
  ],
  [
    'Expired shows a given title instead of its own',
    <ErrorView.Expired key="7" title="Over" />,
    ['Over'],
    [PERMISSION],
  ],
])('%s', (_, view, present, absent) => {
  render(view)
  for (const text of present) expect(screen.getByText(text)).toBeTruthy()
  for (const text of absent) expect(screen.queryByText(new RegExp(text))).toBeNull()
})
