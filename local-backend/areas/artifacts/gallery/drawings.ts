import { type Design, type Words, wordsIn } from './design'

// The drawings use the CSS classes that the app defines for them: coloured boxes, text styles and arrows.

const WIDTH = 340

interface Box {
  x: number
  y: number
  width: number
  height: number
  hue: string
  title: string
  note?: string
  radius?: number
}

const box = ({ x, y, width, height, hue, title, note, radius = 10 }: Box) => {
  const middle = x + width / 2
  const centre = y + height / 2
  return `<g class="node c-${hue}"><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>
    <text class="th" x="${middle}" y="${centre + (note ? -3 : 5)}" text-anchor="middle">${title}</text>${
      note ? `<text class="ts" x="${middle}" y="${centre + 15}" text-anchor="middle">${note}</text>` : ''
    }</g>`
}
const arrow = (path: string) => `<path class="arr" d="${path}" marker-end="url(#tip)"/>`
const text = (x: number, y: number, words: string, look = 'ts', anchor = 'middle') =>
  `<text class="${look}" x="${x}" y="${y}" text-anchor="${anchor}">${words}</text>`

const TIP =
  '<defs><marker id="tip" viewBox="0 0 8 8" refX="7" refY="4" markerWidth="7" markerHeight="7" orient="auto"><path class="arr" d="M1 1l6 3-6 3"/></marker></defs>'

const drawing = (name: string, height: number, table: string, draw: (words: Words) => string[]): Design => ({
  name,
  kind: 'diagram',
  make(lang) {
    const words = wordsIn(table, lang)
    const title = words.title ?? ''
    const content = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${height}" role="img"><title>${title}</title>${TIP}
  ${draw(words).join('\n  ')}
</svg>`
    return { title, artifactType: 'image/svg+xml', variant: null, content }
  },
})

/** Boxes in a column, connected by arrows. */
const column = (steps: [hue: string, title?: string, note?: string][], x = 50, width = 240, height = 52) =>
  steps.flatMap(([hue, title = '', note], index) => {
    const y = 8 + index * (height + 30)
    const down = index ? [arrow(`M${x + width / 2} ${y - 28}v24`)] : []
    return [...down, box({ x, y, width, height, hue, title, note })]
  })

/** Points on a circle, starting at the top. */
const around = (count: number, x: number, y: number, radius: number) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI - Math.PI / 2
    return [Math.round(x + radius * Math.cos(angle)), Math.round(y + radius * Math.sin(angle))] as const
  })

const leave = drawing(
  'leave',
  332,
  `
title   Leave request|Đơn xin nghỉ phép|请假申请|คำขอลา|請假申請|Pengajuan cuti
ask     Employee sends the form|Nhân viên gửi đơn|员工提交申请|พนักงานส่งคำขอ|員工送出申請|Karyawan mengirim formulir
askNote in the app, any time|trên ứng dụng, bất cứ lúc nào|随时在应用中提交|ผ่านแอปได้ทุกเวลา|隨時在 App 中送出|di aplikasi, kapan saja
check   Balance is checked|Kiểm tra số ngày còn lại|核对剩余天数|ตรวจวันลาคงเหลือ|核對剩餘天數|Sisa cuti diperiksa
manager Manager decides|Quản lý xem xét|主管审批|หัวหน้าพิจารณา|主管審核|Atasan memutuskan
done    Leave is booked|Đã ghi nhận ngày nghỉ|休假已登记|บันทึกวันลาแล้ว|休假已登記|Cuti tercatat
back    Rejected with a note|Từ chối kèm ghi chú|拒绝并附说明|ปฏิเสธพร้อมหมายเหตุ|拒絕並附說明|Ditolak dengan catatan
yes     yes|đồng ý|同意|อนุมัติ|同意|ya
no      no|từ chối|拒绝|ไม่อนุมัติ|拒絕|tidak`,
  (w) => [
    ...column([
      ['blue', w.ask, w.askNote],
      ['amber', w.check],
      ['purple', w.manager],
    ]),
    arrow('M120 226C110 246 88 246 88 268'),
    arrow('M220 226C230 246 252 246 252 268'),
    text(70, 252, w.yes ?? ''),
    text(272, 252, w.no ?? ''),
    box({ x: 4, y: 272, width: 160, height: 52, hue: 'green', title: w.done ?? '' }),
    box({ x: 176, y: 272, width: 160, height: 52, hue: 'coral', title: w.back ?? '' }),
  ],
)

const release = drawing(
  'release',
  300,
  `
title  From idea to release|Từ ý tưởng đến phát hành|从想法到发布|จากไอเดียสู่การเปิดใช้|從想法到發布|Dari ide ke rilis
idea   Idea|Ý tưởng|想法|ไอเดีย|想法|Ide
design Design|Thiết kế|设计|ออกแบบ|設計|Desain
build  Build|Phát triển|开发|พัฒนา|開發|Bangun
test   Test|Kiểm thử|测试|ทดสอบ|測試|Uji
launch Release|Phát hành|发布|เปิดใช้|發布|Rilis`,
  (w) => {
    const names = [w.idea, w.design, w.build, w.test, w.launch]
    const hues = ['amber', 'coral', 'purple', 'blue', 'green']
    return names.flatMap((title = '', index) => {
      const [x, y] = [8 + index * 54, 8 + index * 60]
      const on = index < 4 ? [arrow(`M${x + 108} ${y + 21}h20a8 8 0 0 1 8 8v26`)] : []
      return [box({ x, y, width: 108, height: 42, hue: hues[index] ?? 'blue', title, radius: 21 }), ...on]
    })
  },
)

const incident = drawing(
  'incident',
  262,
  `
title   When something is down|Khi hệ thống gặp sự cố|系统故障时怎么办|เมื่อระบบล่ม|系統故障時怎麼辦|Saat sistem bermasalah
start   Something does not work|Có gì đó không hoạt động|有功能无法使用|มีบางอย่างใช้ไม่ได้|有功能無法使用|Ada yang tidak berfungsi
ask     Are customers affected?|Khách hàng có bị ảnh hưởng?|客户受影响吗？|กระทบลูกค้าหรือไม่|客戶受影響嗎？|Pelanggan terdampak?
yes     yes|có|是|ใช่|是|ya
no      no|không|否|ไม่|否|tidak
call    Call the duty team|Gọi đội trực|致电值班团队|โทรหาทีมเวร|致電值班團隊|Hubungi tim jaga
callNote within 5 minutes|trong vòng 5 phút|5 分钟内|ภายใน 5 นาที|5 分鐘內|dalam 5 menit
ticket  Write a ticket|Tạo yêu cầu|提交工单|เปิดเรื่อง|提交申請|Buat tiket
ticketNote answered the same day|trả lời trong ngày|当天回复|ตอบภายในวันเดียวกัน|當天回覆|dijawab hari itu juga`,
  (w) => [
    ...column([
      ['red', w.start],
      ['amber', w.ask],
    ]),
    arrow('M110 144C100 164 84 164 84 190'),
    arrow('M230 144C240 164 256 164 256 190'),
    text(70, 172, w.yes ?? ''),
    text(270, 172, w.no ?? ''),
    box({ x: 4, y: 194, width: 160, height: 58, hue: 'coral', title: w.call ?? '', note: w.callNote }),
    box({ x: 176, y: 194, width: 160, height: 58, hue: 'teal', title: w.ticket ?? '', note: w.ticketNote }),
  ],
)

const systems = drawing(
  'systems',
  296,
  `
title  How our systems fit together|Các hệ thống kết nối ra sao|我们的系统如何协作|ระบบของเราเชื่อมกันอย่างไร|我們的系統如何協作|Bagaimana sistem kita terhubung
people What people use|Người dùng thấy|用户使用的|สิ่งที่ผู้ใช้เห็น|使用者介面|Yang dipakai orang
app    App|Ứng dụng|应用|แอป|App|Aplikasi
portal Portal|Cổng thông tin|门户|พอร์ทัล|入口網站|Portal
work   Services|Dịch vụ|服务|บริการ|服務|Layanan
sign   Sign-in|Đăng nhập|登录|เข้าสู่ระบบ|登入|Masuk
search Search|Tìm kiếm|搜索|ค้นหา|搜尋|Pencarian
mail   Messages|Tin nhắn|消息|ข้อความ|訊息|Pesan
data   Data|Dữ liệu|数据|ข้อมูล|資料|Data
files  Files|Tệp|文件|ไฟล์|檔案|File
facts  Records|Hồ sơ|记录|ระเบียน|紀錄|Catatan`,
  (w) => {
    const layers: [string, string, string[]][] = [
      [w.people ?? '', 'blue', [w.app ?? '', w.portal ?? '']],
      [w.work ?? '', 'purple', [w.sign ?? '', w.search ?? '', w.mail ?? '']],
      [w.data ?? '', 'teal', [w.files ?? '', w.facts ?? '']],
    ]
    return layers.flatMap(([name, hue, parts], row) => {
      const y = 4 + row * 100
      const width = (316 - (parts.length - 1) * 8) / parts.length
      return [
        `<rect class="box" x="4" y="${y}" width="332" height="84" rx="12"/>`,
        text(16, y + 20, name, 'ts', 'start'),
        ...parts.map((title, index) =>
          box({ x: 12 + index * (width + 8), y: y + 30, width, height: 42, hue, title, radius: 8 }),
        ),
        ...(row ? [arrow(`M170 ${y - 14}v12`)] : []),
      ]
    })
  },
)

const firstWeek = drawing(
  'first-week',
  330,
  `
title Your first week|Tuần đầu tiên của bạn|你的第一周|สัปดาห์แรกของคุณ|你的第一週|Minggu pertama Anda
d1    Monday|Thứ Hai|周一|วันจันทร์|週一|Senin
t1    Laptop, badge and a tour|Nhận máy, thẻ và tham quan|领取电脑和工牌，参观办公室|รับเครื่อง บัตร และเดินชมออฟฟิศ|領取筆電和識別證，參觀辦公室|Laptop, kartu, dan tur kantor
d2    Tuesday|Thứ Ba|周二|วันอังคาร|週二|Selasa
t2    Lunch with your team|Ăn trưa cùng đội|与团队共进午餐|กินข้าวเที่ยงกับทีม|與團隊共進午餐|Makan siang bersama tim
d3    Wednesday|Thứ Tư|周三|วันพุธ|週三|Rabu
t3    Meet your buddy|Gặp người đồng hành|认识你的伙伴|พบบัดดี้ของคุณ|認識你的夥伴|Bertemu pendamping Anda
d4    Thursday|Thứ Năm|周四|วันพฤหัสบดี|週四|Kamis
t4    Your first small task|Việc nhỏ đầu tiên|第一个小任务|งานชิ้นเล็กชิ้นแรก|第一個小任務|Tugas kecil pertama
d5    Friday|Thứ Sáu|周五|วันศุกร์|週五|Jumat
t5    Look back with your manager|Nhìn lại cùng quản lý|与主管回顾这一周|ทบทวนกับหัวหน้า|與主管回顧這一週|Tinjau bersama atasan`,
  (w) => [
    '<path class="arr" d="M27 24v278"/>',
    ...['blue', 'teal', 'purple', 'amber', 'green'].flatMap((hue, index) => {
      const y = 26 + index * 68
      return [
        `<g class="c-${hue}"><circle cx="27" cy="${y}" r="17"/><text class="th" x="27" y="${y + 5}" text-anchor="middle">${index + 1}</text></g>`,
        text(58, y - 3, w[`d${index + 1}`] ?? '', 'ts', 'start'),
        text(58, y + 15, w[`t${index + 1}`] ?? '', 'th', 'start'),
      ]
    }),
  ],
)

const floor = drawing(
  'floor',
  260,
  `
title   Floor 11|Tầng 11|11 楼|ชั้น 11|11 樓|Lantai 11
desks   Desks|Bàn làm việc|工位|โต๊ะทำงาน|座位區|Meja kerja
quiet   Quiet room|Phòng yên tĩnh|安静室|ห้องเงียบ|安靜室|Ruang hening
kitchen Kitchen|Bếp|茶水间|ครัว|茶水間|Dapur
lotus   Lotus|Sen|荷花厅|ดอกบัว|荷花廳|Teratai
lotusNote 12 seats|12 chỗ|12 座|12 ที่นั่ง|12 座|12 kursi
lifts   Lifts|Thang máy|电梯|ลิฟต์|電梯|Lift`,
  (w) => [
    '<rect class="box" x="2" y="2" width="336" height="256" rx="14"/>',
    box({ x: 12, y: 12, width: 196, height: 148, hue: 'blue', title: w.desks ?? '' }),
    ...[30, 74, 118, 162].flatMap((x) =>
      [28, 122].map((y) => `<rect class="c-purple" x="${x}" y="${y}" width="28" height="20" rx="4"/>`),
    ),
    box({ x: 216, y: 12, width: 112, height: 70, hue: 'teal', title: w.quiet ?? '' }),
    box({ x: 216, y: 90, width: 112, height: 70, hue: 'amber', title: w.kitchen ?? '' }),
    box({ x: 12, y: 168, width: 196, height: 80, hue: 'pink', title: w.lotus ?? '', note: w.lotusNote }),
    box({ x: 216, y: 168, width: 112, height: 80, hue: 'green', title: w.lifts ?? '' }),
  ],
)

const helper = drawing(
  'helper',
  330,
  `
title  What the assistant can do|Trợ lý làm được gì|助手能做什么|ผู้ช่วยทำอะไรได้บ้าง|助理能做什麼|Yang bisa dilakukan asisten
me     Assistant|Trợ lý|助手|ผู้ช่วย|助理|Asisten
answer Answer|Trả lời|回答|ตอบ|回答|Menjawab
draw   Draw|Vẽ|绘图|วาด|繪圖|Menggambar
plan   Plan|Lên lịch|安排|วางแผน|安排|Merancang
write  Write|Viết|写作|เขียน|寫作|Menulis
search Find|Tìm|查找|ค้นหา|查詢|Mencari
build  Build|Tạo|制作|สร้าง|製作|Membuat`,
  (w) => {
    const parts = [w.answer, w.draw, w.plan, w.write, w.search, w.build]
    const hues = ['blue', 'purple', 'teal', 'green', 'amber', 'coral']
    const places = around(parts.length, 170, 165, 118)
    return [
      ...places.map(([x, y]) => `<path class="arr" d="M170 165L${x} ${y}"/>`),
      ...places.map(([x, y], index) =>
        box({
          x: x - 48,
          y: y - 22,
          width: 96,
          height: 44,
          hue: hues[index] ?? 'blue',
          title: parts[index] ?? '',
          radius: 22,
        }),
      ),
      `<g class="c-red"><circle cx="170" cy="165" r="46"/><text class="th" x="170" y="170" text-anchor="middle">${w.me}</text></g>`,
    ]
  },
)

const loop = drawing(
  'loop',
  300,
  `
title   How we learn from feedback|Chúng ta học từ góp ý ra sao|我们如何从反馈中学习|เราเรียนรู้จากความเห็นอย่างไร|我們如何從回饋中學習|Cara kita belajar dari masukan
listen  Listen|Lắng nghe|倾听|รับฟัง|傾聽|Dengarkan
try     Try|Thử nghiệm|尝试|ทดลอง|嘗試|Coba
measure Measure|Đo lường|衡量|วัดผล|衡量|Ukur
share   Share|Chia sẻ|分享|แบ่งปัน|分享|Bagikan`,
  (w) => [
    arrow('M216 44a110 110 0 0 1 58 66'),
    arrow('M274 190a110 110 0 0 1-58 66'),
    arrow('M124 256a110 110 0 0 1-58-66'),
    arrow('M66 110a110 110 0 0 1 58-66'),
    box({ x: 118, y: 8, width: 104, height: 48, hue: 'blue', title: w.listen ?? '', radius: 24 }),
    box({ x: 230, y: 126, width: 104, height: 48, hue: 'amber', title: w.try ?? '', radius: 24 }),
    box({ x: 118, y: 244, width: 104, height: 48, hue: 'purple', title: w.measure ?? '', radius: 24 }),
    box({ x: 6, y: 126, width: 104, height: 48, hue: 'green', title: w.share ?? '', radius: 24 }),
  ],
)

const goodIdea = drawing(
  'good-idea',
  290,
  `
title    What makes a good idea|Thế nào là một ý tưởng hay|什么是好点子|ไอเดียที่ดีเป็นอย่างไร|什麼是好點子|Ciri ide yang bagus
useful   Useful|Hữu ích|有用|มีประโยชน์|有用|Berguna
possible Possible|Khả thi|可行|ทำได้จริง|可行|Realistis
loved    Loved|Được yêu thích|受欢迎|ถูกใจ|受歡迎|Disukai
here     Here!|Chính đây!|就是它！|ตรงนี้!|就是它！|Di sini!`,
  (w) => [
    '<circle class="c-blue" cx="126" cy="102" r="92" fill-opacity=".7"/>',
    '<circle class="c-amber" cx="214" cy="102" r="92" fill-opacity=".7"/>',
    '<circle class="c-pink" cx="170" cy="182" r="92" fill-opacity=".7"/>',
    text(88, 82, w.useful ?? '', 'th'),
    text(252, 82, w.possible ?? '', 'th'),
    text(170, 238, w.loved ?? '', 'th'),
    text(170, 134, w.here ?? '', 'th'),
  ],
)

export const drawings: Design[] = [
  leave,
  release,
  incident,
  systems,
  firstWeek,
  floor,
  helper,
  loop,
  goodIdea,
]
