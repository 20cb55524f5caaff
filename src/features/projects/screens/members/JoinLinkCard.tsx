import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ChainLinkIcon } from '@/design-system/icons/ChainLinkIcon'
import { CopyIcon } from '@/design-system/icons/CopyIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { LinkOffIcon } from '@/design-system/icons/LinkOffIcon'
import { LinkRefreshIcon } from '@/design-system/icons/LinkRefreshIcon'
import { LinkShareIcon } from '@/design-system/icons/LinkShareIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { share } from '@/platform/share'
import { RoleChip } from '../../components/RoleChip'
import type { JoinLink } from './useJoinLink'

type Props = { joinLink: JoinLink; isOwner: boolean }

const copy = (address: string) =>
  clipboard.copyText(address).then(
    () => showSnackBar({ txMessage: 'copilot.project_link_copied' }),
    () => showSnackBar({ txMessage: 'general.somethingWentWrong' }),
  )

/** The join link, with actions for the project's owner. */
export function JoinLinkCard({ joinLink, isOwner }: Props) {
  const { primary } = useTheme()
  const { address, isKnown, retry } = joinLink
  if (!isKnown) {
    return (
      <View style={[styles.card, styles.waiting]}>
        {retry ? <LoadFailure onRetry={retry} /> : <LoadingCustom size={24} tintColor={primary} />}
      </View>
    )
  }
  return (
    <View style={styles.card}>
      {address ? <Address address={address} /> : <Explanation />}
      {isOwner ? (
        <>
          <View style={styles.line} />
          {address ? <LinkActions {...joinLink} /> : <GrantedRole {...joinLink} />}
        </>
      ) : null}
    </View>
  )
}

const Address = ({ address }: { address: string }) => (
  <View style={styles.row}>
    <ChainLinkIcon width={18} height={18} color={Colors.grey_05} />
    <View style={styles.fill}>
      <BaseText testID="join-link" variant="subtitle2" numberOfLines={1}>
        {address}
      </BaseText>
      <BaseText textColor={Colors.grey_05} multilangKey="copilot.project_join_link_description" />
    </View>
    <Touchable hitSlop={12} accessibilityLabel={translate('general.copy')} onPress={() => copy(address)}>
      <CopyIcon width={18} height={18} color={Colors.black_03} />
    </Touchable>
    <Touchable
      hitSlop={12}
      accessibilityLabel={translate('orvex.post.share')}
      onPress={() => void share.shareText({ url: address }).catch(() => undefined)}
    >
      <LinkShareIcon width={18} height={18} color={Colors.black_03} />
    </Touchable>
  </View>
)

const Explanation = () => (
  <View style={styles.row}>
    <ChainLinkIcon width={18} height={18} color={Colors.grey_05} />
    <View style={styles.fill}>
      <BaseText variant="subtitle2" fontStyle="semi-bold" multilangKey="copilot.project_join_link_title" />
      <BaseText textColor={Colors.grey_05} multilangKey="copilot.project_join_link_description" />
    </View>
  </View>
)

function GrantedRole({ grantedRole, setGrantedRole }: JoinLink) {
  const choose = () =>
    showBottomSheet('projectRoleAction', {
      props: {
        title: translate('copilot.project_granted_role'),
        currentRole: grantedRole,
        onSelectRole: setGrantedRole,
      },
    })
  return (
    <View style={styles.row}>
      <BaseText variant="subtitle2" multilangKey="copilot.project_granted_role" style={styles.fill} />
      <RoleChip role={grantedRole} canChange onPress={choose} />
    </View>
  )
}

const LinkActions = ({ mayCreate, create, mayTurnOff, turnOff }: JoinLink) => (
  <View style={styles.actions}>
    <LinkAction
      Icon={LinkRefreshIcon}
      label="copilot.project_regenerate_link"
      color={mayCreate ? Colors.black_03 : Colors.grey_08}
      isDisabled={!mayCreate}
      onPress={create}
    />
    <View style={styles.divider} />
    <LinkAction
      Icon={LinkOffIcon}
      label="copilot.project_turn_off_link"
      color={Colors.error}
      isDisabled={!mayTurnOff}
      onPress={turnOff}
    />
  </View>
)

type ActionProps = {
  Icon: IconComponent
  label: TextKey
  color: string
  isDisabled: boolean
  onPress: () => void
}

const LinkAction = ({ Icon, label, color, isDisabled, onPress }: ActionProps) => (
  <Touchable style={styles.action} disabled={isDisabled} onPress={onPress}>
    <Icon width={16} height={16} color={color} />
    <BaseText
      variant="subtitle2"
      fontStyle="medium"
      textColor={color}
      numberOfLines={1}
      multilangKey={label}
      style={styles.label}
    />
  </Touchable>
)

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: AppTheme.neutral_5, borderRadius: Radius.SM },
  waiting: { alignItems: 'center', justifyContent: 'center', minHeight: 64, paddingHorizontal: Spacing.M },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 52,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
  },
  fill: { flex: 1 },
  line: { height: 1, backgroundColor: AppTheme.neutral_5 },
  actions: { flexDirection: 'row', alignItems: 'center' },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    minHeight: 44,
    paddingHorizontal: Spacing.XS,
  },
  label: { flexShrink: 1 },
  divider: { width: 1, height: 20, backgroundColor: AppTheme.neutral_5 },
})
