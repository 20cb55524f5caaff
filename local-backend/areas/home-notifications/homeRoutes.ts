import { bodyOf, data, kept, type Routes, refuse } from '../../backend'
import { quickActionsJson } from './quickActions'

/** The ids of the hot news that each user has opened, by user id. */
const readNews = kept(() => new Map<string, Set<string>>())

export const homeRoutes: Routes = (app, backend) => {
  app.get('/features/v1/work/quick-action/admin/getListRequestQuickAction', (c) =>
    data(c, backend.state.scenario === 'empty' ? [] : quickActionsJson(backend.state.media)),
  )

  app.post('/features/v1/social/hotNews/readHotNews', async (c) => {
    const { feedId = '' } = await bodyOf<{ feedId: string }>(c)
    if (!backend.state.posts.some((post) => post.feedId === feedId))
      return refuse(c, 404, 'This post is gone')
    const { userId } = c.get('user')
    const read = readNews(backend).get(userId) ?? new Set<string>()
    readNews(backend).set(userId, read.add(feedId))
    return data(c, { feedId, totalRead: read.size })
  })
}
