import { taskQueue } from './taskQueue'

test('Tasks run one after another, also after one that fails, and the queue is idle at the end', async () => {
  const steps: string[] = []
  const task = (name: string) => async () => {
    steps.push(`${name} starts`)
    await Promise.resolve()
    steps.push(`${name} ends`)
    // Added while the first task is still running.
    if (name === 'first') taskQueue.add(task('third'))
    if (name === 'second') throw new Error('Refused')
  }
  taskQueue.add(task('first'))
  taskQueue.add(task('second'))
  await taskQueue.whenIdle()
  expect(steps).toEqual(['first', 'second', 'third'].flatMap((name) => [`${name} starts`, `${name} ends`]))
  expect(taskQueue.isIdle()).toBe(true)
})
