import type { Context } from 'hono'
import { type AppEnv, data, kept, numberQuery, type Routes, refuse } from '../../backend'
import { fold } from '../../fold'
import { overviewOf } from '../../seed/people'
import { ALL_DEPARTMENTS, BUSINESS_UNITS, peopleOf, profileJson } from './departments'
import { seedServices } from './seedServices'
import { supportCentreRoutes } from './supportCentreRoutes'

export const servicesOf = kept((state) => (state.scenario === 'empty' ? [] : seedServices(state)))

const departmentOf = (code: string) => ALL_DEPARTMENTS.find((each) => each.code === code)

export const contactsSupportRoutes: Routes = (app, backend) => {
  supportCentreRoutes(app, backend)

  const search = (c: Context<AppEnv>) => {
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
  }
  app.get('/features/v1/contact/search', search)
  app.get('/features/v1/contact/searchV2', search)

  app.get('/features/v1/contact/detail', (c) => {
    const contact = servicesOf(backend).find(({ contactId }) => contactId === c.req.query('contactId'))
    return data(c, { contact })
  })

  app.get('/features/v1/bu/list-code-and-name', (c) =>
    data(
      c,
      Object.entries(BUSINESS_UNITS).map(([businessUnitCode, businessUnitName]) => ({
        businessUnitCode,
        businessUnitName,
      })),
    ),
  )

  app.get('/features/v1/contact/get-departments-by-bu', (c) =>
    data(
      c,
      ALL_DEPARTMENTS.filter(({ division }) => division === c.req.query('buCode')).map(({ code, name }) => ({
        departmentCode: code,
        departmentName: name,
      })),
    ),
  )

  app.get('/features/v1/contact/departments/masterProfile', (c) => {
    const { domain, department: code } = c.req.query()
    const person = backend.state.byDomain.get(domain) ?? (code ? undefined : c.get('user'))
    const department = departmentOf(code || person?.departmentCode || '')
    if (!department) return refuse(c, 404, 'There is no such department')
    if (department.isClosed) return refuse(c, 403, 'This department keeps to itself')
    return data(c, profileJson(backend.state.people, department, person))
  })

  app.get('/users/v1/profile/colleagues', (c) => {
    const { departmentCode = '', office = 'all' } = c.req.query()
    // Event invitations request "IT", although the department's own code is "ITS".
    const department = departmentOf(departmentCode === 'IT' ? 'ITS' : departmentCode)
    const team = department ? peopleOf(backend.state.people, department) : []
    const found = team.filter((person) => office === 'all' || person.office === office)
    const size = 20
    const start = numberQuery(c, 'page', 0) * size
    return data(c, {
      colleagues: found.slice(start, start + size).map((person) => ({ ...overviewOf(person), userId: '' })),
      offices: [...new Set(team.map((person) => person.office))],
      buCode: department?.division ?? '',
      deptCode: departmentCode,
      totalElements: found.length,
    })
  })
}
