import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { ScrollView } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { RenderEmojiSVG } from '../RenderEmojiSVG'

export type ReactionTab = { key: string; value: number }

type Props = { tabs: ReactionTab[]; selected: string; onSelect: (key: string) => void }

/** "All", then each reaction with its count. */
export const ReactionTabs = memo(function ReactionTabs({ tabs, selected, onSelect }: Props) {
  useLanguage()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map(({ key, value }) => {
        const isActive = key === selected
        const color = isActive ? Colors.orange_01 : Colors.grey_05
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            aria-selected={isActive}
            accessibilityLabel={`${nameOf(key)} ${value}`}
            onPress={() => onSelect(key)}
            style={[styles.tab, isActive && styles.active]}
          >
            {key === 'all' ? (
              <BaseText
                variant="subtitle2"
                fontStyle="medium"
                textColor={color}
                multilangKey="orvex.post.all"
              />
            ) : (
              <RenderEmojiSVG emoji={key} background size={Spacing.MS} padding={Spacing.XXS} />
            )}
            <BaseText variant="subtitle2" fontStyle="medium" textColor={color} style={styles.count}>
              {value}
            </BaseText>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}, isEqual)

const nameOf = (key: string) =>
  key === 'all' ? translate('orvex.post.all') : translate('orvex.post.reaction', { context: key })

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: Colors.white_06 },
  tabs: { minHeight: 42 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
    borderBottomWidth: 3,
    borderBottomColor: Colors.transparent,
  },
  active: { borderBottomColor: Colors.orange_01 },
  count: { marginLeft: Spacing.XS },
})
