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
  navigation.navigate('home')
  navigation.goBack()
  navigation.reset({ index: 0, routes: [] })
  navigation.resetRoot()
  expect(navigation.push('user', { id: 1 })).toEqual(StackActions.push('user', { id: 1 }))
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
