import { translate } from '@/design-system/text/translate'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { TextKey } from '@/i18n/textKeys'
import type { NotificationEntry } from '../api/serverRecords'
import { ENotificationTemplate as T } from '../model/ENotificationTemplate'
import { dataOf, getNotiContentTranslate } from './wordNotification'

const taskType = (lng: AppLanguageCode, context?: string, title?: string | null) =>
  translate('work.taskType', { context, defaultValue: title ?? '', lng })

function formatWaitingTask(entry: NotificationEntry) {
  const { userName } = entry
  const { Name, Title, Type, RequestID } = dataOf(entry)
  const requestId = RequestID ?? ''
  const number = String(requestId)
  if (Name === 'DIdiz') {
    const type = Title ?? Name
    return getNotiContentTranslate('notification.newIsTaskWaiting', {
      options: { taskType: type, requestId, userName },
      boldWords: [userName, type, number],
    })
  }
  const context = Type?.Name ?? `${Name}_${Title}`.toLowerCase()
  return getNotiContentTranslate('notification.newIsTaskWaiting', {
    options: (lng) => ({ taskType: taskType(lng, context, Title), requestId, userName }),
    boldWords: (lng) => [userName, Title, taskType(lng, context), number],
  })
}

export function formatNotiActionTask(entry: NotificationEntry, templateId: string) {
  const { userName } = entry
  const { Name, Title, RequestID } = dataOf(entry)
  switch (templateId) {
    case T.TASKAPPROVE:
      return getNotiContentTranslate('notification.yourRequestApproved', {
        options: (lng) => ({ title: taskType(lng, Name, Title), userName }),
        boldWords: (lng) => [userName, Title, taskType(lng, Name, Title)],
      })
    case T.TASKREJECT:
      return getNotiContentTranslate('notification.yourRequestRejected', {
        options: { title: Title, userName },
        boldWords: [userName, Title],
      })
    case T.Failed:
      return getNotiContentTranslate('notification.sendRequestFailed', {
        options: { serviceType: Name },
        boldWords: (lng) => [Name, translate('work.serviceType', { context: Name, lng })],
      })
    case T.DELEGATED_PARCEL: {
      const parcelService = translate('notification.parcelService')
      return getNotiContentTranslate('notification.delegateReceiveParcel', {
        options: { parcelService, requestId: RequestID ?? '', userName },
        boldWords: [userName, parcelService, String(RequestID ?? '')],
      })
    }
    default:
      return formatWaitingTask(entry)
  }
}

const processTexts: Record<string, TextKey> = {
  [T.PROCESS_SUCCESS]: 'notification.processSuccess',
  [T.PROCESS_FAILED]: 'notification.processFailed',
  [T.PROCESS_PICKED_UP]: 'notification.processPickup',
}

export function formatNotiStatusProcess(entry: NotificationEntry, templateId: string) {
  const data = dataOf(entry)
  const isPickedUp = templateId === T.PROCESS_PICKED_UP
  const title = translate('notification.domesticShipping')
  const requestId = String(data.RequestID ?? '')
  const parentId = String(entry.objectId ?? '')
  const carrier = isPickedUp ? (data.carrier ?? '') : ''
  return getNotiContentTranslate(processTexts[templateId], {
    options: { title, requestId, parentId, carrier },
    boldWords: isPickedUp ? [title, parentId, carrier] : [title, requestId],
  })
}

export function formatNotiApprovalFail(entry: NotificationEntry) {
  const userName = entry.userName ?? ''
  const { ActionName, Name, DisplayName } = dataOf(entry)
  const action = (lng: AppLanguageCode, defaultValue?: string) =>
    translate('work.taskAction', { context: ActionName, defaultValue, lng })
  return getNotiContentTranslate('notification.sendActionFailed', {
    options: (lng) => ({
      action: action(lng, ActionName),
      serviceType: taskType(lng, Name, DisplayName),
      userName,
    }),
    boldWords: (lng) => [userName, ActionName, DisplayName, taskType(lng, Name), action(lng)],
  })
}
