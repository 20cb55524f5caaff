import type { Document, WikiName } from './Document'

/** A top-level section of the wiki. */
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

/** The contents of a wiki type or a folder. */
export type CategoryPage = {
  cateInfo?: CategoryInfo
  groupCategories: GroupCategory[]
  foldersWithoutSection: Category[]
  relatedDocuments?: Document[]
  pickForYou?: Document[]
}
