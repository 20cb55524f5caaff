import { renderHook } from '@testing-library/react-native'
import { useSendOnce } from './useSendOnce'

test.each([
  { arrived: ['one'], isTold: true },
  { arrived: ['two'], isTold: false },
  { arrived: ['one', 'two'], isTold: true },
])(
  'useSendOnce sends nothing twice after two lost responses, if the server received $arrived',
  async (row) => {
    const lost = new Error('No answer')
    const server: string[] = []
    let isLineDead = true
    const send = async (text: string) => {
      if (!isLineDead || row.arrived.includes(text)) server.push(text)
      if (isLineDead) throw lost
      return text
    }
    const find = async (text: string) => {
      if (isLineDead) throw lost
      return server.includes(text) && text
    }
    const { result } = renderHook(() => useSendOnce(send, find))
    await expect(result.current('one')).rejects.toBe(lost)
    await expect(result.current('two')).rejects.toBe(lost)

    isLineDead = false
    if (row.isTold) await expect(result.current('two')).rejects.toMatchObject({ values: 'one' })
    expect(server).toEqual(row.arrived)
    // Sending again after `EarlierArrived` means that the user wants both versions.
    expect(await result.current('two')).toBe('two')
    expect(server).toEqual(row.isTold ? ['one', 'two'] : ['two'])
  },
)

test('a failed attempt no longer counts after the same values were sent with success', async () => {
  const server: string[] = []
  const send = jest
    .fn(async (text: string) => server.push(text))
    .mockRejectedValueOnce(new Error('No answer'))
  const { result } = renderHook(() => useSendOnce(send, async (text) => server.indexOf(text) + 1))
  await expect(result.current('one')).rejects.toThrow()
  await result.current('one')
  await result.current('two')
  expect(server).toEqual(['one', 'two'])
})
