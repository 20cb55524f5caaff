/**
 * What the assistant knows, one table for each topic, in the order en | vi | zhCn | th | zhTw | id:
 * "?" example questions, "~" the status while it works, ":" its reasoning, "+" the first sentence of the
 * answer, "-" the facts, ">" the advice at the end.
 */
export const TOPICS = {
  leave: `
? How many days of leave do I have left?|Tôi còn bao nhiêu ngày phép?|我还剩多少天年假？|ฉันเหลือวันลากี่วัน|我還剩多少天特休？|Sisa cuti saya berapa hari?
? Can I carry leave over to next year?|Tôi có thể chuyển ngày phép sang năm sau không?|年假可以结转到明年吗？|ยกวันลาไปปีหน้าได้ไหม|特休可以遞延到明年嗎？|Apakah cuti bisa dibawa ke tahun depan?
? How do I ask for a day off?|Làm sao để xin nghỉ một ngày?|怎么申请休假？|ขอลาหยุดต้องทำอย่างไร|要怎麼申請休假？|Bagaimana cara mengajukan cuti?
~ Reading your leave balance|Đang xem số ngày phép của bạn|正在查询你的假期余额|กำลังดูวันลาคงเหลือของคุณ|正在查詢你的假期餘額|Membaca saldo cuti Anda
: The balance is in the leave system, and the rules are in the handbook. I need both: days left, what expires, and how to ask.|Số dư nằm trong hệ thống nghỉ phép, quy định nằm trong sổ tay. Cần cả hai: số ngày còn lại, ngày hết hạn và cách xin nghỉ.|余额在休假系统里，规则在员工手册里。两者都需要：剩余天数、到期时间和申请方式。|ยอดวันลาอยู่ในระบบลา ส่วนกฎอยู่ในคู่มือ ต้องใช้ทั้งสองอย่าง: วันที่เหลือ วันหมดอายุ และวิธีขอลา|餘額在休假系統裡，規則在員工手冊裡。兩者都需要：剩餘天數、到期時間與申請方式。|Saldo ada di sistem cuti, aturannya ada di buku panduan. Keduanya perlu: sisa hari, yang akan hangus, dan cara mengajukan.
+ You have **{leave} of your 14 days** of annual leave left this year.|Năm nay bạn còn **{leave} ngày** phép.|你今年还剩 **{leave} 天**年假。|ปีนี้คุณเหลือวันลาพักร้อน **{leave} วัน**|你今年還剩 **{leave} 天**特休。|Sisa cuti tahunan Anda tahun ini **{leave} hari**.
- **Carry over:** up to 5 days, to be used by 31 March|**Chuyển sang năm sau:** tối đa 5 ngày, dùng trước 31/3|**结转：** 最多 5 天，须在 3 月 31 日前使用|**ยกไปปีหน้า:** ได้ไม่เกิน 5 วัน ใช้ภายใน 31 มีนาคม|**遞延：** 最多 5 天，須在 3 月 31 日前使用|**Dibawa ke tahun depan:** paling banyak 5 hari, dipakai sebelum 31 Maret
- **How to ask:** open Work, choose Leave request, pick the days|**Cách xin nghỉ:** mở Công việc, chọn Đơn xin nghỉ phép, chọn ngày|**申请方式：** 打开“工作”，选择“请假申请”，再选日期|**วิธีขอลา:** เปิดเมนูงาน เลือกคำขอลา แล้วเลือกวัน|**申請方式：** 打開「工作」，選擇「請假申請」，再選日期|**Cara mengajukan:** buka Pekerjaan, pilih Pengajuan cuti, pilih tanggal
- **Who decides:** your line manager, usually within two working days|**Người duyệt:** quản lý trực tiếp, thường trong hai ngày làm việc|**审批人：** 你的直属主管，通常两个工作日内|**ผู้อนุมัติ:** หัวหน้างานของคุณ ปกติภายในสองวันทำการ|**核准人：** 你的直屬主管，通常兩個工作天內|**Yang menyetujui:** atasan langsung, biasanya dalam dua hari kerja
> Planning more than a week? Tell your team early, so that somebody can take over.|Định nghỉ hơn một tuần? Hãy báo sớm để cả đội sắp xếp người thay.|打算休一周以上？请尽早告诉团队，方便安排交接。|จะลามากกว่าหนึ่งสัปดาห์ใช่ไหม บอกทีมล่วงหน้าเพื่อจัดคนช่วยงาน|打算休一週以上？請盡早告訴團隊，方便安排交接。|Mau cuti lebih dari seminggu? Beri tahu tim lebih awal agar ada yang menggantikan.
`,
  assets: `
? Which devices are registered to me?|Tôi đang giữ những thiết bị nào?|我名下有哪些设备？|มีอุปกรณ์อะไรอยู่ในชื่อฉันบ้าง|我名下有哪些設備？|Perangkat apa saja atas nama saya?
? How do I return my old laptop?|Làm sao để trả lại laptop cũ?|怎么归还旧笔记本电脑？|คืนโน้ตบุ๊กเครื่องเก่าอย่างไร|要怎麼歸還舊筆電？|Bagaimana mengembalikan laptop lama?
? My monitor flickers. Can I get another one?|Màn hình của tôi bị nhấp nháy, đổi cái khác được không?|我的显示器闪屏，可以换一台吗？|จอของฉันกะพริบ เปลี่ยนได้ไหม|我的螢幕會閃，可以換一台嗎？|Monitor saya berkedip. Bisa ganti?
~ Looking through the asset register|Đang tra sổ tài sản|正在查看资产登记|กำลังดูทะเบียนทรัพย์สิน|正在查看資產清冊|Memeriksa daftar aset
: The register lists everything with a serial number. Repairs and returns go through IT Services, so the answer should say where to click.|Sổ tài sản ghi mọi thiết bị có số sê-ri. Sửa và trả đều qua bộ phận IT, nên cần chỉ rõ chỗ bấm.|登记册列有所有带序列号的设备。维修和归还由 IT 服务处理，所以要说明在哪里操作。|ทะเบียนมีอุปกรณ์ทุกชิ้นที่มีหมายเลขเครื่อง การซ่อมและคืนผ่านฝ่ายไอที จึงควรบอกว่ากดตรงไหน|清冊列有所有帶序號的設備。維修與歸還由 IT 服務處理，所以要說明在哪裡操作。|Daftar memuat semua perangkat bernomor seri. Perbaikan dan pengembalian lewat Layanan IT, jadi jawabannya harus menunjukkan letaknya.
+ **Working Tools** lists every device that is registered to you. Tap one, then choose:|**Công cụ làm việc** liệt kê mọi thiết bị bạn đang giữ. Chạm vào một thiết bị rồi chọn:|“办公设备”列出你名下的所有设备。点选一台，再选：|**อุปกรณ์ทำงาน** แสดงอุปกรณ์ทุกชิ้นที่อยู่ในชื่อคุณ แตะชิ้นที่ต้องการ แล้วเลือก:|「工作設備」列出你名下的所有設備。點選一台，再選：|**Peralatan kerja** memuat semua perangkat atas nama Anda. Ketuk salah satu, lalu pilih:
- **Return:** you no longer need it|**Trả:** bạn không cần dùng nữa|**归还：** 你不再需要它|**คืน:** ไม่ต้องใช้แล้ว|**歸還：** 你不再需要它|**Kembalikan:** Anda tidak memerlukannya lagi
- **Transfer:** a colleague takes it over|**Chuyển giao:** đồng nghiệp sẽ dùng tiếp|**转移：** 由同事接着使用|**โอน:** เพื่อนร่วมงานรับไปใช้ต่อ|**移轉：** 由同事接著使用|**Pindahkan:** rekan kerja akan memakainya
- **Lost:** you can't find it anywhere|**Báo mất:** bạn tìm khắp nơi không thấy|**报失：** 到处都找不到|**แจ้งหาย:** หาที่ไหนก็ไม่เจอ|**遺失：** 到處都找不到|**Hilang:** Anda tidak menemukannya di mana pun
> Something broken? Open Support Center and press Need Help.|Có gì hỏng? Mở Trung tâm hỗ trợ rồi bấm Cần hỗ trợ.|设备坏了？打开“支持中心”，点“需要帮助”。|มีอะไรเสียไหม เปิดศูนย์ช่วยเหลือ แล้วกดขอความช่วยเหลือ|設備壞了？打開「支援中心」，點「需要協助」。|Ada yang rusak? Buka Pusat bantuan, lalu ketuk Minta bantuan.
`,
  expenses: `
? How do I claim a taxi receipt?|Làm sao để được hoàn tiền taxi?|出租车发票怎么报销？|เบิกค่าแท็กซี่อย่างไร|計程車收據要怎麼報帳？|Bagaimana klaim kuitansi taksi?
? What is the daily allowance on business trips?|Công tác phí mỗi ngày là bao nhiêu?|出差每日补贴是多少？|เบี้ยเลี้ยงเดินทางวันละเท่าไร|出差每日津貼是多少？|Berapa uang harian perjalanan dinas?
? When will my expenses be paid?|Khi nào tôi được hoàn tiền đã chi?|报销款什么时候到账？|จะได้เงินคืนเมื่อไร|報帳款什麼時候入帳？|Kapan klaim biaya saya dibayar?
~ Checking the expense rules|Đang xem quy định chi phí|正在核对报销规则|กำลังดูระเบียบค่าใช้จ่าย|正在核對報帳規則|Memeriksa aturan biaya
: Every receipt needs an approval, whatever the amount. The payment day is the 15th.|Hóa đơn nào cũng cần duyệt, bất kể số tiền. Ngày chi trả là ngày 15.|所有票据都需要审批，不论金额。付款日是每月 15 日。|ใบเสร็จทุกใบต้องได้รับอนุมัติ ไม่ว่ายอดเท่าไร จ่ายเงินวันที่ 15|所有收據都需要核准，不論金額。付款日是每月 15 日。|Setiap kuitansi perlu persetujuan, berapa pun jumlahnya. Hari bayarnya tanggal 15.
+ Take a picture of the receipt, open Work and choose Expense report.|Chụp hóa đơn, mở Công việc rồi chọn Báo cáo chi phí.|拍下票据，打开“工作”，选择“费用报销”。|ถ่ายรูปใบเสร็จ เปิดเมนูงาน แล้วเลือกรายงานค่าใช้จ่าย|拍下收據，打開「工作」，選擇「費用報支」。|Foto kuitansinya, buka Pekerjaan, lalu pilih Laporan pengeluaran.
- **Who decides:** your line manager or Finance, whatever the amount|**Người duyệt:** quản lý trực tiếp hoặc phòng Tài chính, bất kể số tiền|**审批人：** 直属主管或财务，不论金额|**ผู้อนุมัติ:** หัวหน้างานหรือฝ่ายการเงิน ไม่ว่ายอดเท่าไร|**核准人：** 直屬主管或財務，不論金額|**Yang menyetujui:** atasan langsung atau Keuangan, berapa pun jumlahnya
- **Business trips:** 35 to 65 dollars a day for food, depending on the city|**Đi công tác:** 35 đến 65 đô la tiền ăn mỗi ngày, tùy thành phố|**出差：** 每天餐费 35 至 65 美元，视城市而定|**เดินทางไปทำงาน:** ค่าอาหารวันละ 35 ถึง 65 ดอลลาร์ แล้วแต่เมือง|**出差：** 每天餐費 35 至 65 美元，視城市而定|**Perjalanan dinas:** uang makan 35 sampai 65 dolar sehari, tergantung kotanya
- **Payment:** on the 15th of each month|**Chi trả:** ngày 15 hằng tháng|**付款：** 每月 15 日|**จ่ายเงิน:** ทุกวันที่ 15|**付款：** 每月 15 日|**Pembayaran:** tanggal 15 setiap bulan
> Keep the paper for 60 days: Finance sometimes asks for it.|Hãy giữ bản giấy 60 ngày: đôi khi phòng Tài chính cần xem.|纸质票据请保留 60 天，财务偶尔会抽查。|เก็บใบเสร็จตัวจริงไว้ 60 วัน บางครั้งฝ่ายการเงินขอดู|紙本請保留 60 天，財務偶爾會抽查。|Simpan kertasnya 60 hari: kadang Keuangan memintanya.
`,
  parking: `
? Where can I park at the office?|Tôi có thể đỗ xe ở đâu tại văn phòng?|办公室哪里可以停车？|จอดรถที่ออฟฟิศได้ที่ไหน|辦公室哪裡可以停車？|Di mana saya bisa parkir di kantor?
? Can a guest use our car park?|Khách có được dùng bãi xe của công ty không?|访客可以用我们的停车场吗？|แขกใช้ลานจอดของเราได้ไหม|訪客可以使用我們的停車場嗎？|Apakah tamu boleh parkir di tempat kita?
? Is there a place to charge my car?|Có chỗ sạc xe điện không?|有充电车位吗？|มีที่ชาร์จรถไหม|有充電車位嗎？|Apakah ada tempat mengisi daya mobil?
~ Asking the car park for free places|Đang hỏi bãi xe còn chỗ không|正在查询空车位|กำลังดูที่จอดว่าง|正在查詢空車位|Menanyakan tempat parkir kosong
: Free places change by the minute, so I give the number of now and the way in.|Số chỗ trống thay đổi từng phút, nên tôi báo số hiện tại và cách vào bãi.|空位随时变化，所以给出当前数字和进场方式。|ที่ว่างเปลี่ยนทุกนาที จึงบอกจำนวนตอนนี้และวิธีเข้า|空位隨時變化，所以提供目前數字與進場方式。|Tempat kosong berubah setiap menit, jadi saya sebut jumlah sekarang dan cara masuknya.
+ Levels B1 and B2 are ours, with **{n} places free** right now.|Tầng B1 và B2 là của công ty, hiện còn **{n} chỗ trống**.|B1 和 B2 层是我们的车位，目前还有 **{n} 个空位**。|ชั้น B1 และ B2 เป็นของเรา ตอนนี้ว่าง **{n} ที่**|B1 與 B2 層是我們的車位，目前還有 **{n} 個空位**。|Lantai B1 dan B2 milik kita, sekarang ada **{n} tempat kosong**.
- Set up **Parking Gate Face Access** once, and the gate knows you|Thiết lập **Qua cổng bãi xe bằng khuôn mặt** một lần, cổng sẽ nhận ra bạn|设置一次**停车场刷脸通行**，闸门就认得你|ตั้งค่า **เข้าลานจอดรถด้วยใบหน้า** ครั้งเดียว ประตูก็จำคุณได้|設定一次**停車場刷臉通行**，閘門就認得你|Atur **Akses parkir dengan wajah** sekali saja, dan gerbang mengenali Anda
- Guests get a day pass at the reception|Khách nhận vé ngày ở lễ tân|访客在前台领取当日通行证|แขกรับบัตรรายวันที่แผนกต้อนรับ|訪客在櫃台領取當日通行證|Tamu mendapat kartu harian di resepsionis
- Eight places on B1 have a charger, four hours each|Tám chỗ ở B1 có trạm sạc, mỗi lượt bốn tiếng|B1 层有 8 个充电车位，每次限 4 小时|ชั้น B1 มีที่ชาร์จแปดที่ ครั้งละสี่ชั่วโมง|B1 層有 8 個充電車位，每次限 4 小時|Delapan tempat di B1 punya pengisi daya, masing-masing empat jam
> After 9:30 it gets tight. Two wheels always find a place.|Sau 9:30 sẽ khá chật. Xe hai bánh thì lúc nào cũng có chỗ.|9:30 以后比较紧张，两轮车随时有位。|หลัง 9:30 จะเริ่มแน่น รถสองล้อมีที่เสมอ|9:30 以後比較緊張，兩輪車隨時有位。|Setelah 9.30 mulai penuh. Roda dua selalu dapat tempat.
`,
  offices: `
? Where are our offices?|Công ty có những văn phòng nào?|我们有哪些办公室？|เรามีออฟฟิศที่ไหนบ้าง|我們有哪些辦公室？|Di mana saja kantor kita?
? How do I book a meeting room in another office?|Làm sao đặt phòng họp ở văn phòng khác?|怎么预订其他办公室的会议室？|จองห้องประชุมที่ออฟฟิศอื่นอย่างไร|要怎麼預訂其他辦公室的會議室？|Bagaimana memesan ruang rapat di kantor lain?
? What should I know before visiting Taipei?|Cần biết gì trước khi đến văn phòng Đài Bắc?|去台北办公室前要知道什么？|ก่อนไปออฟฟิศไทเปควรรู้อะไร|去台北辦公室前要知道什麼？|Apa yang perlu diketahui sebelum ke kantor Taipei?
~ Opening the office guide|Đang mở cẩm nang văn phòng|正在打开办公室指南|กำลังเปิดคู่มือออฟฟิศ|正在打開辦公室指南|Membuka panduan kantor
: Nine offices in nine cities. The guide has pictures, so I add some, and the way in for visitors.|Chín văn phòng. Cẩm nang có hình, nên tôi kèm vài tấm và cách vào cho khách.|共九个办公室。指南里有照片，我附上几张，并说明访客如何进入。|มีเก้าออฟฟิศ คู่มือมีรูป จึงแนบบางรูปพร้อมวิธีเข้าสำหรับผู้มาเยือน|共九個辦公室。指南裡有照片，我附上幾張，並說明訪客如何進入。|Ada sembilan kantor. Panduannya bergambar, jadi saya sertakan beberapa, juga cara masuk bagi tamu.
+ We have **nine offices** in Asia and Europe, and your card opens all of them.|Chúng ta có **chín văn phòng** ở châu Á và châu Âu, thẻ của bạn mở được tất cả.|我们在亚洲和欧洲共有 **9 个办公室**，你的员工卡都能刷。|เรามี **เก้าออฟฟิศ** ในเอเชียและยุโรป บัตรของคุณเปิดได้ทุกแห่ง|我們在亞洲與歐洲共有 **9 個辦公室**，你的員工證都能刷。|Kita punya **sembilan kantor** di Asia dan Eropa, dan kartu Anda membuka semuanya.
- **Rooms:** book them in your mail program's calendar, also for other offices|**Phòng họp:** đặt trong lịch của ứng dụng email, kể cả văn phòng khác|**会议室：** 在邮件程序的日历中预订，其他办公室也可以|**ห้องประชุม:** จองในปฏิทินของโปรแกรมอีเมล ออฟฟิศอื่นก็ได้|**會議室：** 在郵件程式的行事曆中預訂，其他辦公室也可以|**Ruang rapat:** pesan lewat kalender di aplikasi email, juga untuk kantor lain
- **Desks:** sit wherever a light is green|**Chỗ ngồi:** đèn xanh ở đâu thì ngồi đó|**工位：** 绿灯的位置都可以坐|**โต๊ะ:** นั่งได้ทุกที่ที่ไฟเขียว|**座位：** 綠燈的位置都可以坐|**Meja:** duduk di mana pun lampunya hijau
- **Wi-Fi:** connects by itself in every office|**Wi-Fi:** tự kết nối ở mọi văn phòng|**Wi-Fi：** 在各办公室自动连接|**Wi-Fi:** เชื่อมต่อเองทุกออฟฟิศ|**Wi-Fi：** 在各辦公室自動連線|**Wi-Fi:** tersambung sendiri di semua kantor
> Say hello at the reception on your first visit: they know the good lunch places.|Lần đầu đến, hãy chào lễ tân: họ biết quán ăn trưa nào ngon.|第一次去时跟前台打个招呼，他们知道附近哪里好吃。|ไปครั้งแรกลองทักแผนกต้อนรับ เขารู้จักร้านมื้อเที่ยงดี ๆ|第一次去時跟櫃台打個招呼，他們知道附近哪裡好吃。|Saat pertama berkunjung, sapa resepsionis: mereka tahu tempat makan siang yang enak.
`,
  it: `
? I forgot my password. What now?|Tôi quên mật khẩu, phải làm sao?|我忘记密码了，怎么办？|ฉันลืมรหัสผ่าน ทำอย่างไรดี|我忘記密碼了，怎麼辦？|Saya lupa kata sandi. Bagaimana?
? How do I connect to the VPN?|Kết nối VPN như thế nào?|怎么连接 VPN？|เชื่อมต่อ VPN อย่างไร|要怎麼連線 VPN？|Bagaimana menyambung ke VPN?
? The printer on my floor does not answer.|Máy in tầng tôi không phản hồi.|我这层的打印机没反应。|เครื่องพิมพ์ชั้นของฉันไม่ตอบสนอง|我這層的印表機沒反應。|Printer di lantai saya tidak merespons.
~ Searching the IT knowledge base|Đang tìm trong kho kiến thức IT|正在搜索 IT 知识库|กำลังค้นฐานความรู้ไอที|正在搜尋 IT 知識庫|Mencari di basis pengetahuan IT
: Most of these end well with three steps. If they don't help, a person should take over, so I add the service desk.|Phần lớn chỉ cần ba bước. Nếu không được thì cần người hỗ trợ, nên tôi kèm liên hệ.|多数情况三步就能解决。如果不行就需要人工处理，所以附上服务台联系方式。|ส่วนใหญ่แก้ได้ในสามขั้นตอน ถ้าไม่ได้ควรให้คนช่วย จึงแนบผู้ติดต่อ|多數情況三步就能解決。如果不行就需要人工處理，所以附上服務台聯絡方式。|Kebanyakan selesai dalam tiga langkah. Kalau tidak, perlu bantuan orang, jadi saya sertakan kontaknya.
+ Three steps solve this most of the time:|Thường chỉ cần ba bước:|通常三步就能解决：|ส่วนใหญ่แก้ได้ในสามขั้นตอน:|通常三步就能解決：|Biasanya tiga langkah ini cukup:
- Lock the computer and sign in again with your card|Khóa máy rồi đăng nhập lại bằng thẻ|锁定电脑，用员工卡重新登录|ล็อกเครื่องแล้วเข้าสู่ระบบใหม่ด้วยบัตร|鎖定電腦，用員工證重新登入|Kunci komputer lalu masuk lagi dengan kartu
- Confirm the request on your phone|Xác nhận yêu cầu trên điện thoại|在手机上确认请求|ยืนยันคำขอบนโทรศัพท์|在手機上確認請求|Konfirmasi permintaan di ponsel
- Wait a minute until everything has caught up|Chờ một phút để mọi thứ đồng bộ|等一分钟让系统同步|รอหนึ่งนาทีให้ระบบตามทัน|等一分鐘讓系統同步|Tunggu semenit sampai semuanya tersinkron
> Still stuck? Open Support Center and press Need Help: most questions are answered on the same day.|Vẫn chưa được? Mở Trung tâm hỗ trợ rồi bấm Cần hỗ trợ: phần lớn câu hỏi được trả lời ngay trong ngày.|还是不行？打开“支持中心”，点“需要帮助”，多数问题当天就有答复。|ยังไม่หายใช่ไหม เปิดศูนย์ช่วยเหลือ แล้วกดขอความช่วยเหลือ ส่วนใหญ่ได้คำตอบในวันเดียวกัน|還是不行？打開「支援中心」，點「需要協助」，多數問題當天就有答覆。|Masih macet? Buka Pusat bantuan, lalu ketuk Minta bantuan: kebanyakan pertanyaan dijawab di hari yang sama.
`,
  welcome: `
? What can you do for me?|Bạn có thể giúp gì cho tôi?|你能帮我做什么？|คุณช่วยอะไรฉันได้บ้าง|你能幫我做什麼？|Apa yang bisa Anda bantu?
? I am new here. Where do I start?|Tôi mới vào công ty, nên bắt đầu từ đâu?|我是新人，从哪里开始？|ฉันเพิ่งเริ่มงาน เริ่มจากตรงไหนดี|我是新人，要從哪裡開始？|Saya baru di sini. Mulai dari mana?
~ Thinking|Đang suy nghĩ|正在思考|กำลังคิด|正在思考|Berpikir
: A short list with examples helps more than a long description.|Một danh sách ngắn kèm ví dụ sẽ hữu ích hơn mô tả dài.|简短的清单加例子，比长篇介绍更有用。|รายการสั้น ๆ พร้อมตัวอย่างช่วยได้มากกว่าคำอธิบายยาว|簡短的清單加例子，比長篇介紹更有用。|Daftar singkat dengan contoh lebih membantu daripada penjelasan panjang.
+ Hello {name}! Ask me whatever slows you down at work.|Chào {name}! Có gì vướng trong công việc cứ hỏi tôi.|你好，{name}！工作中遇到的任何问题都可以问我。|สวัสดี {name}! ติดขัดเรื่องงานเรื่องไหนถามได้เลย|你好，{name}！工作上遇到的任何問題都可以問我。|Halo {name}! Tanyakan apa pun yang menghambat pekerjaan Anda.
- **Find things out:** leave, expenses, offices, colleagues|**Tra cứu:** nghỉ phép, chi phí, văn phòng, đồng nghiệp|**查询：** 休假、报销、办公室、同事|**ค้นหา:** วันลา ค่าใช้จ่าย ออฟฟิศ เพื่อนร่วมงาน|**查詢：** 休假、報帳、辦公室、同事|**Mencari tahu:** cuti, biaya, kantor, rekan kerja
- **Get things done:** plan a trip, invite a guest, write a file|**Làm giúp:** lên kế hoạch công tác, mời khách, soạn tài liệu|**办事：** 规划出差、邀请访客、撰写文件|**ช่วยทำ:** วางแผนเดินทาง เชิญแขก เขียนเอกสาร|**辦事：** 規劃出差、邀請訪客、撰寫文件|**Membereskan:** merencanakan perjalanan, mengundang tamu, menulis file
- **Make things:** charts, small pages and diagrams|**Tạo mới:** biểu đồ, trang nhỏ và sơ đồ|**制作：** 图表、小页面和流程图|**สร้าง:** กราฟ หน้าเว็บเล็ก ๆ และแผนผัง|**製作：** 圖表、小頁面與流程圖|**Membuat:** grafik, halaman kecil, dan diagram
> You can also show me a file or simply talk to me.|Bạn cũng có thể gửi tệp hoặc nói chuyện với tôi.|你也可以发文件给我，或直接用语音说。|จะส่งไฟล์ให้ดูหรือพูดกับฉันก็ได้|你也可以傳檔案給我，或直接用語音說。|Anda juga bisa menunjukkan file atau langsung berbicara.
`,
  other: `
? Where can I park at the office?|Tôi có thể đỗ xe ở đâu tại văn phòng?|办公室哪里可以停车？|จอดรถที่ออฟฟิศได้ที่ไหน|辦公室哪裡可以停車？|Di mana saya bisa parkir di kantor?
? Which devices are registered to me?|Tôi đang giữ những thiết bị nào?|我名下有哪些设备？|มีอุปกรณ์อะไรอยู่ในชื่อฉันบ้าง|我名下有哪些設備？|Perangkat apa saja atas nama saya?
~ Searching the handbook|Đang tìm trong sổ tay|正在搜索员工手册|กำลังค้นคู่มือ|正在搜尋員工手冊|Mencari di buku panduan
: Nothing in the handbook fits. I say so, and name the topics that I know.|Sổ tay không có mục nào khớp. Tôi nói rõ điều đó và nêu những chủ đề tôi biết.|手册里没有对应的内容。如实说明，并列出我熟悉的话题。|ในคู่มือไม่มีเรื่องที่ตรง จึงบอกตามจริง และบอกเรื่องที่ฉันรู้|手冊裡沒有對應的內容。如實說明，並列出我熟悉的主題。|Tidak ada yang cocok di panduan. Saya katakan apa adanya dan sebutkan topik yang saya kuasai.
+ This demo has prepared answers only, and none for this question. In real use, your company's own assistant answers here.|Bản demo chỉ có câu trả lời soạn sẵn và chưa có câu nào cho câu hỏi này. Khi dùng thật, trợ lý của công ty bạn sẽ trả lời ở đây.|演示版只有预先准备的回答，没有适合这个问题的。正式使用时，由你们公司自己的助手在这里回答。|เดโมนี้มีแต่คำตอบที่เตรียมไว้ และยังไม่มีคำตอบสำหรับคำถามนี้ เมื่อใช้จริง ผู้ช่วยของบริษัทคุณจะตอบที่นี่|示範版只有預先準備的回答，沒有適合這個問題的。正式使用時，由你們公司自己的助理在這裡回答。|Demo ini hanya punya jawaban siap pakai, dan belum ada untuk pertanyaan ini. Dalam pemakaian nyata, asisten perusahaan Anda sendiri yang menjawab di sini.
> You can ask me about leave, expenses, devices, parking and offices.|Bạn có thể hỏi tôi về nghỉ phép, chi phí, thiết bị, đỗ xe và văn phòng.|你可以问我休假、报销、设备、停车和办公室的问题。|ถามฉันได้เรื่องวันลา ค่าใช้จ่าย อุปกรณ์ ที่จอดรถ และออฟฟิศ|你可以問我休假、報帳、設備、停車與辦公室的問題。|Anda bisa bertanya soal cuti, biaya, perangkat, parkir, dan kantor.
`,
}
export type TopicName = keyof typeof TOPICS
