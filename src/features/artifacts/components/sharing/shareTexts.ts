import { portalAddress } from '@/foundation/config/portalAddress'
import { dayjs } from '@/i18n/dayjs'

/** The address that opens a shared artifact in the app; empty without a link. */
export function buildArtifactShareLink(link: string | null | undefined) {
  if (!link) return ''
  const path = link.startsWith('/ai-agents') ? link : `/ai-agents${link.startsWith('/') ? '' : '/'}${link}`
  return portalAddress() + path
}

/** "Version 3 — Mar 12" */
export const formatVersionLabel = (version: number, createdAt?: string) =>
  `Version ${version}${createdAt ? ` — ${dayjs(createdAt).format('MMM D')}` : ''}`
