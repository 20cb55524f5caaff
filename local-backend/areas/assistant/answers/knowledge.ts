/*
 * Answers a general question from the topic table. The question selects a topic, whose texts are
 * put into the user's language and joined into opening, facts and advice. Blocks with links, files
 * or contacts follow if the topic has extras, and the topic's other questions close the answer as
 * suggestions.
 */
import { documentLink } from '../../wiki/seedDocuments'
import type { Step } from '../records'
import { say } from '../texts/phrases'
import type { TopicName } from '../texts/topics'
import { attachments, closing, media, references, suggestions, supportContact } from './blocks'
import type { Context } from './context'
import { inLang, topicOfQuestion, topics } from './topics'

/** Links, files and contacts that follow a topic's text. */
const extras: Partial<Record<TopicName, (context: Context) => string>> = {
  leave: ({ lang }) =>
    references(
      ['annual-leave', 'public-holidays'].map((id) => documentLink(id, lang)),
      say('readOn', lang),
    ),
  // The context's media function is renamed to "at" because the imported media, which builds a
  // block, has the same name.
  expenses: ({ lang, media: at }) =>
    attachments(
      [{ name: 'travel-guide.pdf', url: at('documents/travel-guide.pdf'), size: '1 KB' }],
      say('files', lang),
    ),
  offices: ({ lang, media: at }) =>
    media(
      ['city-dusk', 'skyline-wide', 'desk-morning', 'plants'].map((name) => at(`posts/${name}-small.webp`)),
      say('pictures', lang),
    ),
  // At most two people of the department are shown, in the order of the list.
  it: ({ lang, people }) =>
    supportContact(
      people
        .filter(({ departmentKey }) => departmentKey === 'it')
        .slice(0, 2)
        .map(({ displayName, phone, workingEmail }) => ({ name: displayName, phone, email: workingEmail })),
      say('rather', lang),
    ),
  parking: ({ lang }) => references([documentLink('parking', lang)], say('readOn', lang)),
  welcome: ({ lang }) => closing(say('bye', lang)),
}

/** Answers a general question with reasoning, a tool call, facts and suggested next questions. */
export function answerFromKnowledge(asked: string, context: Context): Step[] {
  const name = topicOfQuestion(asked)
  const { lang, person, leaveLeft, random } = context
  const topic = topics[name]
  // The random number is drawn once per call, so every {n} within one text becomes the same
  // number. The locale is cut to its first two letters, which give the language: with "vi", 12.5
  // days are written "12,5".
  const fill = (text: string) =>
    text
      .replaceAll('{n}', String(random.int(4, 23)))
      .replaceAll('{leave}', leaveLeft.toLocaleString(lang.slice(0, 2)))
      .replaceAll('{name}', person.displayName)
  const facts = topic.facts.map((fact) => `- ${inLang(fact, lang)}`).join('\n')
  const label = inLang(topic.label, lang)
  const text = `${fill(inLang(topic.opening, lang))}\n\n${facts}\n\n${inLang(topic.advice, lang)}`
  // The question just asked is not suggested again. This needs the exact wording, apart from
  // spaces around it.
  const next = topic.questions
    .map((question) => inLang(question, lang))
    .filter((each) => each !== asked.trim())
  return [
    { do: 'label', text: label },
    { do: 'think', text: `**${label}**\n\n${inLang(topic.thought, lang)}`, summary: label },
    { do: 'tool', tool: 'search_handbook', args: { topic: name, language: lang }, summary: label },
    { do: 'say', text: text + (extras[name]?.(context) ?? '') + suggestions(next, say('next', lang)) },
  ]
}
