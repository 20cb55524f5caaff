import * as rules from './followRules'

const place = (changes: Partial<typeof rules.initialFollowValues> = {}) =>
  Object.fromEntries(
    Object.entries({ ...rules.initialFollowValues, ...changes }).map(([name, value]) => [name, { value }]),
  ) as unknown as rules.FollowValues

const list = { pageY: 100, height: 516 } // the follow line is at 600
const at = (y: number, velocity?: number): rules.ScrollEvent => ({
  contentOffset: { y },
  layoutMeasurement: { height: 500 },
  contentSize: { height: 2000 },
  velocity: velocity === undefined ? undefined : { y: velocity },
})

test.each<[string, Partial<typeof rules.initialFollowValues>, number | undefined]>([
  ['scrolls until the reveal line is at the follow line', { revealLinePageY: 640, scrollY: 50 }, 90],
  [
    'does not scroll back behind the last target',
    { revealLinePageY: 640, scrollY: 50, lastFollowOffset: 70 },
    110,
  ],
  ['ignores half a point', { revealLinePageY: 600.5 }, undefined],
  ['scrolls by more than half a point', { revealLinePageY: 600.75 }, 0.75],
  ['does not scroll while the user drags the list', { revealLinePageY: 900, isDragging: true }, undefined],
  [
    'does not scroll after the user has scrolled away',
    { revealLinePageY: 900, isFollowing: false },
    undefined,
  ],
  [
    'does not scroll when no answer is being revealed',
    { revealLinePageY: 900, isRevealing: false },
    undefined,
  ],
])('%s', (_, changes, offset) => {
  const values = place({ isRevealing: true, ...changes })
  const scrollTo = jest.fn()
  rules.trackReveal(values, list, { pageY: 100 - values.scrollY.value }, scrollTo)
  if (offset === undefined) expect(scrollTo).not.toHaveBeenCalled()
  else expect(scrollTo).toHaveBeenCalledWith(offset, false)
})

test.each<[string, Partial<typeof rules.initialFollowValues>, rules.ScrollEvent, boolean]>([
  ['near the line', { isRevealing: true, revealLineY: 680, followLinePageY: 600 }, at(0), true],
  ['far from the line', { isRevealing: true, revealLineY: 681, followLinePageY: 600 }, at(0), false],
  ['with momentum', { isRevealing: true, revealLineY: 600, followLinePageY: 600 }, at(0, -0.1), false],
  ['near the end of a finished chat', {}, at(1420, 0.05), true],
  ['above the end of a finished chat', {}, at(1419), false],
])('a drag that ends %s', (_, changes, event, isFollowing) => {
  const values = place(changes)
  rules.beginDrag(values, at(0))
  expect([values.isDragging.value, values.isFollowing.value]).toEqual([true, false])
  rules.endDrag(values, event)
  expect([values.isDragging.value, values.isFollowing.value]).toEqual([false, isFollowing])
})

test('following resumes after a fling once the list no longer moves up and the reveal line is near', () => {
  const values = place({ isRevealing: true, isFollowing: false, revealLineY: 650, followLinePageY: 600 })
  const checkAt = (y: number) => {
    values.scrollY.value = y
    rules.checkResume(values)
    return values.isFollowing.value
  }
  values.resumeCheckScrollY.value = 300
  expect([checkAt(200), checkAt(199), checkAt(199)]).toEqual([false, false, true])
})

test('a pinned list stays at its end until an answer is revealed', () => {
  const values = place({ pinToBottom: true })
  const scrollTo = jest.fn()
  const ends = [null, 0, 500, 500, 800]
  for (const [index, end] of ends.entries()) {
    if (index) rules.keepPinned(values, end as number, ends[index - 1], scrollTo)
  }
  expect(scrollTo.mock.calls).toEqual([
    [500, false],
    [800, false],
  ])
  values.isRevealing.value = true
  rules.keepPinned(values, 900, 800, scrollTo)
  values.isRevealing.value = false
  rules.keepPinned(values, 1000, 900, scrollTo)
  expect(scrollTo).toHaveBeenCalledTimes(2)
})

test('returning to the end jumps close to it and animates only the last screen', () => {
  const values = place({ listContentHeight: 5000, listViewportHeight: 500 })
  const scrollTo = jest.fn()
  expect(rules.isAwayFromEnd(values)).toBe(true)
  rules.returnToEnd(values, scrollTo)
  expect(scrollTo.mock.calls).toEqual([
    [4000, false],
    [4500, true],
  ])
  values.scrollY.value = 4420
  expect(rules.isAwayFromEnd(values)).toBe(false)
})

test('a list that has followed an answer scrolls on to the buttons below it', () => {
  const scrollTo = jest.fn()
  const end = { listContentHeight: 2000, listViewportHeight: 500 }
  rules.endReveal(place({ ...end, scrollY: 1450 }), scrollTo)
  rules.endReveal(place({ ...end, scrollY: 1450, isFollowing: false }), scrollTo)
  rules.endReveal(place({ ...end, scrollY: 1000 }), scrollTo)
  expect(scrollTo.mock.calls).toEqual([[1500, true]])

  // The buttons may be laid out after the reveal has ended. Content expanded later must not scroll the list.
  const values = place({ ...end, scrollY: 1500 })
  rules.endReveal(values, scrollTo)
  for (const [before, now] of [
    [1500, 1540],
    [1540, 1570],
  ]) {
    values.listContentHeight.value = now + 500
    rules.keepPinned(values, now, before, scrollTo)
  }
  expect(scrollTo.mock.calls.slice(1)).toEqual([[1540, true]])
})

test('a far jump that went too far is corrected', () => {
  const scrollTo = jest.fn()
  const lines = { isRevealing: true, scrollY: 900, revealLineY: 250, followLinePageY: 600 }
  rules.settleOnLine(place(lines), scrollTo)
  rules.settleOnLine(place({ ...lines, isFollowing: false }), scrollTo)
  expect(scrollTo.mock.calls).toEqual([[550, false]])
})
