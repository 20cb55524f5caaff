import * as browser from 'expo-web-browser'
import { Linking, Platform } from 'react-native'
import { openUrl } from './index.native'

jest.mock('react-native', () => ({ Platform: { OS: 'android' }, Linking: { openURL: jest.fn() } }))
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
}))
jest.mock('@/platform/build-constants', () => ({
  buildConstants: { DEEP_LINKS_PREFIXES: 'https://staff.test,https://Portal.test/' },
}))

const PAGE = 'https://portal.test/forms/7'

test.each([
  { url: PAGE, opensIn: 'browser' },
  { url: PAGE, os: 'ios' },
  { url: PAGE, browserPackage: undefined, opensIn: 'browser' },
  { url: 'https://portal.test.example.com/forms/7' },
  { url: 'zuridor://portal.test/forms/7' },
])('$url on $os opens in the $opensIn', async (given) => {
  const { url, os = 'android', opensIn = 'system' } = given
  const preferredBrowserPackage = 'browserPackage' in given ? given.browserPackage : 'com.browser'
  jest.clearAllMocks()
  Object.assign(Platform, { OS: os })
  jest.mocked(browser.getCustomTabsSupportingBrowsersAsync).mockResolvedValue({
    preferredBrowserPackage,
    browserPackages: ['com.browser'],
    servicePackages: [],
  })
  await openUrl(url)
  const isBrowser = opensIn === 'browser'
  expect(jest.mocked(browser.openBrowserAsync).mock.calls).toEqual(
    isBrowser ? [[url, { browserPackage: 'com.browser' }]] : [],
  )
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(isBrowser ? [] : [[url]])
})

test.each([
  ['https://a.vn/Quy%20định.pdf?x=[1]', 'https://a.vn/Quy%20%C4%91%E1%BB%8Bnh.pdf?x=%5B1%5D'],
  ['https://a.vn/100%?next=a%2520b#c', 'https://a.vn/100%25?next=a%2520b#c'],
  ['telprompt:0912 345 678', 'telprompt:0912%20345%20678'],
])('on an iPhone %s is encoded only once', async (url, encoded) => {
  Object.assign(Platform, { OS: 'ios' })
  await openUrl(url)
  expect(Linking.openURL).toHaveBeenLastCalledWith(encoded)
})
