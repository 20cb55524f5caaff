import { Image, type ImageProps } from 'expo-image'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

export type PictureProps = Omit<ImageProps, 'style'> & { style?: StyleProp<ViewStyle> }

// A plain object: styles of the theme do not reach the image component in a browser.
const fill = { width: '100%', height: '100%' } as const

/** A picture kept in the memory cache, cut to the box that `style` describes. */
export const Picture = ({ style, testID, ...rest }: PictureProps) => (
  <View testID={testID} style={[styles.box, style]}>
    <Image cachePolicy="memory-disk" {...rest} style={fill} />
  </View>
)

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
