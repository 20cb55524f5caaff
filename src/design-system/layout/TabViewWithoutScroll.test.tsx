import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { TabViewWithoutScroll } from './TabViewWithoutScroll'

jest.mock('@/i18n/i18n', () => ({ i18n: { language: 'en' } }))
jest.mock('./ResizingView', () => ({ ResizingView: jest.requireActual('react-native').View }))

const routes = ['One', 'Two', 'Three'].map((label) => ({ key: label, label }))
const hidden = { includeHiddenElements: true }
const scenes = { routes, renderScene: ({ key }: { key: string }) => <Text>{`scene ${key}`}</Text> }
const mounted = () =>
  routes.filter(({ key }) => screen.queryByText(`scene ${key}`, hidden)).map(({ key }) => key)
const shown = () => routes.filter(({ key }) => screen.queryByText(`scene ${key}`)).map(({ key }) => key)

it('mounts a scene when first selected and keeps it mounted while hidden', () => {
  const onTabChange = jest.fn()
  render(<TabViewWithoutScroll {...scenes} onTabChange={onTabChange} />)
  expect(mounted()).toEqual(['One'])

  fireEvent.press(screen.getByText('Three'))
  expect(mounted()).toEqual(['One', 'Three'])
  expect(shown()).toEqual(['Three'])

  fireEvent.press(screen.getByText('One'))
  expect(shown()).toEqual(['One'])
  expect(mounted()).toEqual(['One', 'Three'])
  expect(onTabChange).not.toHaveBeenCalled()
})

it('keeps the selected tab when others are removed, and selects the first if it is removed', () => {
  const { rerender } = render(<TabViewWithoutScroll {...scenes} />)
  fireEvent.press(screen.getByText('Two'))
  rerender(<TabViewWithoutScroll {...scenes} routes={routes.slice(1)} />)
  expect(shown()).toEqual(['Two'])
  rerender(<TabViewWithoutScroll {...scenes} routes={routes.slice(2)} />)
  expect(shown()).toEqual(['Three'])
})

it('a parent with indexTab and onTabChange controls the selection', () => {
  const onTabChange = jest.fn()
  const { rerender } = render(<TabViewWithoutScroll {...scenes} indexTab={0} onTabChange={onTabChange} />)
  fireEvent.press(screen.getByText('One'))
  expect(onTabChange).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Three'))
  expect(onTabChange).toHaveBeenCalledWith(2)
  expect(shown()).toEqual(['One'])

  rerender(<TabViewWithoutScroll {...scenes} indexTab={2} onTabChange={onTabChange} />)
  expect(shown()).toEqual(['Three'])
})
