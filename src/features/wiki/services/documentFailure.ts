import { isMissing } from '@/foundation/http/isMissing'

export type DocumentFailure = {
  errorType: 'access-denied' | 'expired' | 'error'
  /** The support service to contact. */
  supportContactID?: string
}

/**
 * Returns why the server refuses to show a document. The response body gives the reason, not the HTTP status.
 * Undefined if the request failed for another reason, such as a lost connection: the document may exist.
 */
export function documentFailure(error: any): DocumentFailure | undefined {
  const { data: answer, status = 0 } = error?.response ?? {}
  if (!isMissing(error) && answer?.code !== 403 && (status < 400 || status >= 500)) return undefined
  if (answer?.code !== 403) return { errorType: 'error' }
  return {
    errorType: answer.name === 'DOCUMENT_PERMISSION_DENIED' ? 'access-denied' : 'expired',
    supportContactID: answer.data?.supportContactID,
  }
}
