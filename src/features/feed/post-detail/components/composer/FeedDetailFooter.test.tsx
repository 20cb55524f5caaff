import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { withLocalState } from '@/foundation/state/withLocalState'
import type { FeedItem } from '../../../model/FeedItem'
import { replyTo } from '../../model/commentText'
import { createPostDetail, useController } from '../../model/createPostDetail'
import { FeedDetailFooter } from './FeedDetailFooter'

jest.mock('@/foundation/hooks/useCustomInset', () => ({ useCustomInset: () => ({ bottom: 10 }) }))
jest.mock('@/overlays/sheets/KeyboardTrackingView', () => ({
  KeyboardTrackingView: ({ children }: { children: (isOpen: boolean) => unknown }) => children(true),
}))

const anna = { userId: '7', domain: 'anna.le', displayName: 'Anna Le' }
const feed = { interactionEnabled: true, group: { id: 'g' } } as FeedItem

beforeEach(() => jest.useFakeTimers())
// The caret moves in the next frame, so the DOM must stay until then.
afterEach(() => act(() => jest.runAllTimers()))

test('a half-written comment comes back after a reply was cancelled, and after one was sent', () => {
  let post!: ReturnType<typeof useController>
  const onComment = jest.fn()
  const Post = withLocalState(createPostDetail, () => {
    post = useController()
    return <FeedDetailFooter feed={feed} autoFocus={false} onComment={onComment} />
  })
  render(<Post />)
  act(() => post.setFooterShown(true))
  const write = (text: string) =>
    fireEvent(screen.getByTestId('comment-input'), 'change', {
      nativeEvent: { text, selection: { start: text.length, end: text.length } },
    })
  const reply = () => act(() => post.setInitialComment(replyTo({ author: anna } as never, 'c1')))
  const photo = { id: 'p', path: 'p' }
  write('Five minutes of writing')
  act(() => post.updateMedias([photo]))
  reply()
  expect(post.state.message).toBe('{{7}} ')
  fireEvent.press(screen.getByText('Cancel'))
  act(() => jest.runAllTimers())
  expect(post.state).toMatchObject({ message: 'Five minutes of writing', storageMedias: [photo] })

  reply()
  write('Anna Le yes')
  const send = () => fireEvent.press(screen.getByTestId('send-comment'))
  send()
  send()
  expect(onComment).toHaveBeenCalledTimes(1)
  expect(onComment).toHaveBeenCalledWith(expect.objectContaining({ message: '{{7}} yes', storage: [photo] }))
  // The user writes something else before the half-written comment is back.
  act(() => jest.advanceTimersByTime(600))
  write('Thanks')
  act(() => jest.runAllTimers())
  expect(post.state.message).toBe('Thanks')
  send()
  act(() => jest.runAllTimers())
  expect(post.state).toMatchObject({ message: 'Five minutes of writing', storageMedias: [] })
})
