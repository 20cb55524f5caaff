import { StackActions, StackRouter } from '@react-navigation/native'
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

test('navigation calls before the container is ready are dropped, but push and pop return their action', () => {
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

test('push ignores a quick second call for the screen that it has just opened', () => {
  const ready = container()
  navigation.navigationRef.current = ready as any
  const opened = jest.fn()
  ready.dispatch.mockImplementation(({ payload }) => {
    opened(payload.params.domain)
    const top = { name: 'main', state: { index: 0, routes: [payload] } }
    ready.getRootState.mockReturnValue({ index: 0, routes: [top] })
  })
  const now = jest.spyOn(performance, 'now')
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

const page = (name: string, id?: string) => ({ name, key: `${name}${id}`, params: id ? { id } : undefined })
const group = page('groupDetail', '1')
const post = page('postDetail', '7')

test.each([
  [
    'the group that the post was opened from',
    [group, post],
    ['groupDetail', { id: '1' }],
    ['tabs', 'group 1'],
  ],
  ['another group', [group, post], ['groupDetail', { id: '2' }], ['tabs', 'group 1', 'post 7', 'group 2']],
  ['another group from a group', [group], ['groupDetail', { id: '2' }], ['tabs', 'group 1', 'group 2']],
  ['the page in front', [group], ['groupDetail', { id: '1' }], ['tabs', 'group 1']],
  ['the tabs', [group, post], ['bottomTab', { screen: 'work' }], ['tabs']],
] as const)(
  'navigate to %s returns to the page if it is open, and otherwise opens it',
  (_case, above, [name, params], expected) => {
    const router = StackRouter({})
    const routeNames = ['bottomTab', 'groupDetail', 'postDetail']
    const options = { routeNames, routeParamList: {}, routeGetIdList: {} }
    const partial = { routes: [page('bottomTab'), ...above], index: above.length }
    let state = router.getRehydratedState(partial, options)
    const ready = container()
    ready.getRootState.mockImplementation(() => state)
    ready.dispatch.mockImplementation((action) => {
      state = router.getStateForAction(state, action, options) as typeof state
    })
    navigation.navigationRef.current = ready as any
    navigation.navigate(name, params as any)
    const titles: Record<string, string> = { bottomTab: 'tabs', groupDetail: 'group ', postDetail: 'post ' }
    const idOf = (shown?: { id?: string }) => shown?.id ?? ''
    expect(state.routes.map((route) => titles[route.name] + idOf(route.params))).toEqual(expected)
    expect(state.routes.at(-1)?.params).toEqual(params)
  },
)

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
