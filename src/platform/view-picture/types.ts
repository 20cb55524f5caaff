import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Draws what a view shows into a PNG file, and gives its path. Whoever asks for it removes it. */
export type TakeViewPicture = (view: RefObject<View | null>) => Promise<string>
