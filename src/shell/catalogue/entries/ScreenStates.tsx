import { View } from 'react-native'
import { ErrorBoundaryView } from '@/design-system/feedback/ErrorBoundaryView'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { CatalogueEntry } from '../types'

const nothing = () => {}
const CONTENT = 'Content of a screen'

const shown: Record<string, () => React.ReactNode> = {
  'General error with both buttons': () => (
    <ErrorView onPrimaryBtnPress={nothing} onSubBtnPress={nothing} txSubBtnLabel="general.supportContact" />
  ),
  'No permission': () => (
    <ErrorView.PermissionDenied
      txTitle="wiki.document.errors.permission.title"
      txDesc="wiki.document.errors.permission.desc"
      lottieLoop={false}
      onPrimaryBtnPress={nothing}
    />
  ),
  Expired: () => (
    <ErrorView.Expired
      txTitle="wiki.document.errors.expired.title"
      txDesc="wiki.document.errors.expired.desc"
      onPrimaryBtnPress={nothing}
    />
  ),
  'No internet': () => <ErrorView.NoInternet onRefresh={nothing} />,
  'No data': () => <ErrorView.Empty />,
  'Sign-in failed': () => <ErrorView.LoginFailed onRefresh={nothing} />,
  'After a failure of the app': () => <ErrorBoundaryView resetError={nothing} />,
  'Empty list': () => <ListEmptyView />,
  'Empty search': () => <ListEmptyView.Search enableGoBack containerStyle={styles.short} />,
  'No events': () => <ListEmptyView.EventHome />,
  'Screen frame: go offline to see it change': () => (
    <ScreenRootView testID="frame" onRefresh={nothing}>
      <BaseText variant="body1">{CONTENT}</BaseText>
    </ScreenRootView>
  ),
}

export const entries: CatalogueEntry[] = Object.entries(shown).map(([name, Shown]) => ({
  name,
  render: () => (
    <View style={styles.screen}>
      <Shown />
    </View>
  ),
}))

const styles = StyleSheet.create({
  screen: { height: 600, marginHorizontal: -16, borderTopWidth: 1, borderColor: Colors.border },
  short: { minHeight: 0 },
})
