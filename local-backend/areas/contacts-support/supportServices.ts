import { texts } from '../../seed/languages'

/** id | manager's account | picture | names. The next line is the description. Some texts are missing. */
const SERVICES = `
it|phuc.ly|servers|IT Services|Bộ phận hỗ trợ IT|IT 服务台|ศูนย์บริการไอที|IT 服務台|Layanan IT
Accounts, devices and networks|Tài khoản, thiết bị và mạng|账号、设备和网络|บัญชี อุปกรณ์ และเครือข่าย|帳號、設備與網路|Akun, perangkat, dan jaringan
people|thao.vu|team-faces|People Team|Đội Nhân sự|人事团队|ทีมบุคคล|人事團隊|Tim SDM
HR: contracts, leave and everything personal|Hợp đồng, nghỉ phép và chuyện cá nhân|合同、休假和个人事务||合約、休假與個人事務|
workplace|trang.mai|plants|Workplace Team|Đội Văn phòng|行政团队|ทีมอาคารสถานที่|行政團隊|Tim Kantor
Rooms, keys, parcels and parking|Phòng họp, chìa khóa, bưu phẩm và gửi xe|会议室、钥匙、包裹和停车|ห้องประชุม กุญแจ พัสดุ และที่จอดรถ|會議室、鑰匙、包裹與停車|Ruang, kunci, paket, dan parkir
payroll|yuchen.wu||Payroll|Bộ phận Tiền lương|薪酬组|ฝ่ายเงินเดือน|薪資組|Penggajian
Payslips, allowances and taxes|Phiếu lương, phụ cấp và thuế|工资单、津贴和税务|สลิปเงินเดือน เบี้ยเลี้ยง และภาษี|薪資單、津貼與稅務|Slip gaji, tunjangan, dan pajak
expenses|meiling.tsai||Expense Helpdesk|Hỗ trợ Chi phí|报销服务台|ฝ่ายช่วยเหลือค่าใช้จ่าย|報帳服務台|Layanan Klaim Biaya
Claims, advances and company cards|Đề nghị thanh toán, tạm ứng và thẻ công ty|报销、预支和公司卡|การเบิกจ่าย เงินทดรอง และบัตรบริษัท|報帳、預支與公司卡|Klaim, uang muka, dan kartu perusahaan
travel|siriporn.chai|island-morning|Travel Desk|Bộ phận Công tác|差旅服务|ฝ่ายการเดินทาง|差旅服務|Layanan Perjalanan
Flights, hotels and visas|Vé máy bay, khách sạn và thị thực|机票、酒店和签证|ตั๋วเครื่องบิน โรงแรม และวีซ่า|機票、飯店與簽證|Penerbangan, hotel, dan visa
recruiting|jing.liu||Recruiting|Tuyển dụng|招聘团队|ฝ่ายสรรหาบุคลากร|招募團隊|Rekrutmen
Open positions and referrals|Vị trí đang tuyển và giới thiệu ứng viên|空缺职位和内部推荐|ตำแหน่งว่างและการแนะนำเพื่อน|職缺與內部推薦|Lowongan dan rekomendasi
learning|emily.carter|books|Learning Lab|Phòng Đào tạo|学习中心|ศูนย์การเรียนรู้|學習中心|Pusat Belajar
Courses, coaching and languages|Khóa học, huấn luyện và ngoại ngữ|课程、辅导和语言学习|คอร์ส โค้ชชิ่ง และภาษา|課程、輔導與語言學習|Kursus, coaching, dan bahasa
wellbeing|nga.do|oranges|Wellbeing|Chăm sóc sức khỏe|身心健康|สุขภาวะพนักงาน|身心健康|Kesejahteraan
Health checks, insurance and somebody to talk to|Khám sức khỏe, bảo hiểm và người để tâm sự|体检、保险和倾诉|ตรวจสุขภาพ ประกัน และที่ปรึกษา|健檢、保險與心理諮商|Cek kesehatan, asuransi, dan teman bicara
security|duc.hoang|padlock|Information Security|An toàn thông tin|信息安全|ความปลอดภัยข้อมูล|資訊安全|Keamanan Informasi
Strange mails, lost devices and access rights|Email lạ, mất thiết bị và quyền truy cập|可疑邮件、设备丢失和访问权限|อีเมลต้องสงสัย อุปกรณ์หาย และสิทธิ์การเข้าถึง|可疑郵件、設備遺失與存取權限|Email aneh, perangkat hilang, dan hak akses
reception|trang.mai||Reception|Lễ tân|前台|แผนกต้อนรับ|櫃台|Resepsionis
Guests, badges and lost property|Khách đến, thẻ ra vào và đồ thất lạc|访客、门卡和失物|ผู้มาติดต่อ บัตรผ่าน และของหาย|訪客、識別證與失物|Tamu, kartu akses, dan barang hilang
mailroom|weijie.zhou|parcels|Mail Room|Phòng Bưu phẩm|收发室|ห้องไปรษณีย์|收發室|Ruang Pos
|||||
procurement|yifan.sun||Procurement|Mua sắm|采购团队|ฝ่ายจัดซื้อ|採購團隊|Pengadaan
Suppliers, orders and contracts|Nhà cung cấp, đơn hàng và hợp đồng|供应商、订单和合同|ผู้จัดจำหน่าย คำสั่งซื้อ และสัญญา|供應商、訂單與合約|Pemasok, pesanan, dan kontrak
fleet|tuan.bui||Company Cars|Đội xe|公司用车|รถบริษัท|公務車|Mobil Perusahaan
Bookings, fuel cards and repairs|Đặt xe, thẻ xăng và sửa chữa|预订、加油卡和维修||預約、加油卡與維修|Pemesanan, kartu bensin, dan perbaikan
brand|sophie.bennett|desk-morning|Brand Desk|Bộ phận Thương hiệu|品牌团队|ฝ่ายแบรนด์|品牌團隊|Tim Merek
Logos, slides and photographs|Logo, bản trình bày và hình ảnh|标志、演示文稿和照片|โลโก้ สไลด์ และภาพถ่าย|標誌、簡報與照片|Logo, slide, dan foto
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
parking|tuan.bui||Parking|Bãi đỗ xe|停车服务|ที่จอดรถ|停車服務|Parkir
Places for cars and bikes, and the gate that does not open|Chỗ đậu ô tô, xe máy và cổng không mở|汽车和单车车位，以及打不开的闸门|ที่จอดรถยนต์และจักรยาน และประตูที่ไม่ยอมเปิด|汽車與單車車位，以及打不開的閘門|Tempat mobil dan sepeda, serta gerbang yang tidak mau terbuka
visas|pimchanok.dee|skyline-wide|Moving Abroad|Chuyển công tác nước ngoài|外派支持|ย้ายไปทำงานต่างประเทศ|外派支援|Pindah ke Luar Negeri
Visas, flats and schools for colleagues who change the country|Thị thực, nhà ở và trường học cho đồng nghiệp ra nước ngoài|为外派同事办理签证、住房和学校|วีซ่า ที่พัก และโรงเรียนสำหรับเพื่อนร่วมงานที่ย้ายประเทศ|為外派同仁處理簽證、住房與學校|Visa, hunian, dan sekolah bagi rekan yang pindah negara
insurance|ratna.sari||Insurance Desk|Bảo hiểm|保险服务|ฝ่ายประกัน|保險服務|Asuransi
What is covered, and how to get it back|Những gì được chi trả và cách nhận lại|保障内容与理赔方法||保障內容與理賠方法|Apa yang ditanggung dan cara klaimnya
accounting|hanh.ngo||Accounting|Kế toán|会计组|ฝ่ายบัญชี|會計組|Akuntansi
Invoices in, invoices out|Hóa đơn vào, hóa đơn ra|||發票收付|
tax|anong.kaew||Tax Questions|Hỏi đáp về thuế|税务咨询|คำถามเรื่องภาษี|稅務諮詢|Pertanyaan Pajak
|||||
video|putu.wijaya|lanterns|Film Studio|Phòng dựng phim|视频工作室|สตูดิโอวิดีโอ|影片工作室|Studio Film
A camera, a quiet room and somebody who can cut|Máy quay, phòng yên tĩnh và người biết dựng phim|摄像机、安静的房间和会剪辑的人|กล้อง ห้องเงียบ และคนตัดต่อ|攝影機、安靜的房間和會剪輯的人|Kamera, ruang sunyi, dan penyunting
photos|yunhsuan.ho|balloons|Portrait Photos|Ảnh chân dung|肖像摄影|ถ่ายภาพบุคคล|人像攝影|Foto Potret
Ten minutes for a picture that looks like you|Mười phút cho một tấm ảnh đúng là bạn|十分钟，拍一张像你的照片|สิบนาทีกับภาพที่เหมือนคุณ|十分鐘拍出像你的照片|Sepuluh menit untuk foto yang mirip Anda
translation|oliver.grant|books|Translations|Dịch thuật|翻译服务|งานแปล|翻譯服務|Terjemahan
Six languages, by the next working day|Sáu ngôn ngữ, xong vào ngày làm việc kế tiếp|六种语言，下一个工作日交付|หกภาษา เสร็จในวันทำการถัดไป|六種語言，下一個工作日交件|Enam bahasa, selesai pada hari kerja berikutnya
printing|budi.setiawan||Print Shop|Phòng in|文印室|ห้องพิมพ์|影印中心|Percetakan
Posters, badges and everything larger than a sheet|Áp phích, thẻ và mọi thứ lớn hơn tờ giấy|海报、胸牌和各种大幅打印||海報、識別證和比紙大的一切|Poster, lencana, dan apa pun yang lebih besar dari kertas
furniture|somsak.jai|plants|Desks and Chairs|Bàn ghế|桌椅服务|โต๊ะและเก้าอี้|桌椅服務|Meja dan Kursi
A back that hurts is a reason to write to us|Đau lưng vì bàn ghế? Hãy viết cho chúng tôi|腰背不适就请联系我们|ปวดหลังก็ทักมาได้เลย|腰背不適就請聯絡我們|Punggung sakit adalah alasan untuk menghubungi kami
network|agus.hidayat|servers|Network Team|Đội Mạng|网络组|ทีมเครือข่าย|網路組|Tim Jaringan
Wi-Fi, cables and the way into the company from outside|Wi-Fi, cáp và kết nối vào công ty từ bên ngoài|Wi-Fi、网线和远程接入|Wi-Fi สายแลน และการเชื่อมต่อจากภายนอก|Wi-Fi、網路線與遠端連線|Wi-Fi, kabel, dan akses dari luar
assets|mengqi.he||Device Store|Kho thiết bị|设备库|คลังอุปกรณ์|設備庫|Gudang Perangkat
Laptops, screens and headphones, new and returned|Máy tính, màn hình và tai nghe, mới và trả lại|笔记本、显示器和耳机，领用与归还|โน้ตบุ๊ก จอ และหูฟัง ทั้งเบิกและคืน|筆電、螢幕與耳機，領用與歸還|Laptop, layar, dan headphone, baru maupun yang dikembalikan
meetings|grace.tan|team-call|Meeting Rooms|Phòng họp|会议室服务|ห้องประชุม|會議室服務|Ruang Rapat
Booked twice, locked or without a screen|Trùng lịch, khóa cửa hoặc thiếu màn hình|重复预订、上锁或没有屏幕|จองซ้อน ล็อก หรือไม่มีจอ|重複預約、上鎖或沒有螢幕|Jadwal bentrok, terkunci, atau tanpa layar
research|napat.srisuk||Research Panel|Nhóm Nghiên cứu|用户研究组|ทีมวิจัย|使用者研究組|Panel Riset
People who gladly try what you have made|Những người sẵn lòng thử sản phẩm của bạn|乐意试用你作品的人|คนที่ยินดีลองสิ่งที่คุณทำ|樂意試用你作品的人|Orang yang senang mencoba buatan Anda
partners|boyang.xu||Partner Desk|Bộ phận Đối tác|合作伙伴服务|ฝ่ายพันธมิตร|合作夥伴服務|Layanan Mitra
Who we work with, and on what terms||我们与谁合作、条件如何||我們與誰合作、條件如何|
customers|malee.thong|city-morning|Customer Voice|Tiếng nói khách hàng|客户之声|เสียงจากลูกค้า|客戶之聲|Suara Pelanggan
What customers praise and what they miss|Khách hàng khen gì và còn thấy thiếu gì|客户的赞赏与期待|ลูกค้าชมเรื่องไหนและอยากได้อะไรเพิ่ม|客戶的讚賞與期待|Apa yang dipuji pelanggan dan apa yang masih kurang
sports|bagus.santoso|dumbbells|Sports Clubs|Câu lạc bộ thể thao|运动俱乐部|ชมรมกีฬา|運動社團|Klub Olahraga
Football on Tuesdays, badminton on Thursdays, running whenever it is dry|Bóng đá thứ Ba, cầu lông thứ Năm, chạy bộ khi trời khô|周二足球，周四羽毛球，天晴就跑步|อังคารฟุตบอล พฤหัสแบดมินตัน ไม่มีฝนก็วิ่ง|週二足球，週四羽球，天晴就跑步|Selasa sepak bola, Kamis bulu tangkis, lari saat cerah
archive|jiahao.chen|||||||Arsip
|||||Berkas lama dan tempat menyimpannya
`

/** The support teams of the company. */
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
