/*
 * Reads the topic tables into records of translated texts when the module is loaded, and finds the
 * topic that a question is about. The patterns cover several languages at once, so the language of
 * the question need not be known. Texts are looked up by language with a fallback.
 */
import { LANGS, type Lang, type Texts, texts } from '../../../seed/languages'
import { TOPICS, type TopicName } from '../texts/topics'

interface Topic {
  questions: Texts[]
  label: Texts
  thought: Texts
  opening: Texts
  facts: Texts[]
  advice: Texts
}

/**
 * The first character of a line tells its role, and the text starts after the mark and one more
 * character. Questions and facts can have many lines. Of the other roles only the first line
 * counts, and a missing one becomes an empty record.
 */
const topicOf = (table: string): Topic => {
  const part = (mark: string) =>
    table
      .trim()
      .split('\n')
      .filter((line) => line.startsWith(mark))
      .map((line) => texts(line.slice(2)))
  const [label = {}] = part('~')
  const [thought = {}] = part(':')
  const [opening = {}] = part('+')
  const [advice = {}] = part('>')
  return { questions: part('?'), label, thought, opening, facts: part('-'), advice }
}

export const topics = Object.fromEntries(
  Object.entries(TOPICS).map(([name, table]) => [name, topicOf(table)]),
) as Record<TopicName, Topic>

export const TOPIC_NAMES = Object.keys(TOPICS) as TopicName[]

/**
 * The order matters, as the first match wins. "Hi, where is the printer?" is about "it" because
 * greetings come last, and "charge my car at the office" is about parking, not offices. In the
 * "leave" pattern, \p{L} replaces \b around a Vietnamese word, since \b knows only ASCII letters,
 * and it needs the u flag.
 */
const WORDS: [TopicName, RegExp][] = [
  [
    'parking',
    /\bpark(ing)?\b|car park|charge my car|đỗ xe|gửi xe|bãi xe|sạc xe|停车|停車|充电|充電|จอดรถ|ชาร์จรถ|ลานจอด|parkir|daya mobil/i,
  ],
  [
    'leave',
    /\bleave\b|\bsick\b|\bdays? off\b|vacation|holiday|ngày phép|nghỉ|(?<!\p{L})ốm(?!\p{L})|年假|休假|假期|特休|请假|請假|病假|生病|ลา(กี่|หยุด|พัก)|(?<!ผู้)ป่วย|ขอลา(?!ย|ออก)|วันลา|cuti|(?<!rumah )\bsakit\b/iu,
  ],
  [
    'expenses',
    /expens|receipt|claim|allowance|reimburs|chi phí|hóa đơn|công tác phí|hoàn|报销|發票|发票|补贴|報帳|津貼|收據|เบิก|ค่าใช้จ่าย|เบี้ยเลี้ยง|เงินคืน|biaya|kuitansi|uang harian/i,
  ],
  [
    'it',
    /password|vpn|wi-?fi|printer|network|mật khẩu|máy in|密码|密碼|打印|印表|รหัสผ่าน|เครื่องพิมพ์|kata sandi/i,
  ],
  [
    'assets',
    /asset|laptop|monitor|device|thiết bị|màn hình|设备|設備|电脑|筆電|显示器|螢幕|อุปกรณ์|โน้ตบุ๊ก|จอของ|perangkat/i,
  ],
  [
    'offices',
    /office|meeting room|taipei|văn phòng|phòng họp|办公室|辦公室|会议室|會議室|ออฟฟิศ|ห้องประชุม|kantor|ruang rapat/i,
  ],
  [
    'welcome',
    /^(hi|hello|hey)\b|what can you do|new here|^(chào|xin chào)|giúp gì|mới vào|^你好|能帮我做什么|能幫我做什麼|新人|สวัสดี|ช่วยอะไร|เพิ่งเริ่มงาน|^halo|anda bantu|baru di sini/i,
  ],
]

/**
 * The patterns have no g flag, so test() remembers no position between questions.
 */
export const topicOfQuestion = (question: string): TopicName =>
  WORDS.find(([, words]) => words.test(question))?.[0] ?? 'other'

/** The text in that language, or in the first language that has one. */
export const inLang = (from: Texts, lang: Lang): string =>
  from[lang] ?? from[LANGS.find((each) => from[each]) ?? 'en'] ?? ''
