import type { Backend } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { tasksOf } from '../work/seed'
import { LEAVE_TYPES } from './leaveTypes'

type Day = string
export type Shift = 'full' | 'morning' | 'afternoon'
type WorkingDay = { date: Day; status: Shift }

/** The HR system's messages for a request without available days. */
const TAKEN = 'Ngày nghỉ này đã được đăng ký'
const TOO_MANY = 'Số ngày đăng ký vượt quá số ngày được cho phép'
const NO_SCHEDULE = 'Không tìm thấy lịch làm việc'
const LOCKED = 'Your timesheet is locked while attendance is being processed'

const HOLIDAYS = ['01-01', '04-30', '05-01', '09-02']
/** Days on which work ends at noon. */
const SHORT_DAYS = ['12-31', '09-01']
const MOST_DAYS = 366
const COUNTING = ['open', 'inprogress', 'processing', 'complete', 'close']

const dayOf = (time: number): Day => new Date(time).toISOString().slice(0, 10)

const daysBetween = (from: Day, to: Day) => {
  const count = Math.round((Date.parse(to) - Date.parse(from)) / 86_400_000) + 1
  return Array.from({ length: Math.max(0, Math.min(count || 0, MOST_DAYS)) }, (_, i) =>
    dayOf(Date.parse(from) + i * 86_400_000),
  )
}

/** Everybody works from Monday to Friday, and on the first Saturday of a month until noon. */
function shiftOf(day: Day): Shift | undefined {
  const date = new Date(day)
  const weekday = date.getUTCDay()
  if (weekday === 0 || HOLIDAYS.includes(day.slice(5))) return undefined
  if (weekday === 6) return date.getUTCDate() <= 7 ? 'morning' : undefined
  return SHORT_DAYS.includes(day.slice(5)) ? 'morning' : 'full'
}

const WORTH = { full: 1, morning: 0.5, afternoon: 0.5 }
export const worthOf = (shifts: Shift[]) => shifts.reduce((sum, shift) => sum + WORTH[shift], 0)

/**
 * A person's pending and approved absences: leave and work from home. `filed` has the chosen part of each
 * day. It is undefined for seeded requests, which take whole days.
 */
const absencesOf = (backend: Backend, person: ServerPerson) =>
  tasksOf(backend).flatMap(({ creator, service, status, metas }) =>
    creator === person && service === 'HR' && COUNTING.includes(status) && metas?.StartDate
      ? [
          {
            code: String(metas.leaveTypeCode),
            filed: metas.Shifts as Record<Day, Shift> | undefined,
            from: String(metas.StartDate),
            to: String(metas.EndDate),
          },
        ]
      : [],
  )

export const takenSince = (backend: Backend, person: ServerPerson, code: string) =>
  absencesOf(backend, person)
    .filter((absence) => absence.code === code)
    .reduce((sum, { filed }) => sum + worthOf(Object.values(filed ?? {})), 0)

const REST = { morning: 'afternoon', afternoon: 'morning' } as const

function freeShift({ date, status }: WorkingDay, absences: ReturnType<typeof absencesOf>): Shift | undefined {
  const shifts = absences.flatMap(({ filed, from, to }) => {
    if (!filed) return from <= date && date <= to ? ['full' as const] : []
    return filed[date] ? [filed[date]] : []
  })
  if (!shifts.length) return status
  const [taken] = shifts
  return shifts.length === 1 && taken !== 'full' && status === 'full' ? REST[taken] : undefined
}

/** The days on which a person can be absent, or the message that says why there are none. */
export function scheduleOf(backend: Backend, person: ServerPerson, code: string, from: Day, to: Day) {
  const month = dayOf(Date.now()).slice(0, 7)
  const working = daysBetween(from, to).flatMap((date) => {
    const status = shiftOf(date)
    return status ? [{ date, status }] : []
  })
  if (!working.length) return { refusal: NO_SCHEDULE }
  // Payroll for earlier months is closed.
  if (from.slice(0, 7) < month) return { refusal: LOCKED }

  const absences = absencesOf(backend, person)
  const free = working.flatMap((day) => {
    const status = freeShift(day, absences)
    return status ? [{ ...day, status }] : []
  })
  if (free.length < working.length) return { refusal: TAKEN }

  const type = LEAVE_TYPES.find((each) => each.code === code)
  if (type && !type.isUnlimited) {
    const left = type.total - type.taken - takenSince(backend, person, code)
    const days = worthOf(free.map(({ status }) => status))
    if (days > left || (type.most > 0 && days > type.most)) return { refusal: TOO_MANY }
  }
  return { days: free }
}
