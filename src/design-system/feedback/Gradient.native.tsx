import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'

const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }

export const Gradient: ComponentType<{ colors: readonly string[] }> = ({ colors }) => (
  <LinearGradient
    colors={colors as [string, string]}
    start={start}
    end={end}
    style={StyleSheet.absoluteFill}
  />
)
