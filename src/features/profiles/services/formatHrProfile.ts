import type { HrEntry } from '../api/HrProfileApi'
import {
  HrDetailInfoModel,
  type HrDetailInfoRecord,
  type HrEmergentRecord,
  type HrProfileRecord,
} from '../model/HrProfileModel'

/** Account and identity numbers may be sent as numbers. Values of other types count as missing. */
const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : null

const detailOf = (sent: HrDetailInfoRecord): HrDetailInfoRecord =>
  Object.fromEntries(
    Object.keys(HrDetailInfoModel.properties).map((field) => [
      field,
      textOf(sent[field as keyof HrDetailInfoRecord]),
    ]),
  )

const relativeOf = (sent: HrEmergentRecord): HrEmergentRecord => ({
  mobile: textOf(sent.mobile),
  relationship_name: textOf(sent.relationship_name),
  relationship_line_id: Number(sent.relationship_line_id) || 0,
  relationship_type_code: sent.relationship_type_code,
  address: textOf(sent.address),
  relationship_type: textOf(sent.relationship_type) ?? '',
  is_emergency: sent.is_emergency === true,
})

/** Converts the HR system's entry. Once both types of parts are found, all further parts are older copies. */
export function formatHrProfile({ employee_id, code, login, data }: HrEntry): HrProfileRecord {
  const relationships: HrEmergentRecord[] = []
  let detailInfo: HrDetailInfoRecord | undefined
  for (const part of data) {
    if (part.data_type === 'relationship')
      relationships.push(...(part.data ?? []).filter(Boolean).map(relativeOf))
    if (part.data_type === 'profile' && part.data) detailInfo ??= detailOf(part.data)
    if (detailInfo && relationships.length > 0) break
  }
  return {
    id: Number(employee_id) | 0,
    employeeCode: textOf(code) ?? '',
    domain: textOf(login) ?? '',
    detailInfo,
    relationships,
  }
}
