import { memo } from 'react'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { ConnectedIcon } from '@/design-system/icons/ConnectedIcon'
import { ConnectIcon } from '@/design-system/icons/ConnectIcon'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { BaseButton, type BaseButtonProps } from './BaseButton'

export type ConnectButtonProps = BaseButtonProps & { isConnected?: boolean }

const Connected = () => <ConnectedIcon color={useTheme().primary} />
const Arrow = () => <ArrowDropDown color={useTheme().primary} />
const Connect = () => <ConnectIcon />

/** Shows whether a person is a contact, and changes it. */
export const ConnectButton = memo(function ConnectButton({
  isConnected = true,
  style,
  ...rest
}: ConnectButtonProps) {
  const { primary, primary_1 } = useTheme()
  return (
    <BaseButton
      wrapContent
      multilangLabel={isConnected ? 'profile.userWall.connected' : 'profile.userWall.connect'}
      labelStyle={isConnected ? { color: primary } : styles.connectLabel}
      Leading={isConnected ? Connected : Connect}
      Trailing={isConnected ? Arrow : undefined}
      busyColor={isConnected ? primary : undefined}
      {...rest}
      style={[styles.box, { backgroundColor: isConnected ? primary_1 : primary }, style]}
    />
  )
})

const styles = StyleSheet.create({
  box: { minWidth: responsiveWidth(132) },
  connectLabel: { color: Colors.white_01 },
})
