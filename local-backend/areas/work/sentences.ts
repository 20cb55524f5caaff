import { type Texts, texts } from '../../seed/languages'

/** Texts of requests, in the order en | vi | zhCn | th | zhTw | id. */
const table = (rows: string): Texts[] => rows.trim().split('\n').map(texts)

export const LEAVE = table(`
Family trip that we have planned since spring.|Chuyến đi gia đình đã lên kế hoạch từ mùa xuân.|从春天就计划好的家庭旅行。|ทริปครอบครัวที่วางแผนไว้ตั้งแต่ต้นปี|從春天就計畫好的家庭旅行。|Liburan keluarga yang sudah direncanakan sejak lama.
My sister gets married. Bảo looks after my board while I am away, and everything that cannot wait is in the handover note. I can be reached by phone in the evenings, but please try the team first: they know the launch as well as I do, and the wedding takes three days where I come from. Thank you all for taking over, I will bring sweets.|Đám cưới em gái mình. Công việc đã bàn giao đầy đủ cho cả nhóm, những việc gấp nằm trong ghi chú bàn giao. Buổi tối vẫn gọi điện được, nhưng mọi người thử hỏi nhóm trước nhé: ai cũng nắm rõ đợt ra mắt như mình, mà đám cưới ở quê thì kéo dài tận ba ngày. Cảm ơn cả nhà đã gánh giúp, khi về mình sẽ mang bánh cưới cho mọi người.|我妹妹结婚。工作已经全部交接给团队，不能等的事项都写在交接说明里。晚上可以打电话给我，但请先问团队：他们和我一样了解这次发布，而我们老家的婚礼要办三天。谢谢大家接手，我会带喜糖回来。|น้องสาวแต่งงาน ส่งมอบงานให้ทีมครบแล้ว เรื่องด่วนอยู่ในบันทึกส่งมอบงาน ช่วงเย็นยังโทรหาได้ แต่ลองถามทีมก่อนนะ ทุกคนรู้เรื่องงานเปิดตัวดีพอกัน ส่วนงานแต่งที่บ้านจัดสามวัน ขอบคุณทุกคนที่ช่วยรับช่วงต่อ เดี๋ยวจะเอาขนมงานแต่งมาฝาก|我妹妹結婚。工作已經全部交接給團隊，不能等的事項都寫在交接說明裡。晚上可以打電話給我，但請先問團隊：他們和我一樣了解這次發布，而我們老家的婚禮要辦三天。謝謝大家接手，我會帶喜糖回來。|Adik saya menikah. Pekerjaan sudah saya serahkan ke tim, semua yang mendesak ada di catatan serah terima. Malam hari saya bisa ditelepon, tapi tolong coba tim dulu: mereka paham peluncuran ini sebaik saya, dan pesta di kampung saya berlangsung tiga hari. Terima kasih sudah menggantikan saya, nanti saya bawakan kue.
Moving house at last.|Cuối cùng cũng chuyển nhà.|终于要搬家了。|ย้ายบ้านเสียที|終於要搬家了。|Akhirnya pindah rumah.
`)

export const HOME_OFFICE = table(`
The plumber is coming.|Thợ sửa ống nước đến nhà.|水管工要上门。|ช่างประปาเข้ามาที่บ้าน|水電師傅要來。|Tukang ledeng datang ke rumah.
Some quiet to finish the research report.|Cần yên tĩnh để hoàn thành báo cáo nghiên cứu.|需要安静地完成研究报告。|ขอเวลาเงียบ ๆ เพื่อเขียนรายงานวิจัยให้เสร็จ|需要安靜地完成研究報告。|Perlu ketenangan untuk menyelesaikan laporan riset.
`)

export const OVERTIME = table(`
Release: somebody has to watch the first orders come in.|Phát hành bản mới: cần người theo dõi những đơn hàng đầu tiên.|新版发布：需要有人盯着第一批订单。|ปล่อยระบบใหม่ ต้องมีคนเฝ้าดูออร์เดอร์แรก ๆ|新版發布：需要有人盯著第一批訂單。|Rilis: harus ada yang memantau pesanan pertama.
The warehouse moves to the new system. We count every shelf twice, look for the boxes that nobody has missed, and write the labels by hand whenever the printer gives up at two in the morning. The night shift of the neighbouring hall helps us carry, so please count their hours as well: they are on the second page of the list.|Kho chuyển sang hệ thống mới. Cả nhóm đếm từng kệ hai lần, tìm những thùng hàng không ai nhớ tới, và viết nhãn bằng tay mỗi khi máy in hỏng lúc hai giờ sáng. Ca đêm bên kho cạnh cũng sang khuân giúp, nên nhờ tính cả giờ của các bạn ấy: danh sách ở trang hai.||||
Stocktaking.|Kiểm kê kho.|盘点。|ตรวจนับสต็อก|盤點。|Stok opname.
`)

export const FAREWELL = table(`
After six good years I start something of my own.|Sau sáu năm gắn bó, mình bắt đầu việc riêng.|在这里度过美好的六年后，我要自己创业了。|หลังจากหกปีที่ดี ขอไปเริ่มอะไรของตัวเอง|在這裡度過美好的六年後，我要自己創業了。|Setelah enam tahun yang baik, saya memulai usaha sendiri.
`)

export const EQUIPMENT = table(`
For the new colleagues who start next month.|Cho các bạn mới vào tháng sau.|给下个月入职的新同事。|สำหรับเพื่อนร่วมงานใหม่ที่เริ่มเดือนหน้า|給下個月到職的新同事。|Untuk rekan baru yang mulai bulan depan.
Our team moves to another floor, so now is the best moment.|Nhóm mình chuyển tầng, nên làm luôn lúc này là tiện nhất.|团队要换楼层，趁现在一起办最方便。|ทีมกำลังย้ายชั้น ทำตอนนี้สะดวกที่สุด|團隊要換樓層，趁現在一起辦最方便。|Tim kami pindah lantai, jadi sekarang saat yang paling tepat.
One project has ended and the next begins: time to put our devices in order.|Một dự án kết thúc, dự án mới bắt đầu: đến lúc sắp xếp lại thiết bị.|一个项目结束，下一个开始，正好整理一下设备。|โครงการหนึ่งจบ อีกโครงการเริ่ม ถึงเวลาจัดอุปกรณ์ให้เรียบร้อย|一個專案結束，下一個開始，正好整理一下設備。|Satu proyek selesai dan yang berikutnya dimulai: saatnya menata perangkat kami.
`)

export const PAYMENT = table(`
Paper and markers for the autumn workshop.|Giấy và bút dạ cho hội thảo mùa thu.|秋季研讨会用的纸和马克笔。|กระดาษและปากกามาร์กเกอร์สำหรับเวิร์กช็อปฤดูใบไม้ร่วง|秋季研討會用的紙和麥克筆。|Kertas dan spidol untuk lokakarya musim gugur.
Folders and labels for the archive.|Bìa hồ sơ và nhãn cho kho lưu trữ.|档案室用的文件夹和标签。|แฟ้มและป้ายสำหรับห้องเก็บเอกสาร|檔案室用的資料夾和標籤。|Map dan label untuk arsip.
Pens, paper and sticky notes for the third floor.|Bút, giấy và giấy nhớ cho tầng ba.|三楼用的笔、纸和便利贴。|ปากกา กระดาษ และกระดาษโน้ตสำหรับชั้นสาม|三樓用的筆、紙和便利貼。|Pena, kertas, dan kertas tempel untuk lantai tiga.
`)

export const REASONS = table(`
Customer workshop in the new showroom|Hội thảo khách hàng tại phòng trưng bày mới|在新展厅举办客户研讨会|เวิร์กช็อปลูกค้าที่โชว์รูมใหม่|在新展廳舉辦客戶研討會|Lokakarya pelanggan di ruang pamer baru
Visit to the data centre|Thăm trung tâm dữ liệu|参观数据中心|เยี่ยมชมศูนย์ข้อมูล|參觀資料中心|Kunjungan ke pusat data
Training for the whole team|Đào tạo cho cả nhóm|全组培训|อบรมทั้งทีม|全組教育訓練|Pelatihan untuk seluruh tim
`)

export const PURCHASE = table(`
For the new showroom and its delivery van.|Cho phòng trưng bày mới và xe giao hàng của phòng.|用于新展厅和展厅的送货车。|สำหรับโชว์รูมใหม่และรถส่งของของโชว์รูม|用於新展廳和展廳的送貨車。|Untuk ruang pamer baru dan mobil pengantarnya.
To replace what last year has worn out.|Thay những thứ đã hao mòn trong năm qua.|更换去年用坏的东西。|เปลี่ยนของที่เสื่อมจากการใช้งานปีที่แล้ว|更換去年用壞的東西。|Mengganti yang sudah aus tahun lalu.
`)

export const CONTRACT = table(`
Rental contract for the showroom|Hợp đồng thuê phòng trưng bày|展厅租赁合同|สัญญาเช่าโชว์รูม|展廳租賃合約|Kontrak sewa ruang pamer
Framework agreement with the courier|Thỏa thuận khung với đơn vị chuyển phát|与快递公司的框架协议|ข้อตกลงหลักกับบริษัทขนส่ง|與快遞公司的框架協議|Perjanjian payung dengan kurir
Confidentiality agreement for the pilot|Thỏa thuận bảo mật cho dự án thí điểm|试点项目保密协议|ข้อตกลงรักษาความลับสำหรับโครงการนำร่อง|試辦專案保密協議|Perjanjian kerahasiaan untuk proyek percontohan
`)

export const PLEASE_SIGN = table(`
The other side has signed already. We can start as soon as your name is on it.|Bên kia đã ký rồi. Có chữ ký của bạn là bắt đầu được ngay.|对方已经签好。你签完我们就可以开始。|อีกฝ่ายเซ็นแล้ว พอคุณเซ็นเราก็เริ่มได้เลย|對方已經簽好。你簽完我們就可以開始。|Pihak lain sudah tanda tangan. Kita bisa mulai begitu Anda tanda tangan.
Please check page four, the dates have changed.|Xem giúp trang bốn nhé, ngày tháng đã đổi.|请看第四页，日期改了。|ช่วยดูหน้าสี่ วันที่เปลี่ยนแล้ว|請看第四頁，日期改了。|Tolong periksa halaman empat, tanggalnya berubah.
`)

export const TROUBLE = table(`
The projector in the Garden Room stays dark|Máy chiếu ở phòng Garden không lên hình|Garden Room 的投影仪不亮|โปรเจกเตอร์ห้อง Garden ไม่ติด|Garden Room 的投影機不亮|Proyektor di Garden Room tidak menyala
I cannot sign in to the screen in the Sky Lounge|Mình không đăng nhập được vào màn hình ở Sky Lounge|我登录不了 Sky Lounge 的屏幕|เข้าสู่ระบบจอที่ Sky Lounge ไม่ได้|我登入不了 Sky Lounge 的螢幕|Saya tidak bisa masuk ke akun saya di layar Sky Lounge
The camera in the Auditorium does not let me in|Mình không kết nối được với camera ở Auditorium|我连不上 Auditorium 的摄像头|เชื่อมต่อกล้องที่ Auditorium ไม่ได้|我連不上 Auditorium 的攝影機|Saya tidak bisa terhubung ke kamera di Auditorium
`)

export const DETAILS = table(`
It worked on Monday. Since then the lamp blinks three times and goes out again, whatever I plug in. I tried another cable, another laptop and another socket. The next meeting with guests is on Thursday at nine, so a spare one would help if the repair takes longer.|Hôm thứ Hai vẫn dùng được. Từ đó đến nay đèn nháy ba lần rồi tắt, cắm gì cũng vậy. Mình đã thử cáp khác, máy khác và ổ cắm khác. Chín giờ thứ Năm có họp với khách, nên nếu sửa lâu thì cho mượn máy dự phòng nhé.|周一还能用。之后指示灯闪三下就灭，接什么都一样。我换过线、换过电脑，也换过插座。周四九点要和客人开会，如果维修时间较长，希望能有备用设备。|วันจันทร์ยังใช้ได้ หลังจากนั้นไฟกะพริบสามครั้งแล้วดับ ไม่ว่าจะเสียบอะไร ลองเปลี่ยนสาย เปลี่ยนเครื่อง และเปลี่ยนปลั๊กแล้ว วันพฤหัสเก้าโมงมีประชุมกับแขก ถ้าซ่อมนานขอเครื่องสำรองด้วย|週一還能用。之後指示燈閃三下就滅，接什麼都一樣。我換過線、換過電腦，也換過插座。週四九點要和客人開會，如果維修時間較長，希望能有備用設備。|Hari Senin masih berfungsi. Sejak itu lampunya berkedip tiga kali lalu mati, apa pun yang saya colokkan. Saya sudah coba kabel, laptop, dan stopkontak lain. Rapat dengan tamu hari Kamis pukul sembilan, jadi tolong pinjamkan cadangan bila perbaikannya lama.
No hurry, whenever somebody passes by.|Không gấp, khi nào ai tiện ghé qua cũng được.|不急，有人路过时处理就行。|ไม่รีบ ใครผ่านมาเมื่อไรก็ได้|不急，有人路過時處理就行。|Tidak buru-buru, kapan saja ada yang lewat.
`)

export const SOLVED = table(`
One part had reached its end and is new now. Have a bright meeting!|Một linh kiện hết tuổi thọ, đã thay mới. Chúc buổi họp sáng sủa!|有个零件寿命到了，已经换新。祝会议顺利！|อะไหล่ชิ้นหนึ่งหมดอายุ เปลี่ยนให้ใหม่แล้ว ขอให้ประชุมราบรื่น!|有個零件壽命到了，已經換新。祝會議順利！|Satu komponennya sudah habis masa pakai dan kini diganti. Selamat rapat!
It has been set up anew. Please try again.|Thiết bị đã được cài đặt lại. Bạn thử lại nhé.|设备已重新设置，请再试一次。|ตั้งค่าอุปกรณ์ใหม่แล้ว ลองอีกครั้งได้เลย|設備已重新設定，請再試一次。|Perangkatnya sudah diatur ulang. Silakan coba lagi.
`)

export const FACE = table(`
New glasses, new pictures.|Kính mới, ảnh mới.|换了眼镜，换新照片。|แว่นใหม่ รูปใหม่|換了眼鏡，換新照片。|Kacamata baru, foto baru.
`)

export const TRIP = table(`
Rides and post to customers in the second week.|Đi lại và gửi đồ cho khách hàng tuần thứ hai.|第二周拜访客户的交通和寄件。|เดินทางและส่งของให้ลูกค้าสัปดาห์ที่สอง|第二週拜訪客戶的交通和寄件。|Perjalanan dan kiriman ke pelanggan pada minggu kedua.
`)

export const COMMENTS = table(`
Please have a look when you find a minute.|Rảnh thì xem giúp mình nhé.|有空请看一下。|ว่างแล้วช่วยดูให้หน่อย|有空請看一下。|Tolong dilihat kalau sempat.
I have added the missing file.|Mình đã bổ sung tệp còn thiếu.|我补上了缺少的文件。|เพิ่มไฟล์ที่ขาดแล้ว|我補上了缺少的檔案。|File yang kurang sudah saya tambahkan.
Is this still needed?|Cái này còn cần không?|这个还需要吗？|อันนี้ยังต้องใช้ไหม?|這個還需要嗎？|Apakah ini masih perlu?
Yes, with the same dates.|Có, vẫn ngày đó.|需要，日期不变。|ต้องใช้ วันเดิม|需要，日期不變。|Ya, dengan tanggal yang sama.
`)

export const ANSWERS = table(`
Fine with me.|Mình đồng ý.|没问题。|เห็นด้วย|沒問題。|Saya setuju.
Approved. Please keep the receipts.|Đã duyệt. Nhớ giữ hóa đơn nhé.|已批准，请保留发票。|อนุมัติ เก็บใบเสร็จไว้ด้วย|已核准，請保留發票。|Disetujui. Tolong simpan struknya.
`)

export const REFUSALS = table(`
Not this quarter. Let us talk about it in the autumn.|Quý này chưa được. Mùa thu mình bàn lại nhé.|这个季度不行，秋天再谈。|ไตรมาสนี้ยังไม่ได้ ไว้คุยกันช่วงปลายปี|這一季不行，秋天再談。|Belum kuartal ini. Kita bicarakan lagi nanti.
Please ask again with a second offer.|Gửi lại kèm báo giá thứ hai nhé.|请附上第二份报价再申请。|ส่งมาใหม่พร้อมใบเสนอราคาที่สองด้วย|請附上第二份報價再申請。|Tolong ajukan lagi dengan penawaran kedua.
`)
