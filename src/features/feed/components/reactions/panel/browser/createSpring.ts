import { FOCUS_SPRING } from '../emojiPanel'

const STEP = 1 / 240
const LONGEST_FRAME = 1 / 15
const isNear = (value: number, goal: number) => Math.abs(value - goal) < 0.002

/**
 * Animates numbers with a spring and passes them to `draw` in each frame until they come to rest. A new
 * target changes the running animation instead of starting another one.
 */
export function createSpring(start: number[], draw: (values: number[]) => void) {
  const { mass, stiffness, damping } = FOCUS_SPRING
  const values = [...start]
  const speeds = start.map(() => 0)
  let goals = start
  let frame = 0
  let last = 0

  const advance = () => {
    for (const index of values.keys()) {
      const pull = stiffness * (goals[index] - values[index]) - damping * speeds[index]
      speeds[index] += (pull / mass) * STEP
      values[index] += speeds[index] * STEP
    }
  }

  const next = (now: number) => {
    const elapsed = Math.min(LONGEST_FRAME, Math.max(STEP, (now - last) / 1000))
    last = now
    for (let time = 0; time < elapsed; time += STEP) advance()
    const isAtRest = values.every(
      (value, index) => isNear(value, goals[index]) && isNear(speeds[index] * 0.01, 0),
    )
    if (isAtRest) values.splice(0, values.length, ...goals)
    draw(values)
    frame = isAtRest ? 0 : requestAnimationFrame(next)
  }

  return {
    moveTo(...wanted: number[]) {
      goals = wanted
      if (frame) return
      last = performance.now()
      frame = requestAnimationFrame(next)
    },
    stop: () => cancelAnimationFrame(frame),
  }
}
