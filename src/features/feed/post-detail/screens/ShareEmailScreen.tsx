import { useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Header } from '@/design-system/headers/Header'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { PeoplePicker } from '@/features/profiles/components'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { pageOf } from '@/foundation/navigation/pageOf'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { currentSession } from '@/foundation/state/session'
import { useLanguage } from '@/i18n/useLanguage'
import { showSnackBar } from '@/overlays/hosts/calls'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import type { FeedPerson } from '../../model/FeedItem'
import { checkDeleted } from '../../queries/checkDeleted'
import { mailReceivers } from '../../queries/peopleSources'
import { FeedServices } from '../../services/FeedServices'

type Props = { route: { key: string; params: RouteParams['shareEmail'] } }

const spinner = () => (
  <View style={styles.spinner}>
    <LoadingCustom size={20} />
  </View>
)

/** Mails a post to colleagues and to addresses outside the company. */
export default function ShareEmailScreen({ route }: Props) {
  useLanguage()
  const { feedId } = route.params
  const { bottom } = useCustomInset()
  const [invited, setInvited] = useState<FeedPerson[]>([])
  const [isSubmitting, setIsSubmitting] = useState(false)

  const send = async () => {
    if (isSubmitting) return
    setIsSubmitting(true)
    const session = currentSession()
    const isSent = await FeedServices.shareEmail({ feedId, userList: invited })
    const failure = !isSent && (await checkDeleted(feedId)) ? 'general.postDeleted' : 'orvex.post.shareFail'
    if (session !== currentSession()) return
    showSnackBar({ txMessage: isSent ? 'orvex.post.shareSuccess' : failure })
    if (!isSent) setIsSubmitting(false)
    else pageOf(route.key).close()
  }
  return (
    <ScreenRootView testID="share-email-screen">
      <Header
        txTitle="orvex.post.shareMail"
        textAction={{
          label: translate('general.done'),
          onPressTextAction: send,
          isDisableTextAction: !invited.length,
        }}
        headerRight={isSubmitting ? spinner : undefined}
      />
      <KeyboardPadding excludeBottomInset={0} style={styles.people}>
        <PeoplePicker
          isMultiselect
          isInvitation
          source={mailReceivers}
          chosen={invited}
          onChange={setInvited}
          txPlaceholder="orvex.events.nameOrEmail"
          pauseMs={500}
          bottomInset={bottom}
        />
      </KeyboardPadding>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  spinner: { marginRight: Spacing.L, marginBottom: Spacing.S },
  people: { flex: 1 },
})
