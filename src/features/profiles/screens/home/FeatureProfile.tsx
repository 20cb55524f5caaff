import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { FaceIdIcon } from '@/design-system/icons/FaceIdIcon'
import { LockIcon } from '@/design-system/icons/LockIcon'
import { LogoutIcon } from '@/design-system/icons/LogoutIcon'
import { SettingIcon } from '@/design-system/icons/SettingIcon'
import { VersionIcon } from '@/design-system/icons/VersionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { navigate } from '@/foundation/navigation/navigationService'
import { currentRootStore, useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { showActionSheet } from '@/overlays/hosts/calls'
import { ChevronTrailing } from '../../components/ChevronTrailing'

type Entry = {
  Icon: ComponentType
  title: () => string
  subTitle?: () => string
  Trailing?: ComponentType
  open: () => void
}

const FaceId = () => (
  <View style={styles.face}>
    <FaceIdIcon color={Colors.black_03} />
  </View>
)

/** A chevron, or a badge for a new release that the user has not viewed yet. */
const VersionTrailing = observer(function VersionTrailing() {
  const { storePackage, isSeenCurrentVersion } = useStores().versionControlStore
  if (!storePackage || isSeenCurrentVersion) return <ChevronTrailing />
  return (
    <View style={styles.badge}>
      <BaseText textColor={Colors.white_01}>1</BaseText>
    </View>
  )
})

const askToSignOut = () =>
  showActionSheet({
    txMessage: 'general.confirmLogout',
    txLabelConfirm: 'profile.signOut',
    onConfirm: () => void currentRootStore().authStore.logout(),
  })

const entries: Record<string, Entry> = {
  StaffCard: {
    Icon: FaceId,
    title: () => translate('staffCard.faceRecognition') || translate('staffCard.moduleName'),
    subTitle: () => translate('profile.moduleDescription.staffcard'),
    open: () => navigate('staffCard'),
  },
  Setting: {
    Icon: SettingIcon,
    title: () => translate('general.settings'),
    open: () => navigate('setting'),
  },
  Privacy: { Icon: LockIcon, title: () => translate('general.privacy'), open: () => navigate('privacy') },
  Version: {
    Icon: VersionIcon,
    title: () => translate('profile.version', { version: buildConfig.currentVersion }),
    Trailing: VersionTrailing,
    open: () => navigate('version'),
  },
  Logout: { Icon: LogoutIcon, title: () => translate('general.signOut'), open: askToSignOut },
}

/** The menu of the profile home. */
export function FeatureProfile() {
  useLanguage()
  return (
    <View style={styles.menu}>
      {Object.entries(entries).map(([name, { Icon, title, subTitle, Trailing, open }]) => (
        <View key={name}>
          <Button.Shortcut
            background="transparent"
            Leading={Icon}
            title={title()}
            subTitle={subTitle?.()}
            Trailing={Trailing ?? ChevronTrailing}
            onPress={open}
          />
          <View style={styles.line} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { backgroundColor: Colors.white_01 },
  face: { transform: [{ scale: 0.9 }] },
  line: { height: 1, marginHorizontal: 16, backgroundColor: Colors.grey_07 },
  badge: {
    width: FontSize.XL,
    height: FontSize.XL,
    marginRight: 16,
    borderRadius: FontSize.XL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red_01,
  },
})
