import { getSnapshot } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import type { SupportFormType } from '@/features/contacts-support'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { popTo } from '@/foundation/navigation/navigationService'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentRootStore } from '@/foundation/state/useStores'
import { UtilServicesHelper } from '@/foundation/utils/UtilServicesHelper'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { leaveUnasked } from '@/overlays/form/useLeaveGuard'
import { useSendForm } from '@/overlays/form/useSendForm'
import { showActionStatus } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { SupportFile } from '../model/eform'
import { type SupportFormValues, toSupportSubmission } from '../model/support'
import { EFormService } from '../services/EFormService'
import { isSupportAsked, markSupportAsked } from '../services/findArrived'

type Filled = {
  form: SupportFormValues
  /** Chosen in the gallery. The camera's picture and the documents lie in the app's attachment tray. */
  mediaList: AttachmentRecord[]
}

async function toFile(item: AttachmentRecord): Promise<SupportFile> {
  const { formattedName, formattedPath } = await UtilServicesHelper.formatFilePath(item)
  return { uri: formattedPath, name: formattedName, type: item.mime ?? '' }
}

function attachedTo({ mediaList }: Filled) {
  const { camera, storageDoc } = getSnapshot(currentRootStore().uploadAttachmentStore)
  return [...(camera ? [camera] : []), ...mediaList, ...storageDoc]
}

async function send(type: SupportFormType, filled: Filled) {
  const submission = toSupportSubmission(type, filled.form)
  // The tray is emptied when the person leaves the form, and the files may take long.
  const attachments = await Promise.all(attachedTo(filled).map(toFile))
  await EFormService.submitSupportRequest({ ...submission, ...(attachments.length > 0 && { attachments }) })
  markSupportAsked(submission)
  return true
}

/** Sends a request for help or feedback. */
export const useMutateSupportSubmitForm = (type: SupportFormType) =>
  useSendForm((filled: Filled) => send(type, filled), {
    txSent: 'work.messageRequest.inQueueProcessing',
    pickers: ['galleryMedia'],
    findArrived: ({ form }, since) => isSupportAsked(toSupportSubmission(type, form), since),
    contentOf: (filled) => [toSupportSubmission(type, filled.form), attachedTo(filled)],
    onAccepted: () => void queryClient.invalidateQueries({ queryKey: eformQueryKeys.supportRequest._def }),
    onSent: () => {
      MyEventEmitter.emit('createRequestSuccess')
      showActionStatus({
        status: 'success',
        description: translate('work.messageRequest.inQueueProcessing'),
        confirmTitle: translate('general.ok'),
        allowGoBack: false,
      })
      runAfterInteractions(() => leaveUnasked(() => popTo('bottomTab')))
    },
  })
