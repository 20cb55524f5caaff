import { bodyOf, data, type Routes } from '../../backend'
import { mapTexts, type Texts } from '../../seed/languages'
import { tasksOf } from '../work/seed'
import { isOpen, type Service, type Task, taskJson } from '../work/tasks'
import { kindOf, PROVIDERS, providerOf, REQUEST_TYPES, SUPPORT_CATEGORIES } from './supportCentre'

const CENTER = '/integration/api/support-center'
/** The services whose tasks are requests for support. */
const SUPPORT: Service[] = ['ESP', 'SR', 'ESP_Arppoval']

const inLanguages = (names: Texts, description = '') =>
  mapTexts(names, (displayName) => ({ displayName, description }))

type Filter = {
  page: number
  pageSize: number
  lstStatus: (string | number)[]
  lstType: string[]
  lstProviderId: number[]
}
/** An empty filter, or one with -1, matches everything. */
const chooses = <T>(chosen: readonly T[] = [], value: T) =>
  !chosen.length || chosen.includes(-1 as T) || chosen.includes(value)

export const supportCentreRoutes: Routes = (app, backend) => {
  app.post(`${CENTER}/type/filterCategories`, async (c) => {
    const { type = 'support' } = await bodyOf<{ type: 'support' | 'feedback' }>(c)
    return data(
      c,
      SUPPORT_CATEGORIES.filter(({ types }) => types[type]).map(({ id, provider, names }) => ({
        categoryid: id,
        categoryname: names.en,
        serviceId: provider.id,
        serviceName: provider.name,
        multiLanguageData: inLanguages(names, provider.name),
      })),
    )
  })

  const subCategoriesOf = (id: unknown) =>
    SUPPORT_CATEGORIES.find((category) => category.id === Number(id))?.subCategories ?? []

  app.post(`${CENTER}/type/filterSubCategories`, async (c) => {
    const { cateId } = await bodyOf<{ cateId: number }>(c)
    const rows = subCategoriesOf(cateId).map(({ id, names }) => ({
      subcategoryid: id,
      name: names.en,
      multiLanguageData: inLanguages(names),
    }))
    return data(c, rows.length ? rows : null)
  })

  app.get('/integration/api/esp/getAllSubCateByCateID/:id', (c) =>
    data(
      c,
      subCategoriesOf(c.req.param('id')).map(({ id, names }) => ({
        subcategoryid: id,
        name: names.en,
        description: names.vi,
      })),
    ),
  )

  app.post(`${CENTER}/type/filterRequestType`, async (c) => {
    const { lstServiceId = [], type } = await bodyOf<{ lstServiceId: (number | string)[]; type: string }>(c)
    const asksForKind = lstServiceId.some((id) => Number(id) !== PROVIDERS[PROVIDERS.length - 1].id)
    return data(
      c,
      REQUEST_TYPES.filter((each) => asksForKind && each.type === type).map(({ id, name, names }) => ({
        requesttypeid: id,
        name,
        multiLanguageData: inLanguages(names),
      })),
    )
  })

  app.post('/integration/api/zuridor/task/myRequestSupportCenter', async (c) => {
    const { page = 0, pageSize = 10, lstStatus, lstType, lstProviderId } = await bodyOf<Filter>(c)
    const isAsked = (task: Task) =>
      task.creator === c.get('user') &&
      SUPPORT.includes(task.service) &&
      chooses(lstStatus, isOpen(task) ? 'open' : 'other') &&
      chooses(lstType, kindOf(task)) &&
      chooses(lstProviderId, providerOf(task))
    const found = tasksOf(backend).filter(isAsked)
    const start = page * pageSize
    const rows = found.slice(start, start + pageSize).map((task) => taskJson(task))
    return data(c, { count: found.length, rows })
  })

  app.get(`${CENTER}/getProviderActive`, (c) =>
    data(
      c,
      PROVIDERS.map(({ id, name }) => ({ ID: id, ServiceName: name })),
    ),
  )

  app.get(`${CENTER}/type-def/getForClient`, (c) =>
    data(
      c,
      REQUEST_TYPES.map(({ code, name }) => ({ CodeName: code, DisplayName: name })),
    ),
  )
}
