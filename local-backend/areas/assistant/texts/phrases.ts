import { type Lang, type Texts, texts } from '../../../seed/languages'

/** Single phrases by name, in the order en | vi | zhCn | th | zhTw | id. */
const PHRASES = `
readOn       Read on|Đọc thêm|延伸阅读|อ่านเพิ่มเติม|延伸閱讀|Baca selengkapnya
next         You could also ask:|Bạn cũng có thể hỏi:|你还可以问：|ถามต่อได้ เช่น:|你還可以問：|Anda juga bisa bertanya:
files        Files for this|Tệp liên quan|相关文件|ไฟล์ที่เกี่ยวข้อง|相關檔案|File terkait
rather       Rather talk to somebody?|Muốn nói chuyện trực tiếp?|想直接找人聊？|อยากคุยกับคนมากกว่าไหม|想直接找人聊？|Lebih suka bicara langsung?
pictures     This is what it looks like|Hình ảnh thực tế|实景图片|หน้าตาเป็นแบบนี้|實景照片|Beginilah tampilannya
bye          Have a good day!|Chúc bạn một ngày tốt lành!|祝你今天顺利！|ขอให้เป็นวันที่ดี|祝你今天順利！|Semoga hari Anda menyenangkan!

lookUp       Looking up colleagues|Đang tìm đồng nghiệp|正在查找同事|กำลังค้นหาเพื่อนร่วมงาน|正在尋找同事|Mencari rekan kerja
found        This is {name}.|Đây là {name}.|这是 {name}。|นี่คือ {name}|這是 {name}。|Ini {name}.
busy         Usually answers within an hour.|Thường trả lời trong một giờ.|通常一小时内回复。|ปกติตอบภายในหนึ่งชั่วโมง|通常一小時內回覆。|Biasanya menjawab dalam satu jam.

compare      Comparing|Đang so sánh|正在比较|กำลังเปรียบเทียบ|正在比較|Membandingkan
region       Region|Khu vực|地区|ภูมิภาค|地區|Wilayah
office       Office|Văn phòng|办公室|ออฟฟิศ|辦公室|Kantor
status       Status|Trạng thái|状态|สถานะ|狀態|Status
seats        Seats|Chỗ ngồi|座位|ที่นั่ง|座位|Kursi
open         Open|Đang mở|开放|เปิด|開放|Buka
full         Nearly full|Gần đầy|将满|ใกล้เต็ม|快滿了|Hampir penuh
building     Renovation|Đang sửa|装修中|ปรับปรุง|裝修中|Renovasi
asia         Asia|Châu Á|亚洲|เอเชีย|亞洲|Asia
europe       Europe|Châu Âu|欧洲|ยุโรป|歐洲|Eropa
month        Month|Tháng|月份|เดือน|月份|Bulan

building2    Building it|Đang tạo|正在制作|กำลังสร้าง|正在製作|Membuatnya
example      This is a ready-made example. In real use, the assistant builds what you ask for.|Đây là ví dụ có sẵn. Khi dùng thật, trợ lý sẽ tạo đúng thứ bạn yêu cầu.|这是现成的示例。正式使用时，助手会按你的要求制作。|นี่คือตัวอย่างที่เตรียมไว้ เมื่อใช้จริง ผู้ช่วยจะสร้างตามที่คุณขอ|這是現成的範例。正式使用時，助理會依你的要求製作。|Ini contoh yang sudah jadi. Dalam pemakaian nyata, asisten membuat apa yang Anda minta.
ownExpenses  These are your own expenses, without the canceled ones.|Đây là chi phí của chính bạn, không tính các khoản đã hủy.|这是你自己的费用，不含已取消的。|นี่คือค่าใช้จ่ายของคุณเอง ไม่รวมรายการที่ยกเลิกแล้ว|這是你自己的費用，不含已取消的。|Ini pengeluaran Anda sendiri, tanpa yang dibatalkan.
saved        The file is ready.|Tệp đã sẵn sàng.|文件已准备好。|ไฟล์พร้อมแล้ว|檔案已準備好。|File sudah siap.

needMore     I need a few details first.|Tôi cần vài chi tiết trước.|我需要先了解一些细节。|ขอรายละเอียดเล็กน้อยก่อน|我需要先了解一些細節。|Saya perlu beberapa detail dulu.
needYes      I can do that. Please have a look first.|Tôi làm được. Bạn xem trước nhé.|可以，请先确认一下。|ทำได้ ช่วยตรวจดูก่อน|可以，請先確認一下。|Bisa. Mohon dilihat dulu.
tripWhere    Where are you going?|Bạn đi đâu?|你要去哪里？|คุณจะไปที่ไหน|你要去哪裡？|Anda mau ke mana?
tripWhat     What shall I arrange?|Tôi cần sắp xếp những gì?|需要我安排什么？|ให้จัดการอะไรบ้าง|需要我安排什麼？|Apa yang perlu saya atur?
tripElse     Anything else I should know?|Còn gì tôi cần biết không?|还有什么需要我知道的吗？|มีอะไรที่ควรรู้อีกไหม|還有什麼需要我知道的嗎？|Ada lagi yang perlu saya ketahui?
trip         Business trip|Công tác|出差|เดินทางไปทำงาน|出差|Perjalanan dinas
flight       Flight|Vé máy bay|机票|ตั๋วเครื่องบิน|機票|Tiket pesawat
hotel        Hotel|Khách sạn|酒店|โรงแรม|飯店|Hotel
hotelNote    Within walking distance of the office|Đi bộ được đến văn phòng|步行可到办公室|เดินไปออฟฟิศได้|步行可到辦公室|Bisa jalan kaki ke kantor
taxi         Airport taxi|Taxi sân bay|机场接送|แท็กซี่สนามบิน|機場接送|Taksi bandara
letter       Invitation letter|Thư mời|邀请函|จดหมายเชิญ|邀請函|Surat undangan
soonest      Closest to our customers|Gần khách hàng nhất|离客户最近|ใกล้ลูกค้าที่สุด|離客戶最近|Paling dekat dengan pelanggan

guestMail    E-mail address of the guest|Email của khách|访客的电子邮箱|อีเมลของแขก|訪客的電子郵件|Alamat email tamu
guestFrom    First day|Ngày đầu tiên|开始日期|วันแรก|開始日期|Hari pertama
guestTo      Last day|Ngày cuối cùng|结束日期|วันสุดท้าย|結束日期|Hari terakhir
guestBudget  Budget for equipment|Ngân sách thiết bị|设备预算|งบอุปกรณ์|設備預算|Anggaran peralatan
guestWhy     What will they work on?|Họ sẽ làm việc gì?|对方将负责什么工作？|เขาจะทำงานอะไร|他們將負責什麼？|Apa yang akan mereka kerjakan?
guestRooms   Which places may they enter?|Họ được vào những khu nào?|可以进入哪些区域？|เข้าพื้นที่ใดได้บ้าง|可以進入哪些區域？|Area mana yang boleh dimasuki?
guest        Guest|Khách|访客|แขก|訪客|Tamu
floors       Office floors|Tầng làm việc|办公楼层|ชั้นออฟฟิศ|辦公樓層|Lantai kantor
lab          Device lab|Phòng thiết bị|设备实验室|ห้องแล็บอุปกรณ์|設備實驗室|Lab perangkat
garage       Car park|Bãi xe|停车场|ลานจอดรถ|停車場|Tempat parkir

reviewKeep   Keep access|Giữ quyền|保留权限|คงสิทธิ์|保留權限|Pertahankan akses
reviewCut    Remove|Gỡ bỏ|移除|ลบออก|移除|Hapus
reviewAsk    Ask the owner|Hỏi người phụ trách|询问负责人|ถามผู้ดูแล|詢問負責人|Tanya pemiliknya
reviewNote   Notes for the review|Ghi chú|备注|หมายเหตุ|備註|Catatan
design       Design|Thiết kế|设计|ออกแบบ|設計|Desain
data         Data|Dữ liệu|数据|ข้อมูล|資料|Data
office2      Everyday tools|Công cụ hằng ngày|日常工具|เครื่องมือประจำวัน|日常工具|Alat sehari-hari

writeIt      Writes the checklist into a **new file**.|Ghi danh sách vào **tệp mới**.|将清单写入**新文件**。|เขียนรายการลงใน**ไฟล์ใหม่**|將清單寫入**新檔案**。|Menulis daftar ke **file baru**.
unlock       Unlock the account|Mở khóa tài khoản|解锁账号|ปลดล็อกบัญชี|解鎖帳號|Buka kunci akun
account      Account|Tài khoản|账号|บัญชี|帳號|Akun
since        Locked since|Bị khóa từ|锁定时间|ล็อกเมื่อ|鎖定時間|Terkunci sejak
unlockNote   The person gets a **one-time link** for a new password.|Người dùng nhận **liên kết dùng một lần** để đặt mật khẩu mới.|对方将收到设置新密码的**一次性链接**。|เจ้าของบัญชีจะได้รับ**ลิงก์ใช้ครั้งเดียว**เพื่อตั้งรหัสใหม่|對方將收到設定新密碼的**一次性連結**。|Pemilik akun mendapat **tautan sekali pakai** untuk kata sandi baru.
leaveIt      Leave it locked|Cứ để khóa|保持锁定|ล็อกไว้|保持鎖定|Biarkan terkunci
thanks       Thank you, that is all I need:|Cảm ơn, vậy là đủ:|谢谢，信息齐了：|ขอบคุณ ครบแล้ว:|謝謝，資訊齊了：|Terima kasih, ini sudah cukup:
done         Done.|Đã xong.|已完成。|เรียบร้อย|已完成。|Selesai.
dropped      All right, I have not changed anything.|Được, tôi không thay đổi gì cả.|好的，我没有做任何更改。|ได้ ไม่ได้เปลี่ยนแปลงอะไร|好的，我沒有做任何更改。|Baik, tidak ada yang saya ubah.
later        No problem. We can go on whenever you like.|Không sao, khi nào tiện ta tiếp tục.|没关系，随时可以继续。|ไม่เป็นไร ไว้ทำต่อเมื่อไรก็ได้|沒關係，隨時可以繼續。|Tidak apa-apa. Kita lanjutkan kapan saja.
planNext     I have put this into a plan. May I save it?|Tôi đã lập kế hoạch. Lưu lại nhé?|我已整理成计划，可以保存吗？|จัดเป็นแผนแล้ว ขอบันทึกได้ไหม|我已整理成計畫，可以儲存嗎？|Sudah saya susun jadi rencana. Boleh saya simpan?
nothing      no answer|chưa trả lời|未回答|ไม่ได้ตอบ|未回答|tidak dijawab
`

const phrases = new Map<string, Texts>(
  PHRASES.trim()
    .split('\n')
    .filter(Boolean)
    .map((line) => {
      const [name = ''] = line.split(' ', 1)
      return [name, texts(line.slice(name.length).trim())]
    }),
)

/** `say('found', 'vi', { name })` */
export function say(name: string, lang: Lang, values: Record<string, string | number> = {}) {
  const found = phrases.get(name)
  if (!found) throw new Error(`No phrase "${name}"`)
  return (found[lang] ?? found.en ?? '').replace(/\{(\w+)\}/g, (_, key) => String(values[key] ?? ''))
}
