import { type SnapshotIn, types } from 'mobx-state-tree'

const text = types.maybeNull(types.string)

/** All values are display texts from the HR system, including the dates. */
export const HrDetailInfoModel = types.model('HrDetailInfo', {
  tax_no: text,
  id_issuedate: text,
  address: text,
  id_no: text,
  id_expiry_date: text,
  si_no: text,
  personal_email: text,
  id_issueplace: text,
  birthday: text,
  id_nationality: text,
  bank: text,
  name: text,
  bank_acc_name: text,
  address_temp: text,
  bank_acc: text,
})

/** A family member or contact person; `relationship_name` is the person's own name. */
export const HrEmergentModel = types.model('HrEmergent', {
  mobile: text,
  relationship_name: text,
  relationship_line_id: types.number,
  relationship_type_code: types.frozen<string | null | undefined>(),
  address: text,
  relationship_type: types.string,
  is_emergency: types.boolean,
})

export const HrProfileModel = types.model('HrProfile', {
  id: types.number,
  employeeCode: types.string,
  domain: types.string,
  detailInfo: types.maybe(HrDetailInfoModel),
  relationships: types.array(HrEmergentModel),
})

export type HrDetailInfoRecord = SnapshotIn<typeof HrDetailInfoModel>
export type HrEmergentRecord = SnapshotIn<typeof HrEmergentModel>
export type HrProfileRecord = SnapshotIn<typeof HrProfileModel>
