import { useLayoutEffect, useRef, useState } from 'react'
import type { Drawing, PathPose } from './progress'

type Listener = (value: number) => void
type Progress = {
  follow: (listener: Listener) => () => void
  run: (target: number, duration: number) => () => void
}

const ease = (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t))

function createProgress(): Progress {
  const listeners = new Set<Listener>()
  let value = 0
  const set = (next: number) => {
    value = next
    for (const tell of listeners) tell(value)
  }
  return {
    follow(listener) {
      listeners.add(listener)
      listener(value)
      return () => listeners.delete(listener)
    },
    run(target, duration) {
      const from = value
      if (from === target) return () => {}
      const start = performance.now()
      let frame = requestAnimationFrame(function step(now) {
        const part = Math.min(1, Math.max(0, (now - start) / duration))
        set(from + (target - from) * ease(part))
        if (part < 1) frame = requestAnimationFrame(step)
      })
      return () => cancelAnimationFrame(frame)
    },
  }
}

const attribute = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)

function useFollowing(progress: Progress, pose: PathPose) {
  const path = useRef<SVGPathElement>(null)
  const latest = useRef(pose)
  latest.current = pose
  useLayoutEffect(
    () =>
      progress.follow((value) => {
        for (const [name, now] of Object.entries(latest.current(value)))
          path.current?.setAttribute(attribute(name), String(now))
      }),
    [progress],
  )
  return path
}

export const { useProgress, Canvas, Path, MovingPath }: Drawing<Progress> = {
  useProgress(target, duration) {
    const [progress] = useState(createProgress)
    useLayoutEffect(() => progress.run(target, duration), [progress, target, duration])
    return progress
  },
  Canvas: ({ width, height, children }) => (
    <svg width={width} height={height} aria-hidden style={{ display: 'block', overflow: 'visible' }}>
      {children}
    </svg>
  ),
  Path: ({ fill = 'none', ...props }) => <path fill={fill} {...props} />,
  MovingPath: ({ progress, pose, fill = 'none', ...props }) => (
    <path ref={useFollowing(progress, pose)} fill={fill} {...props} />
  ),
}
