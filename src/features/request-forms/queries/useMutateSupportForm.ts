import { translate } from '@/design-system/text/translate'
import type { SupportFormType } from '@/features/contacts-support'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { popTo } from '@/foundation/navigation/navigationService'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { UtilServicesHelper } from '@/foundation/utils/UtilServicesHelper'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { isTooLarge, txWhyNotUploaded } from '@/overlays/attachments/txWhyNotUploaded'
import { leaveWithoutGuards } from '@/overlays/form/useLeaveGuard'
import { useSendForm } from '@/overlays/form/useSendForm'
import { showActionStatus } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { SupportFile } from '../model/eform'
import { type SupportFormValues, toSupportSubmission } from '../model/support'
import { EFormService } from '../services/EFormService'
import { isSupportAsked, markSupportAsked } from '../services/findArrived'

type Filled = { form: SupportFormValues; attachments: AttachmentRecord[] }

async function toFile(item: AttachmentRecord): Promise<SupportFile> {
  const { formattedName, formattedPath } = await UtilServicesHelper.formatFilePath(item)
  return { uri: formattedPath, name: formattedName, type: item.mime ?? '' }
}

async function send(type: SupportFormType, filled: Filled) {
  const submission = toSupportSubmission(type, filled.form)
  const attachments: SupportFile[] = []
  try {
    // One at a time, because on iOS each picture is loaded in full size to scale it down.
    for (const item of filled.attachments) attachments.push(await toFile(item))
    await EFormService.submitSupportRequest({ ...submission, ...(attachments.length > 0 && { attachments }) })
  } finally {
    for (const { uri } of attachments) UtilServicesHelper.removeCopy(uri)
  }
  markSupportAsked(submission)
  return true
}

/** Sends a request for help or feedback. */
export const useMutateSupportSubmitForm = (type: SupportFormType) =>
  useSendForm((filled: Filled) => send(type, filled), {
    txSent: 'work.messageRequest.inQueueProcessing',
    pickers: ['galleryMedia'],
    findArrived: ({ form }, since) => isSupportAsked(toSupportSubmission(type, form), since),
    contentOf: ({ form, attachments }) => [toSupportSubmission(type, form), attachments],
    explain: (error) => {
      if (!isTooLarge(error)) return false
      showActionStatus({ status: 'fail', description: translate(txWhyNotUploaded(error)) })
      return true
    },
    onAccepted: () => void queryClient.invalidateQueries({ queryKey: eformQueryKeys.supportRequest._def }),
    onSent: () => {
      MyEventEmitter.emit('createRequestSuccess')
      showActionStatus({
        status: 'success',
        description: translate('work.messageRequest.inQueueProcessing'),
        confirmTitle: translate('general.ok'),
        allowGoBack: false,
      })
      runAfterInteractions(() => leaveWithoutGuards(() => popTo('bottomTab')))
    },
  })
