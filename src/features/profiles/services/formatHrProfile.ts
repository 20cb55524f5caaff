import type { HrEntry } from '../api/HrProfileApi'
import type { HrDetailInfoRecord, HrEmergentRecord, HrProfileRecord } from '../model/HrProfileModel'

/** The HR system's entry as the app's record. Parts after both kinds have been found are older copies. */
export function formatHrProfile({ employee_id, code, login, data }: HrEntry): HrProfileRecord {
  const relationships: HrEmergentRecord[] = []
  let detailInfo: HrDetailInfoRecord | undefined
  for (const part of data) {
    if (part.data_type === 'relationship') relationships.push(...(part.data ?? []))
    if (part.data_type === 'profile') detailInfo ??= part.data ?? undefined
    if (detailInfo && relationships.length > 0) break
  }
  return { id: Number(employee_id) | 0, employeeCode: code, domain: login, detailInfo, relationships }
}
