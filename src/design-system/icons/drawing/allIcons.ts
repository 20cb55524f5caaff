import { ActivitiesIcon } from '../ActivitiesIcon'
import { AddIcon } from '../AddIcon'
import { AgentArtifactsIcon } from '../AgentArtifactsIcon'
import { AgentCamera } from '../AgentCamera'
import { AgentConnectors } from '../AgentConnectors'
import { AgentConversationIcon } from '../AgentConversationIcon'
import { AgentDelete } from '../AgentDelete'
import { AgentFilesChatIcon } from '../AgentFilesChatIcon'
import { AgentNewChatIcon } from '../AgentNewChatIcon'
import { AgentPin } from '../AgentPin'
import { AgentProjectIcon } from '../AgentProjectIcon'
import { AgentRename } from '../AgentRename'
import { AgentShowMoreIcon } from '../AgentShowMoreIcon'
import { AgentUnpin } from '../AgentUnpin'
import { AgentUploadFiles } from '../AgentUploadFiles'
import { AgentUploadPhoto } from '../AgentUploadPhoto'
import { AgentWebSearch } from '../AgentWebSearch'
import { AiAgentsIcon } from '../AiAgentsIcon'
import { AlertUnsaveIcon } from '../AlertUnsaveIcon'
import { AnniversaryNotiIcon } from '../AnniversaryNotiIcon'
import { AnnouncementIcon } from '../AnnouncementIcon'
import { AppIcon } from '../AppIcon'
import { AppLanguageIcon } from '../AppLanguageIcon'
import { ApprovalActiveIcon } from '../ApprovalActiveIcon'
import { ApprovalIcon } from '../ApprovalIcon'
import { ApproveIcon } from '../ApproveIcon'
import { ArrowDropDown } from '../ArrowDropDown'
import { ArrowRightIcon } from '../ArrowRightIcon'
import { ArtifactChart } from '../ArtifactChart'
import { ArtifactDiagram } from '../ArtifactDiagram'
import { ArtifactHtmlPage } from '../ArtifactHtmlPage'
import { ArtifactReactApp } from '../ArtifactReactApp'
import { AssetLostIcon } from '../AssetLostIcon'
import { AssetReturnIcon } from '../AssetReturnIcon'
import { AssetTransferIcon } from '../AssetTransferIcon'
import { AssetViewRequestIcon } from '../AssetViewRequestIcon'
import { AtOrvexIcon } from '../AtOrvexIcon'
import { AttachmentIcon } from '../AttachmentIcon'
import { AudioFile } from '../AudioFile'
import { BankIcon } from '../BankIcon'
import { BankRoundIcon } from '../BankRoundIcon'
import { BinIcon } from '../BinIcon'
import { BirthdayIcon } from '../BirthdayIcon'
import { BirthdayNotiIcon } from '../BirthdayNotiIcon'
import { BlankFile } from '../BlankFile'
import { BubbleWrappingIcon } from '../BubbleWrappingIcon'
import { CalendarIcon } from '../CalendarIcon'
import { CalendarOutlineIcon } from '../CalendarOutlineIcon'
import { CameraAttachment } from '../CameraAttachment'
import { CameraIcon } from '../CameraIcon'
import { CancelNotiIcon } from '../CancelNotiIcon'
import { CancelParcelIcon } from '../CancelParcelIcon'
import { CaretLeft } from '../CaretLeft'
import { CaretRight } from '../CaretRight'
import { CelebrateEmoji } from '../CelebrateEmoji'
import { CelebrateIcon } from '../CelebrateIcon'
import { ChainLinkIcon } from '../ChainLinkIcon'
import { ChatIcon } from '../ChatIcon'
import { CheckFilledIcon } from '../CheckFilledIcon'
import { CheckIcon } from '../CheckIcon'
import { CheckOutlinedIcon } from '../CheckOutlinedIcon'
import { ChevronDown } from '../ChevronDown'
import { ChevronLeft } from '../ChevronLeft'
import { ChevronRight } from '../ChevronRight'
import { ChevronUp } from '../ChevronUp'
import { ChildrenIcon } from '../ChildrenIcon'
import { CircleStatusIcon } from '../CircleStatusIcon'
import { Clock } from '../Clock'
import { ClockFilledIcon } from '../ClockFilledIcon'
import { ClockLineIcon } from '../ClockLineIcon'
import { ClockWiseIcon } from '../ClockWiseIcon'
import { CloseFilledIcon } from '../CloseFilledIcon'
import { CloseIcon } from '../CloseIcon'
import { CloseOutlinedIcon } from '../CloseOutlinedIcon'
import { CloseRoundedIcon } from '../CloseRoundedIcon'
import { CloseWhiteRoundedIcon } from '../CloseWhiteRoundedIcon'
import { CnFlagIcon } from '../CnFlagIcon'
import { CommandIcon } from '../CommandIcon'
import { CommentIcon } from '../CommentIcon'
import { CommentNotiIcon } from '../CommentNotiIcon'
import { ConnectedIcon } from '../ConnectedIcon'
import { ConnectIcon } from '../ConnectIcon'
import { ConnectNotiIcon } from '../ConnectNotiIcon'
import { ContactAttachment } from '../ContactAttachment'
import { ContactNavIcon } from '../ContactNavIcon'
import { CopyChatBoxIcon } from '../CopyChatBoxIcon'
import { CopyIcon } from '../CopyIcon'
import { CopyIconRecipient } from '../CopyIconRecipient'
import { CopyOrangeIcon } from '../CopyOrangeIcon'
import { CopyWhite } from '../CopyWhite'
import { CreateActiveIcon } from '../CreateActiveIcon'
import { CreditCardIcon } from '../CreditCardIcon'
import { CurrencyDollarIcon } from '../CurrencyDollarIcon'
import { CurveArrow } from '../CurveArrow'
import { DelegateIcon } from '../DelegateIcon'
import { DelegateNotiIcon } from '../DelegateNotiIcon'
import { Delete } from '../Delete'
import { DeleteIcon } from '../DeleteIcon'
import { DeleteRecipientIcon } from '../DeleteRecipientIcon'
import { DeliveryTruck } from '../DeliveryTruck'
import { DislikeFillIcon } from '../DislikeFillIcon'
import { DislikeOutlineIcon } from '../DislikeOutlineIcon'
import { DislikeUnFillIcon } from '../DislikeUnFillIcon'
import { DocsFile } from '../DocsFile'
import { DocumentIcon } from '../DocumentIcon'
import { Download } from '../Download'
import { Edit } from '../Edit'
import { EditOutline } from '../EditOutline'
import { EditPencilOutline } from '../EditPencilOutline'
import { EformIcon } from '../EformIcon'
import { EmptyListCommonIcon } from '../EmptyListCommonIcon'
import { EmptyListEventIcon } from '../EmptyListEventIcon'
import { EnFlagIcon } from '../EnFlagIcon'
import { Envelop } from '../Envelop'
import { ErrorRoundedIcon } from '../ErrorRoundedIcon'
import { ErrorTextInputIcon } from '../ErrorTextInputIcon'
import { EsignTool } from '../EsignTool'
import { EventTotalIcon } from '../EventTotalIcon'
import { ExpendNavIcon } from '../ExpendNavIcon'
import { ExpenseNotiIcon } from '../ExpenseNotiIcon'
import { ExpiredNotiIcon } from '../ExpiredNotiIcon'
import { EyeIcon } from '../EyeIcon'
import { EyeOtherIcon } from '../EyeOtherIcon'
import { FaceIdFrontalIcon } from '../FaceIdFrontalIcon'
import { FaceIdIcon } from '../FaceIdIcon'
import { FaceIdMaskIcon } from '../FaceIdMaskIcon'
import { FaceIdSkewIcon } from '../FaceIdSkewIcon'
import { FaceidRound } from '../FaceidRound'
import { FailIcon } from '../FailIcon'
import { FileAttachment } from '../FileAttachment'
import { FilterIcon } from '../FilterIcon'
import { FilterSelectedIcon } from '../FilterSelectedIcon'
import { FilterStairIcon } from '../FilterStairIcon'
import { FolderOpenIcon } from '../FolderOpenIcon'
import { FormNote } from '../FormNote'
import { FormRound } from '../FormRound'
import { GifIcon } from '../GifIcon'
import { Group } from '../Group'
import { GroupNotiIcon } from '../GroupNotiIcon'
import { HahaEmoji } from '../HahaEmoji'
import { HandDeliveryIcon } from '../HandDeliveryIcon'
import { HomeIcon } from '../HomeIcon'
import { IconArrowUp } from '../IconArrowUp'
import { IconCircleStop } from '../IconCircleStop'
import { IconMenu } from '../IconMenu'
import { IdFlagIcon } from '../IdFlagIcon'
import { ImageAttachment } from '../ImageAttachment'
import { InfoIcon } from '../InfoIcon'
import { InsightfulEmoji } from '../InsightfulEmoji'
import { JpegFile } from '../JpegFile'
import { JpgFile } from '../JpgFile'
import { LeaveGroupIcon } from '../LeaveGroupIcon'
import { LightBulbIcon } from '../LightBulbIcon'
import { LikeEmoji } from '../LikeEmoji'
import { LikeFillIcon } from '../LikeFillIcon'
import { LikeIcon } from '../LikeIcon'
import { LikeOutlineIcon } from '../LikeOutlineIcon'
import { LikeUnFillIcon } from '../LikeUnFillIcon'
import { LinkExternal } from '../LinkExternal'
import { LinkOffIcon } from '../LinkOffIcon'
import { LinkRefreshIcon } from '../LinkRefreshIcon'
import { LinkShareIcon } from '../LinkShareIcon'
import { LockIcon } from '../LockIcon'
import { LogoCopilot } from '../LogoCopilot'
import { LogoutIcon } from '../LogoutIcon'
import { LoveEmoji } from '../LoveEmoji'
import { MailRound } from '../MailRound'
import { Marker } from '../Marker'
import { MentionIcon } from '../MentionIcon'
import { MicIcon } from '../MicIcon'
import { MicrosoftTeamsRound } from '../MicrosoftTeamsRound'
import { MoreIcon } from '../MoreIcon'
import { MoreOptionIcon } from '../MoreOptionIcon'
import { MoreVerticalIcon } from '../MoreVerticalIcon'
import { Mp4 } from '../Mp4'
import { MyFoldersIcon } from '../MyFoldersIcon'
import { NeedHelpIcon } from '../NeedHelpIcon'
import { NoteBook } from '../NoteBook'
import { NotiBellIcon } from '../NotiBellIcon'
import { NotificationIcon } from '../NotificationIcon'
import { NotiSquareRingIcon } from '../NotiSquareRingIcon'
import { OfficeIcon } from '../OfficeIcon'
import { OrgChartRound } from '../OrgChartRound'
import { OrvexDefaultIcon } from '../OrvexDefaultIcon'
import { OrvexLogoIcon } from '../OrvexLogoIcon'
import { OtpIcon } from '../OtpIcon'
import { PauseIcon } from '../PauseIcon'
import { PdfFile } from '../PdfFile'
import { People } from '../People'
import { PeopleFilledIcon } from '../PeopleFilledIcon'
import { PercentIcon } from '../PercentIcon'
import { PhoneRound } from '../PhoneRound'
import { PinFillIcon } from '../PinFillIcon'
import { PinIcon } from '../PinIcon'
import { PinNotiIcon } from '../PinNotiIcon'
import { PlayIcon } from '../PlayIcon'
import { PlayOutlineIcon } from '../PlayOutlineIcon'
import { PlusIcon } from '../PlusIcon'
import { PlusOtherIcon } from '../PlusOtherIcon'
import { PngFile } from '../PngFile'
import { PptFile } from '../PptFile'
import { PriceTagIcon } from '../PriceTagIcon'
import { ProcessIcon } from '../ProcessIcon'
import { PromptDefaultIcon } from '../PromptDefaultIcon'
import { Public } from '../Public'
import { QrIcon } from '../QrIcon'
import { QrIconMinimal } from '../QrIconMinimal'
import { QuestionIcon } from '../QuestionIcon'
import { QuestionMarkIcon } from '../QuestionMarkIcon'
import { QuiboPayRoundIcon } from '../QuiboPayRoundIcon'
import { QuiboRound } from '../QuiboRound'
import { RadioUncheckIcon } from '../RadioUncheckIcon'
import { Refresh } from '../Refresh'
import { RefreshStroke } from '../RefreshStroke'
import { RemoveAvatarIcon } from '../RemoveAvatarIcon'
import { RequestIcon } from '../RequestIcon'
import { RingWeddingIcon } from '../RingWeddingIcon'
import { SchedulePostIcon } from '../SchedulePostIcon'
import { SearchIcon } from '../SearchIcon'
import { SendFeedbackIcon } from '../SendFeedbackIcon'
import { SettingIcon } from '../SettingIcon'
import { Share } from '../Share'
import { ShareIcon } from '../ShareIcon'
import { ShareLinkIcon } from '../ShareLinkIcon'
import { ShieldDocumentIcon } from '../ShieldDocumentIcon'
import { StarFillIcon } from '../StarFillIcon'
import { StarOutlineIcon } from '../StarOutlineIcon'
import { SupportCenterIcon } from '../SupportCenterIcon'
import { SupportRound } from '../SupportRound'
import { SwapIcon } from '../SwapIcon'
import { TaskRound } from '../TaskRound'
import { ThFlagIcon } from '../ThFlagIcon'
import { TimerIcon } from '../TimerIcon'
import { Truck } from '../Truck'
import { TruckBoiltGreen } from '../TruckBoiltGreen'
import { TruckBoltYellow } from '../TruckBoltYellow'
import { TruckFast } from '../TruckFast'
import { TwFlagIcon } from '../TwFlagIcon'
import { UnpinIcon } from '../UnpinIcon'
import { UploadAvatarIcon } from '../UploadAvatarIcon'
import { UsagePurposeIcon } from '../UsagePurposeIcon'
import { UserIcon } from '../UserIcon'
import { UserRemoveIcon } from '../UserRemoveIcon'
import { UserRound } from '../UserRound'
import { UserRoundedIcon } from '../UserRoundedIcon'
import { VerifyActiveIcon } from '../VerifyActiveIcon'
import { VerifyIcon } from '../VerifyIcon'
import { VersionIcon } from '../VersionIcon'
import { VideoFile } from '../VideoFile'
import { VideoIcon } from '../VideoIcon'
import { VisibleIcon } from '../VisibleIcon'
import { VnFlagIcon } from '../VnFlagIcon'
import { WalletIcon } from '../WalletIcon'
import { WarningRoundedIcon } from '../WarningRoundedIcon'
import { Wifi } from '../Wifi'
import { WifiOff } from '../WifiOff'
import { WoodenCratingIcon } from '../WoodenCratingIcon'
import { WorkActiveIcon } from '../WorkActiveIcon'
import { WorkIcon } from '../WorkIcon'
import { WorkingTools } from '../WorkingTools'
import { WowEmoji } from '../WowEmoji'
import { XlsFile } from '../XlsFile'

/** The whole set, for lookups by name: 17 kB compressed. */
export const allIcons = {
  ActivitiesIcon,
  AddIcon,
  AgentArtifactsIcon,
  AgentCamera,
  AgentConnectors,
  AgentConversationIcon,
  AgentDelete,
  AgentFilesChatIcon,
  AgentNewChatIcon,
  AgentPin,
  AgentProjectIcon,
  AgentRename,
  AgentShowMoreIcon,
  AgentUnpin,
  AgentUploadFiles,
  AgentUploadPhoto,
  AgentWebSearch,
  AiAgentsIcon,
  AlertUnsaveIcon,
  AnniversaryNotiIcon,
  AnnouncementIcon,
  AppIcon,
  AppLanguageIcon,
  ApprovalActiveIcon,
  ApprovalIcon,
  ApproveIcon,
  ArrowDropDown,
  ArrowRightIcon,
  ArtifactChart,
  ArtifactDiagram,
  ArtifactHtmlPage,
  ArtifactReactApp,
  AssetLostIcon,
  AssetReturnIcon,
  AssetTransferIcon,
  AssetViewRequestIcon,
  AtOrvexIcon,
  AttachmentIcon,
  AudioFile,
  BankIcon,
  BankRoundIcon,
  BinIcon,
  BirthdayIcon,
  BirthdayNotiIcon,
  BlankFile,
  BubbleWrappingIcon,
  CalendarIcon,
  CalendarOutlineIcon,
  CameraAttachment,
  CameraIcon,
  CancelNotiIcon,
  CancelParcelIcon,
  CaretLeft,
  CaretRight,
  CelebrateEmoji,
  CelebrateIcon,
  ChainLinkIcon,
  ChatIcon,
  CheckFilledIcon,
  CheckIcon,
  CheckOutlinedIcon,
  ChevronDown,
  ChevronLeft,
  ChevronRight,
  ChevronUp,
  ChildrenIcon,
  CircleStatusIcon,
  Clock,
  ClockFilledIcon,
  ClockLineIcon,
  ClockWiseIcon,
  CloseFilledIcon,
  CloseIcon,
  CloseOutlinedIcon,
  CloseRoundedIcon,
  CloseWhiteRoundedIcon,
  CnFlagIcon,
  CommandIcon,
  CommentIcon,
  CommentNotiIcon,
  ConnectIcon,
  ConnectNotiIcon,
  ConnectedIcon,
  ContactAttachment,
  ContactNavIcon,
  CopyChatBoxIcon,
  CopyIcon,
  CopyIconRecipient,
  CopyOrangeIcon,
  CopyWhite,
  CreateActiveIcon,
  CreditCardIcon,
  CurrencyDollarIcon,
  CurveArrow,
  DelegateIcon,
  DelegateNotiIcon,
  Delete,
  DeleteIcon,
  DeleteRecipientIcon,
  DeliveryTruck,
  DislikeFillIcon,
  DislikeOutlineIcon,
  DislikeUnFillIcon,
  DocsFile,
  DocumentIcon,
  Download,
  Edit,
  EditOutline,
  EditPencilOutline,
  EformIcon,
  EmptyListCommonIcon,
  EmptyListEventIcon,
  EnFlagIcon,
  Envelop,
  ErrorRoundedIcon,
  ErrorTextInputIcon,
  EsignTool,
  EventTotalIcon,
  ExpendNavIcon,
  ExpenseNotiIcon,
  ExpiredNotiIcon,
  EyeIcon,
  EyeOtherIcon,
  FaceIdFrontalIcon,
  FaceIdIcon,
  FaceIdMaskIcon,
  FaceIdSkewIcon,
  FaceidRound,
  FailIcon,
  FileAttachment,
  FilterIcon,
  FilterSelectedIcon,
  FilterStairIcon,
  FolderOpenIcon,
  FormNote,
  FormRound,
  GifIcon,
  Group,
  GroupNotiIcon,
  HahaEmoji,
  HandDeliveryIcon,
  HomeIcon,
  IconArrowUp,
  IconCircleStop,
  IconMenu,
  IdFlagIcon,
  ImageAttachment,
  InfoIcon,
  InsightfulEmoji,
  JpegFile,
  JpgFile,
  LeaveGroupIcon,
  LightBulbIcon,
  LikeEmoji,
  LikeFillIcon,
  LikeIcon,
  LikeOutlineIcon,
  LikeUnFillIcon,
  LinkExternal,
  LinkOffIcon,
  LinkRefreshIcon,
  LinkShareIcon,
  LockIcon,
  LogoCopilot,
  LogoutIcon,
  LoveEmoji,
  MailRound,
  Marker,
  MentionIcon,
  MicIcon,
  MicrosoftTeamsRound,
  MoreIcon,
  MoreOptionIcon,
  MoreVerticalIcon,
  Mp4,
  MyFoldersIcon,
  NeedHelpIcon,
  NoteBook,
  NotiBellIcon,
  NotiSquareRingIcon,
  NotificationIcon,
  OfficeIcon,
  OrgChartRound,
  OrvexDefaultIcon,
  OrvexLogoIcon,
  OtpIcon,
  PauseIcon,
  PdfFile,
  People,
  PeopleFilledIcon,
  PercentIcon,
  PhoneRound,
  PinFillIcon,
  PinIcon,
  PinNotiIcon,
  PlayIcon,
  PlayOutlineIcon,
  PlusIcon,
  PlusOtherIcon,
  PngFile,
  PptFile,
  PriceTagIcon,
  ProcessIcon,
  PromptDefaultIcon,
  Public,
  QrIcon,
  QrIconMinimal,
  QuestionIcon,
  QuestionMarkIcon,
  QuiboPayRoundIcon,
  QuiboRound,
  RadioUncheckIcon,
  Refresh,
  RefreshStroke,
  RemoveAvatarIcon,
  RequestIcon,
  RingWeddingIcon,
  SchedulePostIcon,
  SearchIcon,
  SendFeedbackIcon,
  SettingIcon,
  Share,
  ShareIcon,
  ShareLinkIcon,
  ShieldDocumentIcon,
  StarFillIcon,
  StarOutlineIcon,
  SupportCenterIcon,
  SupportRound,
  SwapIcon,
  TaskRound,
  ThFlagIcon,
  TimerIcon,
  Truck,
  TruckBoiltGreen,
  TruckBoltYellow,
  TruckFast,
  TwFlagIcon,
  UnpinIcon,
  UploadAvatarIcon,
  UsagePurposeIcon,
  UserIcon,
  UserRemoveIcon,
  UserRound,
  UserRoundedIcon,
  VerifyActiveIcon,
  VerifyIcon,
  VersionIcon,
  VideoFile,
  VideoIcon,
  VisibleIcon,
  VnFlagIcon,
  WalletIcon,
  WarningRoundedIcon,
  Wifi,
  WifiOff,
  WoodenCratingIcon,
  WorkActiveIcon,
  WorkIcon,
  WorkingTools,
  WowEmoji,
  XlsFile,
}
