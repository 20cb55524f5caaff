import type { Document, WikiName } from './Document'

/** One of the kinds into which the whole wiki is divided. */
export type WikiType = { id: string; name: WikiName; icon?: string | null }

/** A folder. */
export type Category = {
  id: string
  icon?: string | null
  name: WikiName
  superordinateCategoryID?: string
}

export type GroupCategory = { id: string; name: WikiName; subCategories: Category[] }

export type CategoryInfo = { id: string; superordinateCategoryID?: string | null; name: WikiName }

/** What a type or a folder holds. */
export type CategoryPage = {
  cateInfo?: CategoryInfo
  groupCategories: GroupCategory[]
  foldersWithoutSection: Category[]
  relatedDocuments?: Document[]
  pickForYou?: Document[]
}
