import { bodyOf, data, kept, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { quickActionsJson } from './quickActions'

const DAY = 86_400_000
const iso = (time: number) => new Date(time).toISOString()

/** Who has opened which of the company's news. */
const readNews = kept(() => new Map<string, Set<string>>())

/** People are at every stage: nothing enrolled, approved, or waiting for their line manager. */
const enrolments = kept(({ people, scenario }) => {
  const approver = (person: ServerPerson) => ({
    approver: person.lineManagerName ?? undefined,
    approverDomain: person.lineManagerDomain ?? undefined,
  })
  const now = Date.now()
  return new Map(
    people.map((person, i) => {
      const status = scenario === 'empty' ? 0 : i % 3
      const enrollDate = status ? iso(now - 30 * DAY) : undefined
      const approvedDate = status === 1 ? iso(now - 28 * DAY) : undefined
      return [person.userId, { status, ...approver(person), enrollDate, approvedDate, statusMasked: 0 }]
    }),
  )
})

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

  app.post('/features/v1/quibo/enrollExist', (c) => data(c, enrolments(backend).get(c.get('user').userId)))
}
