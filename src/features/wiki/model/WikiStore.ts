import { applySnapshot, flow, types } from 'mobx-state-tree'
import { sleep } from '@/foundation/helpers/sleep'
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

/** A record that the tree would not take costs only itself. */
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

/** What one wiki type holds. Its records are plain ones: nobody changes one by itself, and other pages take them along. */
export const WikiCategorySectionModel = types
  .model('WikiCategorySection', {
    id: types.identifier,
    isLoading: types.boolean,
    listCategory: types.array(types.frozen(GroupCategoryModel)),
    foldersWithoutSection: types.array(types.frozen(CategoryModel)),
    relatedDocuments: types.array(types.frozen(DocumentModel)),
    pickForYou: types.array(types.frozen(DocumentModel)),
  })
  .volatile(() => ({
    /** The last answer was lost. */
    isFailed: false,
  }))
  .actions((self) => ({
    setFailed(isFailed: boolean) {
      self.isFailed = isFailed
    },
    fill(page: CategoryPage) {
      applySnapshot(self, { id: self.id, isLoading: self.isLoading, ...sectionOf(page) })
    },
    setLoading(isLoading: boolean) {
      self.isLoading = isLoading
    },
  }))

// The store is there from the start, what it asks with is not.
const loadServices = () => import('../services/WikiServices')
type Services = Awaited<ReturnType<typeof loadServices>>

const SHORTEST_LOADING_MS = 500
const EMPTY: CategoryPage = { groupCategories: [], foldersWithoutSection: [] }

/** What the wiki's home page shows. It is kept on the device, so that the next start has something to show at once. */
export const WikiStore = types
  .model('WikiStore', {
    wikiTypes: types.map(WikiTypeModel),
    categories: types.map(WikiCategorySectionModel),
    isLoading: false,
  })
  .volatile(() => ({
    /** Grows with every sign-out: what was asked for before it is not for the next person. */
    visit: 0,
  }))
  .views((self) => ({
    categorySectionById: (id: string) => self.categories.get(id),
    get typesData() {
      return Array.from(self.wikiTypes.values())
    },
  }))
  .actions((self) => ({
    /** Types are added and renewed, never taken away. */
    fetchWikiTypes: flow(function* () {
      const { visit } = self
      const start = Date.now()
      self.isLoading = true
      try {
        const { WikiServices }: Services = yield loadServices()
        const list: WikiType[] = yield WikiServices.getAllWikiType()
        yield sleep(Math.max(0, start + SHORTEST_LOADING_MS - Date.now()))
        if (self.visit !== visit) return
        for (const { id, name, icon } of list) {
          const type = { id, name, icon: icon ?? '' }
          if (!WikiTypeModel.is(type)) continue
          self.wikiTypes.set(id, type)
          if (!self.categories.has(id)) self.categories.set(id, { id, isLoading: true })
        }
        for (const id of [...self.categories.keys()].map(String))
          if (!self.wikiTypes.has(id)) self.categories.delete(id)
      } finally {
        self.isLoading = false
      }
    }),

    fetchCategoriesByType: flow(function* (typeId: string) {
      const { visit } = self
      const section = () => (self.visit === visit ? self.categories.get(typeId) : undefined)
      if (!section()) return
      if (section()?.listCategory.length) yield sleep(SHORTEST_LOADING_MS)
      section()?.setLoading(true)
      try {
        const { WikiServices, isLostPage }: Services = yield loadServices()
        const page: CategoryPage = yield WikiServices.getCategoryByType(typeId)
        // What was known outlives an answer that was lost.
        const isLost = isLostPage(page)
        section()?.setFailed(isLost)
        if (!isLost) section()?.fill(page)
      } finally {
        section()?.setLoading(false)
      }
    }),

    cleanCategoriesByType(typeId: string) {
      const section = self.categories.get(typeId)
      section?.fill(EMPTY)
      section?.setLoading(false)
    },

    reset() {
      self.visit++
      self.categories.clear()
      self.wikiTypes.clear()
    },
  }))

export const createWikiStore = () => types.optional(WikiStore, {})
