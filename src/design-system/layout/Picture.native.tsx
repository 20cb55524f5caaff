import { Image, type ImageProps } from 'expo-image'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import type { Picture as PictureType } from './pictureTypes'

export type { PictureProps } from './pictureTypes'

const fill = { width: '100%', height: '100%' } as const

/** A picture cached in memory and on disk, clipped to the box that `style` describes. */
export const Picture: PictureType = ({ style, testID, ...rest }) => (
  <View testID={testID} style={[styles.box, style]}>
    <Image cachePolicy="memory-disk" {...(rest as ImageProps)} style={fill} />
  </View>
)

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
