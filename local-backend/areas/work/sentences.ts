import { type Texts, texts } from '../../seed/languages'

/** Texts of requests, in the order en | vi | zhCn | th | zhTw | id. */
const table = (rows: string): Texts[] => rows.trim().split('\n').map(texts)

export const LEAVE = table(`
Family trip that we have planned since spring.|Chuyến đi gia đình đã lên kế hoạch từ mùa xuân.|从春天就计划好的家庭旅行。|ทริปครอบครัวที่วางแผนไว้ตั้งแต่ต้นปี|從春天就計畫好的家庭旅行。|Liburan keluarga yang sudah direncanakan sejak lama.
My sister gets married. Bảo looks after my board while I am away, and everything that cannot wait is in the handover note. I can be reached by phone in the evenings, but please try the team first: they know the launch as well as I do, and the wedding takes three days where I come from. Thank you all for taking over, I will bring sweets.|Đám cưới em gái mình. Công việc đã bàn giao đầy đủ cho cả nhóm, những việc gấp nằm trong ghi chú bàn giao. Buổi tối vẫn gọi điện được, nhưng mọi người thử hỏi nhóm trước nhé: ai cũng nắm rõ đợt ra mắt như mình, mà đám cưới ở quê thì kéo dài tận ba ngày. Cảm ơn cả nhà đã gánh giúp, khi về mình sẽ mang bánh cưới cho mọi người.|我妹妹结婚。工作已经全部交接给团队，不能等的事项都写在交接说明里。晚上可以打电话给我，但请先问团队：他们和我一样了解这次发布，而我们老家的婚礼要办三天。谢谢大家接手，我会带喜糖回来。|น้องสาวแต่งงาน ส่งมอบงานให้ทีมครบแล้ว เรื่องด่วนอยู่ในบันทึกส่งมอบงาน ช่วงเย็นยังโทรหาได้ แต่ลองถามทีมก่อนนะ ทุกคนรู้เรื่องงานเปิดตัวดีพอกัน ส่วนงานแต่งที่บ้านจัดสามวัน ขอบคุณทุกคนที่ช่วยรับช่วงต่อ เดี๋ยวจะเอาขนมงานแต่งมาฝาก|我妹妹結婚。工作已經全部交接給團隊，不能等的事項都寫在交接說明裡。晚上可以打電話給我，但請先問團隊：他們和我一樣了解這次發布，而我們老家的婚禮要辦三天。謝謝大家接手，我會帶喜糖回來。|Adik saya menikah. Pekerjaan sudah saya serahkan ke tim, semua yang mendesak ada di catatan serah terima. Malam hari saya bisa ditelepon, tapi tolong coba tim dulu: mereka paham peluncuran ini sebaik saya, dan pesta di kampung saya berlangsung tiga hari. Terima kasih sudah menggantikan saya, nanti saya bawakan kue.
Moving house at last.|Cuối cùng cũng chuyển nhà.|终于要搬家了。|ย้ายบ้านเสียที|終於要搬家了。|Akhirnya pindah rumah.
`)

export const HOME_OFFICE = table(`
The plumber comes on that day.|Hôm đó thợ sửa ống nước đến nhà.|那天水管工要上门。|วันนั้นช่างประปาเข้ามาที่บ้าน|那天水管工要來。|Tukang ledeng datang hari itu.
Two quiet days to finish the research report.|Hai ngày yên tĩnh để hoàn thành báo cáo nghiên cứu.|需要安静的两天完成研究报告。|ขอสองวันเงียบ ๆ เพื่อเขียนรายงานวิจัยให้เสร็จ|需要安靜的兩天完成研究報告。|Dua hari tenang untuk menyelesaikan laporan riset.
`)

export const OVERTIME = table(`
Release night: we watched the first orders come in.|Đêm phát hành: cả nhóm theo dõi những đơn hàng đầu tiên.|发布之夜：我们看着第一批订单进来。|คืนปล่อยระบบ ทีมเฝ้าดูออร์เดอร์แรก ๆ|發布之夜：我們看著第一批訂單進來。|Malam rilis: kami memantau pesanan pertama.
The warehouse moved to the new system on Friday night. We counted every shelf twice, found eleven boxes that nobody had missed, and wrote the labels anew by hand when the printer gave up at two in the morning. The night shift of the neighbouring hall helped us carry, so please count their hours as well: they are on the second page of the list.|Kho chuyển sang hệ thống mới vào đêm thứ Sáu. Cả nhóm đếm từng kệ hai lần, tìm ra mười một thùng hàng không ai nhớ tới, và viết lại nhãn bằng tay khi máy in hỏng lúc hai giờ sáng. Ca đêm bên kho cạnh cũng sang khuân giúp, nên nhờ tính cả giờ của các bạn ấy: danh sách ở trang hai.||||
Stocktaking on Saturday.|Kiểm kê kho hôm thứ Bảy.|周六盘点。|ตรวจนับสต็อกวันเสาร์|週六盤點。|Stok opname hari Sabtu.
`)

export const FAREWELL = table(`
After six good years I start something of my own.|Sau sáu năm gắn bó, mình bắt đầu việc riêng.|在这里度过美好的六年后，我要自己创业了。|หลังจากหกปีที่ดี ขอไปเริ่มอะไรของตัวเอง|在這裡度過美好的六年後，我要自己創業了。|Setelah enam tahun yang baik, saya memulai usaha sendiri.
`)

export const EQUIPMENT = table(`
For the new colleagues who start next month.|Cho các bạn mới vào tháng sau.|给下个月入职的新同事。|สำหรับเพื่อนร่วมงานใหม่ที่เริ่มเดือนหน้า|給下個月到職的新同事。|Untuk rekan baru yang mulai bulan depan.
My laptop shuts down whenever the fan starts.|Máy của mình cứ tắt mỗi khi quạt chạy.|风扇一转，我的笔记本就关机。|แล็ปท็อปดับทุกครั้งที่พัดลมทำงาน|風扇一轉，我的筆電就關機。|Laptop saya mati setiap kipasnya menyala.
The project has ended, everything goes back to the store room.|Dự án kết thúc, trả toàn bộ thiết bị về kho.|项目结束，设备全部归还仓库。|โครงการจบแล้ว ส่งทุกอย่างคืนคลัง|專案結束，設備全部歸還倉庫。|Proyek selesai, semuanya kembali ke gudang.
`)

export const PAYMENT = table(`
Deposit for the autumn workshop.|Đặt cọc cho hội thảo mùa thu.|秋季研讨会定金。|มัดจำสำหรับเวิร์กช็อปฤดูใบไม้ร่วง|秋季研討會訂金。|Uang muka untuk lokakarya musim gugur.
Invoice of the translation office for May and June.|Hóa đơn dịch thuật tháng Năm và tháng Sáu.|翻译公司五月和六月的发票。|ใบแจ้งหนี้ค่าแปลเดือนพฤษภาคมและมิถุนายน|翻譯公司五月和六月的發票。|Tagihan kantor penerjemah bulan Mei dan Juni.
Pens, paper and sticky notes for the third floor.|Bút, giấy và giấy nhớ cho tầng ba.|三楼用的笔、纸和便利贴。|ปากกา กระดาษ และกระดาษโน้ตสำหรับชั้นสาม|三樓用的筆、紙和便利貼。|Pena, kertas, dan kertas tempel untuk lantai tiga.
`)

export const REASONS = table(`
Customer workshop in the new showroom|Hội thảo khách hàng tại phòng trưng bày mới|在新展厅举办客户研讨会|เวิร์กช็อปลูกค้าที่โชว์รูมใหม่|在新展廳舉辦客戶研討會|Lokakarya pelanggan di ruang pamer baru
Visit to the data centre|Thăm trung tâm dữ liệu|参观数据中心|เยี่ยมชมศูนย์ข้อมูล|參觀資料中心|Kunjungan ke pusat data
Training for the whole team|Đào tạo cho cả nhóm|全组培训|อบรมทั้งทีม|全組培訓|Pelatihan untuk seluruh tim
`)

export const PURCHASE = table(`
Furniture for the two new meeting rooms.|Nội thất cho hai phòng họp mới.|两间新会议室的家具。|เฟอร์นิเจอร์สำหรับห้องประชุมใหม่สองห้อง|兩間新會議室的家具。|Perabot untuk dua ruang rapat baru.
Spare parts for the delivery vans.|Phụ tùng cho xe giao hàng.|送货车的备件。|อะไหล่รถส่งของ|送貨車的備品。|Suku cadang mobil pengantar.
`)

export const CONTRACT = table(`
Rental contract for the showroom|Hợp đồng thuê phòng trưng bày|展厅租赁合同|สัญญาเช่าโชว์รูม|展廳租賃合約|Kontrak sewa ruang pamer
Framework agreement with the courier|Thỏa thuận khung với đơn vị chuyển phát|与快递公司的框架协议|ข้อตกลงหลักกับบริษัทขนส่ง|與快遞公司的框架協議|Perjanjian payung dengan kurir
Confidentiality agreement for the pilot|Thỏa thuận bảo mật cho dự án thí điểm|试点项目保密协议|ข้อตกลงรักษาความลับสำหรับโครงการนำร่อง|試點專案保密協議|Perjanjian kerahasiaan untuk proyek percontohan
`)

export const PLEASE_SIGN = table(`
The other side has signed already. We can start as soon as your name is on it.|Bên kia đã ký rồi. Có chữ ký của bạn là bắt đầu được ngay.|对方已经签好。您签完我们就可以开始。|อีกฝ่ายเซ็นแล้ว พอคุณเซ็นเราก็เริ่มได้เลย|對方已經簽好。您簽完我們就可以開始。|Pihak lain sudah tanda tangan. Kita bisa mulai begitu Anda tanda tangan.
Please check page four, the dates have changed.|Xem giúp trang bốn nhé, ngày tháng đã đổi.|请看第四页，日期改了。|ช่วยดูหน้าสี่ วันที่เปลี่ยนแล้ว|請看第四頁，日期改了。|Tolong periksa halaman empat, tanggalnya berubah.
`)

export const TROUBLE = table(`
The projector in the Garden Room stays dark|Máy chiếu ở phòng Garden không lên hình|Garden Room 的投影仪不亮|โปรเจกเตอร์ห้อง Garden ไม่ติด|Garden Room 的投影機不亮|Proyektor di Garden Room tidak menyala
I cannot reach the shared calendar|Mình không vào được lịch chung|我打不开共享日历|เข้าปฏิทินส่วนกลางไม่ได้|我打不開共用行事曆|Saya tidak bisa membuka kalender bersama
New badge for a visitor from abroad|Thẻ mới cho khách nước ngoài|为国外访客办理新门卡|ขอบัตรใหม่สำหรับแขกต่างประเทศ|為國外訪客辦理新門卡|Kartu baru untuk tamu dari luar negeri
`)

export const DETAILS = table(`
It worked on Monday. Since then the lamp blinks three times and goes out again, whatever I plug in. I tried another cable, another laptop and another socket. The next meeting with guests is on Thursday at nine, so a spare one would help if the repair takes longer.|Hôm thứ Hai vẫn dùng được. Từ đó đến nay đèn nháy ba lần rồi tắt, cắm gì cũng vậy. Mình đã thử cáp khác, máy khác và ổ cắm khác. Chín giờ thứ Năm có họp với khách, nên nếu sửa lâu thì cho mượn máy dự phòng nhé.|周一还能用。之后指示灯闪三下就灭，接什么都一样。我换过线、换过电脑，也换过插座。周四九点要和客人开会，如果维修时间较长，希望能有备用设备。|วันจันทร์ยังใช้ได้ หลังจากนั้นไฟกะพริบสามครั้งแล้วดับ ไม่ว่าจะเสียบอะไร ลองเปลี่ยนสาย เปลี่ยนเครื่อง และเปลี่ยนปลั๊กแล้ว วันพฤหัสเก้าโมงมีประชุมกับแขก ถ้าซ่อมนานขอเครื่องสำรองด้วย|週一還能用。之後指示燈閃三下就滅，接什麼都一樣。我換過線、換過電腦，也換過插座。週四九點要和客人開會，如果維修時間較長，希望能有備用設備。|Hari Senin masih berfungsi. Sejak itu lampunya berkedip tiga kali lalu mati, apa pun yang saya colokkan. Saya sudah coba kabel, laptop, dan stopkontak lain. Rapat dengan tamu hari Kamis pukul sembilan, jadi tolong pinjamkan cadangan bila perbaikannya lama.
No hurry, whenever somebody passes by.|Không gấp, khi nào ai tiện ghé qua cũng được.|不急，有人路过时处理就行。|ไม่รีบ ใครผ่านมาเมื่อไรก็ได้|不急，有人路過時處理就行。|Tidak buru-buru, kapan saja ada yang lewat.
`)

export const SOLVED = table(`
The lamp had reached its end and is new now. Have a bright meeting!|Bóng đèn hết tuổi thọ, đã thay mới. Chúc buổi họp sáng sủa!|灯泡寿命到了，已经换新。祝会议顺利！|หลอดหมดอายุ เปลี่ยนให้ใหม่แล้ว ขอให้ประชุมราบรื่น!|燈泡壽命到了，已經換新。祝會議順利！|Lampunya sudah habis masa pakai dan kini diganti. Selamat rapat!
You have been added to the group. Please sign in again.|Bạn đã được thêm vào nhóm. Vui lòng đăng nhập lại.|已将您加入群组，请重新登录。|เพิ่มคุณเข้ากลุ่มแล้ว กรุณาเข้าสู่ระบบใหม่|已將您加入群組，請重新登入。|Anda sudah ditambahkan ke grup. Silakan masuk lagi.
`)

export const FACE = table(`
New glasses, new pictures.|Kính mới, ảnh mới.|换了眼镜，换新照片。|แว่นใหม่ รูปใหม่|換了眼鏡，換新照片。|Kacamata baru, foto baru.
`)

export const TRIP = table(`
Rides to customers in the second week.|Di chuyển gặp khách hàng tuần thứ hai.|第二周拜访客户的交通。|เดินทางไปหาลูกค้าสัปดาห์ที่สอง|第二週拜訪客戶的交通。|Perjalanan ke pelanggan pada minggu kedua.
`)

export const COMMENTS = table(`
Please have a look when you find a minute.|Rảnh thì xem giúp mình nhé.|有空请看一下。|ว่างแล้วช่วยดูให้หน่อย|有空請看一下。|Tolong dilihat kalau sempat.
I have added the missing file.|Mình đã bổ sung tệp còn thiếu.|我补上了缺少的文件。|เพิ่มไฟล์ที่ขาดแล้ว|我補上了缺少的檔案。|Berkas yang kurang sudah saya tambahkan.
Is this still needed in June?|Tháng Sáu còn cần không?|六月还需要吗？|เดือนมิถุนายนยังต้องใช้ไหม?|六月還需要嗎？|Apakah ini masih perlu di bulan Juni?
Yes, with the same dates.|Có, vẫn ngày đó.|需要，日期不变。|ต้องใช้ วันเดิม|需要，日期不變。|Ya, dengan tanggal yang sama.
`)

export const ANSWERS = table(`
Fine with me.|Mình đồng ý.|没问题。|เห็นด้วย|沒問題。|Saya setuju.
Approved. Please keep the receipts.|Đã duyệt. Nhớ giữ hóa đơn nhé.|已批准，请保留发票。|อนุมัติ เก็บใบเสร็จไว้ด้วย|已核准，請保留發票。|Disetujui. Tolong simpan struknya.
`)

export const REFUSALS = table(`
Not this quarter. Let us talk about it in the autumn.|Quý này chưa được. Mùa thu mình bàn lại nhé.|这个季度不行，秋天再谈。|ไตรมาสนี้ยังไม่ได้ ไว้คุยกันช่วงปลายปี|這個季度不行，秋天再談。|Belum kuartal ini. Kita bicarakan lagi nanti.
Please ask again with a second offer.|Gửi lại kèm báo giá thứ hai nhé.|请附上第二份报价再申请。|ส่งมาใหม่พร้อมใบเสนอราคาที่สองด้วย|請附上第二份報價再申請。|Tolong ajukan lagi dengan penawaran kedua.
`)
