import Svg, { Path } from 'react-native-svg'
import { shapeProps } from './shapeProps'
import type { Canvas as CanvasType, PressArea as PressAreaType } from './types'

export const Canvas: CanvasType = (props) => {
  const { drawing, width, height, ink, strokeWidth, testID } = props
  const line = drawing.kind === 'line'
  return (
    <Svg
      testID={testID}
      width={width}
      height={height}
      viewBox={drawing.viewBox}
      fill="none"
      stroke={line ? ink : undefined}
      strokeWidth={line ? strokeWidth : undefined}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {drawing.shapes.map((shape, index) => (
        <Path key={index} {...shapeProps(shape, props)} />
      ))}
    </Svg>
  )
}

/** On phones `Pressable` applies `hitSlop` itself. */
export const PressArea: PressAreaType = () => null
