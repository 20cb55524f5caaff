import { AiChatbotServices, type ProjectSummary } from '@/features/assistant'
import { sleep } from '@/foundation/helpers/sleep'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { rootSheetRef } from '@/overlays/hosts/calls'

const MAX_WAIT_MS = 2000

/**
 * Requests a project before a sheet for its texts opens. Saving an outdated text would undo the changes of
 * other members. On a slow connection the sheet opens with the texts already loaded.
 */
export async function editLatest(loaded: ProjectSummary, open: (project: ProjectSummary) => void) {
  const isStillHere = screenStaysInFront()
  const request = AiChatbotServices.getProjectDetail(loaded.id).catch(() => undefined)
  const latest = await Promise.race([request, sleep(MAX_WAIT_MS)])
  if (isStillHere() && !rootSheetRef.current?.isOpen) open(latest || loaded)
}
