import { deviceWidth } from '@/foundation/constants/deviceSize'
import { showMedia } from '@/overlays/hosts/calls'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import { seededMedia, seededPicture } from '../samples'
import type { CatalogueEntry } from '../types'

const picture = (name: string, width?: number, height?: number): MediaItem => ({
  type: 'image',
  path: seededPicture(name),
  width,
  height,
})
const wide = picture('mountain-lake', 1200, 800)
const tall = picture('snow-peak', 900, 1200)
const square = picture('team-faces', 1000, 1000)
const panorama = picture('skyline-wide', 2000, 800)
const rest = ['misty-hills', 'sunset-sea', 'coffee', 'island-morning', 'team-call', 'forest'].map((name) =>
  picture(name),
)

const video = (name: string, size = {}): MediaItem => ({
  type: 'video',
  path: seededMedia(`videos/${name}.mp4`),
  ...size,
})

const Grid = ({ items }: { items: MediaItem[] }) => (
  <HandleThumbnailImage
    mediaList={items}
    maxWidth={deviceWidth - 32}
    onPressItem={(index) => showMedia(items, index)}
  />
)

const lists: [string, MediaItem[]][] = [
  ['Wide', [wide]],
  ['Tall', [tall]],
  ['Very wide', [panorama]],
  ['Without a known size', [rest[0]]],
  ['Two, wide first', [wide, tall]],
  ['Two, tall first', [tall, wide]],
  ['Two, square first', [square, wide]],
  ['Three, wide first', [wide, ...rest.slice(0, 2)]],
  ['Three, tall first', [tall, ...rest.slice(0, 2)]],
  ['Three, square first', [square, ...rest.slice(0, 2)]],
  ['Four, wide first', [wide, ...rest.slice(0, 3)]],
  ['Four, tall first', [tall, ...rest.slice(0, 3)]],
  ['Four, square first', [square, ...rest.slice(0, 3)]],
  ['Five', [wide, ...rest.slice(0, 4)]],
  ['Ten', [wide, tall, square, panorama, ...rest]],
  ['A video, its poster made here', [video('sea-waves')]],
  ['A picture and a tall video', [square, video('city-lights', { width: 720, height: 1280 })]],
  ['Still uploading', [{ ...wide, isLoading: true }]],
  ['Broken', [picture('no-such-picture')]],
]

export const entries: CatalogueEntry[] = lists.map(([name, items]) => ({
  name,
  render: () => <Grid items={items} />,
}))
