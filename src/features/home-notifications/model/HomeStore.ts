import { applySnapshot, cast, flow, type SnapshotIn, types } from 'mobx-state-tree'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { MentionRecord } from '@/foundation/helpers/native/richText'
import { withSetPropAction } from '@/foundation/state/withSetPropAction'

type ByLanguage<Content> = Partial<Record<AppLanguageCode, Content>>

export type HotnewsContent = {
  message: string
  htmlMessage?: string
  subject: string
  /** The address of a picture, or empty. */
  image: string
  /** By user id: who the {{user id}} tokens of the text stand for. */
  mention: MentionRecord
}

/** A post among the company's news. */
export const HotnewsModel = types.model('Hotnews', {
  author: types.string,
  /** When it was written, in milliseconds. */
  lastActived: types.number,
  feedId: types.string,
  content: types.frozen<ByLanguage<HotnewsContent>>(),
})

/** A shortcut that administrators have set up. */
export const QuickActionModel = types.model('QuickAction', {
  id: types.string,
  icon: types.string,
  link: types.string,
  mobile: types.boolean,
  content: types.frozen<ByLanguage<{ displayName: string; description: string }>>(),
})

export type HotnewsRecord = SnapshotIn<typeof HotnewsModel>
export type QuickActionRecord = SnapshotIn<typeof QuickActionModel>

// The store is there from the start, what it asks with is not.
const loadServices = () => import('../services/HomeServices').then((module) => module.HomeServices)
type Services = Awaited<ReturnType<typeof loadServices>>

/** What the home page shows. It is kept on the device, so that the next start has something to show at once. */
export const HomeStore = types
  .model('HomeStore', {
    totalRequestOpen: 0,
    totalTaskOpen: 0,
    // Plain records: nobody changes one by itself.
    hotnewsList: types.array(types.frozen(HotnewsModel)),
    quickActionList: types.array(types.frozen(QuickActionModel)),
  })
  .volatile(() => ({
    quickActionLoading: true,
    hotnewsLoading: true,
    /** Whether the totals are the person's, or only nobody has told them yet. */
    isCounted: false,
    /** Grows with every sign-out: what was asked for before it is not for the next person. */
    visit: 0,
  }))
  .actions(withSetPropAction)
  .actions((self) => ({
    fetchStatistic: flow(function* () {
      const { visit } = self
      try {
        const services: Services = yield loadServices()
        const { task, request }: Awaited<ReturnType<Services['getPendingWork']>> =
          yield services.getPendingWork()
        if (self.visit !== visit) return
        self.totalTaskOpen = task
        self.totalRequestOpen = request
        self.isCounted = true
      } catch {
        // The totals so far stay.
      }
    }),
    fetchQuickActionList: flow(function* () {
      const { visit } = self
      try {
        const services: Services = yield loadServices()
        const list: QuickActionRecord[] = yield services.getQuickActionList()
        if (self.visit === visit)
          self.quickActionList = cast(list.filter((each) => QuickActionModel.is(each)))
      } catch {
        // The shortcuts so far stay.
      } finally {
        if (self.visit === visit) self.quickActionLoading = false
      }
    }),
    fetchHotnewsList: flow(function* (language: string) {
      const { visit } = self
      try {
        const services: Services = yield loadServices()
        const list: HotnewsRecord[] = yield services.getHotNewsList(language)
        if (self.visit === visit) self.hotnewsList = cast(list.filter((each) => HotnewsModel.is(each)))
      } catch {
        // The news so far stay.
      } finally {
        if (self.visit === visit) self.hotnewsLoading = false
      }
    }),
    reset() {
      self.visit++
      self.isCounted = false
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    /** A silent fetch leaves what is shown in its place until the new content is there. */
    fetchDashboardData: flow(function* (language: string, isSilent = false) {
      if (!isSilent) {
        self.hotnewsLoading = true
        self.quickActionLoading = true
      }
      yield Promise.all([self.fetchStatistic(), self.fetchHotnewsList(language), self.fetchQuickActionList()])
    }),
  }))

export const createHomeStore = () => types.optional(HomeStore, {})
