import type { Backend } from '../../../backend'
import { LANGS, texts } from '../../../seed/languages'
import { seedPeople } from '../../../seed/people'
import { createRandom } from '../../../seed/random'
import { seedSkills } from '../../../seed/skills'
import { createState } from '../../../state'
import { cycleOf } from '../../expense/cycles'
import { transactionsOf } from '../../expense/transactions'
import { expensesOf } from '../state'
import { languageOf } from '../texts/language'
import { PROMPTS } from '../texts/prompts'
import { answerTo } from './answerTo'
import type { Context } from './context'
import { inLang, TOPIC_NAMES, topicOfQuestion, topics } from './topics'

const people = seedPeople((path) => path, seedSkills(), Date.now())
const answered = (question: string, expenses: Context['expenses'] = []) =>
  answerTo(question, {
    lang: languageOf(question),
    person: people[4]!,
    people,
    leaveLeft: 10,
    expenses,
    media: String,
    random: createRandom(1),
  })
const kindOf = (question: string) => {
  const steps = answered(question)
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

test('a chart of expenses shows those of the person who asks, in every language', () => {
  const backend = { state: createState('default', String), mediaOrigin: 'http://localhost' } as Backend
  const person = backend.state.byDomain.get('linh.nguyen')!
  const transactions = transactionsOf(backend)
  for (const each of transactions) each.used = each.owner === person ? 0 : 5_000_000
  const newest = transactions.find(({ owner, status }) => owner === person && status !== 'cancel')!
  Object.assign(newest, { used: 7_300_000, cycle: cycleOf(Date.now()) })

  const questions = texts(
    'Make a chart of my expenses|Vẽ biểu đồ chi phí của tôi|画一张我的费用图表|วาดกราฟค่าใช้จ่ายของฉัน|畫一張我的費用圖表|Buat grafik pengeluaran saya',
  )
  const titles = Object.values(questions).map((question) => {
    const made = answered(question, expensesOf(backend, person)).find((step) => step.do === 'artifact')
    expect(made?.artifact.content.replace(/\s/g, '')).toContain('"data":[0,0,0,0,0,7.3]')
    return made?.title
  })
  expect(titles).toEqual(
    Object.values(texts('My expenses|Chi phí của tôi|我的费用|ค่าใช้จ่ายของฉัน|我的費用|Pengeluaran saya')),
  )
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
