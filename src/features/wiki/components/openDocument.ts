import { navigate, push } from '@/foundation/navigation/navigationService'
import type { Document } from '../model/Document'

export const openDocument = ({ id }: Document) => navigate('wikiDocumentDetail', { id })

/** Opens a document from another one. Uses `push`, so that going back returns to the first. */
export const pushDocument = ({ id }: Document) => push('wikiDocumentDetail', { id })
