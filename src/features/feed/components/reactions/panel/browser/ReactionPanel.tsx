import { type RefObject, useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'
import { EmojisData } from '@/foundation/constants/AppConstants'
import { beginInteraction } from '@/platform/interactions'
import { EMOJI_PANEL_DURATION, panelStretch } from '../emojiPanel'
import { placePanel } from '../hitRanges'
import { panelStyles } from '../panelStyles'
import type { Focus } from './createFocus'
import { createSpring } from './createSpring'
import { EmojiItemHandler } from './EmojiItemHandler'

const GROW = `transform ${EMOJI_PANEL_DURATION}ms cubic-bezier(0.25, 1.25, 0.5, 1)`
const SHRINK = `transform ${EMOJI_PANEL_DURATION}ms cubic-bezier(0.4, 0, 0.9, 0.6)`

type Props = {
  button: RefObject<View | null>
  indexFocused: Focus
  isClosing: boolean
  /** Called when the panel has been placed. `x` is the position of its left edge. */
  onPlaced: (x: number) => void
  onClosed: () => void
}

/** Uses plain DOM elements and CSS transitions, because the panel must appear at once. */
export function ReactionPanel({ button, indexFocused, isClosing, onPlaced, onClosed }: Props) {
  const panel = useRef<HTMLDivElement>(null)
  const shape = useRef<HTMLDivElement>(null)
  const place = useRef('')

  useLayoutEffect(() => {
    const element = panel.current!
    if (isClosing) {
      element.style.transition = SHRINK
      element.style.transform = `${place.current} scale(0)`
      const timer = setTimeout(onClosed, EMOJI_PANEL_DURATION)
      return () => clearTimeout(timer)
    }
    if (!place.current) {
      const origin = (button.current as unknown as HTMLElement).getBoundingClientRect()
      const size = { width: element.offsetWidth, height: element.offsetHeight }
      const { x, y } = placePanel(origin, size, document.documentElement.clientWidth)
      place.current = `translate(${x}px, ${y}px)`
      element.style.transform = `${place.current} scale(0)`
      element.getBoundingClientRect() // forces a layout, from which the transition starts
      onPlaced(x)
    }
    element.style.transition = GROW
    element.style.transform = `${place.current} scale(1)`
    const end = beginInteraction()
    const timer = setTimeout(end, EMOJI_PANEL_DURATION)
    return () => {
      clearTimeout(timer)
      end()
    }
  }, [button, isClosing, onPlaced, onClosed])

  useLayoutEffect(() => {
    const element = shape.current!
    const spring = createSpring([1], ([stretch]) => {
      element.style.transform = `scaleX(${stretch})`
    })
    const leave = indexFocused.follow((focused) => spring.moveTo(panelStretch(focused, element.offsetWidth)))
    return () => {
      leave()
      spring.stop()
    }
  }, [indexFocused])

  return (
    <div ref={panel} data-testid="reaction-panel" style={panelStyles.panel} aria-hidden>
      <div ref={shape} style={panelStyles.shape} />
      <div style={panelStyles.row}>
        {EmojisData.map(({ id }, index) => (
          <EmojiItemHandler key={id} emoji={id} index={index} indexFocused={indexFocused} />
        ))}
      </div>
    </div>
  )
}
