import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, type Routes, refuse } from '../../backend'
import { fileRequest } from '../work/requests'
import { type Shift, scheduleOf, takenSince, worthOf } from './calendar'
import { LEAVE_TYPES, leaveTypeJson } from './leaveTypes'

const HR = '/integration/api/hr'

type Body = {
  leaveTypeCode: string
  fromDate: string
  toDate: string
  holidays: Record<string, Shift>[]
  description: string
}

/** Routes of the HR system: types of leave, working days, and requests for leave or work from home. */
export const leaveRoutes: Routes = (app, backend) => {
  app.get(`${HR}/getLeaveRequestType`, (c) =>
    data(c, [
      {
        data: LEAVE_TYPES.map((type) => leaveTypeJson(type, takenSince(backend, c.get('user'), type.code))),
      },
    ]),
  )

  app.get(`${HR}/getScheduleListDay`, (c) => {
    const { leaveTypeCode = '', fromDate = '', toDate = '' } = c.req.query()
    const { days = [], refusal } = scheduleOf(backend, c.get('user'), leaveTypeCode, fromDate, toDate)
    return data(c, [{ data: days, message: refusal ? `No Content-${refusal}` : '', warning_msg: '' }])
  })

  const register = async (c: Context<AppEnv>, type: [string, string], homeOffice?: 'WH') => {
    const body = await bodyOf<Body>(c)
    const { leaveTypeCode: code = homeOffice ?? '', fromDate = '', toDate = '', holidays = [] } = body
    const { refusal } = scheduleOf(backend, c.get('user'), code, fromDate, toDate)
    if (refusal || !holidays.length) return refuse(c, 409, refusal ?? 'No days were chosen')
    const shifts: Record<string, Shift> = Object.assign({}, ...holidays)
    const days = worthOf(Object.values(shifts))
    const { id } = fileRequest(backend, {
      creator: c.get('user'),
      service: 'HR',
      type,
      title: type[1],
      metas: {
        Note: body.description,
        StartDate: fromDate,
        EndDate: toDate,
        Summary: days,
        leaveTypeCode: code,
        Shifts: shifts,
      },
    })
    return data(c, { id })
  }
  app.post(`${HR}/leaveRegister`, (c) => register(c, ['hr_leave_request', 'Leave request']))
  app.post(`${HR}/workFromHomeRegister`, (c) => register(c, ['hr_wfh', 'Work from home'], 'WH'))
}
