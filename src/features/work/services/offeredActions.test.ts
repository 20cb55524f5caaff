import type { TaskRecord } from '../model/TaskRecord'
import { type BarSlot, barOf, canStart } from './offeredActions'

type Fields = Record<string, unknown>

const task = (type: string, fields: Fields = {}) =>
  ({
    taskService: { type },
    type: { value: type === 'AF' ? 'af_parcel_request' : 'task' },
    status: { value: 'open' },
    creator: { domain: 'mai.tran' },
    assignTo: { domain: 'linh.nguyen' },
    hasActionTask: true,
    canDelegate: type === 'IT',
    ...fields,
  }) as unknown as TaskRecord

const postal = { type: { value: 'af_postal_request' } }
const can = (...flags: string[]) => Object.fromEntries(flags.map((flag) => [flag, { Value: true }]))

test.each<[account: string | undefined, type: string, fields: Fields, slots: BarSlot[] | undefined]>([
  ['linh.nguyen', 'HR', {}, ['APPROVE', 'REJECT', 1]],
  ['linh.nguyen', 'IT', {}, ['APPROVE', 'REJECT', 'DELEGATE']],
  ['linh.nguyen', 'ESign', {}, ['DO_TASK']],
  ['linh.nguyen', 'EXPENSE', {}, [1]],
  ['linh.nguyen', 'EXPENSE', { FlowActions: { Value: {} } }, [1]],
  ['linh.nguyen', 'EXPENSE', { FlowActions: { Value: ['reject', 'delegate'] } }, ['REJECT', 'DELEGATE']],
  ['linh.nguyen', 'AF', can('IsActionReceive', 'IsActionDelegate'), ['RECEIVED', 2]],
  ['linh.nguyen', 'AF', can('IsActionDelegate'), ['DELEGATE', 2]],
  ['linh.nguyen', 'AF', {}, []],
  // The sender of a parcel, unless the task is also assigned to the sender.
  ['mai.tran', 'AF', postal, ['QRCODE', 'EDIT', 'CANCEL']],
  ['linh.nguyen', 'AF', { ...postal, creator: { domain: 'linh.nguyen' } }, []],
  ['mai.tran', 'HR', {}, undefined],
  ['Linh.Nguyen', 'HR', {}, ['APPROVE', 'REJECT', 1]],
  ['linh.nguyen', 'HR', { hasActionTask: false }, undefined],
  [undefined, 'HR', { assignTo: {} }, undefined],
])('the action bar for %s on a task of %s with %j shows %j', (account, type, fields, slots) => {
  expect(barOf(task(type, fields), account)).toEqual(slots)
})

test.each<[action: string, type: string, fields: Fields, expected: boolean]>([
  ['REJECT', 'HR', {}, true],
  ['RECEIVED', 'HR', {}, false],
  ['DO_TASK', 'ESign', {}, false],
  ['CANCEL', 'AF', postal, true],
  ['QRCODE', 'AF', postal, true],
  ['QRCODE', 'AF', { ...postal, status: { value: 'processing' } }, false],
  ['CANCEL', 'AF', { ...postal, status: { value: 'processing' } }, true],
])('a card may start %s on a task of %s with %j: %s', (action, type, fields, expected) => {
  expect(canStart(task(type, fields), action, type === 'AF' ? 'mai.tran' : 'linh.nguyen')).toBe(expected)
})
