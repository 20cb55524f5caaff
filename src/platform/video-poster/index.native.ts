import { Directory, Paths } from 'expo-file-system'
import { getThumbnailAsync } from 'expo-video-thumbnails'
import { quietly } from '@/platform/quietly'
import type { MakeVideoPoster, RemoveVideoPosters } from './types'

export type { VideoPoster } from './types'

const LONGEST_WAIT = 30_000

/** Android waits forever for a server that has stopped sending. */
const late = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The video does not load')), LONGEST_WAIT)
  })

export const makeVideoPoster: MakeVideoPoster = (address) =>
  Promise.race([getThumbnailAsync(address, { time: 100, quality: 0.8 }), late()])

/** Also deletes the pictures of earlier runs, which are in the same folder. */
export const removeVideoPosters: RemoveVideoPosters = () =>
  quietly(() => {
    const folder = new Directory(Paths.cache, 'VideoThumbnails')
    if (folder.exists) folder.delete()
  })
