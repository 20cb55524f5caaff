import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { Envelop } from '@/design-system/icons/Envelop'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ShareTypes } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate, screenStaysInFront } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { focusedInput } from '@/overlays/hosts/focusedInput'
import { runAfterInteractions } from '@/platform/interactions'
import { share } from '@/platform/share'
import { FeedApi } from '../../api/FeedApi'

export type ShareSheetProps = { feedId: string; groupId: string }

type ShareType = (typeof ShareTypes)[number]

const CHOICE_PAUSE_MS = 300

// The network layer reports a failed request; a system sheet that was closed is none.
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

// Outlives the sheet, which is gone by then. Of several quick choices the last one counts.
let pause: ReturnType<typeof setTimeout> | undefined

/** The ways to share a post. */
export function ShareSheet({ feedId, groupId }: ShareSheetProps) {
  const { bottom } = useCustomInset()
  const isChosen = useRef(false)

  useEffect(() => {
    const input = focusedInput()
    input?.blur()
    return () => {
      if (!isChosen.current) input?.focus()
    }
  }, [])

  const choose = (type: ShareType) => {
    isChosen.current = true
    const isStillHere = screenStaysInFront()
    hideBottomSheet()
    runAfterInteractions(() => {
      clearTimeout(pause)
      pause = setTimeout(() => isStillHere() && entries[type].act({ feedId, groupId }), CHOICE_PAUSE_MS)
    })
  }
  return (
    <View style={[styles.column, { paddingBottom: bottom + Spacing.L }]}>
      {ShareTypes.map((type) => {
        const { Icon, label } = entries[type]
        return (
          <Touchable key={type} hitSlop={8} style={styles.row} onPress={() => choose(type)}>
            <Icon width={24} height={24} color={Colors.black_03} />
            <BaseText variant="subtitle1" fontStyle="medium" multilangKey={label} />
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: Spacing.L, padding: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
})
