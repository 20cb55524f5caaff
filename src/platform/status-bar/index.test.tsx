import { render } from '@testing-library/react-native'
import { StatusBar } from './index.ios'

const mockSetLight = jest.fn()
jest.mock('expo', () => ({
  requireNativeModule: () => ({ setLight: (isLight: boolean) => mockSetLight(isLight) }),
}))

const latest = async () => {
  await new Promise(setImmediate)
  return mockSetLight.mock.lastCall?.[0]
}

it('styles the bar as the last mounted component says', async () => {
  const app = render(<StatusBar barStyle="dark-content" />)
  expect(await latest()).toBe(false)
  const page = render(<StatusBar barStyle="light-content" />)
  expect(await latest()).toBe(true)
  const dialog = render(<StatusBar barStyle="dark-content" />)
  expect(await latest()).toBe(false)
  dialog.unmount()
  expect(await latest()).toBe(true)
  app.unmount()
  expect(await latest()).toBe(true)
  page.unmount()
  expect(await latest()).toBe(false)
})
