import { navigationRef } from '@/foundation/navigation/navigationService'
import { createRootSheetState } from './rootSheetState'

jest.useFakeTimers()

/** Creates the state with functions that replace the host, and logs every `onClose` call. */
function setUp() {
  const log: string[] = []
  const state = createRootSheetState()
  const settle = () => jest.runAllTimers()
  return {
    log,
    state,
    settle,
    show: (name: 'languages' | 'giphy' | 'filter') =>
      state.show(name, { options: { onClose: () => log.push(`${name} closed over ${state.currentSheet}`) } }),
    slideEnds: () => state.closed(),
  }
}

test('a hidden sheet stays until its closing animation ends, and calls onClose once', () => {
  const { log, state, settle, show, slideEnds } = setUp()
  show('languages')
  expect(state.currentSheet).toBeUndefined()
  settle()
  expect(state.ignoresPresses).toBe(false)
  state.hide()
  expect(state.ignoresPresses).toBe(true)
  state.hide()
  settle()
  expect(state).toMatchObject({ currentSheet: 'languages', flagAnimBeforeClose: true })
  slideEnds()
  expect(state).toMatchObject({ currentSheet: undefined, flagAnimBeforeClose: false })
  expect(log).toEqual(['languages closed over languages'])
})

test('a sheet that replaces an open one keeps the container, and only its own onClose runs', () => {
  const { log, state, settle, show, slideEnds } = setUp()
  show('languages')
  settle()
  const { opening } = state
  show('giphy')
  settle()
  expect(state).toMatchObject({ currentSheet: 'giphy', opening })
  state.hide()
  settle()
  slideEnds()
  expect(log).toEqual(['giphy closed over giphy'])
})

test('a sheet requested during a closing animation opens after it', () => {
  const { log, state, settle, show, slideEnds } = setUp()
  show('languages')
  state.hide()
  show('giphy')
  settle()
  const { opening } = state
  expect(state.currentSheet).toBe('languages')
  slideEnds()
  expect(log).toEqual(['languages closed over languages'])
  expect(state).toMatchObject({ currentSheet: 'giphy', flagAnimBeforeClose: false, opening: opening + 1 })
})

test('a sheet hidden before it could open never opens, but calls onClose', () => {
  const { log, state, settle, show, slideEnds } = setUp()
  show('languages')
  state.hide()
  show('giphy')
  state.hide()
  settle()
  slideEnds()
  expect(state.currentSheet).toBeUndefined()
  expect(log.map((line) => line.split(' ')[0]).sort()).toEqual(['giphy', 'languages'])
})

test('a sheet closes when its screen is left, and does not open after that', () => {
  const { state, settle, show, slideEnds } = setUp()
  const routes = [{ key: 'home', name: 'home' }]
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockImplementation(() => ({ routes, index: routes.length - 1 }) as never)
  show('filter')
  settle()
  state.followScreen()
  expect(state).toMatchObject({ currentSheet: 'filter', flagAnimBeforeClose: false })
  routes.push({ key: 'list', name: 'list' })
  state.followScreen()
  expect(state.flagAnimBeforeClose).toBe(true)
  slideEnds()

  show('filter')
  routes.pop()
  settle()
  expect(state.currentSheet).toBeUndefined()
  jest.restoreAllMocks()
})

test('unmounting the host closes the open sheet and drops the next one', () => {
  const { log, state, settle, show } = setUp()
  show('languages')
  state.hide()
  settle()
  show('giphy')
  settle()
  state.dismiss()
  settle()
  expect(state.currentSheet).toBeUndefined()
  expect(log.map((line) => line.split(' ')[0])).toEqual(['languages'])
})

test('a closing sheet that is dragged back open can be closed again', () => {
  const { state, settle, show } = setUp()
  show('languages')
  state.hide()
  settle()
  state.kept()
  expect(state.flagAnimBeforeClose).toBe(false)
  state.hide()
  settle()
  expect(state.flagAnimBeforeClose).toBe(true)
})

test('hide without an open sheet does not affect the next one, and a throwing onClose still closes its sheet', () => {
  const { state, settle, slideEnds } = setUp()
  state.hide()
  state.show('filter', {
    options: {
      onClose: () => {
        throw new Error('caller')
      },
    },
  })
  settle()
  expect(state).toMatchObject({ currentSheet: 'filter', flagAnimBeforeClose: false })
  expect(slideEnds).toThrow('caller')
  expect(state.currentSheet).toBeUndefined()
})
