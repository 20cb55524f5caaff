import { memo } from 'react'
import type { TaskRecord } from '../model/TaskRecord'
import { TaskActionForm } from './TaskActionForm'
import { WorkCard } from './WorkCard'

type TaskItemProps = {
  item: TaskRecord
  /** `imageIndex` when a picture was pressed. */
  onShowDetail?: (item: TaskRecord, imageIndex?: number) => void
  onShowProfile?: (domain: string) => void
  onTriggerAction?: (code: string) => void
}

/** A task that waits for the person, or that they have handled. Its owner decides where it leads. */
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
