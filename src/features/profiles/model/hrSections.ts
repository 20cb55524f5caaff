import type { IconName } from '@/design-system/icons/Icon'
import type { SectionInfoData } from '@/design-system/layout/SectionInfo'
import { i18n } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'
import type { HrDetailInfoRecord, HrEmergentRecord } from './HrProfileModel'

export type AccountEntry = {
  cardNumber: string
  cardName: string
  benefitName: string
  accountType: string
  icon?: IconName
}

type Row = [label: TextKey, value: string | null | undefined, whenMissing?: string]

const NONE = 'N/A'

const card = (txTitle: TextKey, rows: Row[]): SectionInfoData => ({
  txTitle,
  data: rows.map(([label, value, whenMissing = '']) => ({ txTitle: label, content: value || whenMissing })),
})

export const myInfoSections = (info: HrDetailInfoRecord) => [
  card('profile.personalContact', [
    ['profile.personalEmail', info.personal_email],
    ['profile.permanentAddress', info.address],
    ['profile.temporaryAddress', info.address_temp],
  ]),
  card('profile.personalId', [
    ['profile.idCer', info.id_no],
    ['profile.name', info.name],
    ['profile.dob', info.birthday],
    ['profile.nationality', info.id_nationality],
    ['profile.issuePlace', info.id_issueplace],
    ['profile.issueDate', info.id_issuedate, NONE],
    ['profile.expiryDate', info.id_expiry_date, NONE],
  ]),
]

export const taxSections = (info: HrDetailInfoRecord) => [
  card('profile.personalInformation', [['profile.pitCode', info.tax_no]]),
]

export const insuranceSections = (info: HrDetailInfoRecord) => [
  card('profile.personalInformation', [['profile.socialInsuranceNumber', info.si_no]]),
]

/** The HR system keeps neither e-mail nor identity number of relatives. */
export const relationshipSection = (person: HrEmergentRecord): SectionInfoData => ({
  ...card('profile.hrProfile.relationshipCode', [
    ['profile.name', person.relationship_name, NONE],
    ['profile.phone', person.mobile, NONE],
    ['profile.address', person.address, NONE],
    ['profile.email', NONE],
    ['profile.citizenCard', NONE],
  ]),
  txTitleOption: { context: person.relationship_type_code ?? undefined },
})

export const accountSections = (info: HrDetailInfoRecord): AccountEntry[] => [
  {
    cardNumber: i18n.t('profile.sameAsPhone'),
    cardName: info.name ?? '',
    benefitName: i18n.t('profile.allowance'),
    accountType: i18n.t('profile.quiboPay'),
    icon: 'QuiboPayRoundIcon',
  },
  {
    cardNumber: info.bank_acc ?? '',
    cardName: info.bank_acc_name ?? '',
    benefitName: i18n.t('profile.salary'),
    accountType: info.bank ?? '',
  },
]
