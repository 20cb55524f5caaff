import { buildConstants } from '@/platform/build-constants'

const DOMAIN = buildConstants.COMPANY_MAIL_DOMAIN?.toLowerCase() ?? ''
// The company writes from one name with several endings: @company.com, @company.vn.
const MARKER = DOMAIN && `@${DOMAIN.split('.')[0]}.`

/** Whether an address is one of the company's own. */
export const isCompanyMail = (address?: string | null) =>
  !!MARKER && !!address?.toLowerCase().includes(MARKER)

/** A colleague's address as the account name; any other text stays as it is. */
export const withoutCompanyMail = (address?: string | null) =>
  DOMAIN && address?.toLowerCase().endsWith(`@${DOMAIN}`)
    ? address.slice(0, -DOMAIN.length - 1)
    : (address ?? '')
