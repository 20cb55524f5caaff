// Components for other features. Separate from the feature's `index.ts`, so that code without UI does not
// load them.
export { ItemRecipient } from './parcels/ItemRecipient'
export { StatusBadge } from './parcels/StatusBadge'
export { ViewMore } from './parcels/ViewMore'
export { DashedLine } from './parts/DashedLine'
export { RequestItem } from './RequestItem'
export { RequestRow } from './RequestRow'
export { TaskDetailSkeleton } from './TaskDetailSkeleton'
export { TaskItem } from './TaskItem'
export { TaskRow } from './TaskRow'
