import { render } from '@testing-library/react-native'
import { createRef } from 'react'
import { openUrl } from '@/platform/open-url'
import { WebPage } from './webView'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(async () => undefined) }))

test('a pressed phone number opens outside the app, because a web view would show an error', () => {
  const nothing = () => <></>
  const { UNSAFE_getByType: find } = render(
    <WebPage
      ref={createRef()}
      url="https://a.vn"
      mayLoad={() => true}
      renderLoading={nothing}
      renderError={nothing}
      onOpenedOutside={nothing}
    />,
  )
  const mayStart = find('WebView' as any).props.onShouldStartLoadWithRequest
  expect(mayStart({ url: 'https://a.vn/next', navigationType: 'click' })).toBe(true)
  // A page must not start a call by itself.
  expect(mayStart({ url: 'tel:1900', navigationType: 'other' })).toBe(false)
  expect(openUrl).not.toHaveBeenCalled()
  expect(mayStart({ url: 'tel:1900', navigationType: 'click' })).toBe(false)
  expect(openUrl).toHaveBeenCalledWith('tel:1900')
})
