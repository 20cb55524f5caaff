import { act, render, screen } from '@testing-library/react-native'
import ImageCacheHelper from './ImageCacheHelper'
import SmartImage from './SmartImage'

jest.mock('@/design-system/layout/Picture', () => {
  const { View } = require('react-native')
  return { Picture: (props: object) => <View testID="picture" {...props} /> }
})

const PLACEHOLDER = 42
const a = { uri: 'https://files.test/a.png' }
const b = { uri: 'https://files.test/b.png' }
const picture = () => screen.getByTestId('picture').props
const loaded = { source: { url: '', width: 30, height: 20 } }

test('a failed picture shows the placeholder until the URL changes, and stores no size', () => {
  const onError = jest.fn()
  const view = (source: object) => (
    <SmartImage source={source} assetPlaceholder={PLACEHOLDER} onError={onError} />
  )
  render(view(a))
  act(() => picture().onError({ error: 'not found' }))
  expect(onError).toHaveBeenCalledWith()
  expect(picture().source).toBe(PLACEHOLDER)
  expect(picture().onLoad).toBeUndefined()

  screen.rerender(view(b))
  expect(picture().source).toEqual(b)
  act(() => picture().onLoad(loaded))
  expect(ImageCacheHelper.instance.getItem(b.uri)).toEqual({ width: 30, height: 20 })
  expect(ImageCacheHelper.instance.hasExisting(a.uri)).toBe(false)

  screen.rerender(view(a))
  expect(picture().source).toEqual(a)
})

test.each([
  ['an address', a, true],
  ['a local file', { uri: 'file:///tmp/a.png' }, true],
  ['a picture inside its address', { uri: 'data:image/png;base64,AAAA' }, false],
])('onLoad reports the size of %s', (_, source, isRemembered) => {
  ImageCacheHelper.instance.clearCache()
  const onLoad = jest.fn()
  render(<SmartImage source={source} onLoad={onLoad} />)
  act(() => picture().onLoad(loaded))
  expect(onLoad).toHaveBeenCalledWith({ width: 30, height: 20 })
  expect(ImageCacheHelper.instance.hasExisting(source.uri)).toBe(isRemembered)
})

test('an empty URL shows only the placeholder', () => {
  render(<SmartImage source={{ uri: '' }} assetPlaceholder={PLACEHOLDER} />)
  expect(picture()).toMatchObject({ source: PLACEHOLDER })
  expect(picture().onError).toBeUndefined()
})
