import { page, pick, type Recipe } from '../pen'
import * as say from '../sentences'

const signing = (role: string | undefined): Recipe => ({
  service: 'ESign',
  team: 'finance',
  write: (pen) => ({
    type: ['esign_contract', 'Task'],
    title: 'Contract',
    description: pick(pen, say.PLEASE_SIGN),
    metas: {
      headerFields: [
        { id: 'envName', value: pick(pen, say.CONTRACT) },
        { id: 'envNo', value: `CT-${pen.id}` },
        { id: 'pages', value: '12' },
      ],
      ...(role && { recipientContactInfo: { role } }),
      SeeDetail: page(pen, 'esign'),
    },
  }),
})

export const signature = signing('signer')

export const stamp = signing('Stamper')

/** Sent without its recipient's role. */
export const review = signing(undefined)

export const agreement: Recipe = {
  service: 'DIdiz',
  team: 'finance',
  write: (pen) => ({
    type: ['didiz_sign', 'Task'],
    title: 'Document',
    description: '',
    metas: {
      RequestID: String(pen.id),
      EnvTypeName: 'Agreement',
      EnvCategoryName: 'Legal',
      Title: pick(pen, say.CONTRACT),
      EmailMessage: pick(pen, say.PLEASE_SIGN),
      PrivateMessage: pen.random.chance(0.5) ? pick(pen, say.COMMENTS) : '',
      SeeDetail: page(pen, 'didiz'),
    },
  }),
}
