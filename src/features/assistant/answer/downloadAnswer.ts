import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'

const PDF = 'application/pdf'
const WORD = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'

const sayFailed = () => showSnackBar({ txMessage: 'copilot.download_failed' })

async function exportAs(messageId: string, format: string) {
  try {
    const path = await AiChatbotServices.downloadExport(messageId, format)
    await AiChatbotServices.shareFile(path, format.toLowerCase() === 'pdf' ? PDF : WORD)
  } catch {
    sayFailed()
  }
}

/** Asks for a file format, then exports the answer and shares the file. */
export async function downloadAnswer(messageId: string) {
  const isStillHere = screenStaysInFront()
  try {
    const formats = await AiChatbotServices.getExportFormats()
    if (!isStillHere()) return
    showBottomSheet('agentDownload', {
      props: { formats, onSelectFormat: (format: string) => void exportAs(messageId, format) },
    })
  } catch {
    sayFailed()
  }
}
