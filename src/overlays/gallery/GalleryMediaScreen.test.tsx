import { QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { queryClient } from '@/foundation/query/queryClient'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/media-library'
import { systemPermissions } from '@/platform/permissions'
import { showSnackBar } from '../hosts/calls'
import GalleryMediaScreen from './GalleryMediaScreen'

jest.mock('@legendapp/list/react-native', () => ({ LegendList: require('react-native').FlatList }))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('../hosts/calls', () => ({ showSnackBar: jest.fn() }))

afterEach(() => queryClient.clear())

test('with a limit of one, a double tap returns an item once its size is known, unless it is too large', async () => {
  jest.spyOn(mediaLibrary, 'getPage').mockResolvedValue({
    nodes: [
      { uri: 'ph://film', name: 'film.mov', type: 'video' },
      { uri: 'ph://photo', name: 'photo.jpg', type: 'image' },
    ],
  })
  const load: Record<string, (path: string) => void> = {}
  jest.spyOn(mediaLibrary, 'fileOf').mockImplementation(
    (uri) =>
      new Promise((resolve) => {
        load[uri] = resolve
      }),
  )
  jest
    .spyOn(files, 'sizeOf')
    .mockResolvedValueOnce(300 * 1024 * 1024)
    .mockResolvedValue(1)
  const goBack = jest.fn()
  const { unmount } = render(
    <QueryClientProvider client={queryClient}>
      <GalleryMediaScreen route={{ params: { limit: 1 } }} navigation={{ goBack }} />
    </QueryClientProvider>,
  )
  const film = await screen.findByRole('checkbox', { name: 'film.mov' })
  fireEvent.press(film)
  fireEvent.press(screen.getByTestId('gallery-done'))
  fireEvent.press(film)
  expect(film).toBeChecked()
  expect(goBack).not.toHaveBeenCalled()
  load['ph://film']('film')
  await waitFor(() => expect(film).not.toBeChecked())
  expect(showSnackBar).toHaveBeenCalledWith(expect.objectContaining({ txMessage: 'general.oversizeVideo' }))

  // Of several items, the one tapped last is returned, even if another one is measured first.
  const photo = screen.getByRole('checkbox', { name: 'photo.jpg' })
  for (const item of [film, photo, photo]) fireEvent.press(item)
  await act(async () => load['ph://film']('film'))
  load['ph://photo']('photo')
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1))
  const chosen = new Promise((resolve) => {
    MyEventEmitter.addListener('selectMediaPhoto', resolve)
  })
  unmount()
  expect(await chosen).toEqual([expect.objectContaining({ id: 'photo.jpg', size: 1 })])
})

test('who shares only selected photos with the app can share others from the gallery', async () => {
  const shareMore = jest.fn(async () => {})
  Object.assign(mediaLibrary, { addFiles: undefined, shareMore })
  const access = { 'ios.permission.PHOTO_LIBRARY': 'limited' } as never
  jest.spyOn(systemPermissions, 'checkMany').mockResolvedValue(access)
  jest.replaceProperty(device, 'platform', 'ios')
  jest
    .spyOn(mediaLibrary, 'getPage')
    .mockResolvedValue({ nodes: [{ uri: 'ph://photo', name: 'photo.jpg', type: 'image' }] })
  render(
    <QueryClientProvider client={queryClient}>
      <GalleryMediaScreen route={{}} navigation={{ goBack: jest.fn() }} />
    </QueryClientProvider>,
  )
  fireEvent.press(await screen.findByTestId('gallery-add'))
  expect(shareMore).toHaveBeenCalled()
})
