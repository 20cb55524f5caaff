import { useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import type { ListRef } from '@/design-system/lists/FlatList'
import type { Box } from '../../answer/StreamFollowContext'
import type { FollowEngine, FollowHeights, UseFollowEngine } from './followEngineTypes'
import * as rules from './followRules'

/** The time without wheel or key events after which scrolling counts as finished. */
const INPUT_REST_MS = 150

const createValues = (): rules.FollowValues =>
  Object.fromEntries(
    Object.entries(rules.initialFollowValues).map(([name, value]) => [name, { value }]),
  ) as unknown as rules.FollowValues

function watched<Value>(value: Value, onChange: () => void): Box<Value> {
  let current = value
  return {
    get value() {
      return current
    },
    set value(next) {
      if (next === current) return
      current = next
      onChange()
    },
  }
}

/** Applies the follow rules to the list's DOM element, in the same frame in which the answer is revealed. */
function createEngine(onAwayChange: (isAway: boolean) => void, heights: FollowHeights) {
  const values = createValues()
  const contentTopMarkerRef: { current: View | null } = { current: null }
  let scroller: HTMLElement | undefined
  let end: number | null = null
  let isAway = false
  let detach = () => {}

  const scrollTo: rules.ScrollTo = (top, animated) =>
    scroller?.scrollTo({ top, behavior: animated ? 'smooth' : 'instant' })

  const update = () => {
    // A list covered by another screen has no size.
    if (!scroller?.clientHeight) return
    values.scrollY.value = scroller.scrollTop
    // `scrollTop` is always up to date, and the list itself may have scrolled back for a good reason.
    values.lastFollowOffset.value = 0
    const marker = contentTopMarkerRef.current as unknown as HTMLElement | null
    const place = scroller.getBoundingClientRect()
    const before = values.revealLineY.value + values.followLinePageY.value
    rules.trackReveal(
      values,
      { pageY: place.top, height: place.height },
      marker && { pageY: marker.getBoundingClientRect().top },
      scrollTo,
    )
    if (before !== values.revealLineY.value + values.followLinePageY.value) rules.checkResume(values)
    if (isAway !== rules.isAwayFromEnd(values)) {
      isAway = !isAway
      onAwayChange(isAway)
    }
  }

  values.revealLinePageY = watched(0, update)
  values.isRevealing = watched(false, () => {
    if (!values.isRevealing.value) rules.endReveal(values, scrollTo)
    update()
  })

  const attach = (element: HTMLElement) => {
    const content = element.firstElementChild as HTMLElement
    // A remounted list starts at its top. Without a previous `end` its first layout counts as a change, even
    // if the new list is as long as the old one.
    end = null
    let speed = 0
    let last: { y: number; time: number } | undefined
    let rest: ReturnType<typeof setTimeout> | undefined

    const event = (): rules.ScrollEvent => ({
      contentOffset: { y: element.scrollTop },
      layoutMeasurement: { height: element.clientHeight },
      contentSize: { height: element.scrollHeight },
      velocity: { y: speed },
    })
    const begin = () => {
      clearTimeout(rest)
      speed = 0
      rules.beginDrag(values, event())
      update()
    }
    const letGo = () => {
      rules.endDrag(values, event())
      update()
    }
    const touchStart = () => {
      last = undefined
      begin()
    }
    const touchMove = ({ touches, timeStamp }: TouchEvent) => {
      const { clientY } = touches[0]
      if (last && timeStamp > last.time) speed = (last.y - clientY) / (timeStamp - last.time)
      last = { y: clientY, time: timeStamp }
    }
    const touchEnd = ({ timeStamp }: TouchEvent) => {
      // A finger that rested before it was lifted leaves no momentum.
      if (last && timeStamp - last.time > 50) speed = 0
      letGo()
    }
    const inputWithoutEnd = () => {
      begin()
      rest = setTimeout(letGo, INPUT_REST_MS)
    }
    const resize = () => {
      heights.onViewportHeight(element.clientHeight)
      heights.onContentHeight(element.scrollHeight)
      rules.measureScroll(values, event())
      const next = element.scrollHeight - element.clientHeight
      if (next !== end) rules.keepPinned(values, next, end, scrollTo)
      end = next
      update()
    }

    const sizes = new ResizeObserver(resize)
    sizes.observe(element)
    sizes.observe(content)
    const listening = new AbortController()
    const options = { passive: true, signal: listening.signal }
    element.addEventListener('scroll', update, options)
    element.addEventListener('touchstart', touchStart, options)
    element.addEventListener('touchmove', touchMove, options)
    element.addEventListener('touchend', touchEnd, options)
    element.addEventListener('touchcancel', touchEnd, options)
    element.addEventListener('wheel', inputWithoutEnd, options)
    element.addEventListener('keydown', inputWithoutEnd, options)
    return () => {
      clearTimeout(rest)
      sizes.disconnect()
      listening.abort()
    }
  }

  return {
    stream: values,
    contentTopMarkerRef,
    listProps: {
      ref: (list: ListRef | null) => {
        detach()
        scroller = list?.getScrollableNode() ?? undefined
        detach = scroller ? attach(scroller) : () => {}
      },
    },
    scrollTo,
    startFollowing: () => {
      values.isFollowing.value = true
      values.lastFollowOffset.value = 0
      update()
    },
    pinToEnd: (isAnimated) => {
      values.pinToBottom.value = true
      values.pinAnimated.value = isAnimated
    },
    returnToEnd: () => {
      rules.returnToEnd(values, scrollTo)
      update()
      setTimeout(() => rules.settleOnLine(values, scrollTo), rules.JUMP_SETTLED_MS)
    },
  } satisfies Omit<FollowEngine, 'isAwayFromEnd'>
}

export const useFollowEngine: UseFollowEngine = (heights) => {
  const latest = useRef(heights)
  useEffect(() => {
    latest.current = heights
  })
  const [isAwayFromEnd, setIsAwayFromEnd] = useState(false)
  const [engine] = useState(() =>
    createEngine(setIsAwayFromEnd, {
      onContentHeight: (height) => latest.current.onContentHeight(height),
      onViewportHeight: (height) => latest.current.onViewportHeight(height),
    }),
  )
  return { ...engine, isAwayFromEnd }
}
