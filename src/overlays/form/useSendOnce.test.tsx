import { renderHook } from '@testing-library/react-native'
import { EarlierArrived, useSendOnce } from './useSendOnce'

test('after a lost answer what was sent is looked for, not what stands in the form by now', async () => {
  const lost = new Error('No answer')
  const server: string[] = []
  const send = async (text: string) => {
    server.push(text)
    if (server.length === 1) throw lost
    return text
  }
  const find = jest.fn(async (text: string) => server.includes(text) && text).mockRejectedValueOnce(lost)
  const { result } = renderHook(() => useSendOnce(send, find))

  await expect(result.current('one')).rejects.toBe(lost)
  await expect(result.current('two')).rejects.toBeInstanceOf(EarlierArrived)
  expect(server).toEqual(['one'])
  expect(await result.current('two')).toBe('two')
  expect(server).toEqual(['one', 'two'])
})
