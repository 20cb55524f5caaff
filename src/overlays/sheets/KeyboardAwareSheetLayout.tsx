import { type ReactNode, type RefObject, useRef } from 'react'
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { MaxHeightAnimated } from '../hosts/ContainerHandler'
import { useFieldInSight } from './useFieldInSight'

type Props = {
  /** The value that the root sheet passes to every sheet. Without it the layout is as high as its content. */
  maxHeightAnimated?: MaxHeightAnimated
  style?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  header?: ReactNode
  footer?: ReactNode
  scrollRef?: RefObject<ScrollView | null>
  children?: ReactNode
}

/** Sheet layout with a fixed header and footer. The body scrolls if the content is too high. */
export function KeyboardAwareSheetLayout(props: Props) {
  const ownRef = useRef<ScrollView>(null)
  const { maxHeightAnimated, scrollRef = ownRef } = props
  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <View style={[styles.column, props.style]}>
        {props.header}
        <ScrollView
          {...useFieldInSight(scrollRef)}
          ref={scrollRef}
          style={styles.body}
          contentContainerStyle={props.bodyStyle}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {props.children}
        </ScrollView>
        {props.footer}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
})
