import { type Design, type Words, wordsIn } from './design'

const page = (name: string, table: string, draw: (words: Words) => string): Design => ({
  name,
  kind: 'page',
  make(lang) {
    const words = wordsIn(table, lang)
    const content = draw(words)
    return { title: words.title ?? '', artifactType: 'text/html', variant: 'page', content }
  },
})

const proposal = page(
  'proposal',
  `
title Proposal: smart desk booking|Đề xuất: đặt chỗ ngồi thông minh|提案：智能工位预订|ข้อเสนอ: จองโต๊ะอัจฉริยะ|提案：智慧座位預約|Proposal: pemesanan meja pintar
lead  A desk next to the people you need today.|Chỗ ngồi cạnh những người bạn cần hôm nay.|今天需要和谁合作，就坐在谁旁边。|ได้นั่งข้างคนที่ต้องทำงานด้วยวันนี้|今天需要和誰合作，就坐在誰旁邊。|Meja di dekat orang yang Anda perlukan hari ini.
one   10 seconds|10 giây|10 秒|10 วินาที|10 秒|10 detik
oneNote is all a booking takes|là đặt xong|即可完成预订|ก็จองเสร็จ|即可完成預約|cukup untuk memesan
two   One floor less|Bớt một tầng|少用一层楼|ใช้พื้นที่น้อยลงหนึ่งชั้น|少用一層樓|Hemat satu lantai
twoNote with room for everybody|mà ai cũng có chỗ|人人都有座位|แต่ทุกคนยังมีที่นั่ง|人人都有座位|tetap cukup untuk semua
three Teams meet|Đội nhóm gặp nhau|团队常相见|ทีมได้เจอกัน|團隊更常見面|Tim bertemu
threeNote twice as often as today|gấp đôi hiện nay|频率是现在的两倍|บ่อยขึ้นสองเท่า|頻率是現在的兩倍|dua kali lebih sering
go    Join the trial|Tham gia thử nghiệm|参加试用|ร่วมทดลองใช้|參加試用|Ikut uji coba
done  You are in. See you on Monday!|Đã đăng ký. Hẹn gặp thứ Hai!|已报名，周一见！|ลงชื่อแล้ว เจอกันวันจันทร์|已報名，週一見！|Terdaftar. Sampai jumpa Senin!`,
  (w) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${w.title}</title>
<script src="/sandbox-vendor/tailwind-browser.js"></script>
</head>
<body class="bg-white font-sans text-neutral-800">
  <header class="bg-gradient-to-br from-orange-600 to-amber-400 px-6 py-10 text-white">
    <h1 class="text-2xl font-bold leading-tight">${w.title}</h1>
    <p class="mt-2 text-base opacity-90">${w.lead}</p>
  </header>
  <main class="grid gap-3 p-5">
    ${['one', 'two', 'three']
      .map(
        (name, index) => `<section class="flex items-center gap-4 rounded-2xl bg-orange-50 p-4">
      <b class="w-12 shrink-0 text-center text-2xl text-orange-600">${['10"', '−1', '2×'][index]}</b>
      <div><h2 class="font-semibold">${w[name]}</h2><p class="text-sm text-neutral-500">${w[`${name}Note`]}</p></div>
    </section>`,
      )
      .join('\n    ')}
    <button class="mt-2 rounded-full bg-orange-600 py-3 font-semibold text-white">${w.go}</button>
  </main>
  <script>
    document.querySelector('button').onclick = (event) => {
      event.target.textContent = ${JSON.stringify(w.done)}
      event.target.disabled = true
    }
  </script>
</body>
</html>`,
)

const teamDay = page(
  'team-day',
  `
title Team day by the sea|Ngày hội đội nhóm bên biển|海边团队日|วันทีมริมทะเล|海邊團隊日|Outing tim di tepi laut
when  Friday, 9 o'clock, main entrance|Thứ Sáu, 9 giờ, cổng chính|周五 9 点，正门集合|วันศุกร์ 9 โมง ประตูหน้า|週五 9 點，正門集合|Jumat, pukul 9, pintu utama
p1    Bus to the beach|Xe đến bãi biển|乘车前往海滩|รถไปชายหาด|搭車前往海灘|Bus ke pantai
p2    Boat race|Đua thuyền|划船比赛|แข่งเรือ|划船比賽|Lomba perahu
p3    Lunch at the harbour|Ăn trưa ở bến cảng|港口午餐|มื้อเที่ยงที่ท่าเรือ|港口午餐|Makan siang di pelabuhan
p4    Music and sunset|Âm nhạc và hoàng hôn|音乐与日落|ดนตรีและพระอาทิตย์ตก|音樂與日落|Musik dan matahari terbenam
ask   Any questions? Write to us|Có câu hỏi? Viết cho chúng tôi|有问题？写信给我们|มีคำถามไหม เขียนถึงเราได้|有問題？寫信給我們|Ada pertanyaan? Tulis kepada kami`,
  (w) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${w.title}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #083344; background: #ecfeff }
  .sea { position: relative; height: 190px; overflow: hidden; background: linear-gradient(#fde68a, #fdba74 45%, #fb923c) }
  .sun { position: absolute; left: 50%; top: 52px; width: 84px; height: 84px; margin-left: -42px; border-radius: 50%; background: #fff7ed; box-shadow: 0 0 50px #fff7ed }
  .wave { position: absolute; left: -20%; width: 140%; height: 90px; border-radius: 45%; background: #0891b2; animation: roll 6s ease-in-out infinite alternate }
  .wave + .wave { background: #0e7490; animation-delay: -3s }
  @keyframes roll { to { transform: translateX(8%) rotate(1.5deg) } }
  main { padding: 20px 24px 32px }
  h1 { margin: 0; font-size: 24px; line-height: 1.25 }
  ol { padding: 0; list-style: none }
  li { display: flex; gap: 14px; padding: 12px 0; border-top: 1px solid #a5f3fc }
  li b { color: #0e7490 }
  a { color: #c2410c }
</style>
</head>
<body>
  <div class="sea"><div class="sun"></div><div class="wave" style="top: 118px"></div><div class="wave" style="top: 142px"></div></div>
  <main>
    <h1>${w.title}</h1>
    <p>${w.when}</p>
    <ol>
      ${['9:00', '11:00', '13:00', '17:30'].map((time, index) => `<li><b>${time}</b>${w[`p${index + 1}`]}</li>`).join('\n      ')}
    </ol>
    <a href="mailto:events@zuridor.example">${w.ask}</a>
  </main>
</body>
</html>`,
)

const badge = page(
  'quick-guide',
  `
title Guide: lost your badge?|Hướng dẫn: mất thẻ ra vào?|指南：工牌丢了怎么办？|คู่มือ: บัตรหายทำอย่างไร|指南：識別證遺失怎麼辦？|Panduan: kartu akses hilang?
s1    Report it in the app|Báo mất trên ứng dụng|在应用中报失|แจ้งหายในแอป|在 App 中掛失|Laporkan di aplikasi
s1More Open the Support Center, press "Need Help" and choose "Badges and keys", then "Lost".|Mở Trung tâm hỗ trợ, bấm "Cần hỗ trợ", chọn "Thẻ và chìa khóa" rồi "Bị mất".|打开支持中心，点"需要帮助"，选"门卡和钥匙"，再选"丢失"。|เปิดศูนย์ช่วยเหลือ กด "ขอความช่วยเหลือ" เลือก "บัตรและกุญแจ" แล้วเลือก "หาย"|開啟支援中心，按「需要協助」，選「識別證與鑰匙」，再選「遺失」。|Buka Pusat bantuan, tekan "Minta bantuan", pilih "Kartu dan kunci", lalu "Hilang".
s2    Get a day pass|Nhận thẻ trong ngày|领取临时卡|รับบัตรรายวัน|領取臨時卡|Ambil kartu harian
s2More The reception gives you one in a minute.|Lễ tân cấp trong một phút.|前台一分钟即可办好。|แผนกต้อนรับออกให้ในหนึ่งนาที|櫃台一分鐘即可辦好。|Resepsionis memberikannya dalam semenit.
s3    Order a new one|Làm thẻ mới|申请新卡|ขอบัตรใหม่|申請新卡|Pesan yang baru
s3More It is free, and ready the next morning.|Miễn phí, sáng hôm sau có thẻ.|免费，次日早上可取。|ฟรี พร้อมรับเช้าวันถัดไป|免費，隔天早上可取。|Gratis, siap besok pagi.`,
  // An HTML fragment, as the assistant writes it for a short answer.
  (w) => `<style>
  body { margin: 0; padding: 20px; font: 16px/1.5 system-ui, sans-serif; color: #262626 }
  h1 { margin: 0 0 14px; font-size: 20px }
  details { margin-bottom: 10px; border-radius: 14px; background: #f5f3ff }
  summary { padding: 14px 16px; font-weight: 600; cursor: pointer }
  details p { margin: 0; padding: 0 16px 14px; color: #595959 }
</style>
<h1>${w.title}</h1>
${['s1', 's2', 's3'].map((name, index) => `<details${index ? '' : ' open'}><summary>${index + 1}. ${w[name]}</summary><p>${w[`${name}More`]}</p></details>`).join('\n')}`,
)

export const pages: Design[] = [proposal, teamDay, badge]
