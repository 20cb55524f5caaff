import { renderHook } from '@testing-library/react-native'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { UploadAttachmentStore } from '../UploadAttachmentStore'
import { useTrayPicks } from './useTrayPicks'

let mockIsInFront = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsInFront }),
  useFocusEffect: jest.requireActual('react').useEffect,
}))
const mockTray = UploadAttachmentStore.create()
jest.mock('@/foundation/state/useStores', () => ({ useStores: () => ({ uploadAttachmentStore: mockTray }) }))

const picture = {
  id: '1',
  filename: 'a.jpg',
  mime: 'image',
  path: 'a',
  thumbnail: 'a',
  origin: 'storage',
} as const

test('a form receives picked items only while focused, and clears the store on unmount', () => {
  const File = jest.fn()
  const { unmount } = renderHook(() => useTrayPicks({ File }))
  mockIsInFront = false
  MyEventEmitter.emit('selectMediaPhoto', [picture])
  MyEventEmitter.emit('selectAttachmentOption', 'File')
  expect([mockTray.storageMedia.length, File.mock.calls.length]).toEqual([0, 0])
  mockIsInFront = true
  MyEventEmitter.emit('selectMediaPhoto', [picture])
  MyEventEmitter.emit('selectAttachmentOption', 'File')
  MyEventEmitter.emit('selectAttachmentOption', 'toString')
  expect([mockTray.storageMedia.length, File.mock.calls.length]).toEqual([1, 1])
  unmount()
  expect(mockTray.storageMedia).toHaveLength(0)
})

test('a covered form still counts its own attachments', () => {
  const below = renderHook(() => useTrayPicks())
  mockTray.setStorageMedia([picture])
  const above = renderHook(() => useTrayPicks())
  expect([below.result.current.count(), above.result.current.count()]).toEqual([1, 0])
})
