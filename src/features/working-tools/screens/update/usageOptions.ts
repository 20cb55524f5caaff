import { i18n } from '@/i18n/i18n'

/** Other languages show the English name. */
type UsageOption = { id: number; name: { en: string; vi: string } }

const options = (names: (string | [en: string, vi: string])[]): UsageOption[] =>
  names.map((name, index) => {
    const [en, vi] = typeof name === 'string' ? [name, name] : name
    return { id: index + 1, name: { en, vi } }
  })

export const UPDATE_USAGE_PURPOSE_TYPES = options([
  'Asset management',
  'Customer relationship management',
  'Document management',
  'E-signature management',
  'Project management',
  'Data analytics',
  'Enterprise resource management',
  'Other',
])

export const UPDATE_USAGE_CATEGORY_TYPES = options([
  'Equipment',
  ['Software', 'Phần mềm'],
  ['Service', 'Dịch vụ'],
  ['Other', 'Khác'],
])

export const idOfUsage = ({ id }: UsageOption) => id
export const nameOfUsage = ({ name }: UsageOption) => (i18n.language === 'vi' ? name.vi : name.en)
export type { UsageOption }
