import { bodyOf, data, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { tellOfRequest } from '../home-notifications/inboxes'
import { end, record } from './requests'
import { tasksOf } from './seed'
import { isOpen, type Task } from './tasks'

const TASKS = '/integration/api/zuridor/task'

type Action = { taskId: number; note: string; taskMeta: { Key: string; Value: string }[] }

/** Actions of the assignee on a task. They return false for other users and for closed tasks. */
export const actionRoutes: Routes = (app, backend) => {
  const act = (name: string, run: (task: Task, user: ServerPerson, action: Partial<Action>) => boolean) =>
    app.post(`${TASKS}/${name}`, async (c) => {
      const action = await bodyOf<Action>(c)
      const task = tasksOf(backend).find(({ id }) => id === Number(action.taskId))
      if (!task) return refuse(c, 404, 'There is no such task')
      const user = c.get('user')
      return data(c, task.assignee === user && isOpen(task) && run(task, user, action))
    })

  act('approve', (task, user, { note }) => {
    // To approve a parcel means to pick it up.
    end(backend, task, user, task.service === 'AF' ? 'pickedUp' : 'complete', note)
    return true
  })
  act('reject', (task, user, { note }) => {
    end(backend, task, user, 'reject', note)
    return true
  })
  act('delegate', (task, user, { note, taskMeta = [] }) => {
    const colleague = backend.state.byDomain.get(taskMeta.find(({ Key }) => Key === 'AssignTo')?.Value ?? '')
    if (!colleague || colleague === user) return false
    tellOfRequest(backend, task, user, colleague)
    task.assignee = colleague
    record(task, user, ['delegate', 'Delegated'], note)
    // A colleague who is sent to pick up a parcel cannot delegate it again.
    if (task.service === 'AF') task.metas = { ...task.metas, IsActionReceive: '1', IsActionDelegate: '0' }
    return true
  })
}
