import { createQueryKeys } from '@lukemorales/query-key-factory'

export const galleryQueryKeys = createQueryKeys('Gallery', {
  mediaList: (type: string = 'All') => [type],
})
