import { bodyOf, data, type Routes, refuse } from '../backend'
import { linkPreview } from '../seed/links'
import { translate } from '../translate'

export const utilityRoutes: Routes = (app, backend) => {
  app.post('/features/v1/common/translate', async (c) => {
    const { text = '', to = 'en' } = await bodyOf<{ text: string; to: string }>(c)
    return data(c, [{ text: translate(backend.state.translations, text, to) }])
  })

  app.post('/features/v1/social/link/parse-link', (c) => {
    const url = c.req.query('url') ?? ''
    if (!/^https?:\/\//i.test(url) || !URL.canParse(url)) return refuse(c, 400, 'Not a web address')
    return data(
      c,
      linkPreview(url, (path) => `${backend.mediaOrigin}/media/${path}`),
    )
  })
}
