import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { goBack, navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { GroupMember } from '../../model/GroupRecord'
import { useMutateInviteUser } from '../../queries/useMutateMembership'
import { useSearchUserExternalGroup } from '../../queries/useSearchUserExternalGroup'
import { UserToInvite } from './UserToInvite'

type Props = { route: { params?: { excludeGroupId?: string } } }

const SEARCH_DELAY_MS = 400

const keyOf = ({ userId }: GroupMember) => userId
const openPerson = ({ domain }: GroupMember) => navigate('userDetail', { domain })

/** Searches for colleagues and invites them to a group. */
export default function SearchColleagueExternalGroup({ route }: Props) {
  const groupId = route.params?.excludeGroupId ?? ''
  useLanguage()
  const { bottom } = useCustomInset()
  const [keyword, setKeyword] = useState('')
  const people = useSearchUserExternalGroup(keyword, groupId)
  const { mutateAsync: inviteUser } = useMutateInviteUser(keyword)

  const invite = useCallback(
    async ({ userId, displayName }: GroupMember) => {
      const isDone = await inviteUser({ groupId, userId, displayName }).catch(() => false)
      if (!isDone) showSnackBar({ txMessage: 'general.somethingWentWrong' })
    },
    [inviteUser, groupId],
  )
  const renderItem = useCallback(
    ({ item }: RowInfo<GroupMember>) => (
      <UserToInvite
        profile={item}
        isInvited={!!item.roleId}
        onPressUser={openPerson}
        onPressInvite={invite}
      />
    ),
    [invite],
  )
  return (
    <View testID="group-invite-screen" style={styles.screen}>
      <HeaderSearch
        isSafeArea
        placeholder={translate('orvex.searchExternalGroup.searchColleague')}
        debounceDuration={SEARCH_DELAY_MS}
        onBackPress={goBack}
        onTextChangeDebounce={setKeyword}
        onClearTextSearch={() => setKeyword('')}
      />
      <ScreenRootView onRefresh={people.refresh}>
        <FlatList
          key={keyword}
          {...listOf(people)}
          renderItem={renderItem}
          keyExtractor={keyOf}
          separatorSize="none"
          emptyContentType="search-result"
          listEndIndicatorVisible={false}
          estimatedItemSize={76}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingTop: Spacing.XS, paddingBottom: bottom }}
        />
      </ScreenRootView>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white_01 } })
