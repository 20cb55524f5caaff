import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { DepartmentProfile, DescriptionField } from '../model/DepartmentProfile'
import { SERVER_ENDINGS } from './serverEndings'

/** A description in the given language. Empty if the Vietnamese text is missing, even if others exist. */
export const departmentDescription = (
  profile: DepartmentProfile,
  field: DescriptionField,
  language: AppLanguageCode,
) => (profile[field] && profile[`${field}${SERVER_ENDINGS[language]}`]) || ''
