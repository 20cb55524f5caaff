import { navigate, push } from '@/foundation/navigation/navigationService'
import type { Document } from '../model/Document'

export const openDocument = ({ id }: Document) => navigate('wikiDocumentDetail', { id })

/** From a document to the next one, with the way back to the first. */
export const readOn = ({ id }: Document) => push('wikiDocumentDetail', { id })
