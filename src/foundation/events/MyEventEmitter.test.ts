import { MyEventEmitter } from './MyEventEmitter'

test('emit calls the current listeners synchronously, in order of subscription', () => {
  const heard: string[] = []
  MyEventEmitter.emit('selectAttachmentOption', 'too early')
  const first = MyEventEmitter.addListener('selectAttachmentOption', (value) => heard.push(`1 ${value}`))
  MyEventEmitter.addListener('selectAttachmentOption', (value) => heard.push(`2 ${value}`))
  MyEventEmitter.emit('selectAttachmentOption', 'a')
  first.remove()
  MyEventEmitter.emit('selectAttachmentOption', 'b')
  MyEventEmitter.emit('serverUnAuthorized')
  expect(heard).toEqual(['1 a', '2 a', '2 b'])
})
