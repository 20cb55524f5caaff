import { useEffect, useRef, useState } from 'react'
import type { Colleague } from '@/features/contacts-support'
import { SearchServices } from '@/features/search'
import { ArtifactVisibility } from '@/foundation/constants/AppConstants'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { buildArtifactShareLink } from '../components/sharing/shareTexts'
import type { ArtifactShareSheetProps } from '../components/sharing/shareTypes'
import type { ArtifactShareBody } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'

type Access = {
  visibility: ArtifactVisibility
  people: Colleague[]
  /**
   * Whether `people` was set in this sheet. Until then it is not sent, so that the back end keeps its own
   * list, which the app may not know.
   */
  isChosen: boolean
}

const { Organization, Specific } = ArtifactVisibility

const unnamed = (domain: string): Colleague => ({ userId: '', domain, displayName: domain })

async function findColleague(domain: string) {
  const found = await SearchServices.suggestColleagues(domain)
  return found.find((person) => person.domain === domain) ?? unnamed(domain)
}

const sayThatItFailed = () => showSnackBar({ txMessage: 'general.somethingWentWrong' })

/** Controls who may open an artifact file, and at which version. */
export function useArtifactSharing(props: ArtifactShareSheetProps) {
  const { conversationId, path, shareStatus, onShareStatusChange } = props
  const [share, setShare] = useState(shareStatus)
  const [access, setAccess] = useState<Access>({
    visibility: shareStatus?.visibility ?? Organization,
    // List the account names at once: a person added before the profiles have loaded must not replace them.
    people: (shareStatus?.grantees ?? []).map(unnamed),
    isChosen: false,
  })
  const [changes, setChanges] = useState(0)
  const latest = useRef({
    share,
    wanted: access,
    granted: access,
    queue: Promise.resolve<unknown>(undefined),
  })
  const now = latest.current

  const select = (next: Access) => {
    now.wanted = next
    setAccess(next)
  }
  const grant = (next: Access) => {
    now.granted = next
    select(next)
  }

  // Replaces the account names with the people's profiles.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the initial `shareStatus` matters
  useEffect(() => {
    Promise.all((shareStatus?.grantees ?? []).map(findColleague)).then((people) => {
      if (people.length && now.wanted === access) grant({ ...access, people })
    })
  }, [])

  /** Sends requests one after another, so that a late response cannot undo a later change. */
  const send = (bodyOf: () => Omit<ArtifactShareBody, 'path'>) => {
    const call = now.queue.then(async () => {
      const answer = await ArtifactServices.shareArtifactFile(conversationId, { path, ...bodyOf() })
      now.share = answer
      setShare(answer)
      onShareStatusChange?.(answer)
      return answer
    })
    now.queue = call.catch(() => undefined)
    return call
  }

  /** If `version` is undefined, the link keeps its current version. */
  const changeAccess = async (next: Access, version?: number | null) => {
    select(next)
    setChanges((count) => count + 1)
    try {
      await send(() => ({
        visibility: next.visibility,
        version: version === undefined ? (now.share?.version ?? null) : version,
        ...(next.isChosen && { grantees: next.people.map(({ domain }) => domain) }),
      }))
      now.granted = next
    } catch {
      sayThatItFailed()
      if (now.wanted === next) select(now.granted)
    }
    setChanges((count) => count - 1)
  }

  const link = buildArtifactShareLink(share?.link)
  const copy = async (address: string) => {
    if (!address) return
    await clipboard.copyText(address)
    showSnackBar({ txMessage: 'copilot.copySuccessfully' })
  }

  const [createLink, isCreating] = useOneCall(async () => {
    try {
      const answer = await send(() => ({ visibility: Organization, version: null }))
      grant({ visibility: Organization, people: [], isChosen: false })
      // Some browsers only allow copying right after a tap. The sheet now shows the link with a copy button.
      await copy(buildArtifactShareLink(answer.link)).catch(() => undefined)
    } catch {
      sayThatItFailed()
    }
  })
  const [stopSharing, isStopping] = useOneCall(() =>
    send(() => ({ visibility: null, version: null })).catch(sayThatItFailed),
  )

  return {
    share,
    link,
    visibility: access.visibility,
    people: access.people,
    isChanging: changes > 0,
    isCreating,
    isStopping,
    createLink,
    stopSharing,
    copyLink: () => copy(link).catch(sayThatItFailed),
    chooseVisibility: (visibility: ArtifactVisibility) => {
      if (visibility === access.visibility) return
      if (visibility === Specific) select({ ...access, visibility })
      else void changeAccess({ visibility, people: [], isChosen: true })
    },
    applyPeople: (people: Colleague[]) => changeAccess({ visibility: Specific, people, isChosen: true }),
    chooseVersion: (version: number | null) => {
      // While a change is pending, `share` may be outdated, so send the version in any case.
      if (changes > 0 || version !== (share?.version ?? null)) void changeAccess(access, version)
    },
  }
}
