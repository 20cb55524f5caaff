import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenHeaderBack } from '@/design-system/layout/ScreenHeaderBack'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useDropdown } from '@/overlays/menus/useDropdown'
import { ChatMenu, type ChatMenuAction } from './ChatMenu'

type Props = {
  title?: string
  /** Undefined until the chat has a conversation. */
  onPressFiles?: () => void
  canRename: boolean
  onChoose: (action: ChatMenuAction) => void
}

export function ChatHeader({ title, onPressFiles, canRename, onChoose }: Props) {
  const { top } = useCustomInset()
  const { anchor, open, menu } = useDropdown()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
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
        <View ref={anchor} collapsable={false}>
          <Button.Icon
            icon="AgentShowMoreIcon"
            iconSize="XXL"
            iconColor={Colors.black_03}
            accessibilityLabel={translate('general.more')}
            onPress={open}
          />
        </View>
        <ChatMenu {...menu} canRename={canRename} onPress={onChoose} />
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
