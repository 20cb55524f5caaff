import { memo, useCallback } from 'react'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TaskRecord } from '../model/TaskRecord'
import { showQrCode } from '../services/showQrCode'
import { RequestItem } from './RequestItem'

/** The QR code and the edit form open from the list. Other actions start on the detail screen. */
function act({ id, uniqueId }: TaskRecord, code: string) {
  if (code === 'QRCODE') void showQrCode(String(uniqueId))
  else if (code === 'EDIT') navigate('shippingForm', { mode: 'edit', taskId: uniqueId })
  else navigate('requestDetail', { id: String(id), triggerAction: code })
}

/** A request in a list, with handlers for its buttons. */
export const RequestRow = memo(function RequestRow({ item }: { item: TaskRecord }) {
  return <RequestItem data={item} onTriggerAction={useCallback((code: string) => act(item, code), [item])} />
})
