import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { RequestRow } from '../../components/RequestRow'
import type { TaskRecord } from '../../model/TaskRecord'
import { useMyForms } from '../../queries/useTaskPages'
import { WorkList } from './WorkList'

const renderItem = ({ item }: RowInfo<TaskRecord>) => <RequestRow item={item} />

/** What the signed-in person has asked for. */
export default function MyRequestScreen() {
  return (
    <WorkList
      side="requests"
      useTasks={useMyForms}
      renderItem={renderItem}
      // A cancelled parcel is a finished action too.
      events={['createRequestSuccess', 'doneActionTask']}
      testID={TestIDs.work.myRequest.screen}
    />
  )
}
