import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { AppLanguageIcon } from '@/design-system/icons/AppLanguageIcon'
import { RefreshStroke } from '@/design-system/icons/RefreshStroke'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { openOutside } from './openOutside'

const reach = { top: 5, right: 10, bottom: 10, left: 10 }

/**
 * Buttons to reload the file and to open it outside the app. Between them stands the host, because a page of
 * another site could look like the app's own sign-in, and its author has chosen the title above it.
 */
export function FooterComponent({ url, onRefresh }: { url: string; onRefresh: () => void }) {
  const { bottom } = useCustomInset()
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Touchable hitSlop={reach} accessibilityLabel={translate('general.refresh')} onPress={onRefresh}>
        <RefreshStroke />
      </Touchable>
      <BaseText numberOfLines={1} ellipsizeMode="head" textColor={Colors.grey_05} style={styles.host}>
        {url.split(/[/?#]/)[2].replace(/.*@/, '')}
      </BaseText>
      <Touchable
        hitSlop={reach}
        accessibilityLabel={url}
        testID="open-outside"
        onPress={() => openOutside(url)}
      >
        <AppLanguageIcon />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    paddingTop: Spacing.L,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.border,
    backgroundColor: Colors.background,
  },
  host: { flexShrink: 1, marginHorizontal: Spacing.L },
})
