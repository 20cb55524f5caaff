import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { IconButton } from '@/design-system/buttons/IconButton'
import { PRESS_IN_DELAY, Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { PlainText } from '@/design-system/text/PlainText'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate, push } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import type { HeaderOptions, TextAction } from './headerTypes'

export type HeaderRightProps = Pick<
  HeaderOptions,
  | 'headerTitleAlign'
  | 'shownHeaderRight'
  | 'hideSearchIcon'
  | 'hideNotifyIcon'
  | 'onSearchIcon'
  | 'showAvatar'
  | 'textAction'
>

const searchEverything = () => push('globalSearch', { type: 'all' })

const NotificationBell = observer(function NotificationBell() {
  useLanguage()
  return (
    <IconButton
      icon="NotificationIcon"
      testID={TestIDs.notiIcon}
      accessibilityLabel={translate('notification.moduleName')}
      badge={useStores().notificationStore.totalIndicator}
      style={styles.circle}
      onPress={() => navigate('notification')}
    />
  )
})

const OwnAvatar = observer(function OwnAvatar() {
  useLanguage()
  return (
    <UserAvatar
      pressable
      accessibilityLabel={translate('profile.moduleName')}
      source={{ uri: useStores().userStore.profile?.avatar }}
      size={responsiveWidth(36)}
      onPress={() => navigate('profileStack', { screen: 'profile' })}
    />
  )
})

function TextButton({ label, onPressTextAction, isDisableTextAction }: TextAction) {
  const { primary } = useTheme()
  const disabled = isDisableTextAction || !onPressTextAction
  return (
    <Touchable
      style={[styles.textAction, disabled && styles.faded]}
      disabled={disabled}
      delayPressIn={PRESS_IN_DELAY}
      hitSlop={10}
      onPress={() => requestAnimationFrame(() => onPressTextAction?.())}
    >
      <PlainText style={[styles.textActionLabel, { color: primary }]}>{label}</PlainText>
    </Touchable>
  )
}

/** The right part of a header: search, notifications and the user's avatar, or a single text button. */
export const HeaderRight = memo(function HeaderRight({
  shownHeaderRight = true,
  hideSearchIcon = false,
  hideNotifyIcon = false,
  onSearchIcon = searchEverything,
  showAvatar = false,
  textAction,
}: HeaderRightProps) {
  useLanguage()
  if (textAction) return <TextButton {...textAction} />
  if (!shownHeaderRight) return null
  return (
    <View style={styles.row}>
      {hideSearchIcon ? null : (
        <IconButton
          icon="SearchIcon"
          iconSize="XL"
          stroke={Colors.black_01}
          testID={TestIDs.searchIcon}
          accessibilityLabel={translate('general.search')}
          style={styles.circle}
          onPress={() => requestAnimationFrame(() => onSearchIcon())}
        />
      )}
      {hideNotifyIcon ? null : <NotificationBell />}
      {showAvatar ? <OwnAvatar /> : null}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    marginBottom: Spacing.S,
    marginRight: Spacing.L,
  },
  circle: { padding: Spacing.S, borderRadius: Radius.XL, backgroundColor: Colors.grey_01 },
  textAction: { marginBottom: Spacing.S, marginRight: Spacing.L, opacity: 1 },
  faded: { opacity: 0.6 },
  textActionLabel: {
    fontFamily: FontFamily.medium,
    fontSize: FontSize.L,
    lineHeight: 20,
  },
})
