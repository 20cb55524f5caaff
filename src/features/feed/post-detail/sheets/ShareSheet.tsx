import { useEffect, useRef } from 'react'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { Envelop } from '@/design-system/icons/Envelop'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { ShareTypes } from '@/foundation/constants/AppConstants'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { focusedInput } from '@/overlays/hosts/focusedInput'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import { share } from '@/platform/share'
import { FeedApi } from '../../api/FeedApi'

export type ShareSheetProps = { feedId: string; groupId: string }

type ShareType = (typeof ShareTypes)[number]

// Ignores errors: the network layer reports a failed request, and closing the system's share sheet is no
// failure.
const shareLink = (feedId: string) =>
  FeedApi.shareLink(feedId)
    .then(({ data: url }) => (url ? share.shareText({ url }) : undefined))
    .catch(() => undefined)

const entries: Record<
  ShareType,
  { Icon: IconComponent; label: TextKey; act: (props: ShareSheetProps) => void }
> = {
  Email: {
    Icon: Envelop,
    label: 'orvex.post.shareMail',
    act: ({ feedId, groupId }) => navigate('shareEmail', { feedId, groupId }),
  },
  Link: { Icon: ShareIcon, label: 'general.otherOptions', act: ({ feedId }) => void shareLink(feedId) },
}

/** The ways to share a post. */
export function ShareSheet(props: ShareSheetProps) {
  const isChosen = useRef(false)

  useEffect(() => {
    const input = focusedInput()
    input?.blur()
    return () => {
      if (!isChosen.current) input?.focus()
    }
  }, [])

  const rows = ShareTypes.map((type) => {
    const { Icon, label, act } = entries[type]
    return { Icon, label, onPress: () => act(props) }
  })
  const choose = () => {
    isChosen.current = true
  }
  return <ActionRows rows={rows} onChoose={choose} />
}
