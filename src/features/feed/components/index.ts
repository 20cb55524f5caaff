// What other features may draw of posts. Apart from the feature's own index, so that code without a screen does
// not load the cards.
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
