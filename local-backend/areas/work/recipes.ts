import type { Recipe } from './pen'
import { newEquipment, repair, returned } from './recipes/equipment'
import { expense, payment, purchase, stationery } from './recipes/finance'
import { parcel, shipping } from './recipes/parcels'
import { faceEnrolment, homeOffice, leaveRequest, overtime, question, termination } from './recipes/people'
import { agreement, review, signature, stamp } from './recipes/signing'
import { approval, issue, service } from './recipes/support'

/** All kinds of requests, with and without the details that the app can show. */
export const RECIPES: Recipe[] = [
  leaveRequest,
  payment,
  newEquipment,
  purchase,
  expense,
  signature,
  issue,
  faceEnrolment,
  parcel,
  agreement,
  homeOffice,
  stationery,
  approval,
  repair,
  stamp,
  overtime,
  shipping,
  service,
  returned,
  review,
  termination,
  question,
]
