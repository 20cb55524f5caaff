import { DislikeFillIcon } from '@/design-system/icons/DislikeFillIcon'
import { DislikeUnFillIcon } from '@/design-system/icons/DislikeUnFillIcon'
import { thumbButton } from './thumbButton'

export const DisLikeButton = thumbButton('general.spoken.dislike', DislikeFillIcon, DislikeUnFillIcon)
