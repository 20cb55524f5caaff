// The components for other features. They are not in the feature's index, so that code without a screen does
// not load them.
export { CreatingFeedBanner } from './CreatingFeedAnnotation'
export { EventCover } from './EventCover'
export { EventOverview, type EventOverviewProps } from './EventOverview'
export { Feed } from './Feed'
export { FileAttachmentList } from './FileAttachmentList'
export { PostStatusBox } from './PostStatusBox'
export { EmojiReactedList } from './reactions/EmojiReactedList'
export { ReactPostButton } from './reactions/ReactPostButton'
export { RenderEmojiSVG } from './reactions/RenderEmojiSVG'
export { UserInteractionBox } from './reactions/UserInteractionBox'
