import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'

const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }

type Props = { colors: readonly string[]; stops?: readonly number[] }

export const Gradient: ComponentType<Props> = ({ colors, stops }) => (
  <LinearGradient
    colors={colors as [string, string]}
    locations={stops as [number, number] | undefined}
    start={start}
    end={end}
    style={StyleSheet.absoluteFill}
  />
)
