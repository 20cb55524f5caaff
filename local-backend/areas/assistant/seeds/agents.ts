import { LANGS, type Lang, type Texts, texts } from '../../../seed/languages'
import { inLang, TOPIC_NAMES, topics } from '../answers/topics'
import type { Agent } from '../records'
import { PROMPTS } from '../texts/prompts'

/** name | what it does | icon | "web" for web search | what its prompts are about */
const AGENTS = `
Orvex Agent|Answers questions about everyday work, and finds colleagues by name.|sparkle|web|leave,expenses,assets,offices,welcome,parking
Leave Planner|Knows your balance, the holidays of nine offices and when your team is away.|calendar||leave
Expense Guide|Turns receipts into payments and explains the rules on the way.|receipt||expenses
Travel Desk|Plans trips with trains, flights, hotels and a little free time.|airplane|web|offices,expenses
IT Helper|Passwords, networks and printers, in plain words.|wrench||it
Asset Keeper|Knows every laptop by name.|laptop||assets
Office Guide|Rooms, desks, parking, plants and lunch.|buildings||offices,parking
New Here?|The first hundred days, one small step at a time.|hand-waving||welcome
Meeting Notes|Turns an hour of talking into ten lines that matter.|note||other
Translator|English, Vietnamese, Chinese, Thai and Indonesian, with the right tone.|translate||other
Writing Coach|Shorter sentences, fewer surprises.|pencil||other
Data Reader|Reads tables so that you don't have to.|chart||other
Research Assistant|Searches the web and says where it found things.|globe|web|other
Safety Officer|What to do before, during and after.|shield||offices
Learning Buddy|Finds the course, the book or the colleague.|book||welcome
Design Critic|Friendly, specific, and always about the work.|palette||other
Code Reviewer|Reads pull requests with a cup of coffee.|code||other
Recruiting Partner|Job posts that people want to answer.|users||welcome
Payroll Explainer|Every line of your payslip, in words.|wallet||expenses
Customer Voice|What our customers said this week.|chat||other
Contract Reader|Finds the sentence that matters.|scroll||other
Event Planner|From a cake to a conference.|confetti||offices
Wellbeing Coach|Breaks, stretches and someone to talk to.|heart||leave
Green Desk|Small steps that save paper, power and miles.|leaf||parking
Fleet Coordinator|Cars, bikes and who has the keys.|car||parking
Legal Basics|First answers, and the name of a lawyer for the rest.|scales||other
Launch Buddy|Checklists for big days.|rocket|web|other
`

/** The app's own codes for languages. */
const APP_CODES: Record<Lang, string> = {
  en: 'en',
  vi: 'vi',
  zhCn: 'zh_cn',
  th: 'th',
  zhTw: 'zh_tw',
  id: 'id',
}
const inAppCodes = (from: Texts) =>
  LANGS.map((lang) => ({ language: APP_CODES[lang], text: inLang(from, lang) }))

export const seedAgents = (media: (path: string) => string): Agent[] =>
  AGENTS.trim()
    .split('\n')
    .map((row, index) => {
      const [name = '', description = '', icon = '', search = '', about = ''] = row.split('|')
      return {
        id: `agent-${101 + index}`,
        name,
        description,
        icon: media(`agents/${icon}.svg`),
        isDefaultChatbot: index === 0,
        hasWebSearch: search === 'web',
        topics: about.split(','),
      }
    })

const NAMES: Record<string, Texts> = {
  leave: texts('Time off|Nghỉ phép|休假|วันลา|休假|Cuti'),
  assets: texts('Devices|Thiết bị|设备|อุปกรณ์|設備|Perangkat'),
  expenses: texts('Expenses|Chi phí|报销|ค่าใช้จ่าย|報帳|Biaya'),
  parking: texts('Parking|Đỗ xe|停车|ที่จอดรถ|停車|Parkir'),
  offices: texts('Offices|Văn phòng|办公室|ออฟฟิศ|辦公室|Kantor'),
  it: texts('Help with IT|Hỗ trợ IT|IT 帮助|ช่วยเรื่องไอที|IT 協助|Bantuan IT'),
  welcome: texts('First days|Những ngày đầu|入职初期|วันแรก ๆ|新人報到|Hari-hari pertama'),
  other: texts('Everyday|Hằng ngày|日常|เรื่องทั่วไป|日常|Sehari-hari'),
  do: texts('Get it done|Làm giúp tôi|帮我办理|ช่วยทำให้|幫我辦理|Bereskan untuk saya'),
}

const ICONS: Record<string, string> = {
  leave: 'calendar',
  assets: 'laptop',
  expenses: 'receipt',
  parking: 'car',
  offices: 'buildings',
  it: 'wrench',
  welcome: 'hand-waving',
  other: 'sparkle',
}

/** A topic whose prompts are all inactive for the default agent. */
const RETIRED = 'parking'

/** Prompts by topic. One topic has no id, an inactive prompt and a deleted one. */
export function promptTopicsOf(agent: Agent, media: (path: string) => string) {
  const prompt = (id: string, names: Texts, contents: Texts, icon: string) => {
    const asked = inAppCodes(contents)
    return {
      id: `${agent.id}-${id}`,
      icon: media(`topics/${icon}.svg`),
      isActive: true,
      isDeleted: false,
      promptTranslations: inAppCodes(names).map(({ language, text }, index) => ({
        language,
        name: text,
        content: asked[index]?.text ?? text,
      })),
    }
  }
  const namesOf = (name: string) =>
    inAppCodes(NAMES[name] ?? {}).map(({ language, text }) => ({ language, name: text }))

  const known = TOPIC_NAMES.filter((name) => agent.topics.includes(name)).map((name) => ({
    id: `topic-${name}`,
    icon: media(`topics/${ICONS[name]}.svg`),
    topicTranslations: namesOf(name),
    promptGalleries: topics[name].questions.map((question, index) => ({
      ...prompt(`${name}-${index}`, question, question, ICONS[name] ?? 'chat'),
      isActive: !agent.isDefaultChatbot || name !== RETIRED,
    })),
  }))
  const toDo = {
    id: null,
    icon: media('topics/rocket.svg'),
    topicTranslations: namesOf('do'),
    promptGalleries: PROMPTS.map(([name, content], index) => ({
      ...prompt(`do-${index}`, name, content, 'rocket'),
      isActive: index !== 3,
      isDeleted: index === 4,
    })),
  }
  return [...known, toDo]
}
