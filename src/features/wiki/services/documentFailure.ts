import { isMissing } from '@/foundation/http/isMissing'

export type DocumentFailure = {
  errorType: 'access-denied' | 'expired' | 'error'
  /** The service that can help. */
  supportContactID?: string
}

/**
 * Why the server gives no document, as the answer's body says and not its status. Undefined when it has not said so:
 * the document may well be there.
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
