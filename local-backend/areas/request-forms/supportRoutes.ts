import { data, type Routes, refuse } from '../../backend'
import { store } from '../../routes/upload'
import type { Department } from '../../seed/people-table'
import { PROVIDERS, REQUEST_TYPES } from '../contacts-support/supportCentre'
import { fileRequest } from '../work/requests'

/** The department that handles the requests for each provider. */
const TEAMS: Record<number, Department> = {
  1: 'it',
  2: 'workplace',
  3: 'people',
  4: 'finance',
  5: 'board',
}

const asHtml = (text: string) =>
  `<p>${text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/\n/g, '<br/>')}</p>`

/** Requests for help and feedback, with their files. */
export const supportRoutes: Routes = (app, backend) =>
  app.post('/integration/api/support-center/createRequest', async (c) => {
    const form = await c.req.formData().catch(() => undefined)
    const text = (name: string) => String(form?.get(name) ?? '')
    const provider = PROVIDERS.find(({ id }) => id === Number(text('serviceId')))
    const type = REQUEST_TYPES.find(({ name }) => name === text('requestType'))
    if (!provider || !type || !text('description'))
      return refuse(c, 400, 'Something of the request is missing')

    const parts = (form?.getAll('attachments') ?? []).filter((part) => typeof part !== 'string')
    const files = await Promise.all(parts.map((part) => store(part, backend)))
    const team = backend.state.people.filter(({ departmentKey }) => departmentKey === TEAMS[provider.id])
    const { id } = fileRequest(backend, {
      creator: c.get('user'),
      service: 'ESP',
      type: [type.code, type.name],
      title: text('subject'),
      description: asHtml(text('description')),
      waitsFor: team.find((person) => person !== c.get('user')),
      attachments: files.map(({ name, url }) => ({ name, url })),
      metas: {
        ProviderID: provider.id,
        Group: provider.name,
        Category: text('cate'),
        Subcategory: text('subCate'),
        ...(text('rate') && { Rate: Number(text('rate')) }),
      },
    })
    return data(c, { id })
  })
