import { useEffect, useRef, useState } from 'react'
import { AiChatbotServices, type ProjectInviteLink } from '@/features/assistant'
import { portalAddress } from '@/foundation/config/portalAddress'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { isRefused } from '@/foundation/http/isRefused'
import { Load } from '@/foundation/state/Load'
import { showSnackBar } from '@/overlays/hosts/calls'

const LOCK_MS = 5000

export const buildProjectInviteLink = (token: string) => `${portalAddress()}/ai-agents/projects/join/${token}`

/** A project's join link. A new link invalidates the old one. Must be called in an observer component. */
export function useJoinLink(id: string) {
  const [link, setLink] = useState<ProjectInviteLink>()
  const [load] = useState(() => new Load())
  const [grantedRole, setGrantedRole] = useState<ProjectRole>(ProjectRole.Viewer)
  const [isLocked, setIsLocked] = useState(false)
  const token = useRef<string>(undefined)
  const creation = useRef<Promise<ProjectInviteLink>>(undefined)
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined)

  const show = (found?: ProjectInviteLink | null) => {
    token.current = found?.token
    setLink(found?.token ? found : undefined)
  }
  /**
   * After a failed request, tells whether the link has changed anyway, because only the response was lost.
   */
  const hasChanged = async (error: unknown) => {
    const former = token.current
    if (!isRefused(error)) await load.refresh()
    return token.current !== former
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each project
  useEffect(() => {
    const take = (found?: ProjectInviteLink | null) => {
      show(found)
      if (found?.token) setGrantedRole(found.role)
    }
    void load.ask(() => AiChatbotServices.getProjectInviteLink(id), take)
    return () => {
      load.forget()
      clearTimeout(lock.current)
    }
  }, [id, load])

  const [create, isCreating] = useOneCall(async () => {
    if (isLocked) return
    try {
      creation.current = AiChatbotServices.createProjectInviteLink(id, grantedRole)
      show(await creation.current)
    } catch (error) {
      if (!(await hasChanged(error))) showSnackBar({ txMessage: 'copilot.project_error_create_link' })
    }
    setIsLocked(true)
    lock.current = setTimeout(() => setIsLocked(false), LOCK_MS)
  })
  const [turnOff, isTurningOff] = useOneCall(async () => {
    // The server could handle the requests in another order, which would leave the new link on.
    await creation.current?.catch(() => undefined)
    try {
      await AiChatbotServices.deleteProjectInviteLink(id)
      load.settle()
      show()
    } catch (error) {
      if (!isRefused(error)) await load.refresh()
      if (!load.isLoaded || token.current) showSnackBar({ txMessage: 'copilot.project_error_stop_sharing' })
    }
  })
  // Allows one request at a time: responses may arrive in another order than the server handled the requests.
  const isBusy = isCreating || isTurningOff
  return {
    address: link && buildProjectInviteLink(link.token),
    /** Whether the current link has loaded. Creating one before that could invalidate an existing link. */
    isKnown: load.isLoaded,
    retry: load.isFailed ? load.refresh : undefined,
    grantedRole,
    setGrantedRole,
    mayCreate: !isBusy && !isLocked,
    create,
    mayTurnOff: !isBusy,
    turnOff,
  }
}

export type JoinLink = ReturnType<typeof useJoinLink>
