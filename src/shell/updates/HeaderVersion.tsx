import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { AppIcon } from '@/design-system/icons/AppIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { useStores } from '@/foundation/state/useStores'

/** The name and version of the app, or the newer version if an update was found. */
export const HeaderVersion = observer(function HeaderVersion() {
  const { haveNewUpdate, storePackage, codePushPackage } = useStores().versionControlStore
  const version = haveNewUpdate
    ? (storePackage?.version ?? codePushPackage?.appVersion)
    : buildConfig.currentVersion
  return (
    <View style={styles.row}>
      <AppIcon />
      <View style={styles.texts}>
        <BaseText variant="h3">{`${buildConfig.appName} ${version}`}</BaseText>
        <BaseText variant="body1" textColor={Colors.black_03} multilangKey="general.companyName" />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
})
