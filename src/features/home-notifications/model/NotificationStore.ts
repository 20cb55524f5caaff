import { cast, flow, types } from 'mobx-state-tree'
import { navigate } from '@/foundation/navigation/navigationService'
import { checkNotificationPermission } from '@/foundation/permissions/permissions'
import { getRootStore } from '@/foundation/state/getRootStore'
import { observedToday } from '@/foundation/state/observedTime'
import { currentSession } from '@/foundation/state/session'
import { appStorage } from '@/foundation/storage/appStorage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { FAILED_PAGE, type NotificationPage, NotificationServices } from '../services/NotificationServices'
import { listTarget, openTarget } from '../services/notificationTargets'
import { ENotificationTemplate as T } from './ENotificationTemplate'
import { type NotificationItem, NotificationModel } from './NotificationModel'
import { sectionsOf } from './notificationSections'

const PAGE_SIZE = 30

/** Storage key for the time of the last request to allow notifications. */
const REMINDED_AT = '@NOTIFY_CHECK_TIME_STAMP'
const BETWEEN_REMINDERS_MS = 86_400_000

type Reader = { userId: string; userWallId?: string | null }

export const NotificationStore = types
  .model('NotificationStore', {
    /** The number of unseen notifications, as counted by the server. */
    totalIndicator: 0,
    notifications: types.array(NotificationModel),
  })
  .volatile(() => ({
    isLoading: false,
    isFetchingNextPage: false,
    /** Undefined until the first response. Stays "loaded" if a later refresh fails. */
    outcome: undefined as 'loaded' | 'failed' | undefined,
    /** Whether the next page failed to load. */
    isMoreMissing: false,
    currentOffset: 0,
    isEndCursor: false,
    /** False if push messages must stay off, because the user has refused them. */
    isConfigPermission: true,
    /** Incremented when all notifications are marked as seen, so that an earlier count is ignored. */
    marks: 0,
  }))
  .views((self) => ({
    get isRefetching() {
      return self.isLoading && self.notifications.length > 0
    },
    get hasNextPage() {
      return !self.isLoading && !self.isEndCursor && self.notifications.length > 0
    },
    get notificationSections() {
      return sectionsOf(self.notifications, observedToday())
    },
  }))
  .actions((self) => ({
    /**
     * Loads the first page and the count for the badge. With `keepsFurtherPages`, the further pages are kept,
     * because the user may be reading them.
     */
    _fetchNotifications: flow(function* ({ userId, userWallId }: Reader, keepsFurtherPages = false) {
      if (self.isLoading || self.isFetchingNextPage) return
      const session = currentSession()
      const { marks } = self
      const unread = self.notifications.filter(({ isViewed }) => !isViewed)
      self.isLoading = true
      const page: NotificationPage = yield NotificationServices.fetchNotification({
        userId,
        userWallId: userWallId ?? '',
        offset: 0,
        limit: PAGE_SIZE,
      })
      if (currentSession() !== session) return
      self.isLoading = false
      if (page === FAILED_PAGE) {
        self.outcome ??= 'failed'
        return
      }
      self.outcome = 'loaded'
      // The response may not include that the user has opened notifications since the request.
      const opened = new Set(
        unread.filter(({ isViewed }) => isViewed).map(({ notificationId }) => notificationId),
      )
      const first = page.data.map((each) =>
        opened.has(each.notificationId) ? { ...each, isViewed: true } : each,
      )
      const ids = new Set(first.map(({ notificationId }) => notificationId))
      const last = self.notifications.findLastIndex(({ notificationId }) => ids.has(notificationId))
      if (keepsFurtherPages && self.currentOffset > PAGE_SIZE && last >= 0) {
        self.notifications.splice(0, last + 1, ...first.map((each) => NotificationModel.create(each)))
      } else {
        self.notifications = cast(first)
        self.currentOffset = PAGE_SIZE
        self.isEndCursor = page.received % PAGE_SIZE !== 0
        self.isMoreMissing = false
      }
      if (self.marks === marks) self.totalIndicator = page.totalIndicator ?? 0
    }),
    _fetchMoreNotifications: flow(function* ({ userId, userWallId }: Reader) {
      if (!self.hasNextPage || self.isFetchingNextPage) return
      const session = currentSession()
      self.isFetchingNextPage = true
      const page: NotificationPage = yield NotificationServices.fetchNotification({
        userId,
        userWallId: userWallId ?? '',
        offset: self.currentOffset,
        limit: PAGE_SIZE,
      })
      if (currentSession() !== session) return
      self.isFetchingNextPage = false
      self.isMoreMissing = page === FAILED_PAGE
      if (self.isMoreMissing) return
      // New notifications shift the pages, so this page may start with rows that are already in the list.
      const shown = new Set(self.notifications.map(({ notificationId }) => notificationId))
      self.notifications.push(...page.data.filter(({ notificationId }) => !shown.has(notificationId)))
      self.currentOffset += PAGE_SIZE
      self.isEndCursor = page.received === 0
    }),
    markSeenAll: flow(function* () {
      const session = currentSession()
      yield NotificationServices.markSeenAll()
      if (currentSession() !== session) return
      self.marks++
      self.totalIndicator = 0
    }),
    viewNotification: flow(function* (notificationId: string) {
      yield NotificationServices.viewNotification(notificationId)
      self.notifications.find((each) => each.notificationId === notificationId)?.markViewed()
    }),
    /** Updates a person's notifications after the user has connected with the person or disconnected. */
    followConnection: flow(function* ({ userId, isConnect }: { userId: string; isConnect: boolean }) {
      const session = currentSession()
      const { NotificationFormatter }: typeof import('../services/NotificationFormatter') = yield import(
        '../services/NotificationFormatter'
      )
      if (currentSession() !== session) return
      for (const notification of self.notifications) {
        if (notification.templateId !== T.connection || notification.fromUser?.userId !== userId) continue
        notification.setConnected(
          isConnect,
          NotificationFormatter.formatNotiConnect(notification.userName, isConnect),
        )
      }
    }),
    updateIsConfigPermission(value: boolean) {
      self.isConfigPermission = value
    },
    reset() {
      self.totalIndicator = 0
      self.notifications.clear()
      self.currentOffset = 0
      self.isEndCursor = false
      self.isLoading = false
      self.isFetchingNextPage = false
      self.outcome = undefined
      self.isMoreMissing = false
    },
    /** Asks to allow notifications, once a day at most. */
    async checkNotificationPermission(isListInFront: () => boolean) {
      const isAllowed = await checkNotificationPermission()
      const remindedAt = appStorage.getNumber(REMINDED_AT)
      if (isAllowed || (remindedAt && Date.now() - remindedAt <= BETWEEN_REMINDERS_MS)) return
      requestAnimationFrame(() => {
        // The sheet would cover a notification that was opened meanwhile.
        if (!isListInFront()) return
        showBottomSheet('notificationPermission', {
          options: { enableGestureHandler: false, backdropTouchable: false, ignoresEarlyTaps: true },
        })
        appStorage.saveNumber(REMINDED_AT, Date.now())
      })
    },
  }))
  .actions((self) => {
    const reader = (): Reader => getRootStore(self).userStore.profile ?? { userId: '' }
    const fetchNotifications = () => self._fetchNotifications(reader())
    const renew = () => self._fetchNotifications(reader(), true)
    return {
      fetchNotifications,
      fetchMoreNotifications: () => self._fetchMoreNotifications(reader()),
      /** The server sends the count with the first page. */
      fetchTotalIndicator: renew,
      /** Called when a push message arrives while the app is in the foreground. */
      followMessage: () => void renew(),

      /** Opens what the notification is about. */
      onPressNotification(notification: NotificationItem) {
        const { notificationId, templateId, objectId } = notification
        void self.viewNotification(notificationId)
        if (templateId === T.PINHOTNEWS && objectId) {
          void import('../services/HomeServices').then(({ HomeServices }) =>
            HomeServices.readHotnews({ feedId: objectId }),
          )
        }
        const target = listTarget(notification)
        if (target) openTarget(target)
      },

      /** Does what the button of the notification says. */
      onActionNotification({
        notificationId,
        templateId,
        objectId,
        owner,
        isConnectTogether,
      }: NotificationItem) {
        void self.viewNotification(notificationId)
        if (templateId === T.anniversary && objectId) {
          navigate('postDetail', { id: objectId, seeComment: true })
        }
        if (templateId !== T.connection) return
        if (!isConnectTogether) {
          if (owner?.domain) navigate('userDetail', { domain: owner.domain, autoConnect: true })
        } else if (owner?.userWallId) {
          const { userWallId: id, displayName: name = '', userId: createdUserId = '' } = owner
          navigate('createFeed', {
            group: { id, name, createdUserId, categoryId: 4 },
            enableSelectDestination: false,
          })
        }
      },
    }
  })

export const createNotificationStore = () => types.optional(NotificationStore, {})
