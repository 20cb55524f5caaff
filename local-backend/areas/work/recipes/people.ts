import type { Texts } from '../../../seed/languages'
import { DAY, day, page, pick, type Recipe } from '../pen'
import * as say from '../sentences'

const leave = (type: [string, string], words: Texts[], code: string, hasDrafts = false): Recipe => ({
  service: 'HR',
  team: 'people',
  hasDrafts,
  write: (pen) => {
    const start = pen.time + pen.random.int(3, 40) * DAY
    const days = pen.random.int(1, 6)
    return {
      type,
      title: type[1],
      description: '',
      metas: {
        RequestID: String(pen.id),
        Note: `<p>${pick(pen, words)}</p>`,
        StartDate: day(start),
        EndDate: day(start + (days - 1) * DAY),
        Summary: days,
        leaveTypeCode: code,
        SeeDetail: page(pen, 'hr'),
      },
    }
  },
})

export const leaveRequest = leave(['hr_leave_request', 'Leave request'], say.LEAVE, 'P', true)

export const homeOffice = leave(['hr_wfh', 'Work from home'], say.HOME_OFFICE, 'WH', true)

export const overtime = leave(['hr_overtime', 'Overtime'], say.OVERTIME, 'OT')

export const termination = leave(['hr_termination', 'Termination'], say.FAREWELL, '')

export const faceEnrolment: Recipe = {
  service: 'FaceID',
  team: 'people',
  write: (pen) => ({
    type: ['it_enroll_quibo_face_id', 'Face ID enrollment'],
    title: 'Face ID enrollment',
    description: pick(pen, say.FACE),
    metas: {
      RequestID: `FACE-${pen.id}`,
      Attachments: [pen.creator.avatar, 'null', pen.media('posts/team-faces-small.webp')],
    },
  }),
}

export const question: Recipe = {
  service: 'ESP',
  team: 'people',
  write: (pen) => ({
    type: ['esp_raise_a_question', 'Raise a question'],
    title: pick(pen, say.TROUBLE),
    description: pick(pen, say.DETAILS),
    metas: { RequestID: `ASK-${pen.id}`, Group: 'People', SeeDetail: page(pen, 'support') },
  }),
}
