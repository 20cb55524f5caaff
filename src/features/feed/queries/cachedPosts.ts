import type { InfiniteData, Query } from '@tanstack/react-query'
import { GoneError } from '@/foundation/http/isMissing'
import { changePages } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { i18n } from '@/i18n/i18n'
import type { FeedItem } from '../model/FeedItem'
import { chooseLanguage } from '../services/formatMultilangData'

/**
 * Marks a query that contains posts: `useInfiniteQuery({ …, meta: HOLDS_POSTS })`. All changes of posts are
 * then applied to its data, which is a single post or a paged list. A page is an array of posts, or has them
 * in `listFeed`, or has search results in `data`.
 */
export const HOLDS_POSTS = { holdsPosts: true }

/** Posts are the search results with this source. */
const isPost = (hit: Found): hit is FeedItem => 'source' in hit && hit.source === 'GROUPS'

type Found = { source?: string } | FeedItem
type Page = FeedItem[] | { listFeed: FeedItem[] } | { data: Found[] }
type Cached = FeedItem | InfiniteData<Page, unknown>
type Rows = (posts: FeedItem[]) => FeedItem[]

function changeFound(hits: Found[], change: Rows): Found[] {
  const posts = hits.filter(isPost)
  const changed = change(posts)
  if (changed === posts) return hits
  const byId = new Map(changed.map((post) => [post.id, post]))
  return hits.flatMap((hit): Found[] => {
    const kept = isPost(hit) ? byId.get(hit.id) : hit
    return kept ? [kept] : []
  })
}

const changePage =
  (change: Rows) =>
  (page: Page): Page => {
    if (Array.isArray(page)) return change(page)
    if ('data' in page) {
      const data = changeFound(page.data, change)
      return data === page.data ? page : { ...page, data }
    }
    const listFeed = change(page.listFeed)
    return listFeed === page.listFeed ? page : { ...page, listFeed }
  }

/** Returns the cached data with the changed posts, or undefined if none has changed. */
function changeData(data: Cached, change: Rows) {
  if ('pages' in data) return changePages(data, changePage(change))
  const [post] = change([data])
  return post === data ? undefined : post
}

function changeQuery(query: Query, change: Rows) {
  const data = query.state.data && changeData(query.state.data as Cached, change)
  // Sets only the data: a list that is stale, has failed or is loading stays in that state.
  if (data) query.setState({ data })
}

const queriesWithPosts = () =>
  queryClient.getQueryCache().findAll({ predicate: ({ meta }) => !!meta?.holdsPosts })

function changeEverywhere(createChange: () => Rows) {
  for (const query of queriesWithPosts()) {
    const change = createChange()
    changeQuery(query, change)
    // A response in flight may be older than the change, so the change is applied again.
    if (query.state.fetchStatus === 'fetching') {
      query.fetch().then(
        () => changeQuery(query, change),
        () => undefined,
      )
    }
  }
}

/**
 * Updates fields of a post in all cached queries: news, groups, walls and the post's own screen. Use this for
 * every change of reactions, pins and comment counts. It sends no request and creates no cache entry.
 */
export const changePost = (postId: string, fields: (post: FeedItem) => Partial<FeedItem>) =>
  changeEverywhere(() => {
    // Computed only once, so that applying the change again does not raise a count twice.
    let changed: Partial<FeedItem> | undefined
    return (posts) => {
      const post = posts.find(({ id }) => id === postId)
      if (!post) return posts
      changed ??= fields(post)
      return posts.map((each) => (each.id === postId ? { ...each, ...changed } : each))
    }
  })

/** Also changes responses in flight, which may still be in the previous language. */
i18n.on('languageChanged', (appLang) =>
  changeEverywhere(() => (posts) => {
    const translated = posts.map((post) => {
      const defaultLang = chooseLanguage(post, appLang)
      return defaultLang === post.defaultLang ? post : { ...post, defaultLang }
    })
    return translated.some((post, index) => post !== posts[index]) ? translated : posts
  }),
)

/**
 * Removes a deleted post from every cached list. Its own screen, which may be open below others, shows that
 * the post was deleted.
 */
export function removePost(postId: string) {
  changeEverywhere(
    () => (posts) =>
      posts.some(({ id }) => id === postId) ? posts.filter(({ id }) => id !== postId) : posts,
  )
  for (const query of queriesWithPosts()) {
    if ((query.state.data as Partial<FeedItem> | undefined)?.id !== postId) continue
    query.setState({
      data: undefined,
      status: 'error',
      error: new GoneError('The post was deleted'),
    })
  }
}
