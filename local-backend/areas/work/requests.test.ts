import type { Backend } from '../../backend'
import { Control } from '../../control'
import { createState } from '../../state'
import { cancelRequest, end, fileRequest, whenDecided } from './requests'
import { tasksOf } from './seed'

const media = (path: string) => `/media/${path}`

it('assigns a filed request to the line manager and reports decisions only to its own area', () => {
  const backend = {
    state: createState('empty', media),
    control: new Control(),
    mediaOrigin: 'http://localhost',
  } as Backend
  const [boss, , , , designer] = backend.state.people
  const heard: string[] = []
  whenDecided(backend, 'HR', ({ task, outcome, by }) => heard.push(`${task.title} ${outcome} ${by.domain}`))
  whenDecided(backend, 'IT', () => heard.push('not mine'))

  const file = (title: string) =>
    fileRequest(backend, { creator: designer, service: 'HR', type: ['hr_leave_request', 'Leave'], title })
  const [first, second] = [file('first'), file('second')]
  expect(tasksOf(backend)).toEqual([second, first])
  expect(first.assignee?.domain).toBe(designer.lineManagerDomain)

  end(backend, first, boss, 'complete')
  expect(cancelRequest(backend, first)).toBe(false)
  expect(cancelRequest(backend, second)).toBe(true)
  expect(heard).toEqual([`first approved ${boss.domain}`, `second cancelled ${designer.domain}`])
})
