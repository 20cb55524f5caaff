import { View } from 'react-native'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { suggestionBox } from './blockBox'
import { colleagueStyles } from './colleagueStyles'

const GREY = 'rgba(0,0,0,0.08)'

const Line = ({ width, height = 12, color = GREY }: { width: number; height?: number; color?: string }) => (
  <View style={{ width: `${width}%`, height, borderRadius: Radius.XS, backgroundColor: color }} />
)

export const SuggestionsOutline = () => (
  <View style={styles.column}>
    <Line width={60} />
    {[75, 85, 70].map((width) => (
      <View key={width} style={styles.suggestion}>
        <Line width={width} />
      </View>
    ))}
  </View>
)

export const MediaOutline = () => (
  <View style={styles.column}>
    <Line width={50} />
    <View style={styles.pictures}>
      {[0, 1, 2].map((picture) => (
        <View key={picture} style={styles.picture} />
      ))}
    </View>
  </View>
)

export const ColleagueOutline = () => (
  <View style={colleagueStyles.card}>
    <View style={[colleagueStyles.header, { backgroundColor: useTheme().primary }]}>
      <View style={colleagueStyles.person}>
        <View style={colleagueStyles.avatar} />
        <View style={colleagueStyles.names}>
          <Line width={60} height={14} color="rgba(255,255,255,0.35)" />
          <Line width={40} height={11} color="rgba(255,255,255,0.25)" />
          <View style={colleagueStyles.tags}>
            <View style={[colleagueStyles.tag, styles.tag]} />
            <View style={[colleagueStyles.tag, styles.tag]} />
          </View>
        </View>
      </View>
      <View style={colleagueStyles.actions}>
        {[0, 1, 2].map((action) => (
          <View key={action} style={[colleagueStyles.action, styles.action]} />
        ))}
      </View>
    </View>
    <View style={styles.body}>
      {[85, 65, 75].map((width) => (
        <Line key={width} width={width} />
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  column: { gap: Spacing.XS, marginTop: Spacing.XS },
  suggestion: suggestionBox,
  pictures: { flexDirection: 'row', gap: Spacing.XS, overflow: 'hidden' },
  picture: { width: 120, height: 120, borderRadius: Radius.S, backgroundColor: GREY },
  tag: { width: 48, height: 18 },
  action: { backgroundColor: 'rgba(255,255,255,0.2)' },
  body: { gap: Spacing.S, padding: Spacing.L },
})
