import { useEffect, useRef, useState } from 'react'
import { AiChatbotServices, type ProjectInviteLink } from '@/features/assistant'
import { portalAddress } from '@/foundation/config/portalAddress'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { showSnackBar } from '@/overlays/hosts/calls'

const LOCK_MS = 5000

export const buildProjectInviteLink = (token: string) => `${portalAddress()}/ai-agents/projects/join/${token}`

/** The one join link of a project. A new one ends the one before. */
export function useJoinLink(id: string) {
  const [link, setLink] = useState<ProjectInviteLink>()
  const [isWaiting, setIsWaiting] = useState(true)
  const [grantedRole, setGrantedRole] = useState<ProjectRole>(ProjectRole.Viewer)
  const [isLocked, setIsLocked] = useState(false)
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    let isStillHere = true
    AiChatbotServices.getProjectInviteLink(id)
      .catch(() => undefined)
      .then((found) => {
        if (!isStillHere) return
        setIsWaiting(false)
        if (!found?.token) return
        setLink(found)
        setGrantedRole(found.role)
      })
    return () => {
      isStillHere = false
      clearTimeout(lock.current)
    }
  }, [id])

  const [create, isCreating] = useOneCall(async () => {
    if (isLocked) return
    try {
      setLink(await AiChatbotServices.createProjectInviteLink(id, grantedRole))
    } catch {
      showSnackBar({ txMessage: 'copilot.project_error_create_link' })
    }
    setIsLocked(true)
    lock.current = setTimeout(() => setIsLocked(false), LOCK_MS)
  })
  const [turnOff, isTurningOff] = useOneCall(async () => {
    try {
      await AiChatbotServices.deleteProjectInviteLink(id)
      setLink(undefined)
    } catch {
      showSnackBar({ txMessage: 'copilot.project_error_stop_sharing' })
    }
  })
  // One at a time: the answers could come in another order than the server has acted.
  const isBusy = isCreating || isTurningOff
  return {
    address: link && buildProjectInviteLink(link.token),
    isWaiting,
    grantedRole,
    setGrantedRole,
    mayCreate: !isBusy && !isLocked,
    create,
    mayTurnOff: !isBusy,
    turnOff,
  }
}

export type JoinLink = ReturnType<typeof useJoinLink>
