import { formatMultilangContent } from '@/i18n/helpers/multilingual'
import type { ServerCategory } from '../api/SupportApi'
import type { SupportCategory } from '../model/SupportRequests'

export const SupportHelper = {
  formatCategory: ({
    categoryid,
    categoryname,
    serviceId,
    serviceName,
    multiLanguageData,
  }: ServerCategory): SupportCategory => ({
    id: categoryid,
    multilangContent: formatMultilangContent(multiLanguageData),
    serviceId,
    serviceName,
    cateType: categoryname,
  }),

  /** Skips categories without an id or without texts. */
  formatCategories: (list: Partial<ServerCategory>[]): SupportCategory[] =>
    list
      .filter((item): item is ServerCategory => Boolean(item.categoryid && item.multiLanguageData))
      .map(SupportHelper.formatCategory),
}
