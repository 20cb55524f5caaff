export type DocumentFailure = {
  errorType: 'access-denied' | 'expired' | 'error'
  /** The service that can help. */
  supportContactID?: string
}

/** The answer's body, not its status, says why the reader may not see a document. */
export function documentFailure(error: any): DocumentFailure {
  const answer = error?.response?.data
  if (answer?.code !== 403) return { errorType: 'error' }
  return {
    errorType: answer.name === 'DOCUMENT_PERMISSION_DENIED' ? 'access-denied' : 'expired',
    supportContactID: answer.data?.supportContactID,
  }
}
