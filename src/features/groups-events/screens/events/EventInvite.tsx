import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { TextInput } from '@/design-system/inputs/TextInput'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { isOutsider } from '@/features/profiles'
import { PeoplePicker } from '@/features/profiles/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { invitable, suggestedGuests } from '../../queries/invitable'
import { useMutateEventInvite } from '../../queries/useMutateEventInvite'

type Props = { route: { params?: { eventId?: string; eventType?: string } } }

const accountOf = ({ domain }: Colleague) => domain

/** Lets a host invite more people to an event: colleagues by name, others by their e-mail address. */
export default function EventInvite({ route }: Props) {
  const { eventId = '', eventType = '' } = route.params ?? {}
  useLanguage()
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const { selfDomain } = useStores().userStore
  const source = useMemo(() => invitable(selfDomain), [selfDomain])
  const [chosen, setChosen] = useState<Colleague[]>([])
  const [comment, setComment] = useState('')
  const { mutateAsync: invite } = useMutateEventInvite(eventId, eventType, (invitation) => {
    // Deselect them, so that the next invitation does not go to them again.
    const invited = [...invitation.listDomains, ...invitation.listExternalEmails]
    setChosen((now) => now.filter((person) => !invited.includes(accountOf(person))))
  })

  const outsiders = chosen.filter(isOutsider)
  const colleagues = chosen.filter((person) => !isOutsider(person))
  const [send] = useOneCall(async () => {
    if (!eventId || !eventType) return
    const invitation = {
      comment,
      listDomains: colleagues.map(accountOf),
      listExternalEmails: outsiders.map(accountOf),
    }
    await invite(invitation).catch(() => undefined)
  })

  return (
    <ScreenRootView testID="event-invite-screen">
      <PeoplePicker
        isMultiselect
        isInvitation
        source={source}
        suggested={suggestedGuests}
        chosen={[...outsiders, ...colleagues]}
        onChange={setChosen}
        txPlaceholder="orvex.events.nameOrEmail"
        pauseMs={500}
      />
      <KeyboardTrackingView excludeBottomInset={keyboardExcludeInset}>
        <View style={[styles.footer, { paddingBottom: bottom }]}>
          <View style={styles.comment}>
            <TextInput
              showBtnClearText={false}
              placeholder={`${translate('orvex.events.writeInviteComment')}...`}
              backgroundColor={Colors.grey_07}
              borderRadius={30}
              styleWrapper={styles.borderless}
              onChangeText={setComment}
            />
          </View>
          <Button.SubmitNote testID="send-invitation" disabled={!chosen.length} onPress={send} />
        </View>
      </KeyboardTrackingView>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  borderless: { borderWidth: 0 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingTop: Spacing.S,
    borderTopWidth: 0.5,
    borderTopColor: Colors.grey_10,
    backgroundColor: Colors.white_01,
  },
  comment: { flex: 1 },
})
