import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useStores } from '@/foundation/state/useStores'
import { HeaderVersion } from './HeaderVersion'
import { versionStep } from './versionStep'

/** The version of the app, its release notes and a button for the next step of an update. */
export default observer(function VersionScreen() {
  const { versionControlStore: store } = useStores()
  const { bottom } = useCustomInset()

  const { isSeenCurrentVersion } = store
  useEffect(() => {
    // Also for an update that a check finds while the screen is open.
    if (!isSeenCurrentVersion) store.seenCurrentVersion(true)
  }, [store, isSeenCurrentVersion])

  useEffect(() => {
    if (!store.haveNewUpdate) store.checkForUpdate()
  }, [store])

  const release = store.haveNewUpdate ? store.storePackage : store.currentStorePackage
  const { label, act } = versionStep(store)
  return (
    <ScreenRootView testID="version-screen" style={{ paddingBottom: bottom }}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <HeaderVersion />
        <TextFormatRenderer isFullDetail text={release?.releaseNote} contentWidth={noteWidth} />
      </ScrollView>
      <View style={styles.footer}>
        <Button
          multilangLabel={label}
          disabled={!act || store.isDownloadingPackage}
          style={styles.button}
          onPress={act}
        />
      </View>
    </ScreenRootView>
  )
})

const noteWidth = deviceWidth - 2 * Spacing.L

const styles = StyleSheet.create({
  content: { padding: Spacing.L, gap: Spacing.L },
  footer: { flexDirection: 'row', marginHorizontal: Spacing.L },
  button: { borderRadius: Radius.S },
})
