import { DEFAULT_LANGUAGE, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { withoutDirections } from '@/foundation/helpers/plainText'
import { formatMultilangEventContent } from '@/i18n/helpers/eventContent'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import type {
  ServerEvent,
  ServerEventAttachment,
  ServerGroupEvent,
  ServerPersonalEvent,
} from '../api/serverRecords'
import type { EventAttachment, EventAttendee, EventHost, MeetingRoom } from '../model/EventDetail'

/** Whether `account`, an account name or an e-mail address, belongs to the owner of `address`. */
function isAccountOf(account: string | null | undefined, address: string) {
  const wanted = String(account ?? '').toLowerCase()
  const known = address.toLowerCase()
  return !!wanted && (wanted === known || wanted === known.slice(0, Math.max(0, known.lastIndexOf('@'))))
}

const organizerOf = (answer: ServerGroupEvent | ServerPersonalEvent): string | undefined =>
  (answer.event ?? answer).organizer

const LANGUAGE_TAG = / \[([A-Za-z]+)\]$/

export const EventHelper = {
  formatMultilangEventContent,

  /** The invited people, without the organizer and the hosts. */
  formatAttendees(answer: ServerGroupEvent | ServerPersonalEvent): EventAttendee[] {
    const hosts = [organizerOf(answer), ...(answer.profileHosts ?? []).map((host) => host?.domain)]
    return (answer.listStatus ?? []).flatMap((entry) => {
      const { emailAddress, status } = entry ?? {}
      const address = String(emailAddress?.address ?? '')
      if (!address || hosts.some((host) => isAccountOf(host, address))) return []
      const person = answer.profileAttendees?.find((profile) => isAccountOf(profile?.domain, address))
      const { userId, displayName, domain, avatar } = person ?? {
        userId: address,
        displayName: address,
        domain: address,
      }
      return [{ userId, displayName, domain, avatar, status: status?.response }]
    })
  },

  /** The hosts, or the organizer if the event has no hosts. */
  formatHosts(answer: ServerGroupEvent | ServerPersonalEvent): EventHost[] {
    const hosts = (answer.profileHosts ?? []).filter((host) => !!host)
    if (hosts.length > 0) {
      return hosts.map(({ userId, displayName, domain, avatar, title, department }) => ({
        userId,
        displayName,
        domain,
        avatar,
        title,
        department,
      }))
    }
    const organizer = organizerOf(answer) ?? ''
    return [{ displayName: organizer, domain: organizer, title: '', userId: '', status: 'none' }]
  },

  /** The meeting rooms that have a map of their floor. */
  formatListLocation: ({ kalderLocation }: ServerEvent): MeetingRoom[] =>
    ((Array.isArray(kalderLocation) ? kalderLocation : []) as ServerEvent[])
      .filter((room) => /https:\/\/|\/maps/.test(String(room?.urlMap ?? '')))
      .map(({ displayName, uniqueId, locMap, urlMap, descrMeeting, ...texts }) => ({
        displayName: typeof displayName === 'string' ? displayName : '',
        uniqueId,
        locMap,
        urlMap,
        desc: Object.fromEntries(
          // `descrMeeting` is the Vietnamese text and the fallback for the other languages.
          LANGUAGE_LIST_WITH_PRIORITY.map((code) => [
            code,
            texts[DEFAULT_LANGUAGE[code].code] || descrMeeting,
          ]),
        ),
      })),

  /** The name of a file for one language ends in the language code: "Agenda.pdf [en]". */
  formatAttachment({ id, name, size, sourceUrl }: ServerEventAttachment): EventAttachment {
    const tag = LANGUAGE_TAG.exec(name)
    const suffix = tag?.[1] ?? ''
    const isChinese = suffix === 'zhCn' || suffix === 'zhTw'
    return {
      id,
      fileSize: size ?? '0',
      fileName: withoutDirections(tag ? name.slice(0, tag.index) : (name ?? '')),
      url: sourceUrl,
      lang: tag ? LanguageHelper.decodeLang(isChinese ? suffix : suffix.toLowerCase()) : undefined,
    }
  },
}
