/** Code | most days at once | days taken | total days | properties. Some types are unknown to the app. */
const TABLE = `
P|12|4|14|half
RK|0|0|0|half unlimited
B|30|2|30|insurance
CB|20|0|20|insurance
DC|3|0|3|
DT|3|3|3|
KT|0|1|5|half insurance
MEL|1|1|12|half
NB|4|0|4|half
WH|0|0|0|half unlimited
CT|0|0|0|unlimited
ZZ8|5|0|5|half
`

export const LEAVE_TYPES = TABLE.trim()
  .split('\n')
  .map((row) => {
    const [code, most, taken, total, marks] = row.split('|')
    return {
      code,
      most: Number(most),
      taken: Number(taken),
      total: Number(total),
      isUnlimited: marks.includes('unlimited'),
      isInsured: marks.includes('insurance'),
      hasHalves: marks.includes('half'),
    }
  })
export type LeaveType = (typeof LEAVE_TYPES)[number]

export function leaveTypeJson(type: LeaveType, takenSince: number) {
  const taken = type.taken + takenSince
  return {
    code: type.code,
    max_leaves: type.isUnlimited ? 0 : Math.min(type.most, type.total - taken),
    leaves_taken: taken,
    remaining_leaves: type.total - taken,
    total_leaves: type.total,
    unlimit: type.isUnlimited,
    have_social_insurance: type.isInsured,
    leave_duration_mode: type.hasHalves ? 'half' : 'full',
  }
}
