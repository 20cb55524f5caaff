import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { ScreenHeaderBack } from './ScreenHeaderBack'

type Props = {
  title?: string
  /** In the middle, in place of the title. */
  middle?: ReactNode
  /** At the end of the row. */
  children?: ReactNode
}

/** Header with a back button and a centred one-line title, for screens that render their own header. */
export function CentredHeader({ title, middle, children }: Props) {
  const { top } = useCustomInset()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        <ScreenHeaderBack title={title} centered backButtonStyle={styles.back}>
          {middle}
        </ScreenHeaderBack>
        {children ? <View style={styles.end}>{children}</View> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  back: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: Spacing.L, paddingRight: Spacing.XXS },
  end: { marginLeft: 'auto', paddingRight: Spacing.L },
})
