import { applySnapshot, isAlive, types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
import { Load } from '@/foundation/state/Load'
import type { Category, CategoryPage, WikiType } from './CategoryPage'
import type { Document, WikiName } from './Document'

export const WikiTypeModel = types.model('WikiType', {
  id: types.identifier,
  name: types.frozen<WikiName>(),
  icon: types.string,
})

const CategoryModel = types.model('Category', {
  id: types.string,
  name: types.frozen<WikiName>(),
  icon: types.string,
})

const GroupCategoryModel = types.model('GroupCategory', {
  id: types.string,
  name: types.frozen<WikiName>(),
  subCategories: types.array(CategoryModel),
})

const DocumentModel = types.model('Document', {
  id: types.string,
  thumbnailImg: types.string,
  documentLanguages: types.frozen<Document['documentLanguages']>(),
})

const toFolder = ({ id, name, icon }: Category) => ({ id, name, icon: icon ?? '' })
const toDocument = ({ id, thumbnailImg, documentLanguages }: Document) => ({
  id,
  thumbnailImg: thumbnailImg ?? '',
  documentLanguages,
})

/** Skips records that do not match the models, because one of them would make the whole snapshot fail. */
const sectionOf = (page: CategoryPage) => ({
  listCategory: page.groupCategories
    .map(({ id, name, subCategories }) => ({ id, name, subCategories: subCategories.map(toFolder) }))
    .filter((group) => GroupCategoryModel.is(group)),
  foldersWithoutSection: page.foldersWithoutSection
    .map(toFolder)
    .filter((folder) => CategoryModel.is(folder)),
  relatedDocuments: (page.relatedDocuments ?? [])
    .map(toDocument)
    .filter((document) => DocumentModel.is(document)),
  pickForYou: (page.pickForYou ?? []).map(toDocument).filter((document) => DocumentModel.is(document)),
})

/** The contents of a wiki type. The records are frozen, because they never change and become route params. */
export const WikiCategorySectionModel = types
  .model('WikiCategorySection', {
    id: types.identifier,
    isLoading: types.boolean,
    listCategory: types.array(types.frozen(GroupCategoryModel)),
    foldersWithoutSection: types.array(types.frozen(CategoryModel)),
    relatedDocuments: types.array(types.frozen(DocumentModel)),
    pickForYou: types.array(types.frozen(DocumentModel)),
  })
  .volatile(() => ({ page: new Load() }))
  .actions((self) => ({
    fill(page: CategoryPage) {
      applySnapshot(self, { id: self.id, isLoading: self.isLoading, ...sectionOf(page) })
    },
    setLoading(isLoading: boolean) {
      self.isLoading = isLoading
    },
  }))

// The store is created when the app starts, but the code for its requests is loaded on demand.
const loadLookups = async () => (await import('../services/wikiLookups')).wikiLookups

const SHORTEST_LOADING_MS = 500
const EMPTY: CategoryPage = { groupCategories: [], foldersWithoutSection: [] }

/** The data of the wiki's home screen. Stored on the device, so that the next start can show it at once. */
export const WikiStore = types
  .model('WikiStore', {
    wikiTypes: types.map(WikiTypeModel),
    categories: types.map(WikiCategorySectionModel),
  })
  .volatile(() => ({ types: new Load() }))
  .views((self) => ({
    categorySectionById: (id: string) => self.categories.get(id),
    get typesData() {
      return Array.from(self.wikiTypes.values())
    },
    get isLoading() {
      return self.types.isAsking
    },
  }))
  .actions((self) => ({
    /** Adds and updates types. Never removes any. */
    takeTypes(list: WikiType[]) {
      for (const { id, name, icon } of list) {
        const type = { id, name, icon: icon ?? '' }
        if (!WikiTypeModel.is(type)) continue
        self.wikiTypes.set(id, type)
        if (!self.categories.has(id)) self.categories.set(id, { id, isLoading: true })
      }
      for (const id of [...self.categories.keys()].map(String))
        if (!self.wikiTypes.has(id)) self.categories.delete(id)
    },
  }))
  .actions((self) => ({
    fetchWikiTypes: () =>
      self.types.ask(async () => {
        const start = Date.now()
        const list = await (await loadLookups()).getAllWikiType()
        await sleep(Math.max(0, start + SHORTEST_LOADING_MS - Date.now()))
        return list
      }, self.takeTypes),

    async fetchCategoriesByType(typeId: string) {
      const section = self.categories.get(typeId)
      if (!section) return
      if (section.listCategory.length) await sleep(SHORTEST_LOADING_MS)
      if (!isAlive(section)) return
      section.setLoading(true)
      await section.page.ask(async () => (await loadLookups()).getCategoryByType(typeId), section.fill)
      if (isAlive(section) && !section.page.isAsking) section.setLoading(false)
    },

    cleanCategoriesByType(typeId: string) {
      const section = self.categories.get(typeId)
      section?.fill(EMPTY)
      section?.setLoading(false)
    },

    reset() {
      self.types.forget()
      self.categories.clear()
      self.wikiTypes.clear()
    },
  }))

export const createWikiStore = () => types.optional(WikiStore, {})
