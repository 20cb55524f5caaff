import { dayjs } from '@/i18n/dayjs'
import { sectionsOf } from './notificationSections'

test('a notification without a time is in the section of the previous one', () => {
  const noon = dayjs().startOf('day').add(12, 'hour')
  const times = [0, noon, noon.subtract(1, 'day'), 0, noon.subtract(9, 'day')].map(Number)
  const sections = sectionsOf(
    times.map((createdTime) => ({ createdTime })) as never,
    noon.format('YYYY-MM-DD'),
  )
  expect(sections.map(({ txTitle, data }) => [txTitle, data.length])).toEqual([
    ['notification.today', 2],
    ['notification.yesterday', 2],
    ['notification.others', 1],
  ])
})
