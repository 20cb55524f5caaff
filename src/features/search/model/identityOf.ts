import type { Hit } from './hits'

/** What tells a hit from all others, those of other sources included. */
export function identityOf(hit: Hit) {
  const { source = '', uniqueId, id, departmentCode, contactId, requestPortalId, domain, groupId } = hit
  const own = uniqueId ?? id ?? departmentCode ?? contactId ?? requestPortalId ?? (domain || groupId)
  return own === undefined ? undefined : `${source}-${own}`
}
