import { LANGS } from '../../../seed/languages'
import { seedPeople } from '../../../seed/people'
import { createRandom } from '../../../seed/random'
import { seedSkills } from '../../../seed/skills'
import { languageOf } from '../texts/language'
import { PROMPTS } from '../texts/prompts'
import { answerTo } from './answerTo'
import { inLang, TOPIC_NAMES, topicOfQuestion, topics } from './topics'

const people = seedPeople((path) => path, seedSkills(), Date.now())
const kindOf = (question: string) => {
  const context = {
    lang: languageOf(question),
    person: people[4]!,
    people,
    leaveLeft: 10,
    media: String,
    random: createRandom(1),
  }
  const steps = answerTo(question, context)
  const asked = steps.flatMap((step) =>
    step.do === 'ask' ? step.request.actionRequests.map(({ name }) => name) : [],
  )
  return [...steps.map((step) => step.do), ...asked].join(' ')
}

test('a question gets the same kind of answer in every language, in that language', () => {
  const asked = [...TOPIC_NAMES.flatMap((name) => topics[name].questions), ...PROMPTS.flat()]
  const wrong = asked.flatMap((texts) =>
    LANGS.flatMap((lang) => {
      const question = inLang(texts, lang)
      const isRight = languageOf(question) === lang && kindOf(question) === kindOf(inLang(texts, 'en'))
      return isRight ? [] : `${lang} (${languageOf(question)}): ${question}`
    }),
  )
  expect(wrong).toEqual([])
})

test('each example question is assigned to its own topic', () => {
  // Except for "other", which suggests questions that the assistant can answer.
  const isRight = (name: string, found: string) => (name === 'other' ? found !== name : found === name)
  const wrong = TOPIC_NAMES.flatMap((name) =>
    topics[name].questions.flatMap((texts) =>
      Object.values(texts).filter((question) => !isRight(name, topicOfQuestion(question))),
    ),
  )
  expect(wrong).toEqual([])
})

test('every prompt suggested in the artifact list creates an artifact', async () => {
  const wrong: string[] = []
  for (const file of ['en', 'vi', 'zh_cn', 'th', 'zh_tw', 'id']) {
    const table = Object.values(await import(`../../../../src/i18n/tables/${file}`))[0] as any
    for (const [kind, made] of [
      ['react', 'file'],
      ['html', 'artifact'],
      ['chart', 'artifact'],
      ['diagram', 'artifact'],
    ]) {
      const prompt = table.copilot[`create_artifact_prompt_${kind}`]
      if (!kindOf(prompt).includes(made as string)) wrong.push(`${file} ${kind}: ${prompt}`)
    }
  }
  expect(wrong).toEqual([])
})
