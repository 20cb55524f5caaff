import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { UserOverview } from '@/features/profiles/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { isOutsider, useInvitableColleagues } from '../../queries/useInvitableColleagues'
import { useMutateEventInvite } from '../../queries/useMutateEventInvite'
import { useQueryInvitationSuggestions } from '../../queries/useQueryInvitationSuggestions'

type Props = { route: { params?: { eventId?: string; eventType?: string } } }
type ListKind = 'Suggest' | 'Result' | 'Invited'

const SEARCH_DELAY_MS = 500

const TITLES: Record<ListKind, TextKey> = {
  Suggest: 'orvex.events.inviteSuggestion',
  Result: 'orvex.events.inviteResult',
  Invited: 'orvex.events.inviteInvited',
}

const keyOf = ({ domain }: Colleague) => domain
const searchIcon = <SearchIcon width={16} stroke={Colors.grey_05} />
const skeleton = (
  <Skeleton.List
    amount={6}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={{ padding: Spacing.L }}
  />
)

/** Where a host asks further people to an event: colleagues by name, others by their mail address. */
export default function EventInvite({ route }: Props) {
  const { eventId = '', eventType = '' } = route.params ?? {}
  useLanguage()
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const [query, setQuery] = useState('')
  const [shown, setShown] = useState<ListKind>('Suggest')
  const [chosen, setChosen] = useState<Colleague[]>([])
  const [comment, setComment] = useState('')
  const { data: suggestions, isPending } = useQueryInvitationSuggestions()
  const { people, isSearching } = useInvitableColleagues(query)
  const { mutateAsync: invite } = useMutateEventInvite(eventId, eventType)

  const outsiders = chosen.filter(isOutsider)
  const colleagues = chosen.filter((person) => !isOutsider(person))
  const lists = { Suggest: suggestions, Result: people, Invited: [...outsiders, ...colleagues] }

  const search = (text: string) => {
    setQuery(text)
    setShown(text ? 'Result' : chosen.length ? 'Invited' : 'Suggest')
  }
  const toggle = useCallback(
    (person: Colleague) =>
      setChosen((former) => {
        const others = former.filter(({ domain }) => domain !== person.domain)
        return others.length < former.length ? others : [...former, person]
      }),
    [],
  )
  const renderItem = useCallback(
    ({ item }: RowInfo<Colleague>) => (
      <UserOverview
        multiselectMode
        showRadioIcon
        isSelected={chosen.some(({ domain }) => domain === item.domain)}
        hasBorderBottom={false}
        profile={item}
        containerStyle={styles.row}
        onPress={toggle}
      />
    ),
    [chosen, toggle],
  )
  const [send] = useOneCall(async () => {
    if (!eventId || !eventType) return
    const invitation = {
      comment,
      listDomains: colleagues.map(keyOf),
      listExternalEmails: outsiders.map(keyOf),
    }
    await invite(invitation).catch(() => undefined)
  })

  return (
    <ScreenRootView testID="event-invite-screen">
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          returnKeyType="search"
          prefix={searchIcon}
          placeholder={translate('orvex.events.nameOrEmail')}
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          styleWrapper={styles.borderless}
          debounceDuration={SEARCH_DELAY_MS}
          onChangeText={search}
          onClearText={() => search('')}
        />
      </View>
      <BaseText variant="subtitle1" fontStyle="medium" multilangKey={TITLES[shown]} style={styles.title} />
      <FlatList<Colleague>
        data={lists[shown]}
        renderItem={renderItem}
        keyExtractor={keyOf}
        separatorSize="line"
        separatorBackgroundColor={Colors.grey_10}
        emptyContentType="search-result"
        ListSkeletonComponent={skeleton}
        isLoading={shown === 'Result' ? isSearching : shown === 'Suggest' && isPending}
        estimatedItemSize={76}
        keyboardShouldPersistTaps="handled"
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
  search: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M },
  borderless: { borderWidth: 0 },
  title: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  row: { paddingHorizontal: Spacing.L },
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
