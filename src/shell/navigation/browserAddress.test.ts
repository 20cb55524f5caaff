import { findFocusedRoute, getStateFromPath } from '@react-navigation/native'
import { setRootStore } from '@/foundation/state/useStores'
import { createBrowserLinking } from './browserAddress'
import { browserPaths, linkPaths } from './pathConfig'
import { stateOfAddress } from './stateOfAddress'

const open = (address: string) => {
  Object.assign(window, { location: new URL(address, 'http://app.test') })
  return createBrowserLinking()
}
const stateOf = (name: string, params?: object) => ({
  routes: [{ name: 'bottomTab' }, { name, params }],
  index: 1,
})

beforeAll(() => setRootStore({ authStore: { appState: 'login' } } as never))
afterAll(() => setRootStore(undefined))

test('the fixed state for the first tab equals the state from the path table', () => {
  expect(stateOfAddress('/', browserPaths)).toEqual(getStateFromPath('/', browserPaths))
})

test.each([
  ['/', 'homeMainScreen', undefined],
  ['/orvex/groups', 'groupScreen', undefined],
  ['/support-center', 'support', undefined],
  ['/feed-detail?id=12', 'postDetail', { id: '12' }],
  ['/expense/transaction/detail?id=4', 'transactionDetail', { id: 4 }],
  ['/privacy/birthday', 'birthdaySettings', undefined],
  ['/share-email?feedId=f3', 'shareEmail', { feedId: 'f3' }],
  ['/authenticator-otp?module=payroll', 'authenticatorOTP', { module: 'payroll' }],
])('%s opens %s and shows the same address', (address, name, params) => {
  const { getPathFromState } = open('/')
  const state = getStateFromPath(address, browserPaths)!
  expect(findFocusedRoute(state)).toMatchObject({ name, ...(params && { params }) })
  expect(getPathFromState!(state, browserPaths)).toBe(address)
})

test('a screen that needs its caller keeps the URL of the page below it', () => {
  const { getPathFromState } = open('/')
  const group = { name: 'groupDetail', params: { id: 'g1' } }
  const state = {
    routes: [{ name: 'bottomTab' }, group, { name: 'selectSkills', params: { type: 'SKILL' } }],
  }
  expect(getPathFromState!(state, browserPaths)).toBe('/group-detail?id=g1')
  expect(getStateFromPath('/select-skills', browserPaths)).toBeUndefined()
})

test('a nested screen without a URL has the URL of its parent route', () => {
  const { getPathFromState } = open('/')
  const payroll = { routes: [{ name: 'profileStack', state: { routes: [{ name: 'payroll' }] } }] }
  const address = getPathFromState!(payroll, browserPaths)
  expect(address).toBe('/profile-stack')
  expect(findFocusedRoute(getStateFromPath(address, browserPaths)!)?.name).toBe('profileStack')
})

test('a page opened above the tabs has the same URL as inside its tab', () => {
  const { getPathFromState } = open('/')
  const tasks = { screen: 'myTask', params: { status: 'open' } }
  expect(getPathFromState!(stateOf('workTabBar', tasks), browserPaths)).toBe('/my-tasks?status=open')
  expect(getPathFromState!(stateOf('categoryDetail', { id: '4' }), browserPaths)).toBe(
    '/wiki/category-detail?id=4',
  )
})

test('the requested URL is kept until the sign-in and reset at sign-out', () => {
  const { getPathFromState } = open('/feed-detail?id=12')
  const login = { routes: [{ name: 'login' }] }
  expect(getPathFromState!(login, browserPaths)).toBe('/feed-detail?id=12')
  // The tab navigator has mounted, but the navigators inside the tabs have not.
  expect(getPathFromState!({ routes: [{ name: 'bottomTab' }] }, browserPaths)).toBe('/feed-detail?id=12')
  getPathFromState!(stateOf('postDetail', { id: '12' }), browserPaths)
  expect(getPathFromState!(login, browserPaths)).toBe('/')
})

test('app links open only link paths, not every URL of the browser', () => {
  expect(getStateFromPath('/share-email?feedId=f3', linkPaths)).toBeUndefined()
  expect(findFocusedRoute(getStateFromPath('/my-tasks', linkPaths)!)?.name).toBe('myTask')
})
