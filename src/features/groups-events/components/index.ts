// Components for groups and events that other features may import.
export { EventCard, type EventCardProps } from './events/EventCard'
export { EventHome, type EventHomeProps } from './events/EventHome'
export type { FoundEventProps } from './events/EventInfoHorizontal'
export { GroupListSkeleton } from './groups/GroupListSkeleton'
