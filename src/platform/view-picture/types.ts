import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Captures a view as a PNG file and returns its path. The caller must delete the file. */
export type TakeViewPicture = (view: RefObject<View | null>) => Promise<string>
