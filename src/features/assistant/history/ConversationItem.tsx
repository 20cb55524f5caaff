import { memo, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { MoreOptionIcon } from '@/design-system/icons/MoreOptionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { getRelativeChatTime } from '@/i18n/helpers/DateHelper'
import type { ConversationSummary } from '../model/records'
import type { ItemMenu } from './ConversationMenu'

type Props = {
  item: ConversationSummary
  onOpen: (id: string) => void
  onMenuOpen: (menu: ItemMenu) => void
}

/** A past conversation. */
export const ConversationItem = memo(function ConversationItem({ item, onOpen, onMenuOpen }: Props) {
  const { id, name, createdAt, updatedAt } = item
  const time = createdAt ?? updatedAt
  const more = useRef<View>(null)

  const openMenu = () =>
    more.current?.measureInWindow((x, y, width, height) => onMenuOpen({ id, box: { x, y, width, height } }))
  return (
    <View style={styles.row}>
      <Touchable testID="conversation" style={styles.conversation} onPress={() => onOpen(id)}>
        <BaseText variant="subtitle2" numberOfLines={1} style={styles.name}>
          {name}
        </BaseText>
        {time ? (
          <BaseText textColor={Colors.grey_05}>
            {getRelativeChatTime(time, translate('copilot.now'))}
          </BaseText>
        ) : null}
      </Touchable>
      <Touchable
        ref={more}
        hitSlop={8}
        accessibilityLabel={`${translate('general.more')}: ${name}`}
        onPress={openMenu}
      >
        <MoreOptionIcon width={16} height={16} color={Colors.black_03} />
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.L },
  conversation: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingLeft: Spacing.L,
    paddingRight: Spacing.M,
  },
  name: { flex: 1 },
})
