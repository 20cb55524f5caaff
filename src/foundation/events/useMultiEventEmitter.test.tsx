import { renderHook } from '@testing-library/react-native'
import { MyEventEmitter } from './MyEventEmitter'
import { useEventEmitter } from './useEventEmitter'
import { useMultiEventEmitter } from './useMultiEventEmitter'

test('the event hooks listen while mounted and renew the listener only when a dependency changes', () => {
  const heard: unknown[] = []
  const { rerender, unmount } = renderHook(
    ({ render, dependency }: { render: number; dependency: number }) => {
      useMultiEventEmitter(
        ['moreBottomSheetClose', 'selectAttachmentOption'],
        (delivery) => heard.push([render, delivery]),
        [dependency],
      )
      useEventEmitter('selectAttachmentOption', (payload) => heard.push([render, payload]))
    },
    { initialProps: { render: 1, dependency: 1 } },
  )
  rerender({ render: 2, dependency: 1 })
  MyEventEmitter.emit('selectAttachmentOption', 'x')
  expect(heard.splice(0)).toEqual([
    [1, { event: 'selectAttachmentOption', data: 'x' }],
    [1, 'x'],
  ])
  rerender({ render: 3, dependency: 2 })
  MyEventEmitter.emit('moreBottomSheetClose')
  expect(heard.splice(0)).toEqual([[3, { event: 'moreBottomSheetClose', data: undefined }]])
  unmount()
  MyEventEmitter.emit('moreBottomSheetClose')
  MyEventEmitter.emit('selectAttachmentOption', 'y')
  expect(heard).toEqual([])
})
