import { kept } from '../../backend'

/** The mails by which posts were shared; none is really sent. */
export const sharedMailsOf = kept((): { feedId: string; toEmails: string[] }[] => [])
