import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const galleryQueryKeys = createQueryKeys('Gallery', {
  mediaList: (type: string = 'All') => [type],
})
