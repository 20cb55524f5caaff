import { useMemo } from 'react'
import { usePages } from '@/foundation/query/usePages'
import type { HashtagEntry } from '../model/GroupRecord'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

const byUse = (a: HashtagEntry, b: HashtagEntry) =>
  b.numberOfReactions - a.numberOfReactions || b.numberOfPosts - a.numberOfPosts

/** The hashtags of a group's posts, most reactions first. They are not cached after the screen unmounts. */
export function useGroupHashtags(groupId: string) {
  const query = usePages({
    queryKey: [...groupQueryKeys.detail(groupId).queryKey, 'hashtags'],
    initialPageParam: 1,
    queryFn: ({ pageParam: pageIndex }) => askGroups.getHastagList({ groupId, pageIndex }),
    getNextPageParam: (last, pages) => {
      const loaded = pages.reduce((count, { data }) => count + data.length, 0)
      return last.data.length === 0 || loaded === last.total ? undefined : pages.length + 1
    },
    idOf: ({ hashtag }) => hashtag,
    gcTime: 0,
    retry: false,
  })
  const rows = useMemo(() => [...query.rows].sort(byUse), [query.rows])
  return { ...query, rows }
}
