import { useState } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'

const thisYear = () => new Date().getFullYear()

export function Copyright() {
  const [year] = useState(thisYear)
  const { bottom } = useCustomInset()
  return (
    <View style={[styles.footer, { paddingBottom: bottom + Spacing.L }]}>
      <BaseText
        textColor={Colors.grey_05}
        multilangKey="profile.copyRight"
        multilangOptions={{ year }}
        style={styles.text}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { padding: Spacing.L },
  text: { textAlign: 'center' },
})
