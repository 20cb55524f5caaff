import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { Switch } from '@/design-system/inputs/Switch'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { McpConnection } from '../model/records'
import { ConnectionAvatar } from './ConnectionAvatar'
import { type RequireOAuth, useConnection } from './useConnection'

type ActionProps = {
  label: TextKey
  connectionName: string
  isBusy: boolean
  isDanger?: boolean
  onPress: () => void
}

const Action = ({ label, connectionName, isBusy, isDanger, onPress }: ActionProps) => (
  <Touchable
    hitSlop={6}
    disabled={isBusy}
    aria-busy={isBusy}
    accessibilityLabel={`${translate(label)} ${connectionName}`}
    style={[styles.action, { backgroundColor: useTheme().primary }, isDanger && styles.danger]}
    onPress={onPress}
  >
    {/* Stays in the layout behind the spinner, so that the button keeps its width. */}
    <BaseText
      variant="subtitle2"
      fontStyle="medium"
      textColor={isDanger ? Colors.red_01 : Colors.white_01}
      multilangKey={label}
      style={isBusy && styles.unseen}
    />
    {isBusy ? (
      <View style={styles.spinner}>
        <LoadingCustom size={16} tintColor={isDanger ? Colors.red_01 : Colors.white_01} />
      </View>
    ) : null}
  </Touchable>
)

type Props = { connection: McpConnection; onRequireOAuth: RequireOAuth }

/** One connector with its actions. */
export const ConnectionCard = memo(function ConnectionCard({ connection, onRequireOAuth }: Props) {
  const { code, name, description, status, isEnabled } = connection
  const actions = useConnection(connection, onRequireOAuth)
  const isConnected = status === 'CONNECTED'
  return (
    <View style={styles.card} testID={`connector-${code}`}>
      <View style={styles.row}>
        <ConnectionAvatar connection={connection} />
        <View style={styles.names}>
          <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={1}>
            {name}
          </BaseText>
          <BaseText numberOfLines={1} textColor={Colors.grey_05}>
            {code}
          </BaseText>
        </View>
        {isConnected ? (
          <Switch size="small" isActive={isEnabled} accessibilityLabel={name} onChange={actions.toggle} />
        ) : (
          <Action
            label="copilot.connect"
            connectionName={name}
            isBusy={actions.isConnecting}
            onPress={actions.connect}
          />
        )}
      </View>
      {description ? (
        <BaseText variant="subtitle2" numberOfLines={3} textColor={Colors.grey_12}>
          {description}
        </BaseText>
      ) : null}
      {isConnected ? (
        <View style={[styles.row, styles.foot]}>
          <CheckIcon width={16} height={16} color={Colors.green_03} />
          <BaseText textColor={Colors.green_03} multilangKey="copilot.connected" style={styles.names} />
          <Action
            isDanger
            label="copilot.disconnect"
            connectionName={name}
            isBusy={actions.isDisconnecting}
            onPress={actions.disconnect}
          />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    gap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  names: { flex: 1 },
  foot: { gap: Spacing.XS, paddingTop: Spacing.S, borderTopWidth: 1, borderTopColor: AppTheme.neutral_4 },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: Spacing.M,
    borderRadius: Radius.S,
  },
  danger: { paddingHorizontal: 0, backgroundColor: Colors.transparent },
  unseen: { opacity: 0 },
  spinner: { position: 'absolute' },
})
