import { memo, useCallback } from 'react'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { RequestItem } from '../../components/RequestItem'
import type { TaskRecord } from '../../model/TaskRecord'
import { useMyForms } from '../../queries/useTaskPages'
import { showQrCode } from '../../services/showQrCode'
import { WorkList } from './WorkList'

/** The code and the form open from the list; the rest is done on the detail. */
function act({ id, uniqueId }: TaskRecord, code: string) {
  if (code === 'QRCODE') void showQrCode(String(uniqueId))
  else if (code === 'EDIT') navigate('shippingForm', { mode: 'edit', taskId: uniqueId })
  else navigate('requestDetail', { id: String(id), triggerAction: code })
}

const RequestRow = memo(function RequestRow({ item }: { item: TaskRecord }) {
  return <RequestItem data={item} onTriggerAction={useCallback((code: string) => act(item, code), [item])} />
})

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
