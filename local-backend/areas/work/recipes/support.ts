import { files, page, pick, type Recipe } from '../pen'
import * as say from '../sentences'

const support =
  (service: 'ESP' | 'SR', type: [string, string], provider?: number): Recipe['write'] =>
  (pen) => {
    const solution = {
      content: `<p>${pick(pen, say.SOLVED)}</p>`,
      submitted_by: { name: pen.assignee?.displayName ?? 'Service desk' },
    }
    return {
      type,
      title: pick(pen, say.TROUBLE),
      description: `<p>${pick(pen, say.DETAILS)}</p><p><img alt="" src="/media/posts/desk-morning-small.webp"></p>`,
      metas: {
        RequestID: `${service}-${pen.id}`,
        ...(provider && { ProviderID: provider }),
        Group: pen.random.pick(['Workplace', 'Collaboration', 'Devices']),
        Category: 'Meeting rooms',
        Subcategory: 'Equipment',
        RootDomain: new URL(pen.media('')).origin,
        SeeDetail: page(pen, 'support'),
        ...(pen.isDone && { Resolution: solution }),
        ...(pen.random.chance(0.6) && { Attachments: files(pen, 'file_name') }),
      },
    }
  }

export const issue: Recipe = {
  service: 'ESP',
  team: 'workplace',
  write: support('ESP', ['esp_report_an_issue', 'Report an issue']),
}

export const service: Recipe = {
  service: 'SR',
  team: 'it',
  write: support('SR', ['esp_it_need_a_service_fulfillment', 'Service']),
}

export const approval: Recipe = {
  service: 'ESP_Arppoval',
  team: 'it',
  write: (pen) => ({
    type: ['esp_need_a_service_fulfillment', 'Need a service fulfillment'],
    title: 'Approval',
    description: pick(pen, say.TROUBLE),
    metas: { RequestID: `APR-${pen.id}`, Group: 'Access rights', SeeDetail: page(pen, 'support') },
  }),
}

const KINDS: [string, string][] = [
  ['esp_report_an_issue', 'Report an issue'],
  ['esp_raise_a_question', 'Raise a question'],
  ['esp_need_a_service_fulfillment', 'Need a service fulfillment'],
  ['esp_have_a_feedback', 'Have a feedback'],
  ['esp_request_an_enhancement', 'Request an enhancement'],
]

/** Requests of every kind to each of the five providers. */
export const SUPPORT_REQUESTS = Array.from({ length: 25 }, (_, i): Recipe => {
  const provider = 1 + ((i + Math.floor(i / 5)) % 5)
  const service = provider === 1 ? 'SR' : 'ESP'
  return { service, team: 'workplace', write: support(service, KINDS[i % KINDS.length], provider) }
})
