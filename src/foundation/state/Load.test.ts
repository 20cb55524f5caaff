import { onlineManager } from '@tanstack/react-query'
import { autorun } from 'mobx'
import { GoneError } from '@/foundation/http/isMissing'
import { Load } from './Load'
import { endSession } from './session'

const stateOf = ({ isWaiting, isLoaded, isRefreshing, isFailed, isGone }: Load) =>
  Object.entries({ isWaiting, isLoaded, isRefreshing, isFailed, isGone })
    .flatMap(([name, holds]) => (holds ? name : []))
    .join(' ')

function setUp() {
  const load = new Load()
  const taken: string[] = []
  const asked: { answer: (text: string) => void; fail: (error: unknown) => void }[] = []
  const find = () => new Promise<string>((answer, fail) => asked.push({ answer, fail }))
  const ask = () => load.ask(find, (text) => taken.push(text))
  return { load, taken, asked, ask }
}

test('Load tells waiting, loaded, failed and gone apart and keeps data after a failed refresh', async () => {
  const { load, asked, ask } = setUp()
  expect(stateOf(load)).toBe('isWaiting')
  for (const [end, state] of [
    [() => asked[0].fail(new Error('500')), 'isFailed'],
    [() => asked[1].answer('text'), 'isLoaded'],
    [() => asked[2].fail(undefined), 'isLoaded isFailed'],
    [() => asked[3].fail(new GoneError()), 'isGone'],
  ] as const) {
    const before = load.isLoaded
    const question = ask()
    expect(stateOf(load)).toBe(before ? 'isLoaded isRefreshing' : 'isWaiting')
    end()
    await question
    expect(stateOf(load)).toBe(state)
  }
})

test('Load ignores responses to older requests, from before a save and of earlier sessions', async () => {
  const { load, taken, asked, ask } = setUp()
  const questions = [ask(), ask()]
  asked[1].answer('new')
  asked[0].answer('late')
  await Promise.all(questions)
  expect(taken).toEqual(['new'])

  const saved = ask()
  load.settle()
  asked[2].answer('older than the save')
  await saved
  expect(stateOf(load)).toBe('isLoaded')

  const last = ask()
  endSession()
  expect(stateOf(load)).toBe('isWaiting')
  asked[3].answer('of the person before')
  await last
  await load.refresh()
  expect([taken, asked.length]).toEqual([['new'], 4])
})

test('Load repeats a failed request when the connection returns, but only while it is observed', async () => {
  const { load, taken, asked, ask } = setUp()
  const reconnect = () => {
    onlineManager.setOnline(false)
    onlineManager.setOnline(true)
  }
  const question = ask()
  asked[0].fail(new Error('lost'))
  await question
  reconnect()
  expect(asked).toHaveLength(1)

  const leave = autorun(() => stateOf(load))
  reconnect()
  expect(asked).toHaveLength(2)
  asked[1].answer('text')
  await new Promise(setImmediate)
  expect(taken).toEqual(['text'])
  leave()

  // The request fails offline, and nothing observes the state until the connection is back.
  const again = ask()
  onlineManager.setOnline(false)
  asked[2].fail(new Error('lost'))
  await again
  onlineManager.setOnline(true)
  expect(asked).toHaveLength(3)
  autorun(() => stateOf(load))()
  await new Promise(setImmediate)
  expect(asked).toHaveLength(4)
})
