import { getThumbnailAsync } from 'expo-video-thumbnails'
import type { MakeVideoPoster } from './types'

export type { VideoPoster } from './types'

export const makeVideoPoster: MakeVideoPoster = (address) => getThumbnailAsync(address, { time: 100 })
