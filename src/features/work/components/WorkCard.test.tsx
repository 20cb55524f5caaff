import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { setLinkOpener } from '@/foundation/navigation/openLink'
import { i18n } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crash'
import type { ServerTask } from '../api/serverRecords'
import type { TaskRecord } from '../model/TaskRecord'
import { WorkHelper } from '../services/WorkHelper'
import { WorkHistory } from './detail/WorkHistory'
import { RequestItem } from './RequestItem'

const taskOf = (service: string, metas: Record<string, unknown> = {}) =>
  WorkHelper.formatTask(
    {
      ID: 7,
      CreateDate: '2026-05-04T08:00:00Z',
      Creator: 'mai.tran',
      CreatorFullName: 'Mai',
      TaskServices: { ID: 1, DisplayName: service, Name: service },
      TaskType: { Name: 'task', DisplayName: 'Task' },
      TaskStatus: { Name: 'open', DisplayName: 'Open' },
      TaskMetas: Object.entries(metas).map(([Key, Value], ID) => ({ ID, TaskID: 7, Key, Value })),
    } satisfies ServerTask,
    'request',
  )

afterEach(() => act(() => i18n.changeLanguage('en')))

test('a mounted card updates its texts when the language of the app changes', async () => {
  render(<RequestItem data={taskOf('HR')} />)
  expect(screen.getByText('HR')).toBeVisible()
  await act(() => i18n.changeLanguage('vi'))
  expect(screen.getByText('Nhân sự')).toBeVisible()
  expect(screen.getByText('Đang mở')).toBeVisible()
})

test('a card whose content fails to render still shows the person and the status', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  const recordError = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  render(<RequestItem data={taskOf('AF', { Category: 'Box', Subcategory: {} })} />)
  expect(screen.getByText('Mai')).toBeVisible()
  expect(screen.getByText('Open')).toBeVisible()
  expect(recordError).toHaveBeenCalledTimes(1)
})

test('a history entry that fails to render does not hide the other entries', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => undefined)
  const taskHistories = [
    { ID: 1, ActorFullName: {} },
    { ID: 2, ActorFullName: 'Mai', Note: { content: '<p>Enjoy it</p>' } },
  ] as unknown as TaskRecord['taskHistories']
  render(<WorkHistory work={{ ...taskOf('HR'), taskHistories }} />)
  expect(screen.getByText('Mai')).toBeVisible()
  expect(screen.getByText('Enjoy it')).toBeVisible()
})

test('a link in a plain note opens', () => {
  const open = jest.fn()
  setLinkOpener(open, jest.fn())
  const taskHistories = [{ ID: 1, Note: 'File it here:\nhttps://hr.example.com/form?id=1.' }]
  render(<WorkHistory work={{ ...taskOf('HR'), taskHistories }} />)
  fireEvent.press(screen.getByText('https://hr.example.com/form?id=1'))
  expect(open).toHaveBeenCalledWith('https://hr.example.com/form?id=1')
})
