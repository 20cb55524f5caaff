import { emitDoneActionTask } from './emitDoneActionTask'
import { MyEventEmitter } from './MyEventEmitter'

test('after two actions in a row, the lists are reloaded only once the second one has been processed', async () => {
  jest.useFakeTimers()
  const reload = jest.fn()
  MyEventEmitter.addListener('doneActionTask', reload)
  void emitDoneActionTask()
  await jest.advanceTimersByTimeAsync(2000)
  void emitDoneActionTask()
  await jest.advanceTimersByTimeAsync(2000)
  expect(reload).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1000)
  expect(reload).toHaveBeenCalledTimes(1)
})
