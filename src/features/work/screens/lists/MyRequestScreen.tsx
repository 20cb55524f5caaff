import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { RequestRow } from '../../components/RequestRow'
import type { TaskRecord } from '../../model/TaskRecord'
import { useMyForms } from '../../queries/useTaskPages'
import { WorkList } from './WorkList'

const renderItem = ({ item }: RowInfo<TaskRecord>) => <RequestRow item={item} />

/** The requests that the signed-in user has submitted. */
export default function MyRequestScreen() {
  return (
    <WorkList
      side="requests"
      useTasks={useMyForms}
      renderItem={renderItem}
      // `doneActionTask` is also emitted when the user cancels a parcel or a draft.
      events={['createRequestSuccess', 'doneActionTask']}
      testID={TestIDs.work.myRequest.screen}
    />
  )
}
