import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, type Routes } from '../../backend'
import { LANGS, type Lang } from '../../seed/languages'
import { bucketsOf, type Filter, findEntries, inTurns } from './findEntries'
import { type Entry, SOURCES } from './sources'

type Param = { s?: string; p?: number; sz?: number; ft?: string; src?: string }
type Search = { param?: Param; params?: Param; lang?: string }

const FILTERS = ['department', 'office', 'business_unit', 'category', 'folder', 'group_id', 'hash_tag']

const hitOf = (source: string, { title, description, image, detail }: Entry) => ({
  _source: {
    source,
    title,
    description,
    shortdescription: description,
    image,
    datadetail: JSON.stringify(detail()),
  },
})

export const searchRoutes: Routes = (app, backend) => {
  const find = (
    c: Context<AppEnv>,
    { lang }: Partial<Search>,
    text: string,
    src?: string,
    filter?: Filter,
  ) => {
    const reader = {
      backend,
      viewer: c.get('user'),
      lang: LANGS.find((each) => each === lang) ?? ('en' as Lang),
    }
    const found = (source: string) =>
      findEntries(SOURCES[source]?.(reader) ?? [], text, filter).map((entry) => ({ source, entry }))
    if (src) return found(src)
    return text.trim() ? inTurns(Object.keys(SOURCES).map(found)) : []
  }

  app.post('/search/api/search/search', async (c) => {
    const body = await bodyOf<Search>(c)
    const { s = '', p = 0, sz = 20, ft = '{}' } = body.param ?? {}
    const { src, cf } = JSON.parse(ft)
    const found = find(c, body, s, src, cf)
    return data(c, {
      Result: found.slice(p * sz, (p + 1) * sz).map(({ source, entry }) => hitOf(source, entry)),
      Aggs: bucketsOf(
        found.map(({ entry }) => entry),
        src ? FILTERS : [],
      ),
      Total: found.length,
    })
  })

  // Suggestions while the user is typing.
  app.post('/search/api/search/suggest', async (c) => {
    const body = await bodyOf<Search>(c)
    const { s = '', sz = 20, src } = body.params ?? body.param ?? {}
    const found = s.trim() ? find(c, body, s, src) : []
    return data(c, {
      Result: found.slice(0, sz).map(({ source, entry }) => hitOf(source, entry)),
      Aggs: {},
      Total: found.length,
    })
  })
}
