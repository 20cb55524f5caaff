import { Touchable } from '@/design-system/buttons/Touchable'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { CustomSvgUri } from './CustomSvgUri'
import { serverName } from './serverName'
import { TabLabel } from './TabLabel'
import type { TabBarItem } from './tabBarConfig'

type TabItemProps = Partial<Pick<TabBarItem, 'nameDefault' | 'iconUrl' | 'translations' | 'iconActive'>> & {
  /** The translation key of the default name, for a tab without a name in the company's menu. */
  label?: TextKey
  icon: IconComponent
  active: boolean
  width: number
  testID?: string
  onPress: () => void
}

const ICON = 16

/** One entry of the bar: icon above name. */
export function TabItem(props: TabItemProps) {
  const { label, active, icon, iconActive = icon, iconUrl, width, testID, onPress } = props
  const language = useLanguage()
  const theme = useTheme()
  const color = active ? theme.primary : AppTheme.neutral_7
  const name = serverName(props, language) ?? (label ? translate(label) : '')
  const Icon = active ? iconActive : icon
  return (
    <Touchable
      testID={testID}
      accessibilityRole="tab"
      accessibilityLabel={name}
      aria-selected={active}
      delayPressIn={0}
      style={[styles.item, { width }]}
      onPress={onPress}
    >
      {iconUrl ? (
        <CustomSvgUri uri={iconUrl} width={ICON} height={ICON} color={color} />
      ) : (
        <Icon width={ICON} height={ICON} color={color} />
      )}
      <TabLabel text={name} width={width} color={color} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  item: { height: 60, paddingTop: Spacing.LS, alignItems: 'center', gap: Spacing.XXS },
})
