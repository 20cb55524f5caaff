import { texts } from '../../seed/languages'

/** id | who leads it | picture | names; below it what it does, in the same order of languages, of which some are missing. */
const SERVICES = `
it|phuc.ly|servers|IT Service Desk|Bộ phận hỗ trợ IT|IT 服务台|ศูนย์บริการไอที|IT 服務台|Meja Layanan TI
Accounts, devices and networks|Tài khoản, thiết bị và mạng|账号、设备和网络|บัญชี อุปกรณ์ และเครือข่าย|帳號、設備與網路|Akun, perangkat, dan jaringan
people|thao.vu|team-faces|People Team|Đội Nhân sự|人事团队|ทีมบุคคล|人事團隊|Tim SDM
Contracts, leave and everything personal|Hợp đồng, nghỉ phép và chuyện cá nhân|合同、休假和个人事务||合約、休假與個人事務|
workplace|trang.mai|plants|Workplace Team|Đội Văn phòng|行政团队|ทีมอาคารสถานที่|行政團隊|Tim Kantor
Rooms, keys, parcels and parking|Phòng họp, chìa khóa, bưu phẩm và gửi xe|会议室、钥匙、包裹和停车|ห้องประชุม กุญแจ พัสดุ และที่จอดรถ|會議室、鑰匙、包裹與停車|Ruang, kunci, paket, dan parkir
payroll|yuchen.wu||Payroll|Bộ phận Tiền lương|薪酬组|ฝ่ายเงินเดือน|薪資組|Penggajian
Payslips, allowances and taxes|Phiếu lương, phụ cấp và thuế|工资单、津贴和税务|สลิปเงินเดือน เบี้ยเลี้ยง และภาษี|薪資單、津貼與稅務|Slip gaji, tunjangan, dan pajak
expenses|meiling.tsai||Expense Helpdesk|Hỗ trợ Chi phí|报销服务台|ฝ่ายช่วยเหลือค่าใช้จ่าย|報銷服務台|Bantuan Biaya
Claims, advances and company cards|Đề nghị thanh toán, tạm ứng và thẻ công ty|报销、预支和公司卡|การเบิกจ่าย เงินทดรอง และบัตรบริษัท|報銷、預支與公司卡|Klaim, uang muka, dan kartu perusahaan
travel|siriporn.chai|island-morning|Travel Desk|Bộ phận Công tác|差旅服务|ฝ่ายการเดินทาง|差旅服務|Layanan Perjalanan
Flights, hotels and visas|Vé máy bay, khách sạn và thị thực|机票、酒店和签证|ตั๋วเครื่องบิน โรงแรม และวีซ่า|機票、飯店與簽證|Penerbangan, hotel, dan visa
recruiting|jing.liu||Recruiting|Tuyển dụng|招聘团队|ฝ่ายสรรหาบุคลากร|招募團隊|Rekrutmen
Open positions and referrals|Vị trí đang tuyển và giới thiệu ứng viên|空缺职位和内部推荐|ตำแหน่งว่างและการแนะนำเพื่อน|職缺與內部推薦|Lowongan dan rekomendasi
learning|emily.carter|books|Learning Lab|Phòng Đào tạo|学习中心|ศูนย์การเรียนรู้|學習中心|Pusat Belajar
Courses, coaching and languages|Khóa học, huấn luyện và ngoại ngữ|课程、辅导和语言学习|คอร์ส โค้ชชิ่ง และภาษา|課程、輔導與語言學習|Kursus, pelatihan, dan bahasa
wellbeing|nga.do|oranges|Wellbeing|Chăm sóc sức khỏe|身心健康|สุขภาวะพนักงาน|身心健康|Kesejahteraan
Health checks, insurance and somebody to talk to|Khám sức khỏe, bảo hiểm và người để tâm sự|体检、保险和倾诉|ตรวจสุขภาพ ประกัน และที่ปรึกษา|健檢、保險與傾訴|Cek kesehatan, asuransi, dan teman bicara
security|duc.hoang|padlock|Information Security|An toàn thông tin|信息安全|ความปลอดภัยข้อมูล|資訊安全|Keamanan Informasi
Strange mails, lost devices and access rights|Email lạ, mất thiết bị và quyền truy cập|可疑邮件、设备丢失和访问权限|อีเมลต้องสงสัย อุปกรณ์หาย และสิทธิ์การเข้าถึง|可疑郵件、設備遺失與存取權限|Email aneh, perangkat hilang, dan hak akses
reception|trang.mai||Reception|Lễ tân|前台|แผนกต้อนรับ|櫃台|Resepsionis
Guests, badges and lost property|Khách đến, thẻ ra vào và đồ thất lạc|访客、门卡和失物|ผู้มาติดต่อ บัตรผ่าน และของหาย|訪客、門卡與失物|Tamu, kartu akses, dan barang hilang
mailroom|weijie.zhou|parcels|Mail Room|Phòng Thư tín|收发室|ห้องไปรษณีย์|收發室|Ruang Surat
|||||
procurement|yifan.sun||Procurement|Mua sắm|采购团队|ฝ่ายจัดซื้อ|採購團隊|Pengadaan
Suppliers, orders and contracts|Nhà cung cấp, đơn hàng và hợp đồng|供应商、订单和合同|ผู้จัดจำหน่าย คำสั่งซื้อ และสัญญา|供應商、訂單與合約|Pemasok, pesanan, dan kontrak
fleet|tuan.bui||Company Cars|Đội xe|公司用车|รถบริษัท|公務車|Mobil Perusahaan
Bookings, fuel cards and repairs|Đặt xe, thẻ xăng và sửa chữa|预订、加油卡和维修||預約、加油卡與維修|Pemesanan, kartu bensin, dan perbaikan
brand|sophie.bennett|desk-morning|Brand Desk|Bộ phận Thương hiệu|品牌团队|ฝ่ายแบรนด์|品牌團隊|Tim Merek
Logos, slides and photographs|Logo, bản trình bày và hình ảnh|标志、演示文稿和照片|โลโก้ สไลด์ และภาพถ่าย|標誌、簡報與照片|Logo, salindia, dan foto
events|chanon.pra|balloons|Event Team|Đội Sự kiện|活动团队|ทีมอีเวนต์|活動團隊|Tim Acara
Company events from the first idea to the last cable|Sự kiện công ty, từ ý tưởng đến khâu cuối||อีเวนต์บริษัทตั้งแต่ไอเดียจนจบงาน||
canteen|grace.tan|noodles|Canteen|Nhà ăn|食堂|โรงอาหาร|員工餐廳|Kantin
Menus, allergies and catering|Thực đơn, dị ứng và đặt tiệc|菜单、过敏和订餐|เมนู การแพ้อาหาร และจัดเลี้ยง|菜單、過敏與外燴|Menu, alergi, dan katering
data|priya.nair|chart-growth|Data Desk|Bộ phận Dữ liệu|数据服务|ฝ่ายข้อมูล|數據服務|Layanan Data
Reports and dashboards|Báo cáo và bảng điều khiển|报表和仪表板|รายงานและแดชบอร์ด|報表與儀表板|Laporan dan dasbor
legal|daniel.foster||Legal|Pháp chế|法务|ฝ่ายกฎหมาย|法務|Hukum
Contracts, licences and data protection|Hợp đồng, giấy phép và bảo vệ dữ liệu|合同、许可和数据保护|สัญญา ใบอนุญาต และการคุ้มครองข้อมูล|合約、授權與資料保護|Kontrak, lisensi, dan perlindungan data
safety|tung.cao||Health & Safety|An toàn lao động|安全生产|ความปลอดภัยในการทำงาน|職業安全|Keselamatan Kerja
|||||
welcome|thao.vu|gifts|New Joiners|Nhân viên mới|新员工支持|พนักงานใหม่|新進同仁|Karyawan Baru
Everything for the first hundred days|Mọi thứ cho một trăm ngày đầu|入职头一百天的一切|ทุกเรื่องใน 100 วันแรก|到職前一百天的大小事|Semua untuk seratus hari pertama
sustainability|dewi.lestari|forest|Green Office||||永續辦公室|Kantor Hijau
Ideas that save energy and paper|||||
`

/** Teams that colleagues can turn to. */
export const SUPPORT_SERVICES = SERVICES.trim()
  .split(/\n(?=\w+\|)/)
  .map((entry) => {
    const [first = '', second = ''] = entry.split('\n')
    const [id, leader = '', picture, ...names] = first.split('|')
    return {
      supportContactId: `service-${id}`,
      /** An account name. */
      leader,
      picture: picture && `posts/${picture}-small.webp`,
      names: texts(names.join('|')),
      descriptions: texts(second),
    }
  })
