import { render } from '@testing-library/react-native'
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated'
import { wholeTransition } from './wholeTransition'

const from = { originX: 0, originY: 0, width: 80, height: 40 }
const to = { originX: 250, originY: 100, width: 200, height: 60 }
const named = (prefix: string, place: typeof from) =>
  Object.fromEntries(
    Object.entries(place).map(([key, n]) => [prefix + key[0].toUpperCase() + key.slice(1), n]),
  )

test.each([ReduceMotion.Never, ReduceMotion.Always])(
  'a view is at its new place before the last frame, which is not drawn (reduced motion: %s)',
  (mode) => {
    jest.spyOn(console, 'warn').mockImplementation() // says that the system's setting is overridden
    render(<ReducedMotionConfig mode={mode} />)
    const { initialValues, animations } = wholeTransition({
      ...named('current', from),
      ...named('target', to),
    } as any) as any
    const parts = Object.entries<any>(animations)
    for (const [key, part] of parts) part.onStart(part, initialValues[key], 1000)

    let drawn = {}
    let next = {}
    for (let time = 1000, isOver = false; !isOver; time += 16) {
      drawn = next
      isOver = parts.map(([, part]) => (part.finished ||= part.onFrame(part, time))).every(Boolean)
      next = Object.fromEntries(parts.map(([key, part]) => [key, part.current]))
    }
    expect(drawn).toEqual({ ...to, opacity: 1 })
  },
)
