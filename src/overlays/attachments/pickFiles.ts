import { withoutDirections } from '@/foundation/helpers/plainText'
import { pickDocuments } from '@/platform/document-picker'
import { showSnackBar } from '../hosts/calls'

/** Opens the document picker. Returns undefined if the user cancels, or after an error message on failure. */
export const pickFiles = (types: string[]) =>
  pickDocuments(types).then(
    (documents) => documents?.map((file) => ({ ...file, name: withoutDirections(file.name) })),
    () => void showSnackBar({ txMessage: 'general.anErrorHasOccured' }),
  )
