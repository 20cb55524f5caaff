// What other features may draw of groups and events.
export { GroupListSkeleton } from './groups/GroupListSkeleton'
