import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type Design, wordsIn } from './design'

/** Texts of the apps. Each app is a file in `components`, whose empty `t` is replaced by its texts. */
const APPS: Record<string, string> = {
  'overtime-pay': `
title Overtime pay|Tính tiền làm thêm|加班费计算器|คำนวณค่าล่วงเวลา|加班費計算機|Upah lembur
hours Hours|Số giờ|工时|ชั่วโมง|時數|Jam
rate  Rate|Đơn giá|时薪|อัตราต่อชั่วโมง|時薪|Tarif
total Total|Tổng|合计|รวม|合計|Total`,
  savings: `
title    What savings become|Tiền tiết kiệm sẽ thành bao nhiêu|存款会变成多少|เงินออมจะโตเป็นเท่าไร|存款會變成多少|Tabungan menjadi berapa
sum      Savings|Tiết kiệm|存款|เงินออม|存款|Tabungan
monthly  Each month|Mỗi tháng|每月存入|ต่อเดือน|每月存入|Tiap bulan
interest Interest|Lãi suất|利率|ดอกเบี้ย|利率|Bunga
years    Years|Số năm|年数|จำนวนปี|年數|Tahun`,
  pairs: `
title Find the pairs|Tìm cặp giống nhau|翻牌配对|จับคู่ภาพ|翻牌配對|Cari gambar yang sama
turns Turns|Lượt|次数|ครั้ง|次數|Langkah
again Play again|Chơi lại|再玩一次|เล่นอีกครั้ง|再玩一次|Main lagi`,
  'office-clocks': `
title  What time is it there?|Bên đó mấy giờ rồi?|那边几点了？|ที่นั่นกี่โมงแล้ว|那邊幾點了？|Jam berapa di sana?
open   at work|đang làm việc|工作中|เวลาทำงาน|上班中|jam kerja
closed after hours|ngoài giờ|下班了|นอกเวลา|下班了|di luar jam`,
  'lunch-wheel': `
title What's for lunch?|Trưa nay ăn gì?|中午吃什么？|มื้อเที่ยงกินอะไรดี|中午吃什麼？|Makan siang apa?
spin  Spin|Quay|转一转|หมุน|轉一轉|Putar`,
  'sales-board': `
title    Sales board|Bảng doanh số|销售看板|บอร์ดยอดขาย|銷售看板|Papan penjualan
quarters By quarter|Theo quý|按季度|รายไตรมาส|各季|Per kuartal
share    Share of the year|Tỷ trọng cả năm|全年占比|สัดส่วนทั้งปี|全年占比|Porsi setahun`,
  'meeting-cost': `
title  This meeting has cost|Cuộc họp này đã tốn|本次会议已花费|ประชุมนี้ใช้เงินไปแล้ว|本次會議已花費|Biaya rapat ini
people people|người|人|คน|人|orang
go     Go on|Tiếp tục|继续|ไปต่อ|繼續|Lanjut
stop   Stop|Dừng|停止|หยุด|停止|Berhenti`,
  breathe: `
title  One minute to breathe|Một phút để thở|深呼吸一分钟|หายใจลึกๆ หนึ่งนาที|深呼吸一分鐘|Semenit untuk bernapas
in     Breathe in|Hít vào|吸气|หายใจเข้า|吸氣|Tarik napas
hold   Hold|Giữ|屏住|กลั้นไว้|屏息|Tahan
out    Breathe out|Thở ra|呼气|หายใจออก|呼氣|Buang napas
rounds Rounds|Số lượt|轮数|รอบ|輪數|Putaran`,
  'packing-list': `
title Packing list for the trip|Đồ cần mang đi công tác|出差行李清单|ของที่ต้องเตรียมเดินทาง|出差行李清單|Daftar bawaan perjalanan
items Passport,Laptop,Charger,Business cards,Umbrella|Hộ chiếu,Laptop,Bộ sạc,Danh thiếp,Ô|护照,笔记本电脑,充电器,名片,雨伞|หนังสือเดินทาง,โน้ตบุ๊ก,ที่ชาร์จ,นามบัตร,ร่ม|護照,筆電,充電器,名片,雨傘|Paspor,Laptop,Pengisi daya,Kartu nama,Payung
more  Something else?|Còn gì nữa?|还有什么？|มีอะไรอีกไหม|還有什麼？|Ada lagi?`,
  reaction: `
title How quick are you?|Bạn nhanh cỡ nào?|你的反应有多快？|คุณไวแค่ไหน|你的反應有多快？|Seberapa cepat Anda?
ready Tap to start|Chạm để bắt đầu|点击开始|แตะเพื่อเริ่ม|點擊開始|Ketuk untuk mulai
wait  Wait for green…|Chờ màu xanh…|等变绿…|รอสีเขียว…|等變綠…|Tunggu hijau…
now   Tap now!|Chạm ngay!|快点！|แตะเลย!|快點！|Ketuk sekarang!
early Too early!|Sớm quá!|太早了！|เร็วไป!|太早了！|Terlalu cepat!
best  Best|Tốt nhất|最佳|ดีที่สุด|最佳|Terbaik`,
  weather: `
title Weather at our offices|Thời tiết ở các văn phòng|各办公室的天气|อากาศที่ออฟฟิศของเรา|各辦公室的天氣|Cuaca di kantor kita`,
}

export const apps: Design[] = Object.entries(APPS).map(([name, table]) => ({
  name,
  kind: 'app',
  make(lang) {
    const words = wordsIn(table, lang)
    const source = readFileSync(join(__dirname, 'components', `${name}.jsx`), 'utf8')
    const content = source.replace('const t = {}', () => `const t = ${JSON.stringify(words, null, 2)}`)
    return {
      title: words.title ?? '',
      artifactType: 'application/vnd.artifact.react',
      variant: null,
      content,
    }
  },
}))
