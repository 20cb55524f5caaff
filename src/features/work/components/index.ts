// What other features may draw of tasks and requests. Apart from the feature's own index, so that code without a
// screen does not load it.
export { ItemRecipient } from './parcels/ItemRecipient'
export { StatusBadge } from './parcels/StatusBadge'
export { ViewMore } from './parcels/ViewMore'
export { DashedLine } from './parts/DashedLine'
export { RequestItem } from './RequestItem'
export { RequestRow } from './RequestRow'
export { TaskDetailSkeleton } from './TaskDetailSkeleton'
export { TaskItem } from './TaskItem'
export { TaskRow } from './TaskRow'
