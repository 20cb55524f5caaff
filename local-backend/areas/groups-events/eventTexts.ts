import { type Texts, texts } from '../../seed/languages'
import { rowsOf } from '../feed/seed/compose'
import type { Theme } from '../feed/texts/themes'

// All rows: en | vi | zhCn | th | zhTw | id.

/** Subjects of events in personal calendars. */
export const MEETINGS = rowsOf(`
Stand-up|Họp nhanh đầu ngày|站会|ประชุมสแตนด์อัป|站立會議|Stand-up
Weekly planning|Lên kế hoạch tuần|每周规划|วางแผนประจำสัปดาห์|每週規劃|Perencanaan mingguan
Design review|Duyệt thiết kế|设计评审|รีวิวงานออกแบบ|設計審查|Tinjauan desain
Customer call|Gọi cho khách hàng|客户电话|โทรหาลูกค้า|客戶電話|Telepon pelanggan
One-on-one|Trao đổi 1-1|一对一面谈|คุยตัวต่อตัว|一對一面談|Bincang empat mata
Quarter numbers|Số liệu quý|季度数据|ตัวเลขไตรมาส|季度數據|Angka kuartal
Interview with a candidate|Phỏng vấn ứng viên|面试候选人|สัมภาษณ์ผู้สมัคร|面試應徵者|Wawancara kandidat
Release check|Kiểm tra trước phát hành|发布检查|ตรวจก่อนปล่อยเวอร์ชัน|發布檢查|Pemeriksaan rilis
Coffee with the new colleagues|Cà phê cùng đồng nghiệp mới|与新同事喝咖啡|ดื่มกาแฟกับเพื่อนใหม่|與新同事喝咖啡|Ngopi bersama rekan baru
Looking back at the sprint|Nhìn lại chặng vừa qua|冲刺回顾|ทบทวนสปรินต์|衝刺回顧|Retrospektif sprint
Budget round|Vòng duyệt ngân sách|预算讨论|รอบงบประมาณ|預算討論|Pembahasan anggaran
Time to think|Giờ để suy nghĩ|思考时间|เวลาสำหรับคิด|思考時間|Waktu untuk berpikir
`)

export const MEETING_NOTES = rowsOf(`
Please bring one question each.|Mỗi người mang theo một câu hỏi nhé.|请每人带一个问题来。|เตรียมคำถามมาคนละข้อนะ|請每人帶一個問題來。|Silakan bawa satu pertanyaan per orang.
Agenda and notes are in the shared folder.|Chương trình và ghi chú nằm trong thư mục chung.|议程和记录在共享文件夹里。|วาระและบันทึกอยู่ในโฟลเดอร์กลาง|議程和紀錄在共用資料夾裡。|Agenda dan catatan ada di folder bersama.
If you cannot come, write two lines before.|Không đến được thì nhắn trước vài dòng nhé.|来不了的话，请提前写两句。|ถ้ามาไม่ได้ เขียนมาสองบรรทัดก่อนนะ|不能來的話，請先留言說一聲。|Kalau tidak bisa datang, tulis dua baris sebelumnya.
`)

/** Events of groups, by topic. */
export const GROUP_EVENTS: Record<Theme, Texts[]> = {
  launch: rowsOf(`
Launch day: see it first|Ngày ra mắt: xem trước mọi người|发布日：抢先看|วันเปิดตัว: ได้เห็นก่อนใคร|發布日：搶先看|Hari peluncuran: lihat lebih dulu
Demo hour|Giờ demo|演示时间|ชั่วโมงสาธิต|展示時間|Sesi demo produk`),
  customers: rowsOf(`
Round table with customers|Bàn tròn cùng khách hàng|客户圆桌会|เสวนาโต๊ะกลมกับลูกค้า|客戶圓桌會|Meja bundar bersama pelanggan
What support hears all day|Bộ phận hỗ trợ nghe gì cả ngày|客服每天听到的声音|ทีมซัพพอร์ตได้ยินอะไรทั้งวัน|客服每天聽到的聲音|Yang didengar tim dukungan setiap hari`),
  outing: rowsOf(`
Team day by the sea|Ngày hội nhóm bên biển|海边团队日|วันทีมริมทะเล|海邊團隊日|Outing tim di tepi laut
Hiking together|Cùng nhau leo núi|一起去徒步|เดินป่าด้วยกัน|一起去健行|Mendaki bersama`),
  food: rowsOf(`
Noodle tasting|Nếm thử các món mì|面条品尝会|ชิมก๋วยเตี๋ยวหลากแบบ|麵條品嚐會|Mencicipi aneka mi
Cook with your neighbour|Nấu ăn cùng đồng nghiệp bàn bên|和邻桌一起做饭|ทำอาหารกับเพื่อนโต๊ะข้าง ๆ|和鄰桌一起做飯|Memasak dengan tetangga meja`),
  learning: rowsOf(`
Book circle: one chapter a week|Câu lạc bộ đọc sách: mỗi tuần một chương|读书会：每周一章|วงอ่านหนังสือ: สัปดาห์ละบท|讀書會：每週一章|Klub buku: satu bab seminggu
Speak so that people listen|Nói để người khác lắng nghe|说到别人愿意听|พูดให้คนอยากฟัง|說到別人願意聽|Bicara agar didengar`),
  health: rowsOf(`
Run along the river|Chạy bộ ven sông|沿河跑步|วิ่งริมแม่น้ำ|沿河跑步|Lari di tepi sungai
Health check in the office|Khám sức khỏe tại văn phòng|办公室体检|ตรวจสุขภาพที่ออฟฟิศ|辦公室健檢|Pemeriksaan kesehatan di kantor`),
  workplace: rowsOf(`
Tour of the new floor|Tham quan tầng mới|新楼层参观|ทัวร์ชั้นใหม่|新樓層參觀|Tur lantai baru
Desk swap market|Chợ trao đổi đồ bàn làm việc|桌面好物交换集市|ตลาดแลกของบนโต๊ะ|桌上小物交換市集|Pasar tukar barang meja`),
  security: rowsOf(`
Fire drill with coffee afterwards|Diễn tập chữa cháy, sau đó uống cà phê|消防演习，之后喝咖啡|ซ้อมหนีไฟ แล้วดื่มกาแฟต่อ|消防演習，之後喝咖啡|Latihan kebakaran, lalu minum kopi
Spot the false mail|Nhận diện email giả mạo|识破假邮件|จับผิดอีเมลปลอม|識破假郵件|Kenali email palsu`),
  welcome: rowsOf(`
First-week get-together|Gặp gỡ tuần đầu tiên|入职周聚会|พบปะสัปดาห์แรก|到職週聚會|Temu rekan minggu pertama
Ask anything about working here|Hỏi mọi điều về công việc ở đây|入职问答：什么都能问|ถามได้ทุกเรื่องเกี่ยวกับการทำงานที่นี่|到職問答：什麼都能問|Tanya apa saja tentang bekerja di sini`),
  green: rowsOf(`
Planting together|Cùng nhau trồng cây|一起种植|ปลูกต้นไม้ด้วยกัน|一起種植|Menanam bersama
Repair instead of replace|Sửa thay vì thay mới|修好它，别换新|ซ่อมแทนซื้อใหม่|修好它，別換新|Perbaiki, jangan ganti`),
  celebration: rowsOf(`
Five years together|Năm năm bên nhau|同行五年|ห้าปีที่อยู่ด้วยกัน|同行五年|Lima tahun bersama
Awards ceremony|Lễ trao giải|颁奖典礼|พิธีมอบรางวัล|頒獎典禮|Acara penghargaan`),
  city: rowsOf(`
Photo walk through the city|Dạo phố chụp ảnh|城市摄影漫步|เดินถ่ายรูปในเมือง|城市攝影散步|Hunting foto keliling kota
Sketching in the old town|Ký họa phố cổ|老城写生|สเก็ตช์ภาพในเมืองเก่า|老城寫生|Menggambar di kota tua`),
}

const { outing, city, health, green } = GROUP_EVENTS
export const OUTDOOR_EVENTS = [...outing, ...city, health[0], green[0]]

export const INVITATIONS = rowsOf(`
Everybody is welcome, no preparation needed.|Ai cũng được chào đón, không cần chuẩn bị gì.|欢迎所有人，无需准备。|ยินดีต้อนรับทุกคน ไม่ต้องเตรียมอะไร|歡迎所有人，無需準備。|Semua orang boleh ikut, tanpa persiapan.
Places are limited: please answer soon.|Số chỗ có hạn: vui lòng trả lời sớm.|名额有限，请尽早回复。|ที่นั่งมีจำกัด โปรดตอบโดยเร็ว|名額有限，請盡早回覆。|Tempat terbatas: mohon jawab secepatnya.
Drinks and snacks are provided, good stories you bring yourself.|Có sẵn đồ uống và đồ ăn nhẹ, còn chuyện hay thì bạn mang theo.|备有饮料和小吃，好故事请自带。|มีเครื่องดื่มและของว่าง ส่วนเรื่องสนุก ๆ เอามาเองนะ|備有飲料與點心，好故事請自備。|Minuman dan camilan tersedia, cerita seru bawa sendiri.
`)

export const ALL_HANDS = texts(
  'Company hour: all questions answered|Họp toàn công ty: mọi câu hỏi được giải đáp|全员大会：有问必答|ทาวน์ฮอลล์บริษัท: ตอบทุกคำถาม|公司時間：有問必答|Temu karyawan: semua pertanyaan dijawab',
)
export const ALL_DAY = texts(
  'Colourful socks day|Ngày mang tất sặc sỡ|彩色袜子日|วันใส่ถุงเท้าสีสัน|彩色襪子日|Hari kaus kaki warna-warni',
)
export const WORKSHOP = texts(
  'Two-day workshop: ideas for next year|Hội thảo hai ngày: ý tưởng cho năm tới|两天工作坊：明年的点子|เวิร์กช็อปสองวัน: ไอเดียสำหรับปีหน้า|兩天工作坊：明年的點子|Lokakarya dua hari: ide untuk tahun depan',
)

export const LABELS = rowsOf(`
Get-together|Gặp gỡ|聚会|พบปะ|聚會|Temu rekan
Workshop|Hội thảo|工作坊|เวิร์กช็อป|工作坊|Lokakarya
Talk|Tọa đàm|讲座|บรรยาย|講座|Sesi berbagi
`)

/** The rooms, with directions. */
export const ROOMS = [
  {
    name: 'Garden Room',
    floor: 'Riverside Tower, floor 3',
    map: 'floor-3.svg',
    way: texts(
      'Out of the lift, left past the plants.|Ra khỏi thang máy, rẽ trái qua dãy cây.|出电梯左转，经过绿植即到。|ออกจากลิฟต์ เลี้ยวซ้ายผ่านต้นไม้|出電梯左轉，經過盆栽就到了。|Keluar lift, belok kiri melewati tanaman.',
    ),
  },
  {
    name: 'Sky Lounge',
    floor: 'Riverside Tower, floor 12',
    map: 'floor-12.svg',
    way: texts(
      'Take the lift to the top, then follow the music.|Đi thang máy lên tầng cao nhất rồi theo tiếng nhạc.|乘电梯到顶楼，跟着音乐走。|ขึ้นลิฟต์ชั้นบนสุด แล้วเดินตามเสียงเพลง|搭電梯到頂樓，跟著音樂走。|Naik lift ke lantai teratas, lalu ikuti musiknya.',
    ),
  },
  {
    name: 'Auditorium',
    floor: 'Riverside Tower, ground floor',
    map: 'ground-floor.svg',
    way: texts(
      'Behind reception, the doors open a quarter of an hour before.|Phía sau quầy lễ tân, cửa mở trước mười lăm phút.|前台后面，提前一刻钟开门。|หลังแผนกต้อนรับ ประตูเปิดก่อนสิบห้านาที|櫃台後面，活動前 15 分鐘開門。|Di belakang meja resepsionis, pintu dibuka seperempat jam sebelumnya.',
    ),
  },
]

/** Places outside the offices, as URLs of the map service. */
export const MAP_LINKS = [
  'https://maps.zuridor.example/place/Riverside+Park/@10.7876,106.7052,17z',
  'https://maps.zuridor.example/place/Bridge+Yard/data=!3d51.5055!4d-0.0865',
  'https://maps.zuridor.example/maps/8kd2Lq',
]

export const ONLINE = [
  'https://teams.zuridor.example/l/meetup-join/19-meeting',
  'https://zoom.zuridor.example/j/88213344551',
  'https://meet.google.example/zur-idor-day',
  'https://skype.zuridor.example/join/4471',
]

export const GUESTS = ['anna.weber@partner.example', 'kenji.ito@studio.example', 'maria.silva@agency.example']

export const EVENT_TEXTS = [
  ...MEETINGS,
  ...MEETING_NOTES,
  ...Object.values(GROUP_EVENTS).flat(),
  ...INVITATIONS,
  ...LABELS,
  ...ROOMS.map(({ way }) => way),
  ALL_HANDS,
  ALL_DAY,
  WORKSHOP,
]
