import type { ProjectDocument } from '@/features/assistant'
import { ProjectRole } from '@/foundation/constants/AppConstants'

/** Owners delete any file, editors those that they have uploaded themselves. */
export function canDelete({ uploadedBy }: ProjectDocument, role?: ProjectRole, domain?: string | null) {
  if (role === ProjectRole.Owner) return true
  if (role !== ProjectRole.Editor || !uploadedBy) return false
  return uploadedBy.toLowerCase() === domain?.toLowerCase()
}
