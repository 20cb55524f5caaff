import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ResizingView } from '@/design-system/layout/ResizingView'
import { StyleSheet } from '@/design-system/theme/styles'

type ExpandableSectionProps = {
  /** The pressable header, which expands and collapses the section. */
  sectionHeader: ReactNode
  /** Controlled by the parent. */
  expanded: boolean
  /** Shows the content above the header. */
  top?: boolean
  testID?: string
  disabled?: boolean
  onPress?: () => void
  children?: ReactNode
}

/** A header that expands and collapses its content. */
export const ExpandableSection = memo(function ExpandableSection(props: ExpandableSectionProps) {
  const { sectionHeader, expanded, top, testID, disabled, onPress, children } = props
  const content = expanded ? children : null
  return (
    <ResizingView shown={Number(expanded)} duration={300}>
      <View style={styles.clip}>
        {top ? content : null}
        <Touchable
          testID={testID}
          disabled={disabled}
          accessibilityState={{ expanded }}
          aria-expanded={expanded}
          onPress={onPress}
        >
          {sectionHeader}
        </Touchable>
        {top ? null : content}
      </View>
    </ResizingView>
  )
})

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } })
