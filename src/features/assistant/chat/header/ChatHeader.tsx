import { type LayoutChangeEvent, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenHeaderBack } from '@/design-system/layout/ScreenHeaderBack'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'

type Props = {
  title?: string
  /** Nothing while the chat has no conversation yet. */
  onPressFiles?: () => void
  onPressMore: () => void
  onHeight: (height: number) => void
}

/** The chat's own header. */
export function ChatHeader({ title, onPressFiles, onPressMore, onHeight }: Props) {
  const { top } = useCustomInset()
  return (
    <View
      style={[styles.header, { paddingTop: top }]}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => onHeight(nativeEvent.layout.height)}
    >
      <View style={styles.row}>
        <ScreenHeaderBack backButtonStyle={styles.back}>
          <BaseText variant="h4" fontStyle="medium" numberOfLines={1} style={styles.title}>
            {title}
          </BaseText>
        </ScreenHeaderBack>
        {onPressFiles ? (
          <Button.Icon
            icon="AgentFilesChatIcon"
            iconSize="XXL"
            iconColor={Colors.black_03}
            accessibilityLabel={translate('copilot.files')}
            onPress={onPressFiles}
          />
        ) : null}
        <Button.Icon
          icon="AgentShowMoreIcon"
          iconSize="XXL"
          iconColor={Colors.black_03}
          accessibilityLabel={translate('general.more')}
          onPress={onPressMore}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Colors.separator },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    minHeight: 56,
    paddingRight: Spacing.L,
  },
  back: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: Spacing.L, paddingRight: Spacing.XXS },
  title: { flex: 1 },
})
