import { act, render, screen } from '@testing-library/react-native'
import { observable } from 'mobx'
import { isAlive, types } from 'mobx-state-tree'
import { StrictMode, useState } from 'react'
import { Text } from 'react-native'
import { useLocalStateContext, withLocalState } from './withLocalState'

const Counter = types.model('Counter', { count: 0 })
let seen: any[] = []

function Screen(_props: { title?: string }) {
  seen.push(useLocalStateContext())
  return <Text>ready</Text>
}

const useInit = () => ({ setting: useState('a')[0] })

beforeEach(() => {
  seen = []
})

test('each screen has its own model instance until it unmounts, also in strict mode', async () => {
  const Wrapped = withLocalState(Counter, Screen)
  const first = await render(<Wrapped />, { wrapper: StrictMode })
  const [one] = seen.slice(-1)
  await render(<Wrapped />, { wrapper: StrictMode })
  const [other] = seen.slice(-1)
  await act(async () => undefined)
  expect([one === other, isAlive(one), isAlive(other)]).toEqual([false, true, true])

  await act(async () => first.unmount())
  expect([isAlive(one), isAlive(other)]).toEqual([false, true])
})

test('withLocalState calls a function once and a hook on every render', async () => {
  const init = jest.fn(() => observable({ open: false }))
  const Once = withLocalState(init, Screen)
  const Hook = withLocalState(useInit, Screen, { valueType: 'hook' })

  const once = await render(<Once title="a" />)
  await once.rerender(<Once title="b" />)
  expect(init).toHaveBeenCalledTimes(1)
  expect(seen[0]).toBe(seen[1])

  const hook = await render(<Hook title="a" />)
  await hook.rerender(<Hook title="b" />)
  expect(seen[2]).not.toBe(seen[3])
  expect(screen.getByText('ready')).toBeTruthy()
})

test('useLocalStateContext throws a clear error without its provider', () => {
  const silence = jest.spyOn(console, 'error').mockImplementation(() => undefined)
  expect(() => render(<Screen />)).toThrow("Can't found `LocalStateProvider` on your top component!")
  silence.mockRestore()
})
