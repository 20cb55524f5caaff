import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { NotiBellIcon } from '@/design-system/icons/NotiBellIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

// Icons for the ends of buttons in the catalogue.
export const PlusWhite = () => <PlusIcon width={16} color={Colors.white_01} />
export const BellIcon = () => <NotiBellIcon width={20} color={useTheme().primary} />
export const ChevronIcon = () => <ChevronRight width={16} color={Colors.grey_05} />
export const ChevronWhite = () => <ChevronRight width={16} color={Colors.white_01} />

/** The URL of an image or video in the demo data of the local back end. */
export const seededMedia = (path: string) => `http://127.0.0.1:${globalThis.location?.port}/media/${path}`
export const seededPicture = (name: string) => seededMedia(`posts/${name}.webp`)
