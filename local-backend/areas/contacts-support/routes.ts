import { data, kept, numberQuery, type Routes } from '../../backend'
import { fold } from '../../fold'
import { seedServices } from './seedServices'

const servicesOf = kept(({ scenario, people }, { mediaOrigin }) =>
  scenario === 'empty' ? [] : seedServices(people, mediaOrigin),
)

export const contactsSupportRoutes: Routes = (app, backend) => {
  app.get('/features/v1/contact/searchV2', (c) => {
    const { office, searchText = '' } = c.req.query()
    const wanted = fold(searchText.trim())
    const found = servicesOf(backend).filter(
      (service) =>
        (!office || service.office.includes(office)) &&
        Object.entries(service).some(
          ([field, text]) => /^(displayName|description)/.test(field) && fold(String(text)).includes(wanted),
        ),
    )
    const size = numberQuery(c, 'size', 15)
    const start = numberQuery(c, 'page', 0) * size
    return data(c, { contacts: found.slice(start, start + size) })
  })
}
