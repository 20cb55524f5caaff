import { memo } from 'react'
import type { TaskRecord } from '../model/TaskRecord'
import { TaskActionForm } from './TaskActionForm'
import { WorkCard } from './WorkCard'

type TaskItemProps = {
  item: TaskRecord
  /** `imageIndex` is set if an image was pressed. */
  onShowDetail?: (item: TaskRecord, imageIndex?: number) => void
  onShowProfile?: (domain: string) => void
  onTriggerAction?: (code: string) => void
}

/** The card of a task that the user has to act on, or has acted on. The parent handles its presses. */
export const TaskItem = memo(function TaskItem(props: TaskItemProps) {
  const { item, onShowDetail, onShowProfile, onTriggerAction } = props
  return (
    <WorkCard
      data={item}
      onPressCreator={() => onShowProfile?.(item.creator.domain ?? '')}
      onShowDetail={(imageIndex) => onShowDetail?.(item, imageIndex)}
    >
      <TaskActionForm
        task={item}
        showDetail={() => onShowDetail?.(item)}
        onPressAction={(code) => onTriggerAction?.(code)}
      />
    </WorkCard>
  )
})
