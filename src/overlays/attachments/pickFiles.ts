import { pickDocuments } from '@/platform/document-picker'
import { showSnackBar } from '../hosts/calls'

/** Documents of the device; nothing when the person cancels, or when the dialog fails, which is told. */
export const pickFiles = (types: string[]) =>
  pickDocuments(types).catch(() => void showSnackBar({ txMessage: 'general.anErrorHasOccured' }))
