import { deviceHeight, deviceWidth } from './deviceSize'

/** The app-wide read-only constants. A `displayName` is a translation key. */

export { deviceHeight, deviceWidth }
export const TAB_INIT_LAYOUT = { height: 0, width: deviceWidth }
export const MEDIA_SIZE = deviceWidth / 3
export const MIN_SIZE_WIKI_CATEGORY = 108
export const SEPARATOR_SIZE = { large: 16, normal: 12, small: 8, tiny: 4, line: 0.5, none: 0 } as const

export type FilterOption = { displayName: string; id: string | number; type?: string }

export const ALL_TAG = { displayName: 'general.all', id: -1, type: 'all' } satisfies FilterOption
export const OPEN_TAG = { displayName: 'work.open', id: 'open' } satisfies FilterOption
export const WORK_FILTER_STATUS = {
  All: { ...ALL_TAG },
  Open: { ...OPEN_TAG },
  Other: { displayName: 'work.others', id: 'other' },
} satisfies Record<string, FilterOption>

/** `code` is the suffix of the server's per-language fields. The Vietnamese fields have no suffix. */
export const DEFAULT_LANGUAGE = {
  en: { code: 'En' },
  vi: { code: '' },
  zh_cn: { code: 'ZhCn' },
  th: { code: 'Th' },
  zh_tw: { code: 'ZhTw' },
  id: { code: 'Id' },
} as const
export type AppLanguageCode = keyof typeof DEFAULT_LANGUAGE

export const LANGUAGE_LIST_WITH_PRIORITY = Object.keys(DEFAULT_LANGUAGE) as AppLanguageCode[]

/** Only the key order matters: missing translations of a post or event are offered in this order. */
export const SUPPORT_LANGUAGE: Record<AppLanguageCode, AppLanguageCode> = {
  vi: 'vi',
  en: 'en',
  th: 'th',
  zh_cn: 'zh_cn',
  zh_tw: 'zh_tw',
  id: 'id',
}

export const PRIORITY_LANGUAGES: Record<AppLanguageCode, readonly AppLanguageCode[]> = {
  en: LANGUAGE_LIST_WITH_PRIORITY,
  vi: LANGUAGE_LIST_WITH_PRIORITY,
  zh_cn: LANGUAGE_LIST_WITH_PRIORITY,
  th: LANGUAGE_LIST_WITH_PRIORITY,
  zh_tw: LANGUAGE_LIST_WITH_PRIORITY,
  id: LANGUAGE_LIST_WITH_PRIORITY,
}

export const GlobalSearchKeys = {
  all: { ...ALL_TAG, id: 'all', type: 'normal' },
  GROUPS: { displayName: 'orvex.group.post', id: 'GROUPS' },
  HR: { displayName: 'contacts.colleagues', id: 'HR' },
  groups: { displayName: 'orvex.tabs.groups', id: 'groups' },
  WIKI: { displayName: 'wiki.moduleName', id: 'WIKI' },
  event: { displayName: 'orvex.tabs.events', id: 'event' },
  request_portal: { displayName: 'work.formPortal', id: 'request_portal' },
  myTask: { displayName: 'work.myTasks', id: 'myTask' },
  myForm: { displayName: 'work.myForms', id: 'myForm' },
  department: { displayName: 'profile.department', id: 'department' },
  contacts: { displayName: 'contacts.supportServices', id: 'contacts' },
} satisfies Record<string, FilterOption>
export type GlobalSearchKey = keyof typeof GlobalSearchKeys

/** `hashTagEncode` replaces each hashtag while a text is machine-translated. */
export const Symbols = { bullet: '•', hashTagEncode: '@__@' } as const

export const PortalHostName = {
  Reaction: 'REACTION_HOST_PORTAL',
  SnackBar: 'SNACKBAR_HOST_PORTAL',
  RootSheet: 'ROOT_SHEET_HOST_PORTAL',
  Dropdown: 'DROPDOWN_HOST_PORTAL',
} as const

export const ArtifactVisibility = { Organization: 'ORG', Specific: 'SPECIFIC' } as const
export type ArtifactVisibility = (typeof ArtifactVisibility)[keyof typeof ArtifactVisibility]

export const ProjectVisibility = { Private: 'PRIVATE', Org: 'ORG', Specific: 'SPECIFIC' } as const
export type ProjectVisibility = (typeof ProjectVisibility)[keyof typeof ProjectVisibility]

export const ProjectRole = { Owner: 'OWNER', Editor: 'EDITOR', Viewer: 'VIEWER' } as const
export type ProjectRole = (typeof ProjectRole)[keyof typeof ProjectRole]

/** Every reaction the server may report, in the order in which equal counts are listed. */
export const Reactions = [
  'like',
  'love',
  'insightful',
  'celebrate',
  'haha',
  'wow',
  'curious',
  'cheer',
] as const
export type ReactionId = (typeof Reactions)[number]

/** The reactions that a user can choose, in the order of the picker. */
export const EmojisData = [
  { displayName: 'orvex.post.like', id: 'like' },
  { displayName: 'orvex.post.love', id: 'love' },
  { displayName: 'orvex.post.wow', id: 'wow' },
  { displayName: 'orvex.post.haha', id: 'haha' },
  { displayName: 'orvex.post.celebrate', id: 'celebrate' },
  { displayName: 'orvex.post.insightful', id: 'insightful' },
] as const satisfies readonly { displayName: string; id: ReactionId }[]

/** Shown when the list of people who reacted cannot be loaded. */
export const DEFAULT_USER_REACT_DATA = {
  general: { like: 0, love: 0, haha: 0, wow: 0, insightful: 0, celebrate: 0, cheer: 0, curious: 0 },
  users: [
    {
      avatar: null,
      domain: '',
      displayName: '',
      title: '',
      department: '',
      reactIcon: 'love' as ReactionId,
      mention: {},
    },
  ],
  hasMore: false,
}

export const ShareTypes = ['Email', 'Link'] as const
export const FeedOtherActions = ['Pin', 'Unpin', 'Delete'] as const
export const AttachmentOptions = ['Camera', 'Storage', 'File', 'Contact', 'Options'] as const
export const ASSET_ACTIONS = ['return', 'transfer', 'lost'] as const

/** The ways to show a birthday or work anniversary, as the server names them. */
export const USER_SETTING_DISPLAY = [
  'DO_NOT_SHOW',
  'DAY_MONTH',
  'DAY_YEAR',
  'DAY_MONTH_YEAR',
  'ONBOARD_DATE',
] as const

/** Texts that identify the meeting platform in the URL of an online event, in the order they are checked. */
export const SUPPORT_EVENT_MEETING_PLATFORM = ['Skype', 'Zoom.', 'Meet.Google', 'Teams'] as const

/** File types for the document picker: Word, Excel and PowerPoint (old and new), PDF, plain text, CSV. */
export const SUPPORT_FILE_TYPES: string[] = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'application/pdf',
  'text/plain',
  'text/csv',
  'text/comma-separated-values', // what Android calls a CSV file
]

/** Locale formats of the date library. */
export const DATE_TIME_LOCALE_FORMAT = { common: 'LL', short: 'L', time: 'LT', shortFullDate: 'lll' } as const
