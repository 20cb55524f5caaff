import { LANGS, type Texts, texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { DEPARTMENTS } from '../../seed/people-table'
import { fields } from './fields'

export const BUSINESS_UNITS = { HQ: 'Head Office', TECH: 'Technology', OPS: 'Operations', GROWTH: 'Growth' }

type Department = {
  name: string
  code: string
  division: keyof typeof BUSINESS_UNITS
  /** Includes everyone in the company, and has no head. */
  isNetwork?: true
  /** The API refuses to show this department. */
  isClosed?: true
}

export const ALL_DEPARTMENTS: Department[] = [
  ...Object.values(DEPARTMENTS),
  { name: 'Volunteer Network', code: 'VOL', division: 'GROWTH', isNetwork: true },
  { name: 'Internal Audit', code: 'AUD', division: 'HQ', isClosed: true },
]

export const peopleOf = (people: ServerPerson[], { code, isNetwork }: Department) =>
  isNetwork ? people : people.filter(({ departmentCode }) => departmentCode === code)

/** en | vi | zhCn | th | zhTw | id, by the department's code. */
const ABOUT: Record<string, Texts> = Object.fromEntries(
  `
EXO:Decides where the company goes, and listens first.|Quyết định hướng đi của công ty, và lắng nghe trước tiên.|先倾听，再决定公司的方向。|กำหนดทิศทางของบริษัท และรับฟังก่อนเสมอ|決定公司的方向，並且先傾聽。|Menentukan arah perusahaan, dan mendengar lebih dulu.
PDD:We find out what people need, draw it, try it with them and throw most of it away. What is left becomes the product. Every second Thursday we show what we are working on, in the kitchen on the third floor and on the screen for everybody else; bring questions, doubts and something to eat. If you want to try an early version, write to the research panel.|Chúng tôi tìm hiểu điều mọi người cần, phác thảo, thử cùng họ rồi bỏ đi phần lớn. Phần còn lại trở thành sản phẩm. Cứ hai tuần một lần vào thứ Năm, chúng tôi cho xem những gì đang làm, tại gian bếp tầng ba và trên màn hình cho những ai ở xa; hãy mang theo câu hỏi, nghi ngờ và chút đồ ăn. Nếu muốn thử bản sớm, hãy viết cho nhóm nghiên cứu.|我们了解大家的需要，画出来，和大家一起试用，然后丢掉大部分。留下来的就成了产品。每隔一周的周四，我们在三楼厨房展示正在做的东西，其他人可以在线观看。|เราหาว่าผู้คนต้องการอะไร วาดออกมา ลองใช้ด้วยกัน แล้วทิ้งไปเกือบหมด สิ่งที่เหลือคือผลิตภัณฑ์|我們了解大家的需要，畫出來，和大家一起試用，然後丟掉大部分。留下來的就成了產品。|Kami mencari tahu kebutuhan orang, menggambarnya, mencobanya bersama, lalu membuang sebagian besar. Sisanya menjadi produk.
ENG:Builds it, keeps it running and answers at night.|Xây dựng, vận hành và trực cả ban đêm.|负责开发、运行和夜间值守。|สร้าง ดูแลให้ระบบทำงาน และรับสายตอนกลางคืน|負責開發、維運和夜間值班。|Membangun, menjaga tetap berjalan, dan menjawab di malam hari.
OPS:Trucks, halls and shifts in six countries.|Xe tải, kho bãi và ca làm ở sáu nước.|六个国家的卡车、仓库和班次。|รถ คลังสินค้า และกะงานในหกประเทศ|六個國家的卡車、倉庫和班次。|Truk, gudang, dan sif di enam negara.
PPL:From the first interview to the farewell cake.|Từ buổi phỏng vấn đầu tiên đến chiếc bánh chia tay.|从第一次面试到告别蛋糕。||從第一次面試到歡送蛋糕。|Dari wawancara pertama sampai kue perpisahan.
FIN:Counts what comes in and what goes out.||统计收入和支出。|นับสิ่งที่เข้าและสิ่งที่ออก|統計收入和支出。|Menghitung yang masuk dan yang keluar.
BRC:Says what we do, so that people want to hear it.|Kể việc chúng ta làm sao cho người ta muốn nghe.|把我们做的事讲得让人想听。|เล่าสิ่งที่เราทำให้คนอยากฟัง|把我們做的事講得讓人想聽。|Menceritakan kerja kita agar orang mau mendengar.
SCS:Finds customers and keeps them happy.|Tìm khách hàng và giữ họ hài lòng.|找到客户，并让他们满意。|หาลูกค้าและทำให้เขาพอใจ|找到客戶，並讓他們滿意。|Mencari pelanggan dan menjaga mereka tetap senang.
ITS:Accounts, devices and networks for everybody.|Tài khoản, thiết bị và mạng cho mọi người.|为所有人提供账号、设备和网络。|บัญชี อุปกรณ์ และเครือข่ายสำหรับทุกคน|為所有人提供帳號、設備和網路。|Akun, perangkat, dan jaringan untuk semua.
VOL:Everybody who gives a day a year to something that is not work.|Tất cả những ai dành một ngày mỗi năm cho việc không phải công việc.|每年拿出一天做公益的所有同事。|ทุกคนที่ให้เวลาปีละหนึ่งวันกับสิ่งที่ไม่ใช่งาน|每年拿出一天做公益的所有同仁。|Semua yang memberi satu hari setahun untuk hal di luar pekerjaan.
`
    .trim()
    .split('\n')
    .map((row) => [row.slice(0, 3), texts(row.slice(4))]),
)
const HEAD = texts(
  'Decides on budgets and new positions.|Quyết định ngân sách và vị trí mới.|决定预算和新职位。|อนุมัติงบและตำแหน่งใหม่|決定預算和新職位。|Memutuskan anggaran dan posisi baru.',
)
const ADMINS = texts(
  'Rooms, travel and everything with a form.|Phòng họp, công tác và mọi thứ cần biểu mẫu.|会议室、差旅和一切需要填表的事。|ห้องประชุม การเดินทาง และทุกเรื่องที่มีแบบฟอร์ม|會議室、差旅和一切需要表格的事。|Ruang, perjalanan, dan semua yang pakai formulir.',
)

const described = (name: string, words: Texts = {}) =>
  fields(name, Object.fromEntries(LANGS.map((lang) => [lang, words[lang] ?? ''])))

const personJson = (person: ServerPerson) => ({
  domain: person.domain,
  displayName: person.displayName,
  avatar: person.avatar,
  title: person.title,
  department: person.department,
  workingEmail: person.workingEmail,
  hasQuibo: Boolean(person.quibo) && person.quibo !== 'N/A',
})

/** A department with the reporting line of `asked`, or else of the department's head. */
export function profileJson(people: ServerPerson[], department: Department, asked?: ServerPerson) {
  const team = peopleOf(people, department)
  const head = department.isNetwork ? undefined : team[0]
  const person = asked ?? team[0]
  const manager = people.find(({ domain }) => domain === person.lineManagerDomain)
  const named = (...domains: string[]) =>
    people.filter(({ domain }) => domains.includes(domain)).map(personJson)
  return {
    department: {
      departmentCode: department.code,
      departmentName: department.name,
      departmentNameEN: department.name,
      buCode: department.division,
      buName: 'zuRidor',
      parentDepartmentName: BUSINESS_UNITS[department.division],
      departmentHeadProfile: head ? personJson(head) : null,
      adminsProfile: department.code === 'EXO' ? [] : named('trang.mai', 'grace.tan'),
      hrbpsProfile: department.code === 'PPL' ? [] : named('ratna.sari'),
      ...described('departmentDescription', ABOUT[department.code]),
      ...described('departmentHeadDescription', HEAD),
      ...described('adminDescription', ADMINS),
      ...described('hrbpDescription'),
    },
    lineManager: manager ? personJson(manager) : null,
    myProfile: personJson(person),
    managedProfiles: people
      .filter(({ lineManagerDomain }) => lineManagerDomain === person.domain)
      .map(personJson),
  }
}
