import { i18n } from '@/i18n/i18n'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { WikiApi } from '../api/WikiApi'
import type { CategoryPage } from '../model/CategoryPage'
import { readRecords, WikiHelper } from './WikiHelper'

// Responses have the texts in all languages, so this need not follow when the user changes the app language.
export const language = LanguageHelper.encodeLang(i18n.language)

export const invalid = () => new Error('Invalid data')

/** Wiki requests that throw if they fail. Those in `WikiServices` return an empty result instead. */
export const wikiLookups = {
  async getAllWikiType() {
    const { data } = await WikiApi.getAllWikiType({ language })
    if (!Array.isArray(data)) throw invalid()
    return readRecords(data, WikiHelper.formatWikiType)
  },

  /** The contents of a wiki type or a folder. */
  async getCategoryByType(typeID: string): Promise<CategoryPage> {
    const { data: page } = await WikiApi.getCategoryByType({
      grouping: true,
      order: 'ASC',
      typeID,
      language,
      showPickForYou: true,
    })
    if (!Array.isArray(page?.data)) throw invalid()
    const { data, foldersNotSection, infoCategory, relatedDocument, pickForYou } = page
    const [cateInfo] = readRecords(infoCategory ? [infoCategory] : [], WikiHelper.formatCategoryInfoDetail)
    return {
      ...(cateInfo && { cateInfo }),
      groupCategories: readRecords(data, WikiHelper.formatGroupCategory),
      foldersWithoutSection: readRecords(foldersNotSection ?? [], WikiHelper.formatCategory),
      ...(relatedDocument && { relatedDocuments: WikiHelper.formatRelatedDocument(relatedDocument) }),
      ...(pickForYou && { pickForYou: WikiHelper.formatRelatedDocument(pickForYou) }),
    }
  },
}
