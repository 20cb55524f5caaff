import type { TaskRecord } from '@/features/work'
import { openAbsence } from './absence'

test('the form takes over the days of a draft without their time', () => {
  const draft = { StartDate: { Value: '2026-03-04T08:00:00' }, EndDate: { Value: '2026-03-05' } }
  expect(openAbsence(draft as Partial<TaskRecord>).date).toEqual({ from: '2026-03-04', to: '2026-03-05' })
})
