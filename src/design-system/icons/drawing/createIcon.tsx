import { memo } from 'react'
import { Pressable, View } from 'react-native'
import { Canvas, PressArea } from './Canvas'
import { LINE_WIDTH } from './shapeProps'
import type { Drawing, IconComponent, IconProps } from './types'

const INK = '#333333'

const IconView = memo(({ drawing, ...props }: IconProps & { drawing: Drawing }) => {
  const { color, stroke, fill, style, onPress, hitSlop, testID } = props
  const width = props.width ?? props.height ?? drawing.size[0]
  const height = props.height ?? props.width ?? drawing.size[1]
  const ink = (drawing.kind === 'line' ? (stroke ?? color ?? fill) : (fill ?? color ?? stroke)) ?? drawing.ink
  const wrapped = onPress !== undefined || style !== undefined
  const canvas = (
    <Canvas
      drawing={drawing}
      width={width}
      height={height}
      ink={ink}
      strokeWidth={props.strokeWidth ?? LINE_WIDTH}
      testID={wrapped ? undefined : testID}
    />
  )
  if (!wrapped) return canvas
  const box = [{ width, height }, style]
  if (!onPress) {
    return (
      <View testID={testID} style={box}>
        {canvas}
      </View>
    )
  }
  return (
    <Pressable
      testID={testID}
      style={box}
      onPress={onPress}
      hitSlop={hitSlop}
      disabled={props.disabled}
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
    >
      {canvas}
      <PressArea hitSlop={hitSlop} />
    </Pressable>
  )
})

function createIcon(drawing: Drawing): IconComponent {
  return (props) => <IconView {...props} drawing={drawing} />
}

type Options = { size?: number | [number, number]; viewBox?: string; ink?: string }

const drawingOf = (kind: Drawing['kind'], shapes: Drawing['shapes'], options: Options): Drawing => {
  const { size = 24, viewBox = '0 0 24 24', ink = INK } = options
  return { kind, shapes, viewBox, ink, size: typeof size === 'number' ? [size, size] : size }
}

type Shapes = string | Drawing['shapes']
const listOf = (shapes: Shapes) => (typeof shapes === 'string' ? [shapes] : shapes)

/** An outline icon, stroked in the colour that callers choose. */
export const lineIcon = (shapes: Shapes, options: Options = {}) =>
  createIcon(drawingOf('line', listOf(shapes), options))

/** A filled icon, or a drawing whose shapes bring their own colours. */
export const solidIcon = (shapes: Shapes, options: Options = {}) =>
  createIcon(drawingOf('solid', listOf(shapes), options))
