import { createRandom } from '../../../seed/random'
import type { Kind } from '../../artifacts/gallery'
import type { Step } from '../records'
import { approvals } from './approvals'
import { answerWithArtifact } from './artifacts'
import { answerAboutColleague, colleagueIn } from './colleagues'
import type { Context } from './context'
import { answerFromKnowledge } from './knowledge'
import { answerAtLength, answerWithCode } from './longAnswer'
import { answerWithTable } from './tables'

/** Questions that get something other than a knowledge answer. The first matching row applies. */
const REQUESTS: [RegExp, (context: Context, question: string) => Step[]][] = [
  [/handover|bàn giao|交接|ส่งมอบงาน|serah terima/i, approvals.both],
  [/unlock|locked out|mở khóa|解锁|解鎖|ปลดล็อก|buka kunci/i, approvals.account],
  [
    /\bplan .*\btrip\b|kế hoạch công tác|规划出差|規劃出差|แผนเดินทาง|rencana(kan)? perjalanan/i,
    approvals.trip,
  ],
  [
    /\bguest (account|access)|invite a guest|mời khách|邀请访客|邀請訪客|เชิญแขก|undang tamu/i,
    approvals.guest,
  ],
  [/access review|review .*access|rà soát quyền|审查权限|檢查權限|ทบทวนสิทธิ์|tinjau akses/i, approvals.review],
  [/checklist|write .*\bfile\b|danh sách việc|清单|清單|เช็กลิสต์|daftar periksa/i, approvals.file],
  [
    /\b(chart|graph)\b|biểu đồ|柱状图|图表|長條圖|圖表|กราฟ|แผนภูมิแท่ง|grafik|diagram batang/i,
    artifact('chart'),
  ],
  [
    /flowchart|diagram|lưu đồ|sơ đồ|流程图|流程圖|ผังงาน|ผังขั้นตอน|แผนผัง|diagram alur|\balur\b|bagan/i,
    artifact('diagram'),
  ],
  [/one-page|proposal|trang đề xuất|单页|一页|一頁|提案|หน้าเดียว|ข้อเสนอ|satu halaman/i, artifact('page')],
  [/calculator|công cụ tính|计算器|計算機|計算器|เครื่องคำนวณ|เครื่องคิด|kalkulator/i, artifact('app')],
  [
    /long answer|everything you know|thật dài|详细说明|詳細說明|แบบยาว|panjang lebar/i,
    (context) => answerAtLength(context),
  ],
  [
    /\btables?\b|compare|so sánh|比较|比較|เปรียบเทียบ|表格|ตาราง|bandingkan|tabel/i,
    // The same numbers in every answer.
    (context, question) => answerWithTable(question, { ...context, random: createRandom(212) }),
  ],
  [/\bcode\b|script|đoạn mã|代码|程式碼|โค้ด|kode program/i, answerWithCode],
]

function artifact(kind: Kind) {
  return (context: Context, question: string) => answerWithArtifact(kind, question, context)
}

export function answerTo(question: string, context: Context): Step[] {
  const request = REQUESTS.find(([words]) => words.test(question))
  if (request) return request[1](context, question)
  const someone = colleagueIn(question, context.people)
  return someone ? answerAboutColleague(someone, context) : answerFromKnowledge(question, context)
}
