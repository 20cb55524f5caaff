import { useCallback, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { Header } from '@/design-system/headers/Header'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList, type ListRef } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useLanguage } from '@/i18n/useLanguage'
import { showSnackBar } from '@/overlays/hosts/calls'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import type { FeedPerson } from '../../model/FeedItem'
import { FeedServices } from '../../services/FeedServices'
import { usePeopleSearch } from '../model/usePeopleSearch'

type Props = {
  route: { params: RouteParams['shareEmail'] }
  navigation: { isFocused: () => boolean }
}

/** What the list shows, and says above its rows. */
const TITLES = {
  Suggestion: 'orvex.events.inviteSuggestion',
  Results: 'orvex.events.inviteResult',
  Invited: 'orvex.events.inviteInvited',
} as const

const TYPING_PAUSE_MS = 500

const searchIcon = <SearchIcon width={16} stroke={Colors.grey_05} />
const spinner = () => (
  <View style={styles.spinner}>
    <LoadingCustom size={20} />
  </View>
)
const skeleton = <Skeleton.List amount={10} template={<Skeleton.Overview isRoundedImage />} />
const keyOf = ({ domain }: FeedPerson) => domain

/** Mails a post to colleagues and to addresses outside the company. */
export default function ShareEmailScreen({ route, navigation }: Props) {
  useLanguage()
  const { feedId } = route.params
  const { bottom } = useCustomInset()
  const [query, setQuery] = useState('')
  const [type, setType] = useState<keyof typeof TITLES>('Suggestion')
  const [invited, setInvited] = useState<FeedPerson[]>([])
  const [isSubmitting, setIsSubmitting] = useState(false)
  const { people, loadMore } = usePeopleSearch(query)
  const list = useRef<ListRef>(null)
  const hasInvited = invited.length > 0

  const search = (text: string) => {
    setQuery(text)
    if (text !== query) list.current?.scrollToOffset({ offset: 0, animated: true })
    setType(text ? 'Results' : hasInvited ? 'Invited' : 'Suggestion')
  }
  useEffect(() => {
    if (!hasInvited) setType('Suggestion')
  }, [hasInvited])

  const toggle = useCallback((person: FeedPerson) => {
    setInvited((chosen) => {
      const others = chosen.filter(({ domain }) => domain !== person.domain)
      return others.length < chosen.length ? others : [...chosen, person]
    })
  }, [])

  const send = async () => {
    if (isSubmitting) return
    setIsSubmitting(true)
    const isSent = await FeedServices.shareEmail({ feedId, userList: invited })
    showSnackBar({ txMessage: isSent ? 'orvex.post.shareSuccess' : 'orvex.post.shareFail' })
    if (!isSent) setIsSubmitting(false)
    else if (navigation.isFocused()) goBack()
  }

  const rows = type === 'Invited' ? invited : people
  const renderItem = useCallback(
    ({ item, index, data }: RowInfo<FeedPerson>) => (
      <UserOverview
        multiselectMode
        showRadioIcon
        profile={item}
        isSelected={invited.some(({ domain }) => domain === item.domain)}
        hasBorderBottom={index < data.length - 1}
        onPress={toggle}
      />
    ),
    [invited, toggle],
  )
  return (
    <ScreenRootView testID="share-email-screen">
      <Header
        txTitle="orvex.post.shareMail"
        textAction={{
          label: translate('general.done'),
          onPressTextAction: send,
          isDisableTextAction: !hasInvited,
        }}
        headerRight={isSubmitting ? spinner : undefined}
      />
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          returnKeyType="search"
          backgroundColor={Colors.grey_01}
          borderRadius={40}
          borderWidth={0}
          prefix={searchIcon}
          placeholder={translate('orvex.events.nameOrEmail')}
          debounceDuration={TYPING_PAUSE_MS}
          onChangeText={search}
          onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
          onClearText={() => search('')}
        />
      </View>
      <KeyboardPadding excludeBottomInset={0} style={styles.list}>
        <FlatList<FeedPerson>
          ref={list}
          data={rows}
          renderItem={renderItem}
          keyExtractor={keyOf}
          isLoading={!rows}
          ListHeaderComponent={
            <BaseText
              variant="subtitle2"
              fontStyle="medium"
              multilangKey={TITLES[type]}
              style={styles.title}
            />
          }
          ListSkeletonComponent={skeleton}
          emptyContentType="search-result"
          separatorSize="none"
          bounces={false}
          onEndReached={type === 'Invited' ? undefined : loadMore}
          onEndReachedThreshold={1}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: bottom }}
        />
      </KeyboardPadding>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  spinner: { marginRight: Spacing.L, marginBottom: Spacing.S },
  search: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  title: { paddingTop: Spacing.XS },
})
