import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { AiAgentsIcon } from '@/design-system/icons/AiAgentsIcon'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { useLanguage } from '@/i18n/useLanguage'
import { serverName } from './serverName'
import { TabLabel } from './TabLabel'
import type { MenuItem } from './tabBarConfig'

const SIZE = 48
const NAME_WIDTH = 80

/** The raised button in the notch of the bar. It opens the assistant. */
export function CentreButton({ agentsItem, onPress }: { agentsItem?: MenuItem; onPress: () => void }) {
  const language = useLanguage()
  const { primary } = useTheme()
  const name = (agentsItem && serverName(agentsItem, language)) ?? 'AI Agents'
  return (
    <Touchable
      testID="ai-agents-tabbar"
      accessibilityLabel={name}
      delayPressIn={0}
      activeOpacity={0.8}
      style={styles.button}
      onPress={onPress}
    >
      <View style={[styles.circle, { ...shadow, backgroundColor: primary, shadowColor: primary }]}>
        <AiAgentsIcon width={20} height={20} />
      </View>
      <TabLabel text={name} width={NAME_WIDTH} color={primary} fontStyle="semi-bold" />
    </Touchable>
  )
}

// Browsers draw a shadow black unless its colour is in the same style object.
const shadow = {
  shadowOffset: { width: 0, height: 4 },
  shadowRadius: 8,
  shadowOpacity: 0.4,
  elevation: 8,
}

const styles = StyleSheet.create({
  // Only as wide as the circle, so that presses next to it reach the screen. The name can be wider.
  button: {
    position: 'absolute',
    top: -23,
    left: '50%',
    width: SIZE,
    marginLeft: -SIZE / 2,
    alignItems: 'center',
    gap: 13,
  },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
