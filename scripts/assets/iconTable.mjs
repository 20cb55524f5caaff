// The drawing of each icon. Pictograms come from one icon set (Tabler) and have the same line width.
// Reactions are emoji. File types, flags and coloured discs are built here from simple shapes.
import { readFileSync } from 'node:fs'

const load = (name) =>
  JSON.parse(readFileSync(new URL(`../../node_modules/@iconify-json/${name}/icons.json`, import.meta.url)))
const family = load('tabler')
const emojiSet = load('fluent-emoji-flat')

const ORANGE = '#FA541C'
const BLUE = '#2F80ED'
const GREEN = '#27AE60'
const RED = '#EC2323'
const AMBER = '#FFB320'
const PURPLE = '#9B51E0'
const TEAL = '#158594'
const PINK = '#EB5F9C'
const GREY = '#888888'
const PALE_GREY = '#BDBDBD'
const WHITE = '#FFFFFF'

const paths = (body) => [...body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1])

/** All shapes of a pictogram as a single path. `name` may also be a path, which is returned unchanged. */
const glyph = (name) => {
  if (name.startsWith('M')) return name
  const icon = family.icons[name]
  if (!icon) throw new Error(`no pictogram ${name}`)
  return paths(icon.body)
    .map((d) => d.replace(/^m/, 'M'))
    .join('')
}

const line = (name, options = {}) => ({ kind: 'lineIcon', shapes: [glyph(name)], ...options })
const solid = (name, options = {}) => ({ kind: 'solidIcon', shapes: [glyph(name)], ...options })
const art = (size, shapes, viewBox) => ({ kind: 'solidIcon', shapes, size, viewBox })

const round = (number) => Math.round(number * 100) / 100
const circle = (x, y, r) => `M${round(x - r)} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
const box = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`
const place = (scale, x, y) =>
  `matrix(${scale} 0 0 ${scale} ${round(x - 12 * scale)} ${round(y - 12 * scale)})`

/** A pictogram on a disc. `solidGlyph` fills the pictogram instead of stroking it. */
const disc = (size, fill, name, { ink = WHITE, scale = 0.58, solidGlyph = false, weight = 2.1 } = {}) =>
  art(size, [
    { d: circle(12, 12, 12), fill },
    {
      d: glyph(name),
      ...(solidGlyph ? { fill: ink } : { stroke: ink, strokeWidth: weight }),
      transform: place(scale, 12, 12),
    },
  ])
const badge = (fill, name, options) => disc(18, fill, name, { scale: 0.62, weight: 2.5, ...options })
const contact = (fill, name, options) => disc(40, fill, name, { scale: 0.52, ...options })
const soft = {
  [ORANGE]: '#FFEFE6',
  [BLUE]: '#E6F0FD',
  [GREEN]: '#E5F6EC',
  [RED]: '#FDE9E9',
  [AMBER]: '#FFF4DE',
  [PURPLE]: '#F3EAFC',
  [GREY]: '#F2F2F2',
  [PINK]: '#FDECF4',
  [TEAL]: '#E3F2F3',
}
const tinted = (size, ink, name, options) =>
  disc(size, soft[ink], name, { ink, scale: 0.5, weight: 1.9, ...options })

const emoji = (name) =>
  art(
    24,
    [...emojiSet.icons[name].body.matchAll(/<path([^>]*)\/>/g)].map(([, attributes]) => {
      const value = (key) => attributes.match(new RegExp(` ${key}="([^"]+)"`))?.[1]
      const opacity = value('opacity') ?? value('fill-opacity')
      return { d: value('d'), fill: value('fill'), opacity: opacity && Number(opacity) }
    }),
    '0 0 32 32',
  )

// The letters on a file type icon: the icon set's "file-type-…" pictogram without the outline of the page.
const letters = (type) => {
  const all = glyph(`file-type-${type}`)
  const page = /M14 3v4a1 1 0 0 0 1 1h4|M5 12V5a2 2 0 0 1 2-2h7l5 5v4/g
  const rest = all.replace(page, '')
  // A path that begins with a relative move starts at the end of the removed outline.
  return rest.startsWith('m') ? `M19 12${rest}` : rest
}
const file = (fill, fold, mark) =>
  art(
    32,
    [
      { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill },
      { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: fold },
      ...mark,
    ],
    '0 0 32 32',
  )
const typed = (fill, fold, type) =>
  file(fill, fold, [
    { d: letters(type), stroke: WHITE, strokeWidth: 2, transform: 'matrix(0.95 0 0 0.95 4.6 3.4)' },
  ])
const marked = (fill, fold, name, paint) =>
  file(fill, fold, [{ d: glyph(name), ...paint, transform: place(0.62, 16, 19.5) }])

// A stripe of a round flag, at an angle. `from` and `to` are the distances of its edges from the centre.
const band = (angle, from, to, fill) => {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)]
  const at = (along, across) =>
    `${round(12 + along * cos - across * sin)} ${round(12 + along * sin + across * cos)}`
  const half = (across) => Math.sqrt(Math.max(0, 144 - across * across))
  const [a, b] = [half(from), half(to)]
  return {
    d: `M${at(-a, from)}L${at(a, from)}A12 12 0 0 1 ${at(b, to)}L${at(-b, to)}A12 12 0 0 1 ${at(-a, from)}Z`,
    fill,
  }
}
const star = (x, y, r, fill, points = 5, inner = 0.382, turn = 0) => {
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const angle = (Math.PI * index) / points - Math.PI / 2 + turn
    const length = index % 2 ? r * inner : r
    return `${round(x + length * Math.cos(angle))} ${round(y + length * Math.sin(angle))}`
  })
  return { d: `M${corners.join('L')}Z`, fill }
}
const flag = (ground, ...shapes) => art(24, [{ d: circle(12, 12, 12), fill: ground }, ...shapes])

const chevron = { size: [10, 16], viewBox: '7 4 10 16' }
const flatChevron = { size: [16, 10], viewBox: '4 7 16 10' }
const scanCorners =
  'M4 8V6a2 2 0 0 1 2-2h2M4 16v2a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v2M16 20h2a2 2 0 0 0 2-2v-2'
const truckWith = (color) => ({
  kind: 'lineIcon',
  shapes: [
    'M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M15 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 17H3v-3M13 13v4M9 17h6M19 17h2v-6h-8M13 6h5l3 5M13 6v7',
    { d: 'M7.5 3L3 9.5h3.2L5 14l5-6.5H6.8Z', fill: color },
  ],
})
const orvexMark = [
  { d: 'M13.8 3.7a8.5 8.5 0 1 0 6.5 6.5', strokeWidth: 4 },
  { d: 'M18.8 5.2h.01', strokeWidth: 5.4 },
]

export const icons = {
  // Navigation
  HomeIcon: line('home'),
  DocumentIcon: line('book'),
  AtOrvexIcon: line('at'),
  WorkIcon: line('briefcase'),
  WorkActiveIcon: solid('briefcase-filled'),
  EformIcon: line('clipboard-text'),
  ContactNavIcon: line('address-book'),
  WorkingTools: line('tools'),
  ExpendNavIcon: line('receipt-dollar'),
  MoreIcon: line('category'),
  IconMenu: line('menu-2'),
  AiAgentsIcon: line('sparkles', { ink: WHITE }),
  AppIcon: art(48, [
    { d: box(0, 0, 24, 24, 6), fill: ORANGE },
    { d: 'M13 6.5a5.6 5.6 0 1 0 4.5 4.5', stroke: WHITE, strokeWidth: 2.6 },
    { d: circle(16.6, 7.4, 1.8), fill: WHITE },
  ]),
  OrvexLogoIcon: { kind: 'lineIcon', shapes: orvexMark, size: 44, ink: ORANGE },
  OrvexDefaultIcon: {
    kind: 'lineIcon',
    shapes: [
      {
        d: 'M2.5 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M15 16V8h2.6a2.5 2.5 0 0 1 0 5H15M17.8 13l2.4 3M23.5 8l3.2 8L30 8M38.5 8h-5v8h5M33.5 12h4.3M41.5 8l5.5 8M47 8l-5.5 8',
        strokeWidth: 2.4,
      },
    ],
    size: [49, 24],
    viewBox: '0 0 49 24',
    ink: PALE_GREY,
  },
  LogoCopilot: disc(40, ORANGE, 'sparkles', { scale: 0.6, weight: 1.9 }),

  // Arrows and chevrons
  ArrowDropDown: solid('M1 1.5C.3.7.8 0 1.7 0h6.6c.9 0 1.4.7.7 1.5L5.8 6.6a1 1 0 0 1-1.6 0Z', {
    size: [10, 8],
    viewBox: '0 -0.5 10 8',
  }),
  ArrowRightIcon: line('arrow-right'),
  CaretLeft: line('chevron-left', chevron),
  CaretRight: line('chevron-right', chevron),
  ChevronLeft: line('chevron-left', chevron),
  ChevronRight: line('chevron-right', chevron),
  ChevronUp: line('chevron-up', flatChevron),
  ChevronDown: line('chevron-down', flatChevron),
  CurveArrow: line('corner-down-right'),
  IconArrowUp: line('arrow-up', { ink: WHITE }),
  SwapIcon: line('arrows-exchange'),

  // Marks and states
  CheckIcon: line('check'),
  CheckFilledIcon: solid('circle-check-filled', { ink: ORANGE }),
  CheckOutlinedIcon: line('circle-check'),
  CloseIcon: line('x'),
  CloseOutlinedIcon: line('x'),
  CloseFilledIcon: solid('circle-x-filled', { size: 18, ink: PALE_GREY }),
  CloseRoundedIcon: line('circle-x', { ink: GREY }),
  CloseWhiteRoundedIcon: solid('circle-x-filled', { size: 24, ink: WHITE }),
  FailIcon: line('circle-x', { ink: RED }),
  ErrorRoundedIcon: solid('alert-circle-filled', { ink: RED }),
  ErrorTextInputIcon: line('alert-circle', { size: 18, ink: RED }),
  WarningRoundedIcon: badge(AMBER, 'M12 5v8M12 18.5v.01', { weight: 3.4 }),
  InfoIcon: line('info-circle'),
  QuestionIcon: line('help-circle'),
  QuestionMarkIcon: line('question-mark'),
  CircleStatusIcon: solid(circle(12, 12, 9), { size: 10 }),
  RadioUncheckIcon: line('circle', { ink: PALE_GREY }),
  PlusIcon: line('plus'),
  PlusOtherIcon: line('circle-plus'),
  AddIcon: line('plus', { size: 14, ink: WHITE }),
  StarFillIcon: solid('star-filled', { ink: AMBER }),
  StarOutlineIcon: line('star'),
  LockIcon: line('lock'),
  VisibleIcon: line('eye'),
  EyeIcon: line('eye'),
  EyeOtherIcon: line('eye-search'),
  Wifi: line('wifi'),
  WifiOff: line('wifi-off'),

  // Time
  Clock: line('clock'),
  ClockLineIcon: line('clock'),
  ClockFilledIcon: solid('clock-filled', { ink: AMBER }),
  ClockWiseIcon: line('rotate-clockwise'),
  TimerIcon: line('hourglass'),
  CalendarIcon: line('calendar-event'),
  CalendarOutlineIcon: line('calendar'),
  SchedulePostIcon: line('calendar-clock'),
  EventTotalIcon: line('calendar-stats'),

  // Actions
  SearchIcon: line('search'),
  FilterIcon: line('adjustments-horizontal'),
  FilterSelectedIcon: {
    kind: 'lineIcon',
    shapes: [glyph('adjustments-horizontal'), { d: circle(20, 4.5, 3.5), fill: ORANGE }],
  },
  FilterStairIcon: line('filter-2'),
  SettingIcon: line('settings'),
  CopyIcon: line('copy'),
  CopyChatBoxIcon: line('copy'),
  CopyIconRecipient: line('copy', { ink: GREY }),
  CopyOrangeIcon: line('copy', { ink: ORANGE }),
  CopyWhite: line('copy', { ink: WHITE }),
  Edit: line('edit'),
  EditOutline: line('edit'),
  EditPencilOutline: line('pencil'),
  Delete: line('trash'),
  DeleteIcon: line('trash'),
  BinIcon: line('trash'),
  Download: line('download'),
  Refresh: line('refresh'),
  RefreshStroke: line('refresh'),
  Share: line('share-3'),
  ShareIcon: line('share'),
  ShareLinkIcon: line('link-share'),
  LinkShareIcon: line('link-share'),
  LinkRefreshIcon: line('link-cog'),
  LinkOffIcon: line('link-off'),
  LinkExternal: line('external-link'),
  ChainLinkIcon: line('link'),
  PinIcon: line('pinned'),
  PinFillIcon: solid('pinned-filled'),
  UnpinIcon: line('pinned-off'),
  MoreOptionIcon: line('dots'),
  MoreVerticalIcon: line('dots-vertical'),
  LogoutIcon: line('logout'),
  LeaveGroupIcon: line('door-exit'),
  QrIcon: line('qrcode'),
  QrIconMinimal: line('qrcode'),
  AppLanguageIcon: line('world'),
  VersionIcon: line('versions'),
  CommandIcon: line('command'),
  MentionIcon: line('at'),
  Envelop: line('mail'),
  UploadAvatarIcon: line('photo-up'),
  RemoveAvatarIcon: line('photo-x'),

  // Media
  PlayIcon: solid('player-play-filled'),
  PauseIcon: solid('player-pause-filled'),
  PlayOutlineIcon: art(48, [
    { d: circle(12, 12, 11.2), fill: '#000000', opacity: 0.4 },
    { d: circle(12, 12, 11), stroke: WHITE, strokeWidth: 1 },
    { d: 'M9.5 7.8v8.4a.6.6 0 0 0 .9.5l6.7-4.2a.6.6 0 0 0 0-1l-6.7-4.2a.6.6 0 0 0-.9.5Z', fill: WHITE },
  ]),
  IconCircleStop: solid('player-stop-filled', { ink: WHITE }),
  MicIcon: line('microphone'),
  VideoIcon: line('video'),
  CameraIcon: line('camera'),
  GifIcon: line('gif'),

  // Posts, comments, reactions
  CommentIcon: line('message-circle'),
  ChatIcon: line('message'),
  LikeIcon: line('thumb-up'),
  LikeOutlineIcon: line('thumb-up'),
  LikeUnFillIcon: line('thumb-up', { ink: GREY }),
  LikeFillIcon: solid('thumb-up-filled', { ink: ORANGE }),
  DislikeOutlineIcon: line('thumb-down'),
  DislikeUnFillIcon: line('thumb-down', { ink: GREY }),
  DislikeFillIcon: solid('thumb-down-filled', { ink: ORANGE }),
  LikeEmoji: emoji('thumbs-up'),
  LoveEmoji: emoji('red-heart'),
  CelebrateEmoji: emoji('party-popper'),
  HahaEmoji: emoji('grinning-squinting-face'),
  InsightfulEmoji: emoji('light-bulb'),
  WowEmoji: emoji('face-with-open-mouth'),
  AnnouncementIcon: line('speakerphone'),
  Public: line('world'),
  Group: line('users-group'),
  Marker: line('map-pin'),
  LightBulbIcon: line('bulb'),

  // Attachments
  AttachmentIcon: line('paperclip'),
  CameraAttachment: line('camera', { ink: BLUE, size: 24 }),
  ImageAttachment: line('photo', { ink: GREEN, size: 24 }),
  FileAttachment: line('paperclip', { ink: PURPLE, size: 24 }),
  ContactAttachment: line('user-square-rounded', { ink: ORANGE, size: 24 }),
  FolderOpenIcon: line('folder-open'),
  MyFoldersIcon: line('folder', { size: 16 }),

  // People
  UserIcon: line('user', { size: 16 }),
  UserRoundedIcon: line('user-circle'),
  UserRemoveIcon: line('user-minus'),
  People: line('users'),
  PeopleFilledIcon: solid(
    `${circle(9, 7.5, 4)}M2 19.5A5.5 5.5 0 0 1 7.5 14h3a5.5 5.5 0 0 1 5.5 5.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 2 19.5ZM15 3.8a4 4 0 0 1 0 7.4a6 6 0 0 0 0-7.4ZM17 14.2a5.5 5.5 0 0 1 5 5.3a1.5 1.5 0 0 1-1.5 1.5h-2.8a3.4 3.4 0 0 0 .3-1.5a7.5 7.5 0 0 0-1.9-5.1Z`,
  ),
  ConnectIcon: line('user-plus', { ink: WHITE }),
  ConnectedIcon: line('user-check'),
  DelegateIcon: line('user-share'),
  BirthdayIcon: line('cake'),
  CelebrateIcon: line('confetti'),
  RingWeddingIcon: tinted(
    56,
    PINK,
    `${circle(8.5, 15, 5.5)}${circle(15.5, 15, 5.5)}M6.5 3.5h4l1.5 2l-3.5 4l-3.5-4Z`,
  ),
  ChildrenIcon: tinted(56, BLUE, 'baby-carriage'),
  OfficeIcon: line('building'),

  // Round buttons
  PhoneRound: contact(GREEN, 'phone-filled', { solidGlyph: true }),
  MailRound: contact(RED, 'mail-filled', { solidGlyph: true }),
  MicrosoftTeamsRound: contact('#5B5FC7', 'brand-teams', { scale: 0.58, weight: 1.8 }),
  QuiboRound: contact(BLUE, 'message-circle-filled', { solidGlyph: true, scale: 0.6 }),
  OrgChartRound: contact(AMBER, 'sitemap'),
  UserRound: contact(TEAL, 'user-filled', { solidGlyph: true }),
  TaskRound: tinted(40, ORANGE, 'checklist'),
  FormRound: tinted(40, BLUE, 'file-text'),
  FaceidRound: tinted(40, GREEN, 'face-id'),
  SupportRound: tinted(40, PURPLE, 'headset'),
  QuiboPayRoundIcon: disc(48, BLUE, 'wallet', { scale: 0.54 }),
  BankRoundIcon: disc(48, GREEN, 'building-bank', { scale: 0.54 }),

  // Notification badges
  NotificationIcon: line('bell'),
  NotiBellIcon: badge(ORANGE, 'bell-filled', { solidGlyph: true }),
  CommentNotiIcon: badge(GREEN, 'message-circle-filled', { solidGlyph: true }),
  PinNotiIcon: badge(RED, 'pinned-filled', { solidGlyph: true }),
  ApproveIcon: badge(GREEN, 'check', { weight: 3 }),
  DelegateNotiIcon: badge(PURPLE, 'arrow-forward-up', { weight: 2.8 }),
  ConnectNotiIcon: badge(BLUE, 'user-plus'),
  GroupNotiIcon: badge(TEAL, 'users'),
  BirthdayNotiIcon: badge(PINK, 'cake'),
  AnniversaryNotiIcon: badge(AMBER, 'confetti'),
  CancelNotiIcon: badge(GREY, 'x', { weight: 3 }),
  ExpiredNotiIcon: badge(GREY, 'clock'),
  ExpenseNotiIcon: badge(BLUE, 'currency-dollar'),
  NotiSquareRingIcon: line('notification'),

  // Work and requests
  RequestIcon: line('file-plus'),
  ApprovalIcon: disc(32, '#E0E0E0', 'rosette-discount-check'),
  ApprovalActiveIcon: disc(32, ORANGE, 'rosette-discount-check'),
  VerifyIcon: disc(32, '#E0E0E0', 'shield-check'),
  VerifyActiveIcon: disc(32, ORANGE, 'shield-check'),
  CreateActiveIcon: disc(32, ORANGE, 'pencil'),
  ActivitiesIcon: line('activity'),
  ProcessIcon: line('list-check'),
  EsignTool: line('signature'),
  FormNote: line('notes'),
  NoteBook: line('notebook'),
  SupportCenterIcon: line('headset'),
  NeedHelpIcon: tinted(40, BLUE, 'lifebuoy'),
  SendFeedbackIcon: tinted(40, ORANGE, 'message-heart'),
  AlertUnsaveIcon: tinted(64, AMBER, 'alert-triangle'),
  DeleteRecipientIcon: tinted(64, RED, 'trash'),
  CancelParcelIcon: tinted(64, RED, 'package-off'),

  // Parcels
  Truck: line('truck', { size: 24 }),
  TruckFast: line(
    'M6 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M16 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10 17h6M20 17h2v-6h-8M14 6h4.5l3.5 5M14 17V5H6M2 8.5h6M3.5 12h5M6 17H4.5v-2',
    { size: 24 },
  ),
  TruckBoltYellow: { ...truckWith(AMBER), size: 24 },
  TruckBoiltGreen: { ...truckWith(GREEN), size: 24 },
  DeliveryTruck: tinted(40, ORANGE, 'truck-delivery'),
  BubbleWrappingIcon: line(
    [7, 12, 17].flatMap((y) => [7, 12, 17].map((x) => circle(x, y, 1.5))).join('') + box(3, 3, 18, 18, 3),
  ),
  WoodenCratingIcon: line(
    `${box(3, 4, 18, 16, 1.5)}M3 8.5h18M3 15.5h18M6 15.5l12-7M6.5 6.25h.01M17.5 6.25h.01M6.5 17.75h.01M17.5 17.75h.01`,
  ),
  HandDeliveryIcon: line(
    'M8 3h8v6H8zM12 3v2.5M3 13v7M3 18.5h2l5 2a4 4 0 0 0 3.2-.1l7-3.6a1.7 1.7 0 0 0-1.6-3L14 15.5M3 14h3.5a4 4 0 0 1 2.3.7l.7.5H13a1.6 1.6 0 0 1 0 3.2H9.5',
  ),
  ShieldDocumentIcon: line('shield-lock'),
  PriceTagIcon: line('tag'),

  // Money
  CreditCardIcon: line('credit-card', { size: 16 }),
  BankIcon: line('building-bank', { size: 16 }),
  WalletIcon: line('wallet', { size: 16 }),
  CurrencyDollarIcon: line('currency-dollar'),
  PercentIcon: line('percentage'),
  UsagePurposeIcon: line('target-arrow'),

  // Company assets
  AssetReturnIcon: line('package-import'),
  AssetTransferIcon: line('transfer'),
  AssetLostIcon: line('package-off'),
  AssetViewRequestIcon: line('file-search'),

  // Face recognition and codes
  FaceIdIcon: line('face-id'),
  FaceIdFrontalIcon: line('face-id', { size: 24 }),
  FaceIdSkewIcon: line(`${scanCorners}M10.5 9.5h.01M17 9.5h.01M14 9.5v3.5h1.2M11 15.8a4 4 0 0 0 5-.3`, {
    size: 24,
  }),
  FaceIdMaskIcon: line(
    `${scanCorners}M9 8.5h.01M15 8.5h.01M7 12.5l5-1.5l5 1.5v2.5a3 3 0 0 1-3 3h-4a3 3 0 0 1-3-3ZM10 15h4`,
    { size: 24 },
  ),
  OtpIcon: tinted(96, ORANGE, 'password-mobile-phone'),

  // Assistant
  AgentArtifactsIcon: line('components'),
  AgentCamera: line('camera'),
  AgentConnectors: line('plug-connected'),
  AgentConversationIcon: line('messages'),
  AgentDelete: line('trash'),
  AgentFilesChatIcon: line('files'),
  AgentNewChatIcon: line('message-plus'),
  AgentPin: line('pinned'),
  AgentProjectIcon: line('folder'),
  AgentRename: line('pencil'),
  AgentShowMoreIcon: line('dots'),
  AgentUnpin: line('pinned-off'),
  AgentUploadFiles: line('file-upload'),
  AgentUploadPhoto: line('photo'),
  AgentWebSearch: line('world-search'),
  ArtifactChart: line('chart-bar'),
  ArtifactDiagram: line('sitemap'),
  ArtifactHtmlPage: line('browser'),
  ArtifactReactApp: line('atom'),
  PromptDefaultIcon: line('sparkles'),

  // File types
  PdfFile: typed('#E5403A', '#F49A95', 'pdf'),
  XlsFile: typed('#1F9D57', '#8ED1AC', 'xls'),
  DocsFile: typed('#2F80ED', '#9CC4F8', 'doc'),
  PptFile: typed('#F18939', '#FACBA6', 'ppt'),
  PngFile: typed('#9B51E0', '#D3B3F2', 'png'),
  JpgFile: typed('#158594', '#93C9D0', 'jpg'),
  JpegFile: typed('#158594', '#93C9D0', 'jpg'),
  Mp4: marked('#5F5D70', '#B3B2BC', 'player-play-filled', { fill: WHITE }),
  VideoFile: marked('#5F5D70', '#B3B2BC', 'video-filled', { fill: WHITE }),
  AudioFile: marked('#EB5F9C', '#F7B9D5', 'music', { stroke: WHITE, strokeWidth: 2.4 }),
  BlankFile: marked('#C4C4CC', '#E4E4E9', 'M5 7h14M5 12h14M5 17h8', { stroke: WHITE, strokeWidth: 2.6 }),

  // Flags
  VnFlagIcon: flag('#DA251D', star(12, 12, 6.4, '#FFDD33')),
  CnFlagIcon: flag(
    '#DE2910',
    star(8, 10.5, 4, '#FFDE00'),
    star(14, 5.5, 1.3, '#FFDE00', 5, 0.382, 0.4),
    star(16.5, 8.3, 1.3, '#FFDE00', 5, 0.382, 0.1),
    star(16.5, 12, 1.3, '#FFDE00'),
    star(14, 15, 1.3, '#FFDE00', 5, 0.382, 0.4),
  ),
  TwFlagIcon: flag(
    '#DE2910',
    { d: 'M12 12V0A12 12 0 0 0 0 12Z', fill: '#0B2E8A' },
    star(7.2, 7.2, 3.7, WHITE, 12, 0.6),
  ),
  ThFlagIcon: flag('#D8232A', band(0, -8, 8, WHITE), band(0, -4, 4, '#2D2A4A')),
  IdFlagIcon: flag('#F0F0F0', band(0, -12, 0, '#E0242C')),
  EnFlagIcon: flag(
    '#1B3A8C',
    band(45, -2.3, 2.3, WHITE),
    band(-45, -2.3, 2.3, WHITE),
    band(45, -0.8, 0.8, '#D8232A'),
    band(-45, -0.8, 0.8, '#D8232A'),
    band(0, -3.6, 3.6, WHITE),
    band(90, -3.6, 3.6, WHITE),
    band(0, -2.1, 2.1, '#D8232A'),
    band(90, -2.1, 2.1, '#D8232A'),
  ),

  // Empty lists
  EmptyListCommonIcon: art(
    [140, 112],
    [
      { d: circle(70, 56, 50), fill: '#FFF4EE' },
      { d: box(34, 30, 72, 56, 10), fill: '#FFD9C7' },
      { d: box(30, 22, 80, 58, 10), fill: WHITE, stroke: '#F3D9CC', strokeWidth: 1.5 },
      { d: circle(46, 39, 7), fill: '#FFD9C7' },
      { d: 'M60 36h36M60 43h22M42 57h56M42 66h38', stroke: '#EFE3DD', strokeWidth: 4 },
      { d: circle(104, 78, 15), fill: ORANGE },
      { d: 'M97.5 78.5l4.5 4.5l8.5-9', stroke: WHITE, strokeWidth: 3.5 },
      { d: 'M22 30v8M18 34h8M120 24v6M117 27h6', stroke: '#FFB99A', strokeWidth: 2 },
    ],
    '0 0 140 112',
  ),
  EmptyListEventIcon: art(
    [140, 112],
    [
      { d: circle(70, 56, 50), fill: '#FFF4EE' },
      { d: box(34, 26, 72, 64, 10), fill: WHITE, stroke: '#F3D9CC', strokeWidth: 1.5 },
      { d: 'M34 44v-8a10 10 0 0 1 10-10h52a10 10 0 0 1 10 10v8Z', fill: ORANGE },
      { d: 'M52 20v11M88 20v11', stroke: '#5F5D70', strokeWidth: 4 },
      {
        d: [47, 62, 77, 92].flatMap((x) => [55, 67, 79].map((y) => box(x - 4.5, y - 4, 9, 8, 2))).join(''),
        fill: '#F4E6DF',
      },
      { d: box(72.5, 63, 9, 8, 2), fill: '#FFB99A' },
      { d: 'M20 44v8M16 48h8M120 64v6M117 67h6', stroke: '#FFB99A', strokeWidth: 2 },
    ],
    '0 0 140 112',
  ),
}
