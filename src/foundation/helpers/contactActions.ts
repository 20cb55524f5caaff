import { buildConfig } from '@/foundation/config/buildConfig'
import { apis } from '@/foundation/registries/apiRegistry'
import { showAlert } from '@/platform/alert'
import { device } from '@/platform/device'
import { openUrl } from '@/platform/open-url'
import { dialledNumber } from './phoneNumbers'
import { encodeRFC5987ValueChars } from './plainText'

type CallRequest = { phoneNumber?: string; domain?: string }
type ChatRequest = { displayName: string; domain?: string; quiboNumber?: string }
type MailOptions = { subject?: string; body?: string; cc?: string; bcc?: string }

/** The server writes "N/A" for a contact value it does not have. */
export const isGiven = (value?: string | null): value is string => !!value && value !== 'N/A'

/** For an account without a number, `apiClient` returns the envelope instead of the empty string in it. */
async function lookUp(operation: 'getProfilePhone' | 'getProfileQuibo', domain: string) {
  const { data }: { data: unknown } = await apis.ContactApi[operation](domain)
  return typeof data === 'string' ? data : undefined
}

/** Runs a contact action and shows a system alert if it fails. The alert texts are always Vietnamese. */
async function orAlert(title: string, action: () => Promise<unknown>): Promise<void> {
  try {
    await action()
  } catch {
    showAlert(title)
  }
}

async function dial(phoneNumber?: string) {
  if (!isGiven(phoneNumber)) throw new Error('No phone number')
  await openUrl(`${device.platform === 'ios' ? 'telprompt' : 'tel'}:${phoneNumber}`)
}

const NO_CALL = 'Không thể truy cập số điện thoại.'

/** Calls a person. With `domain`, looks up the phone number of that account first. */
export const phoneCall = ({ phoneNumber, domain }: CallRequest) =>
  orAlert(NO_CALL, async () => {
    const number = domain ? await lookUp('getProfilePhone', domain) : phoneNumber
    await dial(number && dialledNumber(number))
  })

/** Calls a desk or help-desk number exactly as given. */
export const phoneDeskCall = ({ phoneNumber }: { phoneNumber: string }) =>
  orAlert(NO_CALL, () => dial(phoneNumber))

export const openQuiboApp = ({ displayName, domain, quiboNumber }: ChatRequest) =>
  orAlert(`Không thể liên hệ Quibo ${displayName}`, async () => {
    const number = domain ? await lookUp('getProfileQuibo', domain) : quiboNumber
    if (!isGiven(number)) return
    if (!buildConfig.quiboHost) throw new Error('This build has no Quibo host')
    await openUrl(`https://${buildConfig.quiboHost}/${number.replace(/\D/g, '').replace(/^840/, '84')}`)
  })

/** Encodes special characters except "@", so that an email address cannot add parameters to the link. */
export const teamsChatLink = (email: string) =>
  `https://${buildConfig.teamsHost}/l/chat/0/0?users=${encodeURIComponent(email).replaceAll('%40', '@')}`

export const openTeamsApp = (email: string | undefined, displayName: string) =>
  orAlert(`Không thể liên hệ Teams ${displayName}`, async () => {
    if (isGiven(email)) await openUrl(teamsChatLink(email))
  })

const encode = (text: string) => encodeRFC5987ValueChars(text).replaceAll('!', '%21')

/** Returns whether a mail app opened. Callers may ignore the result. */
export async function sendEmail(address?: string, options: MailOptions = {}): Promise<boolean> {
  if (!isGiven(address)) return false
  const { subject = '', body = '', cc, bcc } = options
  const query = Object.entries({ subject, body, cc, bcc })
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}=${encode(value ?? '')}`)
  return openUrl(`mailto:${address.replace('mailto:', '')}?${query.join('&')}`).then(
    () => true,
    () => false,
  )
}
