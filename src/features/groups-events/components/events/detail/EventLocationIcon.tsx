import { Marker } from '@/design-system/icons/Marker'
import { VideoIcon } from '@/design-system/icons/VideoIcon'
import { Colors } from '@/design-system/theme/tokens'

export type LocationKind = 'address' | 'online-meeting'

const ICONS = { address: Marker, 'online-meeting': VideoIcon }

export function EventLocationIcon({ type }: { type: LocationKind }) {
  const Known = ICONS[type]
  return Known ? <Known width={24} color={Colors.grey_05} /> : null
}
