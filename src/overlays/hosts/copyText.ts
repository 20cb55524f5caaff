import { clipboard } from '@/platform/clipboard'
import { showSnackBar } from './calls'

/** Puts the text on the clipboard and says whether that worked. */
export const copyText = (text: string) =>
  clipboard.copyText(text).then(
    () => showSnackBar({ txMessage: 'copilot.copySuccessfully' }),
    () => showSnackBar({ txMessage: 'general.somethingWentWrong' }),
  )
