import type {
  SupportCategory,
  SupportFormType,
  SupportRequestType,
  SupportSubCategory,
} from '@/features/contacts-support'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type { SupportSubmission } from './eform'

export type SupportFormValues = {
  category: SupportCategory | null
  subCategory: SupportSubCategory | null
  requestType: SupportRequestType | null
  description: string
  /** Feedback only: 1 to 5 stars. */
  rating: number
}

export const INITIAL_SUPPORT_FORM: SupportFormValues = {
  category: null,
  subCategory: null,
  requestType: null,
  description: '',
  rating: 0,
}

/** The texts of an option in the user's language, or in the best available one. */
export function getCateByPriority(item: SupportSubCategory, language: AppLanguageCode) {
  const { multilangContent: texts } = item
  return texts[language] ?? texts[LanguageHelper.getPriorityLang(language, Object.keys(texts))]
}

const SUBJECTS: Record<SupportFormType, string> = { support: 'Support', feedback: 'Feedback' }

/** Sends the server's own names instead of translated labels, for the staff who answer the request. */
export function toSupportSubmission(type: SupportFormType, values: SupportFormValues): SupportSubmission {
  const { category, subCategory, requestType, description, rating } = values
  const cateName = category?.cateType ?? ''
  return {
    serviceId: category?.serviceId ?? '',
    type,
    subject: `${SUBJECTS[type]} for the ${cateName} service`,
    description,
    cateName,
    subCateName: subCategory?.cateType ?? '',
    requestType: requestType?.cateType ?? '',
    ...(type === 'feedback' && { rating }),
  }
}
