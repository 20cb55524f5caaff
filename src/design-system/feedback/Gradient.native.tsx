import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { absoluteFill } from '@/design-system/theme/absoluteFill'

const start = { x: 0, y: 0 }
const ends = { right: { x: 1, y: 0 }, bottom: { x: 0, y: 1 } }

type Props = { colors: readonly string[]; stops?: readonly number[]; towards?: keyof typeof ends }

export const Gradient: ComponentType<Props> = ({ colors, stops, towards = 'right' }) => (
  <LinearGradient
    colors={colors as [string, string]}
    locations={stops as [number, number] | undefined}
    start={start}
    end={ends[towards]}
    style={absoluteFill}
  />
)
