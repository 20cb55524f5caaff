import { StackActions } from '@react-navigation/native'
import * as navigation from './navigationService'

const container = () => ({
  isReady: () => true,
  dispatch: jest.fn(),
  canGoBack: jest.fn(() => false),
  goBack: jest.fn(),
  reset: jest.fn(),
  resetRoot: jest.fn(),
  getRootState: jest.fn(),
  addListener: () => () => {},
})

test('movements before the container is ready are dropped, and stack movements still return their action', () => {
  navigation.navigate('wikiHome')
  navigation.goBack()
  navigation.reset({ index: 0, routes: [] })
  navigation.resetRoot()
  expect(navigation.push('userDetail', { domain: 'lan' })).toEqual(
    StackActions.push('userDetail', { domain: 'lan' }),
  )
  expect(navigation.pop(2)).toEqual(StackActions.pop(2))

  const ready = container()
  navigation.navigationRef.current = ready as any
  expect(ready.dispatch).not.toHaveBeenCalled()

  navigation.replace('login')
  expect(ready.dispatch).toHaveBeenCalledWith(StackActions.replace('login'))
  navigation.goBack()
  expect(ready.goBack).not.toHaveBeenCalled()
  ready.canGoBack.mockReturnValue(true)
  navigation.goBack()
  expect(ready.goBack).toHaveBeenCalled()
})

test('a quick double tap opens a screen once; another one, or the same later, opens', () => {
  const ready = container()
  navigation.navigationRef.current = ready as any
  const opened = jest.fn()
  ready.dispatch.mockImplementation(({ payload }) => {
    opened(payload.params.domain)
    const top = { name: 'main', state: { index: 0, routes: [payload] } }
    ready.getRootState.mockReturnValue({ index: 0, routes: [top] })
  })
  const now = jest.spyOn(Date, 'now')
  for (const [time, domain] of [
    [1000, 'an'],
    [1400, 'an'],
    [1450, 'binh'],
    [1460, 'an'],
    [2000, 'an'],
  ] as const) {
    now.mockReturnValue(time)
    navigation.push('userDetail', { domain })
  }
  expect(opened.mock.calls.flat()).toEqual(['an', 'binh', 'an', 'an'])
})

test.each([
  [
    { index: 1, routes: [{ name: 'a' }, { name: 'tabs', state: { index: 0, routes: [{ name: 'home' }] } }] },
    'home',
  ],
  [{ index: 3, routes: [{ name: 'a' }] }, undefined],
  [undefined, undefined],
])('the active route of %j is %s', (state, name) => {
  expect(navigation.getActiveRouteName(state)).toBe(name)
})
