import { buildConstants } from '@/platform/build-constants'

const DOMAIN = buildConstants.COMPANY_MAIL_DOMAIN?.toLowerCase() ?? ''
// The company uses one domain name with several endings: @company.com, @company.vn.
const MARKER = DOMAIN && `@${DOMAIN.split('.')[0]}.`

/** Whether an address is one of the company's own. */
export const isCompanyMail = (address?: string | null) =>
  !!MARKER && !!address?.toLowerCase().includes(MARKER)

/** Reduces a company address to the account name. Returns other text unchanged. */
export const withoutCompanyMail = (address?: string | null) =>
  address && isCompanyMail(address) ? address.slice(0, address.lastIndexOf('@')) : (address ?? '')
