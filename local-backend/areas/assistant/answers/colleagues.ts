/*
 * Finds a colleague named in a question and answers with a contact card. The card is a framed
 * block appended to the spoken text, after a label and a tool call that stand for the search.
 */
import { fold } from '../../../fold'
import type { ServerPerson } from '../../../seed/people'
import type { Step } from '../records'
import { say } from '../texts/phrases'
import { colleague } from './blocks'
import type { Context } from './context'

/** The colleague whose full name or account name occurs in the question. */
export function colleagueIn(question: string, people: ServerPerson[]): ServerPerson | undefined {
  const words = fold(question)
  // Both sides are folded in the same way before they are compared. Names of one or two characters
  // are ignored, since they would occur in many words.
  const isNamed = (name: string) => name.length > 2 && words.includes(fold(name))
  // If several people are named, the first in the list wins, not the first in the question.
  return people.find(({ displayName, fullName, domain }) => [displayName, fullName, domain].some(isNamed))
}

export function answerAboutColleague(someone: ServerPerson, { lang }: Context): Step[] {
  const label = say('lookUp', lang)
  const card = colleague({
    name: someone.displayName,
    avatar: someone.avatar,
    title: someone.title,
    office: someone.office,
    department: someone.department,
    phone: someone.phone === 'N/A' ? '' : someone.phone,
    email: someone.workingEmail,
    lineManager: someone.lineManagerName ?? '',
    note: say('busy', lang),
  })
  return [
    { do: 'label', text: label },
    { do: 'tool', tool: 'ask_colleagues', args: { domain: someone.domain }, summary: someone.displayName },
    { do: 'say', text: say('found', lang, { name: someone.displayName }) + card },
  ]
}
