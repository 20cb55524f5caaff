import { type Texts, texts } from '../../../seed/languages'

/** Two lines for each prompt: its name and its text. The fourth prompt is inactive, the fifth deleted. */
const TABLE = `
Plan a trip|Lên kế hoạch công tác|规划出差|วางแผนเดินทาง|規劃出差|Rencanakan perjalanan
Plan a business trip for me next week.|Lên kế hoạch công tác tuần tới cho tôi.|帮我规划出差，下周出发。|ช่วยวางแผนเดินทางไปทำงานสัปดาห์หน้า|幫我規劃出差行程，下週出發。|Rencanakan perjalanan dinas saya minggu depan.
Invite a guest|Mời khách|邀请访客|เชิญแขก|邀請訪客|Undang tamu
Invite a guest to work with us for a while.|Mời khách đến làm việc với chúng tôi một thời gian.|邀请访客来和我们一起工作一段时间。|เชิญแขกมาทำงานกับเราสักพัก|邀請訪客來和我們一起工作一段時間。|Undang tamu untuk bekerja bersama kami beberapa waktu.
Review access|Rà soát quyền|审查权限|ทบทวนสิทธิ์|檢查權限|Tinjau akses
Start the access review of my team.|Bắt đầu rà soát quyền của đội tôi.|开始为我的团队审查权限。|เริ่มทบทวนสิทธิ์ของทีมฉัน|幫我的團隊檢查權限。|Mulai tinjau akses tim saya.
Old survey|Khảo sát cũ|旧调查|แบบสำรวจเก่า|舊問卷|Survei lama
Show me last year's survey.|Cho tôi xem khảo sát năm ngoái.|查看去年的调查。|ขอดูแบบสำรวจปีที่แล้ว|查看去年的問卷。|Tampilkan survei tahun lalu.
Fax cover|Bìa fax|传真封面|ใบปะหน้าแฟกซ์|傳真封面|Sampul faks
Write a fax cover.|Viết bìa fax.|写传真封面。|เขียนใบปะหน้าแฟกซ์|寫傳真封面。|Tulis sampul faks.
Compare offices|So sánh văn phòng|比较办公室|เปรียบเทียบออฟฟิศ|比較辦公室|Bandingkan kantor
Compare our offices in a table.|So sánh các văn phòng trong một bảng.|用表格比较各办公室。|เปรียบเทียบออฟฟิศของเราเป็นตาราง|用表格比較各辦公室。|Bandingkan kantor kita dalam tabel.
Draw a chart|Vẽ biểu đồ|画图表|วาดกราฟ|畫圖表|Gambar grafik
Draw a chart of our revenue.|Vẽ biểu đồ doanh thu của chúng ta.|画一张收入图表。|วาดกราฟรายได้ของเรา|畫一張營收圖表。|Gambar grafik pendapatan kita.
Write a checklist|Viết danh sách việc|写清单|เขียนเช็กลิสต์|寫清單|Tulis daftar periksa
Write a checklist for my next event.|Viết danh sách việc cho sự kiện tới.|为我的下一次活动写清单。|เขียนเช็กลิสต์สำหรับงานครั้งหน้า|為我的下一次活動寫清單。|Tulis daftar periksa untuk acara saya berikutnya.
`

const rows = TABLE.trim().split('\n').map(texts)

export const PROMPTS: [name: Texts, content: Texts][] = rows
  .filter((_, index) => index % 2 === 0)
  .map((name, index) => [name, rows[index * 2 + 1] ?? {}])
