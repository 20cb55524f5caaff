/**
 * Format: "== id | folder | picture | properties | search words", then for each language "-- code", "# title",
 * "! highlight" and the text in Markdown. `wiki:id` is a link to another document.
 */
export const PEOPLE = `
== annual-leave | annual | island-morning | pick ask=people request=leave files=travel-guide.pdf,quarter-numbers.xlsx
-- en
# Annual leave: days, rules, how to ask
! Fourteen days a year, for everybody. Ask in the app; your line manager decides within two working days.
## What you get
Everybody has **14 days** a year. The leave request shows how many of them you have used.

| How long | Days |
|---|---|
| In a year | 14 |
| In one request | up to 12 |
| At least | half a day |

## How to ask
1. Open **Work** and choose **Leave request**.
2. Pick the days. Half days are fine.
3. Your line manager gets it at once and answers within two working days.

> Planning more than a week? Tell your team early, so that somebody can take over.

![A morning worth a day off](posts/island-morning.webp)

## At the end of the year
- Up to **5 days** move on to the next year by themselves.
- Use them by **31 March**. After that they are gone.
- Days are paid out only when you leave the company.

Are you ill during your holiday? Read [Sick days](wiki:sick-days): those days come back to you.
-- vi
# Phép năm: số ngày, quy định, cách xin nghỉ
! Mười bốn ngày mỗi năm cho tất cả mọi người. Xin nghỉ ngay trong ứng dụng; quản lý trả lời trong hai ngày làm việc.
## Bạn có bao nhiêu ngày
Mọi người đều có **14 ngày** mỗi năm. Đơn xin nghỉ phép cho biết bạn đã dùng bao nhiêu ngày.

| Thời gian nghỉ | Số ngày |
|---|---|
| Cả năm | 14 |
| Một lần xin | tối đa 12 |
| Ít nhất | nửa ngày |

## Cách xin nghỉ
1. Mở **Công việc**, chọn **Đơn xin nghỉ phép**.
2. Chọn ngày. Nghỉ nửa ngày cũng được.
3. Quản lý trực tiếp nhận đơn ngay và trả lời trong hai ngày làm việc.

> Định nghỉ hơn một tuần? Hãy báo sớm để cả đội sắp xếp người thay.

## Cuối năm
- Tối đa **5 ngày** được tự động chuyển sang năm sau.
- Hãy dùng trước **31/3**, sau đó số ngày này hết hạn.
-- zhCn
# 年假：天数、规则与申请方式
! 每年 14 天，人人相同。在应用内申请，直属主管两个工作日内答复。
## 你有多少天
每人每年有 **14 天**，在请假申请里可以看到已用天数。

| 时长 | 天数 |
|---|---|
| 全年 | 14 |
| 单次申请 | 最多 12 |
| 最短 | 半天 |

## 如何申请
1. 打开**工作**，选择**请假申请**。
2. 选择日期，可以请半天。
3. 直属主管会立即收到，并在两个工作日内答复。

## 年底
- 最多 **5 天**自动结转到下一年。
- 请在 **3 月 31 日**前用完。
-- th
# ลาพักร้อน: จำนวนวัน กฎ และวิธีขอลา
! ปีละ 14 วันเท่ากันทุกคน ขอลาได้ในแอป หัวหน้าจะตอบภายในสองวันทำการ
## คุณมีกี่วัน
ทุกคนมี **14 วัน** ต่อปี ขอลาได้ครั้งละไม่เกิน 12 วัน

## วิธีขอลา
1. เปิด **งาน** แล้วเลือก **คำขอลา**
2. เลือกวัน ลาครึ่งวันก็ได้
3. หัวหน้างานได้รับทันที และตอบภายในสองวันทำการ

## สิ้นปี
- ยกไปปีหน้าได้ไม่เกิน **5 วัน** โดยอัตโนมัติ
- ใช้ให้หมดภายใน **31 มีนาคม**
-- zhTw
# 特休：天數、規則與申請方式
! 每年 14 天，人人相同。在 App 內申請，直屬主管兩個工作天內答覆。
## 你有多少天
每人每年有 **14 天**，單次最多申請 12 天。

## 如何申請
1. 打開**工作**，選擇**請假申請**。
2. 選擇日期，可以請半天。
3. 直屬主管會立即收到，並在兩個工作天內答覆。

## 年底
- 最多 **5 天**自動遞延到下一年。
- 請在 **3 月 31 日**前用完。
-- id
# Cuti tahunan: jumlah hari, aturan, cara mengajukan
! Empat belas hari setahun untuk semua orang. Ajukan di aplikasi; atasan menjawab dalam dua hari kerja.
## Jumlah hari Anda
Semua orang mendapat **14 hari** setahun, paling banyak 12 hari dalam satu pengajuan.

## Cara mengajukan
1. Buka **Pekerjaan**, pilih **Pengajuan cuti**.
2. Pilih tanggalnya. Setengah hari juga boleh.
3. Atasan langsung menerimanya saat itu juga dan menjawab dalam dua hari kerja.

## Akhir tahun
- Sampai **5 hari** pindah otomatis ke tahun berikutnya.
- Pakai sebelum **31 Maret**.

== sick-days | leave | oranges | ask=people request=leave | sick leave 病假 ลาป่วย cuti sakit
-- en
# Sick days
! Tell your manager before ten, rest, and send a doctor's note from the third day on.
## On the first morning
Write to your line manager before 10:00. One line is enough; nobody needs to know what you have.

## From the third day on
- Send a doctor's note to the People Team.
- Ask somebody to look after what cannot wait.
- Log out of chat. We mean it.

> You are not lazy when you are ill. You are ill.

## Ill during your holiday?
With a doctor's note, those days go back to your [annual leave](wiki:annual-leave).
-- vi
# Nghỉ ốm
! Báo quản lý trước 10 giờ, nghỉ ngơi, và gửi giấy khám bệnh từ ngày thứ ba.
## Buổi sáng đầu tiên
Nhắn cho quản lý trực tiếp trước 10:00. Một dòng là đủ, không cần nói bạn bị gì.

## Từ ngày thứ ba
- Gửi giấy khám bệnh cho Đội Nhân sự.
- Nhờ đồng nghiệp xem việc không thể chờ.

== public-holidays | annual | lanterns | ask=people files=quarter-numbers.xlsx
-- en
# Public holidays in our nine offices
! You take the holidays of the office in your contract, wherever you happen to be that day.
| Office | Days | The long one |
|---|---|---|
| Ho Chi Minh City, Hanoi | 11 | Tết, a week in January or February |
| Shanghai, Shenzhen | 13 | Spring Festival |
| Taipei | 12 | Lunar New Year |
| Bangkok | 16 | Songkran in April |
| Jakarta | 16 | Lebaran |
| Singapore | 11 | Chinese New Year |
| London | 8 | Christmas |

The leave request skips only Vietnam's fixed holidays: 1 January, 30 April, 1 May and 2 September. Deselect the others yourself.

Working for a team elsewhere? Agree on the days at the start of the year and write them into the shared calendar.
-- vi
# Ngày lễ ở chín văn phòng
! Bạn nghỉ lễ theo văn phòng ghi trong hợp đồng, dù hôm đó bạn ở đâu.
| Văn phòng | Số ngày | Kỳ nghỉ dài |
|---|---|---|
| TP. Hồ Chí Minh, Hà Nội | 11 | Tết, một tuần vào tháng 1 hoặc tháng 2 |
| Thượng Hải, Thâm Quyến | 13 | Tết Nguyên đán |
| Đài Bắc | 12 | Tết Nguyên đán |
| Bangkok | 16 | Songkran vào tháng 4 |
| Jakarta | 16 | Lebaran |
| Singapore | 11 | Tết Nguyên đán |
| London | 8 | Giáng sinh |

Đơn xin nghỉ phép chỉ tự bỏ qua các ngày lễ cố định của Việt Nam: 1/1, 30/4, 1/5 và 2/9. Các ngày lễ khác, bạn tự bỏ chọn nhé.

Làm việc cho đội ở nơi khác? Hãy thống nhất ngày nghỉ từ đầu năm và ghi vào lịch chung.
-- zhCn
# 九个办公室的法定节假日
! 按合同所属的办公室放假，当天人在哪里都一样。
| 办公室 | 天数 | 长假 |
|---|---|---|
| 胡志明市、河内 | 11 | 越南春节，一月或二月，放一周 |
| 上海、深圳 | 13 | 春节 |
| 台北 | 12 | 春节 |
| 曼谷 | 16 | 四月的泼水节 |
| 雅加达 | 16 | 开斋节 |
| 新加坡 | 11 | 农历新年 |
| 伦敦 | 8 | 圣诞节 |

请假申请只会自动跳过越南日期固定的假日：1 月 1 日、4 月 30 日、5 月 1 日和 9 月 2 日。其他假日请自行取消选择。

为其他地区的团队工作？年初先商定放假日期，写进共享日历。
-- th
# วันหยุดนักขัตฤกษ์ของทั้งเก้าออฟฟิศ
! คุณหยุดตามออฟฟิศที่ระบุในสัญญาจ้าง ไม่ว่าวันนั้นจะอยู่ที่ไหน
| ออฟฟิศ | จำนวนวัน | ช่วงหยุดยาว |
|---|---|---|
| โฮจิมินห์ซิตี้ ฮานอย | 11 | ตรุษเวียดนาม หนึ่งสัปดาห์ในเดือนมกราคมหรือกุมภาพันธ์ |
| เซี่ยงไฮ้ เซินเจิ้น | 13 | ตรุษจีน |
| ไทเป | 12 | ตรุษจีน |
| กรุงเทพฯ | 16 | สงกรานต์ในเดือนเมษายน |
| จาการ์ตา | 16 | วันอีดิลฟิตรี |
| สิงคโปร์ | 11 | ตรุษจีน |
| ลอนดอน | 8 | คริสต์มาส |

คำขอลาจะข้ามให้เฉพาะวันหยุดของเวียดนามที่ตรงกับวันเดิมทุกปี คือ 1 มกราคม 30 เมษายน 1 พฤษภาคม และ 2 กันยายน วันหยุดอื่นต้องเอาออกเอง

ทำงานกับทีมที่ออฟฟิศอื่นใช่ไหม ตกลงวันหยุดกันตั้งแต่ต้นปี แล้วลงไว้ในปฏิทินร่วม
-- zhTw
# 九個辦公室的國定假日
! 依合約所屬的辦公室放假，當天人在哪裡都一樣。
| 辦公室 | 天數 | 連假 |
|---|---|---|
| 胡志明市、河內 | 11 | 越南春節，一月或二月，放一週 |
| 上海、深圳 | 13 | 春節 |
| 台北 | 12 | 春節 |
| 曼谷 | 16 | 四月的潑水節 |
| 雅加達 | 16 | 開齋節 |
| 新加坡 | 11 | 農曆新年 |
| 倫敦 | 8 | 聖誕節 |

請假申請只會自動略過越南日期固定的假日：1 月 1 日、4 月 30 日、5 月 1 日和 9 月 2 日。其他假日請自行取消選取。

和其他地區的團隊合作？年初先講好放假日期，寫進共用行事曆。
-- id
# Hari libur nasional di sembilan kantor kita
! Anda libur menurut kantor dalam kontrak, di mana pun Anda berada hari itu.
| Kantor | Hari | Libur panjang |
|---|---|---|
| Kota Ho Chi Minh, Hanoi | 11 | Tết, seminggu pada bulan Januari atau Februari |
| Shanghai, Shenzhen | 13 | Imlek |
| Taipei | 12 | Imlek |
| Bangkok | 16 | Songkran pada bulan April |
| Jakarta | 16 | Lebaran |
| Singapura | 11 | Imlek |
| London | 8 | Natal |

Pengajuan cuti hanya melewati hari libur Vietnam yang tanggalnya tetap: 1 Januari, 30 April, 1 Mei, dan 2 September. Hari libur lainnya perlu Anda hapus sendiri dari pilihan.

Bekerja untuk tim di kantor lain? Sepakati hari liburnya di awal tahun dan catat di kalender bersama.

== carry-over | annual | |
-- en
# Days left in December?
! Five move on by themselves. The rest is a reason to close the laptop.
Look at **Work**, then **Leave request**: below the leave type you see how many of your 14 days you have used.

- **Five days or fewer:** do nothing. They are yours until 31 March.
- **More than five:** plan them now. Your manager has to let you take them.
- **Ill, or on parental leave this year?** Everything moves on, without a limit.

== wedding-and-moving | special | balloons | request=leave
-- en
# Weddings, funerals, moving house
! Life has its own calendar. These days come on top of your annual leave, and they are paid.
| Occasion | Days |
|---|---|
| Your own wedding | 3 |
| The wedding of your child | 1 |
| Death of a partner, parent or child | 3 |
| Death of a grandparent, brother or sister | 3 |
| Moving house | 1 a year |

The leave request has a type for your own wedding. For the other days, write to the People Team.

Take them within a month of the day itself. Nobody will ask for a photograph.
-- vi
# Cưới hỏi, tang lễ, chuyển nhà
! Cuộc sống có lịch riêng. Những ngày này được cộng thêm ngoài phép năm và vẫn hưởng lương.
| Dịp | Số ngày |
|---|---|
| Đám cưới của bạn | 3 |
| Đám cưới của con | 1 |
| Vợ, chồng, cha mẹ hoặc con qua đời | 3 |
| Chuyển nhà | 1 ngày mỗi năm |

Trong đơn xin nghỉ phép chỉ có đám cưới của bạn. Với các dịp khác, hãy báo cho Đội Nhân sự.

== volunteering | special | forest |
-- en
# Two days for a good cause
! Plant trees, teach, cook for others: two working days a year are yours to give.
Any registered organisation counts. Go alone or take your team along; teams get a small budget for tools and lunch.

1. Tell your manager the date and the place.
2. Write to the People Team, and they enter the days.
3. Send us a picture, if you like. We collect them for the year book.

![Where last year's teams planted](posts/forest.webp)

== study-leave | study | books | ask=people for=seniorityYear:1
-- en
# Study leave
! Up to ten days a year for exams and courses that take you further, after your first year.
## Who can take it
Everybody who has been here for a year, whatever the contract says about hours. The People Team enters the days for you.

## What counts
- Exams of a school or a university
- Courses that end with a certificate
- Language tests, if your work needs the language

## What does not
Conferences and company courses are work. They cost no leave at all: see [Courses and budgets](wiki:learning-budget).

== sabbatical | study | snow-peak | for=seniorityYear:5
-- en
# A longer break
! After five years you can take one to three months off. Your desk waits for you.
The first month is paid at half. The others are unpaid, and your insurance goes on.

- Talk to your manager **six months** ahead. The People Team enters the leave.
- Write down together who takes over what.
- Hand in your laptop, or lock it in a drawer. Both count as a break.

> I came back with a beard and three new ideas. One of them was good.

== core-hours | hours | desk-morning | pick ask=people
-- en
# When we work
! Eight hours between 7:00 and 20:00. From 10:00 to 15:00 we can all be reached.
## The frame
Start when you are awake and stop when you are done. Only the hours from **10:00 to 15:00** are shared: that is when you find everybody.

## Meetings
- None starts before 8:00 or after 17:00
- Across time zones: the early one in one week, the late one in the next
- On Friday afternoon only what cannot wait

## Overtime
It happens, but it is not a habit. Ask first, write it down, and take the time back within the month: [Overtime](wiki:overtime).
-- vi
# Giờ làm việc
! Tám giờ trong khoảng 7:00 đến 20:00. Từ 10:00 đến 15:00 ai cũng liên lạc được.
## Khung giờ
Bắt đầu khi tỉnh táo, dừng khi xong việc. Chỉ khung **10:00 đến 15:00** là chung cho mọi người.

## Họp
- Không bắt đầu họp trước 8:00 hoặc sau 17:00
- Chiều thứ Sáu chỉ họp việc không thể chờ

== work-from-home | hours | coffee | pick ask=people request=wfh | work from home WFH làm việc tại nhà 居家办公 ทำงานที่บ้าน ทำงานจากที่บ้าน kerja dari rumah
-- en
# Working from home
! As many days as you agree on with your team. New colleagues come in for the first month.
## Three things to agree on
1. **Which days?** Most teams keep Tuesday for the office.
2. **How do we see each other?** Cameras on at the start; after that as you like.
3. **What if the network fails?** Phone first, then the next café.

## What we give you
- A monitor and a chair, on loan: [Take a device home](wiki:take-home)
- 15 dollars a month towards your connection

## From another country
Up to 20 days a year. Ask the People Team before you book: taxes and visas travel with you.
-- zhTw
# 居家上班
! 天數與團隊商量決定。新同仁第一個月請到辦公室。
## 先說好三件事
1. **哪幾天？** 多數團隊把星期二留給辦公室。
2. **怎麼見面？** 開場開鏡頭，之後隨意。
3. **網路斷了怎麼辦？** 先打電話，再找附近的咖啡店。

== overtime | hours | | request=overtime
-- en
# Overtime
! Ask first, write it down, take it back.
Overtime counts when your manager has agreed to it beforehand. One message is enough.

| When | Time back |
|---|---|
| Working day | 1.5 hours for each hour |
| Weekend | 2 hours for each hour |
| Public holiday | 3 hours for each hour |

Take the time back within the month. Only what cannot be taken back is paid.

== part-time | hours | plants |
-- en
# Part time, for a while or for good
! Four days, six hours, every other Friday: tell us what would help.
Ask your manager three months ahead. We say yes unless the team could not go on without you, and then we look for another way together.

- Pay, leave and bonus follow your hours.
- Insurance stays whole.
- You can come back to full time within a year, without asking for a reason.

== parental-leave | family | gifts | ask=people files=team-day-plan.docx
-- en
# A child is coming
! Six months for mothers, six weeks for partners, and a soft way back.
## Before
Tell the People Team when you feel ready: they enter the leave for you. From the fifth month on you may work from home as much as you like, and nobody sends you on a trip.

## The leave
| Who | How long | Pay |
|---|---|---|
| Mother | 6 months | 100 % |
| Partner | 6 weeks | 100 % |
| Both, adopting | 3 months | 100 % |

## Coming back
Four days a week for the first three months, on full pay. There is a quiet room on every floor, with a fridge and a key.
-- vi
# Sắp có em bé
! Mẹ nghỉ sáu tháng, bố nghỉ sáu tuần, và trở lại thật nhẹ nhàng.
## Trước khi sinh
Báo cho Đội Nhân sự khi bạn sẵn sàng, họ sẽ đăng ký ngày nghỉ cho bạn. Từ tháng thứ năm, bạn có thể làm việc tại nhà bao nhiêu tùy ý.

## Khi trở lại
Ba tháng đầu làm bốn ngày mỗi tuần, hưởng nguyên lương. Tầng nào cũng có phòng riêng cho mẹ.

== school-and-sick-children | family | cake |
-- en
# When the school calls
! Go. Everything else can be sorted out from the taxi.
You have **twenty days a year** for the fevers of a child under three; the leave request has a type for them. For older children, school plays and closed kindergartens, take annual leave. Half days count too.

The offices in Ho Chi Minh City, Taipei and London have a family room. Bring the child, the homework and the headphones.

== caring-for-parents | family | oranges |
-- th
# ดูแลพ่อแม่
! ลาได้สิบวันต่อปีเพื่อดูแลพ่อแม่ที่เจ็บป่วย โดยได้รับเงินเดือนครึ่งหนึ่ง
บอกหัวหน้าและทีมบุคคลเมื่อทราบ ทีมบุคคลจะลงวันลาให้ ไม่ต้องมีใบรับรองแพทย์ในวันแรก

- ลาเป็นชั่วโมงได้
- ทำงานจากบ้านพ่อแม่ได้ หากมีอินเทอร์เน็ต
- ทีมสุขภาวะช่วยหาผู้ดูแลให้ได้

== payslip | pay | chart-growth | pick ask=payroll | salary 工资 เงินเดือน 薪資 gaji
-- en
# How to read your payslip
! It arrives on the 25th. Top left is what you earned, bottom right is what you get.
## Line by line
- **Base pay:** what your contract says
- **Allowances:** lunch, phone, travel to work
- **Insurance:** your half; the company pays the other
- **Tax:** worked out each month, set right in March

## Something is wrong?
Write to Payroll before the **28th**, and it is mended on the next slip. After that it takes a month longer.
-- vi
# Cách đọc phiếu lương
! Phiếu lương đến vào ngày 25. Góc trên bên trái là tiền bạn kiếm được, góc dưới bên phải là tiền bạn nhận.
- **Lương cơ bản:** theo hợp đồng
- **Phụ cấp:** ăn trưa, điện thoại, đi lại
- **Bảo hiểm:** phần của bạn, công ty trả phần còn lại
- **Thuế:** tính hằng tháng, quyết toán vào tháng Ba

== bonus | pay | trophy | ask=payroll for=level:3,4,5
-- en
# Bonus: how it is worked out
! Half of it is the company's year, half of it is yours.
We pay it in March, with the salary.

1. The company's part is the same share for everybody.
2. Your part follows from the talk you had in December.
3. Joined during the year? You get a twelfth for each month.

> If the number surprises you, the talk was not good enough. Ask for another one.

== salary-advance | pay | | request=advance
-- en
# An advance on your salary
! Up to one month's pay, once a year, without interest and without a story.
Fill in the form before the 10th and the money is there on the 12th. You pay it back in three parts, straight from your salary.

The request goes to Payroll alone. Your manager does not see it.

== health-insurance | insurance | dumbbells | pick ask=wellbeing files=travel-guide.pdf
-- en
# Health insurance: what is covered
! Show your insurance card. Most clinics send the bill to the insurer, not to you.
| What | Covered | A year |
|---|---|---|
| Doctor and medicine | 80 % | 1,500 USD |
| Hospital | 100 % | 40,000 USD |
| Teeth | 70 % | 400 USD |
| Glasses | 50 % | 150 USD |
| A talk with a therapist | 100 % | 12 hours |

## Your family
Partner and children can join for 25 dollars a month each. Do it in your first month, or in January.

## You paid yourself?
Take a picture of the bill and the prescription, and send both within 60 days.

== accident-insurance | insurance | misty-hills |
-- en
# Accidents, at work and elsewhere
! You are insured day and night, also on your motorbike, also on a mountain.
1. Get help first. The emergency number is on the back of your staff card.
2. Tell your manager or the reception on the same day.
3. Keep every bill.

The insurance covers treatment in full and your pay while you recover. Racing and free climbing are on you.

== talk-to-somebody | wellbeing | sunset-sea | ask=wellbeing
-- en
# Somebody to talk to
! Twelve hours a year with a therapist of your choice. We never learn who goes.
Work, love, sleep, money: everything counts. You book by yourself with the code on the back of your insurance card, in your own language, in person or by video.

![Ten minutes of sea. Sometimes that is enough.](videos/sea-waves.mp4)

Is it urgent? The line on your staff card answers at any hour, also on holidays.

== health-check | wellbeing | dumbbells | ask=wellbeing
-- en
# Your yearly health check
! One free morning in spring, with breakfast afterwards.
Come without breakfast and with your insurance card. It takes ninety minutes: blood, heart, eyes, back, and a doctor who has time for questions.

The results go to you alone. The company gets one number: how many came.

== sports-and-clubs | wellbeing | mountain-lake |
-- en
# Sports and clubs
! Twenty dollars a month for whatever makes you sweat.
Gym, pool, dance class or a football pitch: send the receipt with an **Expense report** and write "Sports" on it.

- **Runners:** whenever it is dry, at 17:30 from the main gate
- **Badminton:** Thursday, two courts, all levels
- **Hiking:** the first Saturday of the month

![The hike in October](posts/mountain-lake.webp)

== first-day | joining | team-faces | pick ask=welcome files=team-day-plan.docx,release-notes.txt
-- en
# Your first day
! Come at 9:30, bring an appetite and one good question.
## Before you come
- Sign the contract in the app
- Send a photograph for your staff card
- Tell us what you do not eat

## The day itself
| Time | What happens |
|---|---|
| 9:30 | Coffee at the reception; somebody is waiting for you |
| 10:00 | Laptop, phone, first sign-in |
| 12:00 | Lunch with your team, on us |
| 14:00 | A walk through the house |
| 16:00 | Go home. That was enough. |

![This is us](posts/team-faces.webp)

## And then?
Go on with [Your first week](wiki:first-week).
-- vi
# Ngày đầu tiên của bạn
! Đến lúc 9:30, mang theo bụng đói và một câu hỏi hay.
## Trước khi đến
- Ký hợp đồng trong ứng dụng
- Gửi ảnh để làm thẻ nhân viên
- Cho biết bạn không ăn được món gì

## Trong ngày
| Giờ | Việc |
|---|---|
| 9:30 | Cà phê ở quầy lễ tân, có người đang đợi bạn |
| 10:00 | Nhận laptop, điện thoại và đăng nhập |
| 12:00 | Ăn trưa cùng đội, công ty mời |
| 14:00 | Đi một vòng văn phòng |
-- th
# วันแรกของคุณ
! มาถึง 9:30 น. พร้อมความหิวและคำถามดี ๆ หนึ่งข้อ
## ก่อนมา
- เซ็นสัญญาในแอป
- ส่งรูปสำหรับบัตรพนักงาน

## ในวันนั้น
- 9:30 กาแฟที่แผนกต้อนรับ มีคนรอคุณอยู่
- 12:00 มื้อเที่ยงกับทีม บริษัทเลี้ยง
- 16:00 กลับบ้านได้ วันนี้พอแล้ว

== first-week | joining | team-call | ask=welcome
-- en
# Your first week
! Five days, five small goals. Nobody expects more.
1. **Monday:** get in, find the kitchen
2. **Tuesday:** sit beside somebody who does what you will do
3. **Wednesday:** read three documents here and say which one is unclear
4. **Thursday:** meet your buddy for lunch
5. **Friday:** show one small thing you made or mended

> The best question of your first week is the one that makes us change a page.

== buddies | joining | |
-- en
# What a buddy does
! Not your boss, not your trainer. The person who knows where the good biscuits are.
Every new colleague gets one for three months. Are you a buddy yourself? Then:

- have lunch together every week, on the company;
- answer what nobody dares to ask in a meeting;
- tell the manager nothing that was not meant for them.

== handbook | joining | books | pick whole=people
-- en
# The whole handbook
! All pages about people and benefits in one, for a long train ride.
`
