import { act, render } from '@testing-library/react-native'
import type { FrameInfo } from 'react-native-reanimated'
import { RevealContainer } from './RevealContainer'

const mockFrames = { isActive: true, run: (_: FrameInfo) => {} }

jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  scheduleOnRN: (call: () => void) => call(),
}))
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated/mock'),
  measure: () => ({ height: 100, pageY: 0 }),
  useFrameCallback: (run: typeof mockFrames.run) => {
    mockFrames.run = run
    return { setActive: (isActive: boolean) => Object.assign(mockFrames, { isActive }) }
  },
}))

const passTime = () => {
  for (let frame = 0; frame < 600; frame++)
    act(() => mockFrames.run({ timeSincePreviousFrame: 16 } as FrameInfo))
}

test('nothing runs in each frame after an answer was revealed, until it continues', () => {
  const onUncovered = jest.fn()
  const answer = (animate: boolean) => (
    <RevealContainer startsLive startsAtEnd={false} {...{ animate, onUncovered }}>
      {null}
    </RevealContainer>
  )
  const { rerender } = render(answer(true))
  passTime()
  expect(mockFrames.isActive).toBe(true)
  rerender(answer(false))
  passTime()
  expect(onUncovered).toHaveBeenCalledTimes(1)
  expect(mockFrames.isActive).toBe(false)
  rerender(answer(true))
  expect(mockFrames.isActive).toBe(true)
})
