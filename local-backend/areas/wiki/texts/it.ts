export const IT = `
== new-laptop | setup | desk-morning | pick ask=it files=release-notes.txt
-- en
# Your new laptop, in twenty minutes
! Open it, sign in with your staff account, have a coffee. The rest installs by itself.
1. Plug it in and connect to **zuRidor-Guest**.
2. Sign in with your staff account and confirm on your phone.
3. Wait. Mail, chat and your files come along.
4. Restart once. Now the Wi-Fi changes to the real one by itself.

## Make it yours
- Choose a language in the settings, not during the installation.
- Install what you need from the **Company store**. No request needed.
- Stickers are welcome.

![Nothing moves? This is what it should look like](videos/growing-chart.mp4)

Stuck at step 2? Read [Sign-in and the code on your phone](wiki:two-steps).
-- vi
# Laptop mới, xong trong hai mươi phút
! Mở máy, đăng nhập bằng tài khoản nhân viên, uống một ly cà phê. Phần còn lại tự cài.
1. Cắm điện và kết nối **zuRidor-Guest**.
2. Đăng nhập bằng tài khoản nhân viên, xác nhận trên điện thoại.
3. Chờ. Thư, trò chuyện và tệp của bạn sẽ tự về.
4. Khởi động lại một lần. Wi-Fi sẽ tự đổi sang mạng chính.
-- zhCn
# 新笔记本电脑，二十分钟搞定
! 打开电脑，用员工账号登录，喝杯咖啡，其余自动安装。
1. 接上电源，连接 **zuRidor-Guest**。
2. 用员工账号登录，并在手机上确认。
3. 稍等，邮件、聊天和文件会自动同步。
4. 重启一次，Wi-Fi 会自动切换。
-- th
# โน้ตบุ๊กเครื่องใหม่ ใช้ได้ในยี่สิบนาที
! เปิดเครื่อง เข้าสู่ระบบด้วยบัญชีพนักงาน แล้วไปดื่มกาแฟ ที่เหลือติดตั้งเอง
1. เสียบปลั๊กและเชื่อมต่อ **zuRidor-Guest**
2. เข้าสู่ระบบด้วยบัญชีพนักงาน แล้วยืนยันบนโทรศัพท์
3. รอสักครู่ อีเมล แชท และไฟล์จะตามมา
4. รีสตาร์ทหนึ่งครั้ง
-- zhTw
# 新筆電，二十分鐘搞定
! 打開電腦，用員工帳號登入，喝杯咖啡，其餘自動安裝。
1. 接上電源，連上 **zuRidor-Guest**。
2. 用員工帳號登入，並在手機上確認。
3. 稍等，郵件、聊天與檔案會自動同步。
4. 重新開機一次，Wi-Fi 會自動切換。
-- id
# Laptop baru, siap dalam dua puluh menit
! Buka, masuk dengan akun karyawan, minum kopi. Sisanya terpasang sendiri.
1. Colokkan dan sambungkan ke **zuRidor-Guest**.
2. Masuk dengan akun karyawan lalu konfirmasi di ponsel.
3. Tunggu. Email, obrolan, dan file Anda menyusul.
4. Mulai ulang sekali.

== slow-laptop | repairs | workshop | ask=it request=repair
-- en
# My laptop is slow
! Restart it first. Really: that mends two out of three.
## In this order
1. Restart. Closing the lid is not a restart.
2. Close the forty tabs. They will forgive you.
3. Free some room: below 10 % the machine starts to crawl.
4. Install the waiting updates over lunch.

## Still slow?
Bring it to the IT bar between 9:00 and 17:00. A loan machine is ready while we look.

== broken-screen | repairs | padlock | ask=it request=repair,loss
-- en
# It fell. It is wet. It is gone.
! Tell us at once. Nobody pays for an honest accident.
| What happened | What to do |
|---|---|
| Broken glass | Tape over it, bring it in |
| Coffee, rain, tea | Switch it **off**, turn it over, do not try again |
| Swollen battery | Put it on stone, away from people, and call |
| Lost or stolen | Call within the hour: we lock it from here |

The number of the service desk is on the back of your staff card. It answers from 8:00 to 17:30, and on Saturdays until noon.
-- zhCn
# 摔了、进水了、丢了
! 马上告诉我们，不小心弄坏的不用你赔。
| 情况 | 怎么做 |
|---|---|
| 屏幕碎裂 | 贴上胶带，拿来维修 |
| 进水 | **关机**，倒扣，不要再开 |
| 丢失或被盗 | 一小时内致电，我们远程锁定 |

== take-home | laptops | coffee | request=take-home
-- en
# Take a device home
! Monitors, chairs, keyboards: borrow them for as long as you work from home.
Fill in the form and choose a day. We pack it; you carry it, or we send it within the city.

- One monitor and one chair for each person
- The device stays on your list under **Working Tools**
- Moving abroad? Bring it back first

== return-laptop | laptops | parcels | ask=it
-- en
# Changing or returning a laptop
! Every four years you get a new one. The old one goes to a school.
1. Copy what is private. After that we wipe everything.
2. Sign out of the Company store.
3. Open **Working Tools**, choose it and press **Return**.
4. Hand it in at the IT bar, with the charger.

Leaving the company? Your manager gets a list of what is registered to you two weeks before your last day.

== choose-laptop | laptops | servers | for=job_title:Engineer,Designer
-- en
# Which laptop can I have?
! Two sizes. Take the smaller one if it does the job; your back will thank you.
| Model | Weight | Good for |
|---|---|---|
| Aster 14 | 1.4 kg | mail, numbers, many windows |
| Aster 16 Studio | 2.1 kg | code, film, large data |

Not sure? Borrow one for a week.

== company-phone | phones | city-morning | ask=it request=equipment
-- en
# A phone from the company
! For everybody who is on call or on the road. Private calls are fine.
- Choose between two models, each in black and in the colour that is left.
- The plan covers all countries with an office of ours.
- A case comes with it. Please use it.

On your own phone you need nothing but the app: work and private data stay apart.

== sim-abroad | phones | island-morning |
-- en
# Data abroad without surprises
! Ask for the travel package before you fly. It costs us a tenth.
Open **Support Center**, press **Need Help** and choose **Phones**. The package ends by itself on the day you come back.

On ships and planes the phone finds very expensive networks. Flight mode is your friend.

== meeting-room-screen | rooms-av | team-call | pick ask=it
-- en
# Show your screen in a meeting room
! Press the button on the table. No cable, no adapter, no prayer.
1. Press **Share** on the small panel.
2. Type the four digits into your laptop.
3. Done. The same button ends it.

## Nobody hears you?
The microphone hangs from the ceiling and has a switch at the door. Green is on.

![A call with all nine offices](posts/team-call.webp)
-- vi
# Chiếu màn hình trong phòng họp
! Bấm nút trên bàn. Không dây, không đầu chuyển, không cần cầu nguyện.
1. Bấm **Share** trên bảng nhỏ.
2. Nhập bốn chữ số vào laptop.
3. Xong. Bấm lại nút đó để tắt.

== printing | rooms-av | | | máy in 打印机 เครื่องพิมพ์ 印表機
-- en
# Printing, if you must
! Send it to "Any printer" and hold your card to whichever machine is nearest.
What nobody collects within a day is deleted. That saves us forty trees a year.

Colour is there; it asks whether you mean it.

== two-steps | accounts | padlock | pick ask=security
-- en
# Sign-in and the code on your phone
! A password alone opens nothing. Your phone says yes or no.
## Set it up
Open the authenticator on your new phone, scan the code on the laptop, done. Keep the old phone until then.

## You get a question that you did not ask for
Press **No**. Then change your password, and tell Information Security. Somebody has it.

> We will never call you and ask for the code. Whoever does is not from here.

## New phone, old one gone
The reception can let you in after looking at your staff card, in any office.

== forgotten-password | accounts | | ask=it request=account
-- en
# I forgot my password
! Everybody does. One short form on your phone, and we let you in again.
1. Open **Support Center** and press **Need Help**.
2. Choose **Accounts and passwords**, then **Locked out**.
3. Choose four words that do not belong together. "Purple tractor reads soup" is better than "Summer2024!".

Change it when you think that somebody knows it, not because a month has passed.

== shared-mailboxes | accounts | desk-morning | request=account
-- en
# Shared mailboxes and groups
! One address, several people, no lost questions.
Ask for one with the form **New account**. It needs two owners, so that holidays don't matter.

- Answer from the shared address, not from your own.
- Give each mail a name: whoever takes it, answers it.
- A mailbox without mail for half a year is closed, after a warning.

== vpn | remote | night-ridge | pick ask=it request=vpn
-- en
# Working from outside the network
! Most things simply work. For the rest, press one button.
Mail, chat, calendar and files need nothing. The finance system, the warehouse and the test servers need the tunnel.

1. Click the small shield beside the clock.
2. Choose the office nearest to you.
3. Switch it off for films. Please.

## It does not connect
- In hotels, open any web page first and accept their terms.
- In some countries only the offices of **Singapore** and **London** can be reached.
-- id
# Bekerja dari luar jaringan
! Hampir semuanya langsung jalan. Untuk sisanya, tekan satu tombol.
1. Klik perisai kecil di sebelah jam.
2. Pilih kantor terdekat.
3. Matikan saat menonton film, ya.

== public-wifi | remote | coffee |
-- en
# Cafés, trains and airports
! The network is fine. The person behind you is the problem.
Sit with your back to a wall, or ask for a privacy screen: the IT bar has a drawer full.

Never leave the laptop "just for a second". Take it to the counter with you.

== strange-mail | security | padlock | pick ask=security
-- en
# A strange mail: what now?
! Don't click. Don't answer. Press the fish.
## How to tell
- It is urgent, and it is about money or a parcel.
- The name is right, the address behind it is not.
- The link says one thing and goes somewhere else.

## What to do
Press the button with the fish in your mail program. We look at it within the hour and tell you.

## You clicked?
It happens to the best. Call Information Security **now**. The first ten minutes are worth more than the next ten days.
-- vi
# Nhận được email lạ: làm gì đây?
! Đừng bấm. Đừng trả lời. Hãy nhấn nút con cá.
- Thư rất gấp và nói về tiền hoặc bưu phẩm.
- Tên thì đúng, địa chỉ phía sau thì sai.
- Lỡ bấm rồi? Gọi ngay cho bộ phận An toàn thông tin.
-- th
# อีเมลแปลก ๆ ต้องทำอย่างไร
! อย่าคลิก อย่าตอบ กดปุ่มรูปปลา
- เรื่องด่วนและเกี่ยวกับเงินหรือพัสดุ
- ชื่อถูก แต่ที่อยู่อีเมลผิด
- เผลอคลิกไปแล้ว? โทรหาทีมความปลอดภัยข้อมูลทันที

== clean-desk | security | |
-- en
# Lock it when you leave it
! Two keys, half a second.
Lock the screen whenever you stand up. Put paper with names or numbers into the locker, and the rest into the grey bin with the slot.

If you find an open laptop, lock it and leave a note. Writing "cake for everybody" into the team chat is a tradition, not a rule.

== access-plan | security | servers | refused=service-security
-- en
# Who may enter which system
! For the people who look after our systems.
The list changes every week.
`
