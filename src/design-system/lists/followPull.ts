/**
 * In points: how far the disc can be pulled, how far it must be pulled to refresh, and where it stays while
 * refreshing.
 */
export const MAX_PULL = 96
export const TRIGGER = 64
export const REST = 60

const HIDDEN = -44
const SLOP = 6

/** The disc's styles for a pull distance. While the finger holds the disc, it moves without a transition. */
export const pose = (pull: number, isHeld: boolean) => ({
  transform: `translateY(${HIDDEN + pull}px)`,
  opacity: String(Math.min(1, pull / (TRIGGER / 2))),
  transition: isHeld ? 'none' : 'transform 200ms ease-out, opacity 200ms ease-out',
})

/** The further the finger goes, the less the disc follows. */
const resist = (distance: number) => MAX_PULL * (1 - Math.exp(-distance / (MAX_PULL * 1.4)))

type Listener = {
  canPull: () => boolean
  onMove: (pull: number) => void
  onRelease: (pull: number) => void
}

/** Reports how far a finger pulls down content that is already scrolled to its top. */
export function followPull(scroller: HTMLElement, { canPull, onMove, onRelease }: Listener) {
  let start: { x: number; y: number } | undefined
  let isPulling = false
  let pull = 0

  const onStart = ({ touches }: TouchEvent) => {
    const isFree = touches.length === 1 && scroller.scrollTop <= 0 && canPull()
    start = isFree ? { x: touches[0].clientX, y: touches[0].clientY } : undefined
  }
  const onTouchMove = (event: TouchEvent) => {
    if (!start) return
    const down = event.touches[0].clientY - start.y
    const aside = Math.abs(event.touches[0].clientX - start.x)
    if (!isPulling) {
      if (Math.abs(down) < SLOP && aside < SLOP) return
      if (down < aside || !event.cancelable) {
        start = undefined // a scroll, or a swipe to the side
        return
      }
      isPulling = true
      // Cancels the press that this touch has started, as a scroll does.
      scroller.dispatchEvent(new Event('scroll'))
    }
    event.preventDefault()
    pull = resist(Math.max(0, down - SLOP))
    onMove(pull)
  }
  const onEnd = (event: TouchEvent) => {
    start = undefined
    if (!isPulling) return
    isPulling = false
    onRelease(event.type === 'touchend' ? pull : 0)
  }

  // A `touchmove` listener that may call `preventDefault` delays every scroll, so it is attached only at the
  // top.
  let isListening = false
  const watchTop = () => {
    const isAtTop = scroller.scrollTop <= 0
    if (isAtTop === isListening) return
    isListening = isAtTop
    if (isAtTop) scroller.addEventListener('touchmove', onTouchMove, { passive: false })
    else if (!isPulling) scroller.removeEventListener('touchmove', onTouchMove)
  }
  watchTop()
  const passive = { passive: true }
  scroller.addEventListener('scroll', watchTop, passive)
  scroller.addEventListener('touchstart', onStart, passive)
  scroller.addEventListener('touchend', onEnd, passive)
  scroller.addEventListener('touchcancel', onEnd, passive)
  return () => {
    scroller.removeEventListener('touchmove', onTouchMove)
    scroller.removeEventListener('scroll', watchTop)
    scroller.removeEventListener('touchstart', onStart)
    scroller.removeEventListener('touchend', onEnd)
    scroller.removeEventListener('touchcancel', onEnd)
  }
}
