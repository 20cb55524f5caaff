import { LikeFillIcon } from '@/design-system/icons/LikeFillIcon'
import { LikeUnFillIcon } from '@/design-system/icons/LikeUnFillIcon'
import { thumbButton } from './thumbButton'

export const LikeButton = thumbButton('orvex.post.like', LikeFillIcon, LikeUnFillIcon)
