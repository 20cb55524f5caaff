import { Directory, Paths } from 'expo-file-system'
import { getThumbnailAsync } from 'expo-video-thumbnails'
import { quietly } from '@/platform/quietly'
import type { MakeVideoPoster, RemoveVideoPosters } from './types'

export type { VideoPoster } from './types'

export const makeVideoPoster: MakeVideoPoster = (address) =>
  getThumbnailAsync(address, { time: 100, quality: 0.8 })

/** Also deletes the pictures of earlier runs, which are in the same folder. */
export const removeVideoPosters: RemoveVideoPosters = () =>
  quietly(() => {
    const folder = new Directory(Paths.cache, 'VideoThumbnails')
    if (folder.exists) folder.delete()
  })
