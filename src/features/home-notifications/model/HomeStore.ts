import { applySnapshot, cast, flow, type SnapshotIn, types } from 'mobx-state-tree'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { MentionRecord } from '@/foundation/helpers/richText'
import { Load } from '@/foundation/state/Load'
import { withSetPropAction } from '@/foundation/state/withSetPropAction'

type ByLanguage<Content> = Partial<Record<AppLanguageCode, Content>>

export type HotnewsContent = {
  message: string
  htmlMessage?: string
  subject: string
  /** URL of a picture, or an empty string. */
  image: string
  /** The mentioned users by id. The text has a {{user id}} token for each. */
  mention: MentionRecord
}

/** A company news post. */
export const HotnewsModel = types.model('Hotnews', {
  author: types.string,
  /** When the post was created, as a timestamp in milliseconds. */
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

// The store is created when the app starts, but the code for its requests is loaded on demand.
const loadServices = () => import('../services/HomeServices').then((module) => module.HomeServices)
type Services = Awaited<ReturnType<typeof loadServices>>

/** The data of the home screen. Stored on the device, so that the next start can show it at once. */
export const HomeStore = types
  .model('HomeStore', {
    totalRequestOpen: 0,
    totalTaskOpen: 0,
    // The records are frozen, because only the whole list is replaced, never a single field.
    hotnewsList: types.array(types.frozen(HotnewsModel)),
    quickActionList: types.array(types.frozen(QuickActionModel)),
  })
  .volatile(() => ({
    quickActionLoading: true,
    hotnewsLoading: true,
    totals: new Load(),
    quickActions: new Load(),
    hotnews: new Load(),
  }))
  .views((self) => ({
    /** Whether the server has sent the totals. If not, they may be only the initial zeros. */
    get isCounted() {
      return self.totals.isLoaded
    },
  }))
  .actions(withSetPropAction)
  .actions((self) => ({
    takeTotals({ task, request }: Awaited<ReturnType<Services['getPendingWork']>>) {
      self.totalTaskOpen = task
      self.totalRequestOpen = request
    },
    takeQuickActions(list: QuickActionRecord[]) {
      self.quickActionList = cast(list.filter((each) => QuickActionModel.is(each)))
    },
    takeHotnews(list: HotnewsRecord[]) {
      self.hotnewsList = cast(list.filter((each) => HotnewsModel.is(each)))
    },
  }))
  .actions((self) => ({
    fetchStatistic: () =>
      self.totals.ask(async () => (await loadServices()).getPendingWork(), self.takeTotals),
    async fetchQuickActionList() {
      await self.quickActions.ask(
        async () => (await loadServices()).getQuickActionList(),
        self.takeQuickActions,
      )
      if (!self.quickActions.isAsking) self.setProp('quickActionLoading', false)
    },
    async fetchHotnewsList(language: string) {
      await self.hotnews.ask(async () => (await loadServices()).getHotNewsList(language), self.takeHotnews)
      if (!self.hotnews.isAsking) self.setProp('hotnewsLoading', false)
    },
    reset() {
      for (const load of [self.totals, self.quickActions, self.hotnews]) load.forget()
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    /** A silent fetch keeps the current content on screen instead of showing placeholders. */
    fetchDashboardData: flow(function* (language: string, isSilent = false) {
      if (!isSilent) {
        self.hotnewsLoading = true
        self.quickActionLoading = true
      }
      yield Promise.all([self.fetchStatistic(), self.fetchHotnewsList(language), self.fetchQuickActionList()])
    }),
  }))

export const createHomeStore = () => types.optional(HomeStore, {})
