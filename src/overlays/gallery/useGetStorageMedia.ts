import { useInfiniteQuery } from '@tanstack/react-query'
import { galleryQueryKeys } from '@/foundation/query/keys/galleryQueryKeys'
import { type MediaKind, mediaLibrary } from '@/platform/media-library'
import { toGalleryItem } from './galleryItem'

const PAGE = 30

/** The device's pictures and videos, page by page. */
export const useGetStorageMedia = (type: MediaKind) =>
  useInfiniteQuery({
    queryKey: galleryQueryKeys.mediaList(type).queryKey,
    queryFn: async ({ pageParam }) => {
      const { nodes, next } = await mediaLibrary.getPage({ kind: type, after: pageParam, count: PAGE })
      return { items: nodes.map(toGalleryItem), next }
    },
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ next }) => next,
    // Reading the device needs no network, and denied access stays denied until the user is asked.
    networkMode: 'always',
    // The user may have taken a screenshot a moment ago.
    staleTime: 0,
    retry: false,
  })
