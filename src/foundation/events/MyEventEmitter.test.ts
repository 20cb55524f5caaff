import { MyEventEmitter } from './MyEventEmitter'

test('delivers at once, in order of subscription, to whoever listens now', () => {
  const heard: string[] = []
  MyEventEmitter.emit('picked', 'too early')
  const first = MyEventEmitter.addListener('picked', (value) => heard.push(`1 ${value}`))
  MyEventEmitter.addListener('picked', (value) => heard.push(`2 ${value}`))
  MyEventEmitter.emit('picked', 'a')
  first.remove()
  MyEventEmitter.emit('picked')
  MyEventEmitter.emit('other', 'b')
  expect(heard).toEqual(['1 a', '2 a', '2 undefined'])
})
