import { bodyOf, data, type Routes } from '../../backend'
import { findPeople } from '../../routes/people'
import type { ServerPerson } from '../../seed/people'

type Search = { param?: { s?: string; p?: number; sz?: number; ft?: string; src?: string } }

const hitOf = (person: ServerPerson) => ({
  _source: {
    source: 'HR',
    title: person.displayName,
    datadetail: JSON.stringify({
      userId: person.userId,
      domain_account: person.domain,
      name_azure_format: person.displayName,
      full_name: person.fullName,
      avatar: person.avatar,
      job_title: person.title,
      department_name: person.department,
      phone: person.phone,
      quibo: person.quibo,
      working_mail: person.workingEmail,
    }),
  },
})

export const searchRoutes: Routes = (app, backend) => {
  app.post('/search/api/search/search', async (c) => {
    const { s = '', p = 0, sz = 20, ft = '{}' } = (await bodyOf<Search>(c)).param ?? {}
    const found = JSON.parse(ft).src === 'HR' ? findPeople(backend.state.people, s) : []
    return data(c, { Result: found.slice(p * sz, (p + 1) * sz).map(hitOf), Aggs: {}, Total: found.length })
  })
  // What fits while somebody is still typing.
  app.post('/search/api/search/suggest', async (c) => {
    const { s = '', sz = 20, src = '' } = (await bodyOf<Search>(c)).param ?? {}
    const found = s.trim() && src === 'HR' ? findPeople(backend.state.people, s) : []
    return data(c, { Result: found.slice(0, sz).map(hitOf), Total: found.length })
  })
}
