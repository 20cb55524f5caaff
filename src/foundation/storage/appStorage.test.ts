import { appStorage } from './appStorage'
import { isStoredForUs, storage } from './ownStorage'

beforeEach(() => appStorage.clearStorage())

test.each([
  [
    'a missing key',
    () => {},
    { auth: '', text: undefined, number: undefined, object: undefined, loaded: null },
  ],
  [
    'empty text',
    () => appStorage.saveString('k', ''),
    { auth: '', text: '', number: undefined, object: undefined, loaded: null },
  ],
  [
    'text that is not JSON',
    () => appStorage.saveString('k', 'abc'),
    { auth: 'abc', text: 'abc', number: undefined, object: undefined, loaded: null },
  ],
  [
    'zero',
    () => appStorage.saveNumber('k', 0),
    { auth: '', text: undefined, number: undefined, object: undefined, loaded: null },
  ],
  [
    'a number',
    () => appStorage.saveAuthKey('k', 5),
    { auth: '', text: undefined, number: 5, object: undefined, loaded: null },
  ],
  [
    'a record',
    () => appStorage.saveObject('k', { a: 1 }),
    { auth: '{"a":1}', text: '{"a":1}', number: undefined, object: { a: 1 }, loaded: { a: 1 } },
  ],
])('reads %s', async (_, write, expected) => {
  write()
  expect({
    auth: appStorage.getAuthKey('k'),
    text: appStorage.getString('k'),
    number: appStorage.getNumber('k'),
    object: appStorage.getObject('k'),
    loaded: await appStorage.load('k'),
  }).toEqual(expected)
})

test('a value without a JSON form is not stored: saveObject ignores it, and save rejects', async () => {
  const circular: Record<string, unknown> = {}
  circular.self = circular
  for (const value of [circular, undefined]) {
    appStorage.saveObject('k', value)
    await expect(appStorage.save('k', value)).rejects.toThrow()
  }
  expect(storage.getAllKeys()).toEqual([])
})

test('a value that save has written is visible to the next read without waiting', () => {
  appStorage.save('k', [1])
  expect(appStorage.getObject('k')).toEqual([1])
})

test('clearStorage keeps named stores, and a full storage makes saveAuthKey throw but not saveString', () => {
  localStorage.setItem('pictures/p', '1')
  appStorage.saveAuthKey('@TOKEN', 't')
  appStorage.clearStorage()
  expect(appStorage.getAuthKey('@TOKEN')).toBe('')
  expect(localStorage.getItem('pictures/p')).toBe('1')

  const full = jest.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('full')
  })
  expect(() => appStorage.saveString('k', 'v')).not.toThrow()
  expect(() => appStorage.saveAuthKey('k', 'v')).toThrow('full')
  full.mockRestore()
})

test('stored data of another user, whom another tab has signed in, is not changed', () => {
  appStorage.saveAuthKey('@USERID', 'me')
  expect(isStoredForUs()).toBe(true)
  localStorage.setItem('default/@USERID', '"other"')
  appStorage.saveObject('ROOT_STORE_USERSTORE', { name: 'me' })
  appStorage.clearStorage()
  expect(isStoredForUs()).toBe(false)
  expect(storage.getAllKeys()).toEqual(['@USERID'])
  localStorage.setItem('default/@USERID', '"me"')
})
