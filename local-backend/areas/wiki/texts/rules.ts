export const RULES = `
== expenses | expenses | chart-growth | pick ask=expenses request=expense files=quarter-numbers.xlsx,travel-guide.pdf
-- en
# Getting your money back
! Take a picture of the receipt and fill in one form. Paid on the 15th.
## How
1. Open **Work** and choose **Expense report**.
2. Add the picture, with amount, date and shop.
3. Say in one line what it was for.

## Who decides
Your line manager or Finance, whatever the amount. Under **Expense** you see whom it is waiting for.

Keep the paper for **60 days**: Finance sometimes asks for it.
-- vi
# Hoàn lại tiền cho bạn
! Chụp ảnh hóa đơn và điền một biểu mẫu. Chi trả vào ngày 15.
1. Mở **Công việc**, chọn **Báo cáo chi phí**.
2. Đính kèm ảnh, ghi số tiền, ngày và cửa hàng.
3. Ghi một dòng mục đích chi.

Quản lý trực tiếp hoặc Tài chính phê duyệt, bất kể số tiền. Trong **Chi phí**, bạn thấy đang chờ ai.
-- zhCn
# 报销流程
! 拍下收据，填一张表单。每月 15 日付款。
1. 打开**工作**，选择**费用报销**。
2. 附上照片，填写金额、日期和商家。
3. 用一句话说明用途。

无论金额多少，都由直属主管或财务审批。在**费用**里可以看到正在等谁处理。
-- th
# ขอเงินคืน
! ถ่ายรูปใบเสร็จแล้วกรอกแบบฟอร์มเดียว จ่ายทุกวันที่ 15
1. เปิด **งาน** แล้วเลือก **รายงานค่าใช้จ่าย**
2. แนบรูป พร้อมจำนวนเงิน วันที่ และร้าน
3. บอกหนึ่งบรรทัดว่าใช้ทำอะไร
-- zhTw
# 報帳流程
! 拍下收據，填一張表單。每月 15 日付款。
1. 打開**工作**，選擇**費用報支**。
2. 附上照片，填寫金額、日期與商家。
3. 用一句話說明用途。
-- id
# Cara mendapat penggantian biaya
! Foto struknya dan isi satu formulir. Dibayar tanggal 15.
1. Buka **Pekerjaan**, pilih **Laporan pengeluaran**.
2. Lampirkan fotonya, dengan jumlah, tanggal, dan toko.
3. Tulis keperluannya dalam satu baris.

== lost-receipt | expenses | | ask=expenses
-- en
# I lost the receipt
! Once is human. Write down what you remember.
Write "No receipt" into the **Expense report**, with shop, day and amount. Up to 30 dollars we take your word; above that, a line of your bank statement helps.

Three times a year is fine. The fourth time we talk.

== meals-and-gifts | expenses | noodles | pick ask=expenses
-- en
# Dinner with a customer
! Good food, modest wine, one name for each plate.
| What | Up to |
|---|---|
| Lunch | 25 USD a person |
| Dinner | 45 USD a person |
| A gift | 30 USD, once a year |

Write down who was there. Officials get tea, friendliness and nothing else: see [Gifts and favours](wiki:gifts).

![The place around the corner](posts/noodles.webp)

== company-card | cards | city-dusk | ask=expenses request=taxi
-- en
# The company card
! For flights, hotels and software. Not for cash, and not for shoes.
Everybody who travels more than four times a year can have one.

- Every payment appears under **Expense**. Say there what it was for.
- Your quota for the month stands beside it. Call us before a larger booking.
- Lost? Call at once, and we lock it.

== taxi-card | cards | city-night | request=taxi
-- en
# Taxis
! After 21:00, with luggage, or when the last train has left.
The taxi card works in all our cities but London, where you pay and claim.

Share the car when you go the same way. Split the bill, not the friendship.

== buying-things | purchasing | parcels | pick ask=procurement request=purchase
-- en
# Buying something for the company
! Ask Procurement first. They know who has it for half.
1. Look in the catalogue: chairs, screens, cables and cake stands are there.
2. Not in it? Fill in **Purchase** and add a link.
3. Above 5,000 dollars we ask three suppliers. That takes two weeks.

> The cheapest chair is the one that lasts ten years.
-- zhCn
# 为公司采购
! 先问采购团队，他们知道哪里便宜一半。
1. 先看目录：椅子、屏幕和线材都有。
2. 目录里没有？填写**采购**申请并附上链接。
3. 超过 5,000 美元需询价三家，约两周。

== new-supplier | purchasing | workshop | ask=procurement,legal files=team-day-plan.docx
-- en
# Working with a new supplier
! Three papers, one call, ten days.
- Their registration and bank details, from the company itself
- A contract that Legal has read
- A name on our side who answers when they ring

Bank details that change by mail are a trick. Call the number that you already had.

== contracts | purchasing | books | ask=legal request=contract,sign
-- en
# Who may sign what
! Nobody signs alone above 1,000 dollars.
| Value | First | Second |
|---|---|---|
| Up to 1,000 USD | line manager | |
| Up to 50,000 USD | head of department | Finance |
| Above | head of department | the board |

Send contracts through the form **Contract review**. Legal reads them within three working days.

== code-of-conduct | conduct | team-faces | pick ask=legal,people
-- en
# How we treat each other
! Be the colleague you would like to have.
## Five sentences
1. We say what we think, and we say it kindly.
2. We don't talk about people who are not in the room.
3. Jokes stop when one person stops laughing.
4. Whoever has power uses it for others.
5. Whoever makes a mistake tells it first.

## Something is wrong
Talk to anybody you trust: your manager, the People Team, or the line on your staff card, which needs no name. Nobody who speaks up in good faith has to fear anything.
-- vi
# Cách chúng ta đối xử với nhau
! Hãy là người đồng nghiệp mà bạn muốn có.
1. Nói điều mình nghĩ, và nói tử tế.
2. Không nói về người vắng mặt.
3. Dừng đùa khi có một người thôi cười.
4. Ai có quyền thì dùng nó cho người khác.
5. Ai mắc lỗi thì tự nói trước.
-- id
# Cara kita memperlakukan satu sama lain
! Jadilah rekan kerja yang Anda sendiri inginkan.
1. Katakan yang Anda pikirkan, dengan ramah.
2. Jangan membicarakan orang yang tidak hadir.
3. Bercanda berhenti ketika satu orang berhenti tertawa.

== gifts | conduct | | ask=legal
-- en
# Gifts and favours
! Could you show it to everybody at lunch? Then keep it.
Calendars, sweets and a meal are fine. Watches, travel and envelopes are not, in either direction.

Can't say no without hurting somebody? Take it, tell Legal, and we raffle it at the summer party for a good cause.

== side-jobs | conduct | | ask=people
-- en
# A second job
! Bands, books, bakeries: gladly. Competitors: no.
Tell your manager before you start. We only look at three things: is it a competitor, does it take company time, does it let you sleep?

== personal-data | data | padlock | pick ask=legal,security
-- en
# Names, numbers, faces
! If it were about you, would you want it on that drive?
## Three rules
- **Collect little.** What you don't have cannot leak.
- **Share with a reason.** "Maybe somebody needs it" is none.
- **Delete on time.** Candidates after six months, customers after three years.

## Something got out?
Tell Information Security within the hour. The law gives us three days, and we need them.

== photos-at-work | data | team-call |
-- en
# Taking pictures of colleagues
! Ask, then shoot.
For the feed and the wall a nod is enough. For posters, the web page or a film, we need a signature.

People with a blue ribbon on their card would rather not be in pictures. Please look before you post.

== travel-rates-old | expenses | sunset-sea | expired=service-travel
-- en
# Travel rates of last year
! These rates ended in December.
They were replaced by new ones.
`
