import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { showSnackBar } from '@/overlays/hosts/calls'
import { CommentInput, type CommentInputHandle } from './CommentInput'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const anna = { userId: '7', domain: 'anna.le', displayName: 'Anna Le' }

// The caret moves in the next frame, so the DOM must stay until then.
afterEach(() => new Promise<void>((resolve) => requestAnimationFrame(() => resolve())))

test('a mention is searched for while typing, inserted, and deleted as a whole', () => {
  const input = createRef<CommentInputHandle>()
  const ask = jest.fn()
  const hear = jest.fn()
  render(<CommentInput ref={input} testID="field" onGetMentionUsers={ask} onChangeText={hear} />)
  const type = (text: string, caret = text.length) =>
    fireEvent(screen.getByTestId('field'), 'change', {
      nativeEvent: { text, selection: { start: caret, end: caret } },
    })

  type('Hi @an')
  expect(ask).toHaveBeenLastCalledWith('an')
  act(() => input.current!.selectMentionUser({ 7: anna }))
  expect(hear).toHaveBeenLastCalledWith({ formatted: 'Hi Anna Le ', raw: 'Hi {{7}} ' })
  expect(ask).toHaveBeenLastCalledWith(undefined)

  type('Hi Anna Le')
  type('Hi Anna L')
  expect(hear).toHaveBeenLastCalledWith({ formatted: 'Hi ', raw: 'Hi ' })

  act(() => input.current!.manualMention())
  expect(ask).toHaveBeenLastCalledWith('')
  act(() => input.current!.clear())
  // The correction that an iPhone makes after the text was sent.
  type('Hi all')
  expect(hear).toHaveBeenLastCalledWith({ formatted: '', raw: '' })
  type('A')
  type('Anna Le')
  expect(hear).toHaveBeenLastCalledWith({ formatted: 'Anna Le', raw: '{{7}}' })
})

test('the sign for dictated words does not get into the text', () => {
  const hear = jest.fn()
  render(<CommentInput testID="field" onChangeText={hear} />)
  const write = (text: string) => fireEvent(screen.getByTestId('field'), 'change', { nativeEvent: { text } })
  write('Hi ')
  hear.mockClear()
  write('Hi \ufffc')
  expect(hear).not.toHaveBeenCalled()
  write('Hi all')
  expect(hear).toHaveBeenLastCalledWith({ formatted: 'Hi all', raw: 'Hi all' })
})

test('a new default replaces the text and the mentioned users', () => {
  const hear = jest.fn()
  const { rerender } = render(<CommentInput defaultValue="First" onChangeText={hear} />)
  rerender(<CommentInput defaultValue="Anna Le " defaultMentioned={{ 7: anna }} onChangeText={hear} />)
  expect(hear).toHaveBeenLastCalledWith({ formatted: 'Anna Le ', raw: '{{7}} ' })
})

test('the user is told if a pasted text was too long, but not while typing up to the limit', () => {
  render(<CommentInput testID="field" maxLength={5} />)
  const write = (text: string) => fireEvent(screen.getByTestId('field'), 'change', { nativeEvent: { text } })
  write('abcd')
  write('abcde')
  expect(showSnackBar).not.toHaveBeenCalled()
  write('')
  write('12345')
  expect(showSnackBar).toHaveBeenCalledTimes(1)
  fireEvent(screen.getByTestId('field'), 'selectionChange', {
    nativeEvent: { selection: { start: 0, end: 5 } },
  })
  write('67890')
  expect(showSnackBar).toHaveBeenCalledTimes(2)
})
