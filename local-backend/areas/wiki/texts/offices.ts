export const OFFICES_AND_TRAVEL = `
== find-a-desk | desks | plants | pick ask=workplace
-- en
# Find a desk
! Sit wherever the light is green. Take everything with you in the evening.
- **Quiet:** floors 3 and 8, no calls
- **Loud:** floor 5, calls welcome
- **With a view:** floor 12, gone by 8:30

Lockers are on every floor; your card opens the one that you close.

![Floor 3, before the first coffee](posts/plants.webp)
-- vi
# Tìm bàn làm việc
! Ngồi ở bất cứ đâu có đèn xanh. Buổi chiều mang hết đồ theo.
- **Yên tĩnh:** tầng 3 và 8, không gọi điện
- **Ồn ào:** tầng 5, gọi thoải mái
- **Có cảnh đẹp:** tầng 12, hết chỗ lúc 8:30

== book-a-room | desks | team-call | pick ask=workplace request=room
-- en
# Book a meeting room
! In the calendar of your mail program, for up to two hours, in any of our nine offices.
1. Make the meeting, press **Rooms** and choose the size.
2. Nobody there after ten minutes? The room is free again.
3. Chairs in rows, drinks, a stage: ask with **Meeting room set-up** two days ahead.

| Size | Rooms in the tower |
|---|---|
| 2 | 14 |
| 6 | 9 |
| 12 | 4 |
| 60 | 1, on the ground floor |

== nine-offices | desks | skyline-wide | ask=reception | access card thẻ ra vào 门禁卡 บัตรเข้าออก 門禁卡 kartu akses
-- en
# Our nine offices
! Your card opens all of them. Say hello at the reception: they know the good lunch places.
| City | House | Good to know |
|---|---|---|
| Ho Chi Minh City | Riverside Tower | roof garden |
| Hanoi | Lakeside House | bicycles to borrow |
| Singapore | Harbour One | cold; bring a jumper |
| London | Bridge Yard | tea at four |
| Shanghai | Pudong Square | the best view |
| Shenzhen | Nanshan Park | workshop with tools |
| Bangkok | Sukhumvit Place | massage on Fridays |
| Taipei | Xinyi Centre | library |
| Jakarta | Sudirman Park | football on the roof |

![The skyline from Pudong Square](posts/skyline-wide.webp)

== guests | visitors | city-morning | pick ask=reception request=visitor
-- en
# Somebody visits you
! Register them the day before, and the badge is ready when they come.
Fetch your guests at the reception and bring them back. In between they may go wherever you go, except the server rooms.

Children and dogs are guests too. Dogs get a badge with a picture.

== parcels-and-mail | visitors | parcels | ask=mailroom request=parcel
-- en
# Parcels and letters
! Yours arrive at the ground floor. What you send leaves at four.
- You get a message when something is there. Bring your card.
- Private parcels are fine; furniture is not.
- Sending something? Fill in **Send a parcel** and show its QR code downstairs, where you print the label.

== parking | visitors | city-night | request=parking | đỗ xe gửi xe 停车 ที่จอดรถ parkir
-- en
# Parking
! Levels B1 and B2 are ours. After 9:30 it gets tight; two wheels always find a place.
Set up **Parking Gate Face Access** once, and the gate knows you. Eight places on B1 have a charger, four hours each.

Guests get a day pass at the reception.
-- zhTw
# 停車
! B1 和 B2 是我們的。九點半以後位子不多，兩輪永遠有位。
設定一次**停車場刷臉通行**，閘門就認得你。B1 有八個充電車位，每次四小時。

== fire | safety | city-dusk | pick ask=safety files=travel-guide.pdf
-- en
# The alarm rings
! Leave everything. Take the stairs. Meet at the fountain.
1. Go at once. Coats burn, people don't grow back.
2. Take whoever sits beside you along.
3. Stay at the fountain until your floor warden has counted you.

## Before it rings
Find the two ways out that are nearest to your desk. Walk one of them today; it takes a minute.
-- vi
# Chuông báo cháy reo
! Bỏ lại mọi thứ. Đi cầu thang bộ. Tập trung ở đài phun nước.
1. Đi ngay lập tức.
2. Đưa người ngồi cạnh đi cùng.
3. Ở lại đài phun nước cho đến khi được điểm danh.

== first-aid | safety | dumbbells | ask=safety
-- en
# First aid
! The green boxes hang beside the lifts. People with a green card know what to do.
Somebody does not breathe? Call the reception with **#9**, start pressing, and let somebody else fetch the white box from the wall. It talks to you.

Would you like a green card? The course takes one day, and there is cake.

== sit-well | safety | desk-morning |
-- en
# Sit well, stand often
! Eyes at the upper edge of the screen, feet on the floor, and up every half hour.
Our tables rise: hold the button for three seconds. The number that suits you is on the poster at the door.

Back pain? Ask for a chair check. Somebody comes with a ruler and a smile.

== book-a-trip | travel | island-morning | pick ask=travel request=travel files=travel-guide.pdf
-- en
# Book a business trip
! Two weeks ahead, trains before planes, one afternoon for the city.
## Before
1. Fill in **Business trip** with days and place.
2. Your manager confirms; the Travel Desk books.
3. Everything appears in your calendar, boarding pass included.

## What a night may cost
| City | Hotel | Food a day |
|---|---|---|
| Bangkok, Jakarta, Hanoi | 90 USD | 35 USD |
| Taipei, Shanghai, Shenzhen | 120 USD | 45 USD |
| Singapore, London | 190 USD | 65 USD |

> Take one afternoon to see the city. We mean it.

![From the hotel in Taipei](posts/city-dusk.webp)
-- vi
# Đặt chuyến công tác
! Trước hai tuần, ưu tiên tàu hỏa, và dành một buổi chiều cho thành phố.
1. Điền đơn **Công tác** với ngày và nơi đến.
2. Quản lý xác nhận, bộ phận Công tác đặt vé.
3. Mọi thứ hiện trong lịch của bạn.
-- zhCn
# 预订差旅
! 提前两周，火车优先，留一个下午看看城市。
1. 填写**出差**申请，写明日期和地点。
2. 主管确认后，由差旅服务预订。
3. 所有信息会出现在你的日历里。
-- th
# จองการเดินทางไปทำงาน
! ล่วงหน้าสองสัปดาห์ รถไฟก่อนเครื่องบิน และเก็บหนึ่งบ่ายไว้เที่ยวเมือง
1. กรอกแบบฟอร์ม **เดินทางไปทำงาน** พร้อมวันและสถานที่
2. หัวหน้ายืนยัน ฝ่ายการเดินทางจองให้
3. ทุกอย่างจะขึ้นในปฏิทินของคุณ
-- zhTw
# 預訂差旅
! 提前兩週，火車優先，留一個下午看看城市。
1. 填寫**出差**申請，寫明日期與地點。
2. 主管確認後，由差旅服務預訂。
3. 所有資訊會出現在你的行事曆裡。
-- id
# Pesan perjalanan dinas
! Pesan dua minggu sebelumnya, utamakan kereta daripada pesawat, dan sisakan satu sore untuk kotanya.
1. Isi formulir **Perjalanan dinas** dengan tanggal dan tempat.
2. Atasan menyetujui, Layanan Perjalanan memesan.
3. Semuanya muncul di kalender Anda.

== flight-late | travel | sunset-sea | ask=travel
-- en
# Your flight is late
! Stay where you are and write to the Travel Desk. They see it too, and they are faster than the queue.
- **Up to 3 hours:** eat something; we pay.
- **More:** a hotel is booked before you ask.
- **Cancelled:** take the train, if there is one.

Compensation for the delay belongs to you, not to us.

== travel-light | travel | rice-terraces |
-- en
# Packing for three days
! One bag, two chargers, no iron.
1. Laptop, charger, card reader
2. Shirts for each day, and one for the coffee
3. Shoes in which you can run for a train
4. An empty bottle
5. A small present from home: it opens more doors than a business card

![Bring these shoes](videos/over-the-hills.mp4)

== visa-basics | visas | misty-hills | ask=travel request=certificate
-- en
# Do I need a visa?
! Ask four weeks ahead. Some take three.
| From / to | Vietnam | China | Indonesia | United Kingdom |
|---|---|---|---|---|
| Vietnam | no | yes | no | yes |
| Thailand | no | no | no | yes |
| Singapore | no | no | no | no |
| Indonesia | no | yes | no | yes |

These are examples for short business visits; rules change. The Travel Desk knows today's.

== passport | visas | | ask=travel
-- en
# Your passport
! Six months beyond the trip, two empty pages, one photograph of the first page.
Keep the photograph on your phone. If the passport is lost, the embassy is half as slow.

A new one needs a certificate from us? It is ready the next morning.
`
