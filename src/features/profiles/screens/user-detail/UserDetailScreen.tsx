import { type NavigationProp, useFocusEffect } from '@react-navigation/native'
import type { StackNavigationOptions } from '@react-navigation/stack'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useLayoutEffect } from 'react'
import { ScrollView } from 'react-native'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { HeaderTitle } from '@/design-system/headers/HeaderTitle'
import { Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { withLocalState } from '@/foundation/state/withLocalState'
import { runAfterInteractions } from '@/platform/interactions'
import { confirmDisconnect } from '../../model/connectPerson'
import { UserDetailController } from '../../model/UserDetailController'
import { HeaderUserDetail } from './HeaderUserDetail'
import { InfoUserDetail } from './InfoUserDetail'
import { IntroductionUserDetail } from './IntroductionUserDetail'
import { useUserDetailController } from './useUserDetailController'

type Props = {
  route: { params?: { domain?: string; autoConnect?: unknown } }
  navigation: Pick<NavigationProp<Record<string, any>>, 'isFocused'> & {
    setOptions(options: StackNavigationOptions): void
  }
}

const PersonPage = observer(function PersonPage({ route, navigation }: Props) {
  const { userStore } = useStores()
  // A link without `domain` opens the signed-in user's own profile.
  const { domain = userStore.selfDomain ?? '', autoConnect } = route.params ?? {}
  const { bottom } = useCustomInset()
  const controller = useUserDetailController()
  const { page, profile, isGuest, isLoadingProfile, fetchUser, connectUser } = controller

  const load = useCallback(() => void fetchUser(domain), [fetchUser, domain])
  useFocusEffect(load)
  useEventEmitter('selfProfileHasUpdate', load)
  useEventEmitter('connect', ({ userId, isConnect }) => controller.onEmitterConnectUser(userId, isConnect))
  useEventEmitter('selectMediaPhoto', ([picture]) => {
    // A picture picked while another screen is in front is meant for that screen.
    if (picture && navigation.isFocused()) runAfterInteractions(() => userStore.editAvatarCover(picture))
  })

  const title = isGuest ? 'profile.contact' : 'profile.moduleName'
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: (props) => <HeaderTitle {...props} tx={title} /> })
  }, [navigation, title])

  // Only `true` counts: links pass strings, and opening someone else's link must not connect the user.
  const shouldConnect = autoConnect === true && Boolean(profile?.userId)
  useEffect(() => {
    if (shouldConnect && !controller.profile?.isConnected) void connectUser(true)
  }, [shouldConnect, controller, connectUser])

  const changeConnection = () => {
    if (!profile) return
    const isConnected = profile.isConnected === true
    confirmDisconnect(profile, isConnected, () => void connectUser(!isConnected))
  }

  return (
    <ScreenRootView
      transparentBackground
      isFailed={!profile && page.isFailed}
      isError={!domain || page.isGone}
      ErrorView={ErrorView.Empty}
      onRefresh={load}
    >
      <ScrollView
        testID={TestIDs.userDetail.screen}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: Spacing.XS, paddingBottom: bottom }}
      >
        <HeaderUserDetail isShowSkeleton={isLoadingProfile} onConnect={changeConnection} />
        <IntroductionUserDetail isShowSkeleton={isLoadingProfile} />
        <InfoUserDetail isShowSkeleton={isLoadingProfile} />
      </ScrollView>
    </ScreenRootView>
  )
})

const UserDetail = withLocalState(UserDetailController, PersonPage)

/** A person's profile. `key` resets the state when the route changes to another person. */
export default function UserDetailScreen(props: Props) {
  return <UserDetail key={props.route.params?.domain} {...props} />
}
