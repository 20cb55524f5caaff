import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { fileRequest } from '../work/requests'
import { tasksOf } from '../work/seed'
import type { Task } from '../work/tasks'

const HOUR = 3_600_000
const DAY = 24 * HOUR
const iso = (time: number) => new Date(time).toISOString()

export const NOT_ENROLLED = 0
export const APPROVED = 1
export const WAITING = 2

/** The enrolment of a person's face, without or with a mask. */
export type Face = { status: number; enrollDate?: string; approvedDate?: string; task?: Task }
export type Enrolment = {
  bare: Face
  masked: Face
  /** URLs of the accepted frames in the current attempt, by kind. */
  passed: Map<string, string>
  /** How many frames of each kind were checked in the current attempt. */
  looks: Map<string, number>
  parkingFaces: string[]
  isAtParkingGate: boolean
}

const faceWith = (status: number, now: number): Face => ({
  status,
  enrollDate: status === NOT_ENROLLED ? undefined : iso(now - 30 * DAY),
  approvedDate: status === APPROVED ? iso(now - 28 * DAY) : undefined,
})

/** Seeds every state: not enrolled, approved with or without a mask, and waiting for the line manager. */
const enrolments = kept(({ people, scenario }) => {
  const now = Date.now()
  const isEmpty = scenario === 'empty'
  return new Map(
    people.map((person, i): [ServerPerson, Enrolment] => [
      person,
      {
        // An hour apart, like requests that people have filed one after the other.
        bare: faceWith(isEmpty ? NOT_ENROLLED : i % 3, now - i * HOUR),
        masked: faceWith(!isEmpty && i % 6 === 1 ? APPROVED : NOT_ENROLLED, now),
        passed: new Map(),
        looks: new Map(),
        parkingFaces: [],
        isAtParkingGate: !isEmpty && i % 4 === 1,
      },
    ]),
  )
})

export function enrolmentOf(backend: Backend, person: ServerPerson) {
  tasksOf(backend) // seeds the approval tasks, without which an enrolment cannot be cancelled
  return enrolments(backend).get(person)!
}

export const allFaces = (backend: Backend) =>
  [...enrolments(backend).values()].flatMap(({ bare, masked }) => [bare, masked])

/** Creates the approval task for the line manager. `time` is only for seeded enrolments. */
function askApprover(backend: Backend, creator: ServerPerson, face: Face, pictures: string[], time?: number) {
  face.task = fileRequest(backend, {
    creator,
    service: 'FaceID',
    type: ['it_enroll_quibo_face_id', 'Face ID enrollment'],
    title: 'Face ID enrollment',
    metas: { Attachments: pictures },
    time,
  })
}

/** Creates the approval tasks for the seeded enrolments that wait for approval. */
export function fileFirstEnrolments(backend: Backend) {
  for (const [person, { bare }] of enrolments(backend))
    if (bare.status === WAITING && person.avatar)
      askApprover(backend, person, bare, [person.avatar], Date.parse(bare.enrollDate!))
}

export function enrol(backend: Backend, person: ServerPerson, face: Face, pictures: string[]) {
  Object.assign(face, { status: WAITING, enrollDate: iso(Date.now()), approvedDate: undefined })
  askApprover(backend, person, face, pictures)
}

export const approve = (face: Face) =>
  Object.assign(face, { status: APPROVED, approvedDate: iso(Date.now()), task: undefined })
export const forget = (face: Face) => Object.assign(face, faceWith(NOT_ENROLLED, 0), { task: undefined })
