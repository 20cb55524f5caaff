import { data, kept, numberQuery, type Routes } from '../../backend'
import { fold } from '../../fold'
import { overviewOf } from '../../seed/people'
import { seedServices } from './seedServices'

const servicesOf = kept((state) => (state.scenario === 'empty' ? [] : seedServices(state)))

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

  app.get('/users/v1/profile/colleagues', (c) => {
    const { departmentCode = '', office = 'all' } = c.req.query()
    // Event invitations ask for "IT" whatever the department's own code is.
    const code = departmentCode === 'IT' ? 'ITS' : departmentCode
    const team = backend.state.people.filter((person) => person.departmentCode === code)
    const found = team.filter((person) => office === 'all' || person.office === office)
    const size = 20
    const start = numberQuery(c, 'page', 0) * size
    return data(c, {
      colleagues: found.slice(start, start + size).map((person) => ({ ...overviewOf(person), userId: '' })),
      offices: [...new Set(team.map((person) => person.office))],
      buCode: team[0]?.divCode ?? '',
      deptCode: departmentCode,
      totalElements: found.length,
    })
  })
}
