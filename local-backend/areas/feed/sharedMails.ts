import { kept } from '../../backend'

/** Mails that share a post. They are recorded, but not sent. */
export const sharedMailsOf = kept((): { feedId: string; toEmails: string[] }[] => [])
