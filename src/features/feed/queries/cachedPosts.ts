import type { InfiniteData, Query } from '@tanstack/react-query'
import { GoneError } from '@/foundation/http/isMissing'
import { changePages } from '@/foundation/query/pagedList'
import { queryClient } from '@/foundation/query/queryClient'
import { i18n } from '@/i18n/i18n'
import type { FeedItem } from '../model/FeedItem'
import { chooseLanguage } from '../services/formatMultilangData'

/**
 * Marks a query as one that holds posts: `useInfiniteQuery({ …, meta: HOLDS_POSTS })`. From then on every change of
 * a post reaches it. Its data is one post, or a paged list whose pages are posts, or carry them as `listFeed`, or carry
 * what a search has found as `data`.
 */
export const HOLDS_POSTS = { holdsPosts: true }

/** Among the hits of a search, posts are those of this source. */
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

/** The cached data with its changed posts, or nothing when none has changed. */
function changeData(data: Cached, change: Rows) {
  if ('pages' in data) return changePages(data, changePage(change))
  const [post] = change([data])
  return post === data ? undefined : post
}

function changeQuery(query: Query, change: Rows) {
  const data = query.state.data && changeData(query.state.data as Cached, change)
  // Only the data: a list that was stale, failed or is being fetched still is.
  if (data) query.setState({ data })
}

const queriesWithPosts = () =>
  queryClient.getQueryCache().findAll({ predicate: ({ meta }) => !!meta?.holdsPosts })

function changeEverywhere(createChange: () => Rows) {
  for (const query of queriesWithPosts()) {
    const change = createChange()
    changeQuery(query, change)
    // What is being fetched was perhaps asked for before the change and would undo it.
    if (query.state.fetchStatus === 'fetching') {
      query.fetch().then(
        () => changeQuery(query, change),
        () => undefined,
      )
    }
  }
}

/**
 * Sets fields of a post wherever it is cached: in the news, in groups, on walls, on its own page. This is the one
 * way to show a reaction, a pin or a new number of comments. Nothing is fetched, and no entry is created.
 */
export const changePost = (postId: string, fields: (post: FeedItem) => Partial<FeedItem>) =>
  changeEverywhere(() => {
    // Worked out once, so that a count is not raised again over an answer that has it already.
    let changed: Partial<FeedItem> | undefined
    return (posts) => {
      const post = posts.find(({ id }) => id === postId)
      if (!post) return posts
      changed ??= fields(post)
      return posts.map((each) => (each.id === postId ? { ...each, ...changed } : each))
    }
  })

/** Answers in the earlier language may still be on their way. */
i18n.on('languageChanged', (appLang) =>
  changeEverywhere(() => (posts) => {
    const translated = posts.map((post) => {
      const defaultLang = chooseLanguage(post, appLang)
      return defaultLang === post.defaultLang ? post : { ...post, defaultLang }
    })
    return translated.some((post, index) => post !== posts[index]) ? translated : posts
  }),
)

/** Takes a deleted post out of every cached list, and off its own page, which may be open below others. */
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
