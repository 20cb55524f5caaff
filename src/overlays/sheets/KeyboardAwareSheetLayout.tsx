import type { ReactNode, Ref } from 'react'
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { MaxHeightAnimated } from '../hosts/ContainerHandler'

type Props = {
  /** The value that the root sheet passes to every sheet. Without it the layout is as high as its content. */
  maxHeightAnimated?: MaxHeightAnimated
  style?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  header?: ReactNode
  footer?: ReactNode
  scrollRef?: Ref<ScrollView>
  children?: ReactNode
}

/** Sheet layout with a fixed header and footer. The body scrolls if the content is too high. */
export const KeyboardAwareSheetLayout = (props: Props) => (
  <Animated.View style={props.maxHeightAnimated && { maxHeight: props.maxHeightAnimated }}>
    <View style={[styles.column, props.style]}>
      {props.header}
      <ScrollView
        ref={props.scrollRef}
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

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
})
