import { QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { queryClient } from '@/foundation/query/queryClient'
import { files } from '@/platform/files'
import { mediaLibrary } from '@/platform/media-library'
import { showSnackBar } from '../hosts/calls'
import GalleryMediaScreen from './GalleryMediaScreen'

jest.mock('@legendapp/list/react-native', () => ({ LegendList: require('react-native').FlatList }))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('../hosts/calls', () => ({ showSnackBar: jest.fn() }))

afterEach(() => queryClient.clear())

test('neither "Done" nor a second tap returns a film before its size is known, and one that is too large is refused', async () => {
  let loaded = (_size: number) => {}
  jest
    .spyOn(mediaLibrary, 'getPage')
    .mockResolvedValue({ nodes: [{ uri: 'ph://film', name: 'film.mov', type: 'video' }] })
  jest.spyOn(files, 'sizeOf').mockReturnValue(
    new Promise((resolve) => {
      loaded = resolve
    }),
  )
  const goBack = jest.fn()
  render(
    <QueryClientProvider client={queryClient}>
      <GalleryMediaScreen route={{ params: { limit: 1 } }} navigation={{ goBack }} />
    </QueryClientProvider>,
  )
  const film = await screen.findByRole('checkbox', { name: 'film.mov' })
  fireEvent.press(film)
  fireEvent.press(screen.getByTestId('gallery-done'))
  fireEvent.press(film)
  expect(film).not.toBeChecked()
  expect(goBack).not.toHaveBeenCalled()

  fireEvent.press(film)
  await act(async () => loaded(300 * 1024 * 1024))
  expect(showSnackBar).toHaveBeenCalledWith(expect.objectContaining({ txMessage: 'general.oversizeVideo' }))
  expect(film).not.toBeChecked()
})
