import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { DepartmentProfile, DescriptionField } from '../model/DepartmentProfile'
import { SERVER_ENDINGS } from './serverEndings'

/** What a department writes, in the reader's language. Without the Vietnamese text it counts as not written. */
export const departmentDescription = (
  profile: DepartmentProfile,
  field: DescriptionField,
  language: AppLanguageCode,
) => (profile[field] && profile[`${field}${SERVER_ENDINGS[language]}`]) || ''
