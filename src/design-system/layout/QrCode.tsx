import { memo } from 'react'
import { View } from 'react-native'
import { encode } from 'uqr'
import { Canvas } from '@/design-system/icons/drawing/Canvas'

export type QrCodeProps = { value: string; size: number; accessibilityLabel?: string }

/** A QR code, black on white, with the margin that scanners need. */
export const QrCode = memo(function QrCode({ value, size, accessibilityLabel }: QrCodeProps) {
  const { data, size: cells } = encode(value, { ecc: 'M', border: 2 })
  const dots = data.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])))
  const viewBox = `0 0 ${cells} ${cells}`
  return (
    <View role="img" aria-label={accessibilityLabel} style={{ width: size, height: size }}>
      <Canvas
        drawing={{
          size: [size, size],
          viewBox,
          kind: 'solid',
          ink: '',
          shapes: [{ d: `M0 0h${cells}v${cells}h-${cells}z`, fill: '#FFFFFF' }, dots.join('')],
        }}
        width={size}
        height={size}
        ink="#000000"
        strokeWidth={0}
      />
    </View>
  )
})
