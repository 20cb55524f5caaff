import { act, render, screen, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/foundation/query/queryClient'
import type { ReactionSummary } from '../../model/reactions'
import { HOLDS_POSTS } from '../../queries/cachedPosts'
import { feedQueryKeys } from '../../queries/feedQueryKeys'
import { FeedServices } from '../../services/FeedServices'
import type { ReactionBarProps } from './reactionBarTypes'
import { UserInteractionBox, type UserInteractionBoxProps } from './UserInteractionBox'

let bar: ReactionBarProps
jest.mock('./ReactionBar', () => ({
  ReactionBar: (props: ReactionBarProps) => {
    bar = props
    return props.children
  },
}))

const reactions: ReactionSummary = {
  total: 7,
  userReacted: 'love',
  reactions: [
    { key: 'love', value: 3 },
    { key: 'cheer', value: 2 },
    { key: 'like', value: 1 },
    { key: 'wow', value: 1 },
  ],
}
const show = (props: Partial<UserInteractionBoxProps> = {}) =>
  render(<UserInteractionBox postId="f1" groupId="g1" reactions={reactions} {...props} />)

beforeAll(() => queryClient.setDefaultOptions({ queries: { gcTime: Infinity, meta: HOLDS_POSTS } }))
afterEach(() => {
  queryClient.clear()
  jest.restoreAllMocks()
})

test('each new reaction shows at once, is sent once, and stays if the request fails', async () => {
  const send = jest.spyOn(FeedServices, 'reactFeed').mockRejectedValue(new Error('refused'))
  const detail = feedQueryKeys.detail('f1').queryKey
  queryClient.setQueryData(detail, { id: 'f1', totalReaction: reactions })
  show()

  for (const [gesture, label, total] of [
    [() => bar.onSubmitReaction?.('love'), 'Love', 7],
    [() => bar.onSubmitReaction?.('wow'), 'Wow', 7],
    [() => bar.onPressAction?.(), 'Like', 6],
    [() => bar.onPressAction?.(), 'Like', 7],
  ] as const) {
    await act(async () => gesture())
    expect(screen.getByText(label)).toBeOnTheScreen()
    expect(screen.getByText(String(total))).toBeOnTheScreen()
  }
  const copy = { totalReaction: { userReacted: 'like', total: 7 } }
  await waitFor(() => expect(queryClient.getQueryData(detail)).toMatchObject(copy))
  expect(send.mock.calls.map(([{ action }]) => action)).toEqual(['wow', 'remove', 'like'])
})

test('a copy of the post loaded while a reaction is being sent gets the reaction, too', async () => {
  let answer = (_isDone: true) => {}
  const send = jest.spyOn(FeedServices, 'reactFeed')
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  show()
  await act(async () => bar.onSubmitReaction?.('wow'))
  await waitFor(() => expect(send).toHaveBeenCalled())
  const detail = feedQueryKeys.detail('f1').queryKey
  queryClient.setQueryData(detail, { id: 'f1', totalReaction: reactions })
  await act(async () => answer(true))
  expect(queryClient.getQueryData(detail)).toMatchObject({ totalReaction: { userReacted: 'wow' } })
})

test('a recycled row shows the reactions of its new post', async () => {
  jest.spyOn(FeedServices, 'reactFeed').mockResolvedValue(true)
  const { rerender } = show()
  await act(async () => bar.onSubmitReaction?.('wow'))
  rerender(<UserInteractionBox postId="f2" groupId="g1" reactions={reactions} />)
  expect(screen.getByText('Love')).toBeOnTheScreen()
})

test.each([
  [{ totalView: 5, numberOfComment: 2 }, ['7', '5 views', '2 comments', 'Share']],
  [{ totalView: 5, numberOfComment: 2, enableInteraction: false }, ['7', '2 comments']],
  [{ reactions: { total: 0, reactions: [] } }, ['Like', 'Share']],
])('%j shows %j', (props, texts) => {
  show(props)
  const shown = ['7', '5 views', '2 comments', 'Like', 'Share'].filter((text) => screen.queryByText(text))
  expect(shown).toEqual(texts)
})
