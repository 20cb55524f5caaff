import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import type { TaskRecord } from '../model/TaskRecord'
import { readJsonList } from './readJson'

type Palette = Record<string, string | undefined>

const STATUS_COLORS: Palette = {
  open: Colors.orange_06,
  inprogress: Colors.orange_06,
  close: Colors.green_03,
  complete: Colors.green_03,
  draft: Colors.red_01,
  reject: Colors.red_01,
  cancel: Colors.red_01,
  failed: Colors.red_01,
  processing: Colors.blue_01,
}

/** The colors of actions and of the statuses that they lead to. */
const ACTION_COLORS: Palette = {
  approval: Colors.green_03,
  complete: Colors.green_03,
  APPROVE: Colors.green_03,
  RECEIVED: Colors.green_03,
  open: Colors.orange_06,
  inprogress: Colors.orange_06,
  reject: Colors.red_01,
  REJECT: Colors.red_01,
  CANCEL: Colors.red_01,
  draft: Colors.red_01,
}

const ACTING_TEXTS: Record<string, TextKey | undefined> = {
  APPROVE: 'work.approving',
  RECEIVED: 'work.received',
  REJECT: 'work.rejecting',
  CANCEL: 'work.cancelled',
  DELEGATE: 'work.delegating',
}

export const getColorByStatus = (status?: string) => STATUS_COLORS[status ?? ''] ?? Colors.grey_05
export const getColorByAction = (code: string) => ACTION_COLORS[code] ?? Colors.grey_05

export function getActingText(code: string) {
  const key = ACTING_TEXTS[code]
  return key ? translate(key) : ''
}

const PICTURE = /<img[^>]*?\ssrc="(.*?)"[^>]*>/g

/** Prepends `domain` to image URLs that are relative to the server. */
export const addSrcDomain = (domain: string | undefined, html?: string | null) =>
  (html ?? '').replace(PICTURE, (tag, path: string) =>
    path.startsWith('/') ? tag.replace(path, () => (domain ?? '') + path) : tag,
  )

/** The long date in the app language, or an empty string if the value is not a date. */
export function formatWorkDate(value?: string | null) {
  const date = dayjs(value ?? '')
  return date.isValid() ? date.format(DATE_TIME_LOCALE_FORMAT.common) : ''
}

export const titleOf = ({ multilangTitle }: TaskRecord, language: string) =>
  multilangTitle[language] ?? multilangTitle.defaultValue

export const serviceTagOf = ({ taskService }: TaskRecord) =>
  translate('work.serviceType', { context: taskService.type, defaultValue: taskService.displayName })

/** Whether this is a request to send a parcel. Its creator can act on it. */
export const isPostal = ({ type }: TaskRecord) => type.value === 'af_postal_request'

/** The URLs of a request's photos. For a missing photo, the server sends the text "null". */
export const photosOf = ({ Attachments }: TaskRecord) =>
  readJsonList<unknown>(Attachments?.Value).filter(
    (entry): entry is string => typeof entry === 'string' && entry !== 'null',
  )
