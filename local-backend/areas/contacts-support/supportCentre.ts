import { type Texts, texts } from '../../seed/languages'
import type { Task } from '../work/tasks'

/** The teams that handle support requests. The last one has no request types. */
export const PROVIDERS = [
  { id: 1, name: 'IT Services' },
  { id: 2, name: 'Workplace Team' },
  { id: 3, name: 'People Team' },
  { id: 4, name: 'Finance Desk' },
  { id: 5, name: 'Legal' },
]

type RequestType = { id: number; code: string; type: 'support' | 'feedback'; name: string; names: Texts }
export const REQUEST_TYPES: RequestType[] = (
  [
    ['report_an_issue', 'support', 'Report an issue|Báo sự cố|报告问题|แจ้งปัญหา|回報問題|Laporkan masalah'],
    [
      'raise_a_question',
      'support',
      'Raise a question|Đặt câu hỏi|提出疑问|สอบถาม|提出疑問|Ajukan pertanyaan',
    ],
    [
      'need_a_service_fulfillment',
      'support',
      'Need a service fulfillment|Yêu cầu dịch vụ|申请服务|ขอใช้บริการ|服務申請|Minta layanan',
    ],
    ['have_a_feedback', 'feedback', 'Have a feedback|Góp ý|提供反馈|ให้คำติชม|提供意見回饋|Beri masukan'],
    [
      'request_an_enhancement',
      'feedback',
      'Request an enhancement|Cải tiến|申请改进|ขอให้ปรับปรุงระบบ|功能改善申請|Minta perbaikan',
    ],
  ] as const
).map(([code, type, row], i) => ({
  id: 31 + i,
  code: `esp_${code}`,
  type,
  name: row.split('|')[0],
  names: texts(row),
}))

/** The provider and the type of a request, whichever system the request came from. */
export const providerOf = ({ service, metas }: Task) =>
  Number(metas?.ProviderID ?? (service === 'ESP' ? 2 : 1))
export const kindOf = ({ type: [code] }: Task) => code.replace('esp_it_', 'esp_')

/** provider | "s" for support, "f" for feedback | names. The indented lines below are sub-categories. */
const CATEGORIES = `
1|sf|Laptops and screens|Máy tính và màn hình|笔记本和显示器|โน้ตบุ๊กและจอ|筆電與螢幕|Laptop dan layar
 Does not start|Không khởi động|无法启动|เปิดไม่ติด|無法開機|Tidak menyala
 Too slow|Quá chậm|太慢|ช้าเกินไป|太慢|Terlalu lambat
 Broken screen|Vỡ màn hình|屏幕破损|จอแตก|螢幕破損|Layar rusak
1|sf|Accounts and passwords|Tài khoản và mật khẩu|账号和密码|บัญชีและรหัสผ่าน|帳號與密碼|Akun dan kata sandi
 Locked out|Bị khóa tài khoản|账号被锁|บัญชีถูกล็อก|帳號被鎖|Akun terkunci
 New account|Tài khoản mới|新账号|บัญชีใหม่|新帳號|Akun baru
1|s|Wi-Fi and network|Wi-Fi và mạng|Wi-Fi 和网络|Wi-Fi และเครือข่าย|Wi-Fi 與網路|Wi-Fi dan jaringan
 In the office|Tại văn phòng|在办公室|ในสำนักงาน|在辦公室|Di kantor
 From outside|Từ bên ngoài|从外部连接|จากภายนอก|從外部連線|Dari luar
1|s|Printers|Máy in|打印机|เครื่องพิมพ์|印表機|Printer
1|s|Phones|Điện thoại|手机|โทรศัพท์|手機|Telepon
 Lost or stolen|Mất hoặc bị trộm|丢失或被盗|หายหรือถูกขโมย|遺失或被竊|Hilang atau dicuri
 New contract|Hợp đồng mới|新合约|สัญญาใหม่|新合約|Kontrak baru
2|sf|Meeting rooms|Phòng họp|会议室|ห้องประชุม|會議室|Ruang rapat
 Projector and sound|Máy chiếu và âm thanh|投影和音响|โปรเจกเตอร์และเสียง|投影與音響|Proyektor dan suara
 Too hot or too cold|Quá nóng hoặc quá lạnh|太热或太冷|ร้อนหรือเย็นเกินไป|太熱或太冷|Terlalu panas atau dingin
2|s|Badges and keys|Thẻ và chìa khóa|门卡和钥匙|บัตรและกุญแจ|識別證與鑰匙|Kartu dan kunci
 Forgotten|Để quên|忘带|ลืม|忘記帶|Tertinggal
 Lost|Bị mất|丢失|หาย|遺失|Hilang
 For a visitor|Cho khách|给访客|สำหรับผู้มาติดต่อ|給訪客|Untuk tamu
2|s|Desk and chair|Bàn ghế|桌椅|โต๊ะและเก้าอี้|桌椅|Meja dan kursi
2|s|Cleaning|Vệ sinh|清洁|ทำความสะอาด|清潔|Kebersihan
2|sf|Canteen|Nhà ăn|食堂|โรงอาหาร|員工餐廳|Kantin
 Menu|Thực đơn|菜单|เมนู|菜單|Menu
 Allergies|Dị ứng|过敏|การแพ้อาหาร|過敏|Alergi
2|s|Parking|Bãi đỗ xe|停车|ที่จอดรถ|停車|Parkir
3|sf|Leave and working hours|Nghỉ phép và giờ làm|休假和工时|วันลาและเวลาทำงาน|休假與工時|Cuti dan jam kerja
 Wrong balance|Sai số ngày phép|余额有误|ยอดวันลาผิด|餘額有誤|Saldo salah
 Night shifts|Ca đêm|夜班|กะกลางคืน|夜班|Sif malam
3|s|Contracts and certificates|Hợp đồng và giấy xác nhận|合同和证明|สัญญาและหนังสือรับรอง|合約與證明|Kontrak dan surat keterangan
 For a bank|Cho ngân hàng|用于银行|สำหรับธนาคาร|供銀行使用|Untuk bank
 For a visa|Để xin thị thực|用于签证|สำหรับวีซ่า|供簽證使用|Untuk visa
3|sf|Learning|Đào tạo|学习培训|การเรียนรู้|學習與訓練|Pembelajaran
3|s|Health and insurance|Sức khỏe và bảo hiểm|健康和保险|สุขภาพและประกัน|健康與保險|Kesehatan dan asuransi
4|s|Payslips|Phiếu lương|工资单|สลิปเงินเดือน|薪資單|Slip gaji
 Amount|Số tiền|金额|จำนวนเงิน|金額|Jumlah
 Tax|Thuế|税务|ภาษี|稅務|Pajak
4|sf|Expenses|Chi phí|报销|ค่าใช้จ่าย|報帳|Biaya
 Not paid yet|Chưa được thanh toán|尚未付款|ยังไม่ได้จ่าย|尚未付款|Belum dibayar
 Company card|Thẻ công ty|公司卡|บัตรบริษัท|公司卡|Kartu perusahaan
4|s|Suppliers|Nhà cung cấp|供应商|ผู้จัดจำหน่าย|供應商|Pemasok
5|s|Contract review|Rà soát hợp đồng|合同审核|ตรวจสัญญา|合約審閱|Tinjauan kontrak
1|s|Other software||||其他軟體|
`

const idsFrom = (first: number) => () => first++
const categoryId = idsFrom(101)
const subCategoryId = idsFrom(501)

export const SUPPORT_CATEGORIES = CATEGORIES.trim()
  .split(/\n(?=\d)/)
  .map((entry) => {
    const [head, ...rest] = entry.split('\n')
    const [provider, types, ...names] = head.split('|')
    return {
      id: categoryId(),
      provider: PROVIDERS.find(({ id }) => id === Number(provider)) ?? PROVIDERS[0],
      types: { support: types.includes('s'), feedback: types.includes('f') },
      names: texts(names.join('|')),
      subCategories: rest.map((row) => ({ id: subCategoryId(), names: texts(row) })),
    }
  })
