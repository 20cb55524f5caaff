/** Last sentences of posts, for any topic. */
export const CLOSINGS = `
Have a good week, everyone!|Chúc cả nhà một tuần tốt lành!|祝大家一周顺利！|ขอให้เป็นสัปดาห์ที่ดีของทุกคน!|祝大家一週順利！|Semoga minggu kalian menyenangkan!
What do you think?|Mọi người thấy sao?|大家怎么看？|ทุกคนคิดว่าไง?|大家覺得呢？|Bagaimana menurut kalian?
See you there 👋|Hẹn gặp ở đó nhé 👋|到时候见 👋|แล้วเจอกัน 👋|到時候見 👋|Sampai jumpa di sana 👋
Thank you for reading this far 🙏|Cảm ơn đã đọc đến đây 🙏|感谢看到这里 🙏|ขอบคุณที่อ่านถึงตรงนี้ 🙏|感謝看到這裡 🙏|Terima kasih sudah membaca sampai sini 🙏
Tag somebody who should know.|Gắn thẻ người cần biết nhé.|转给需要知道的人吧。|แท็กคนที่ควรรู้ได้เลย|標記需要知道的人吧。|Tandai orang yang perlu tahu.
Proud of this team 🧡|Tự hào về đội mình 🧡|为这个团队骄傲 🧡|ภูมิใจในทีมนี้ 🧡|為這個團隊驕傲 🧡|Bangga dengan tim ini 🧡
More on this next week.|Tuần sau kể tiếp nhé.|下周继续分享。|ติดตามต่อสัปดาห์หน้า|下週繼續分享。|Lanjutannya minggu depan.
Questions? Just ask.|Có câu hỏi? Cứ hỏi nhé.|有问题？尽管问。|มีคำถาม? ถามได้เลย|有問題？儘管問。|Ada pertanyaan? Tanya saja.`

/** Comments that fit any post. */
export const COMMENTS = `
This made my morning 😊|Đọc xong vui cả buổi sáng 😊|一早看到这个心情都好了 😊|อ่านแล้วยิ้มแต่เช้าเลย 😊|一早看到這個心情都好了 😊|Ini bikin pagi saya cerah 😊
Count me in!|Cho mình tham gia với!|算我一个！|ขอไปด้วยคน!|算我一個！|Saya ikut!
Wonderful work, all of you.|Mọi người làm tuyệt lắm.|大家干得太漂亮了。|ทุกคนทำได้เยี่ยมมาก|大家做得太好了。|Kerja kalian luar biasa.
Where was this taken?|Ảnh này chụp ở đâu vậy?|这是在哪儿拍的？|ถ่ายที่ไหนเหรอ?|這是在哪裡拍的？|Ini diambil di mana?
Can we do the same in our office?|Văn phòng mình làm giống vậy được không?|我们办公室也能这样吗？|ออฟฟิศเราทำแบบนี้บ้างได้ไหม?|我們辦公室也可以這樣嗎？|Bisakah kantor kami melakukan hal yang sama?
I needed this reminder, thank you.|Đúng điều mình cần được nhắc, cảm ơn nhé.|正需要这个提醒，谢谢。|กำลังอยากให้มีคนเตือนแบบนี้พอดี ขอบคุณ|正需要這個提醒，謝謝。|Saya butuh pengingat ini, terima kasih.
Haha, I know that feeling.|Haha, mình hiểu cảm giác đó.|哈哈，太懂这种感觉了。|555 เข้าใจความรู้สึกเลย|哈哈，太懂這種感覺了。|Haha, saya tahu rasanya.
Is there a recording for those who could not join?|Có bản ghi cho người không tham gia được không?|没能参加的人可以看录像吗？|มีวิดีโอบันทึกให้คนที่ไม่ได้เข้าร่วมไหม?|沒能參加的人可以看錄影嗎？|Ada rekaman untuk yang tidak bisa ikut?
Greetings from the other side of the map 🌏|Gửi lời chào từ đầu kia bản đồ 🌏|来自地图另一端的问候 🌏|สวัสดีจากอีกฝั่งของแผนที่ 🌏|來自地圖另一端的問候 🌏|Salam dari sisi lain peta 🌏
Let us talk about this on Monday.|Thứ Hai mình bàn tiếp nhé.|周一我们聊聊这个。|วันจันทร์คุยเรื่องนี้กัน|週一我們聊聊這個。|Mari kita bahas hari Senin.
My team says thank you as well!|Đội mình cũng gửi lời cảm ơn!|我们组也说谢谢！|ทีมเราก็ฝากขอบคุณด้วย!|我們組也說謝謝！|Tim saya juga bilang terima kasih!
Already looking forward to the next one.|Mong đến lần tới rồi đây.|已经开始期待下一次了。|รอครั้งหน้าแล้วเนี่ย|已經開始期待下一次了。|Sudah tidak sabar menunggu yang berikutnya.
I disagree a little, but nicely said.|Mình hơi khác ý, nhưng viết hay đấy.|我不完全同意，但说得很好。|ไม่เห็นด้วยนิดหน่อย แต่พูดได้ดี|我不完全同意，但說得很好。|Saya agak tidak setuju, tapi disampaikan dengan baik.
Who has the recipe?|Ai có công thức không?|谁有做法？|ใครมีสูตรบ้าง?|誰有做法？|Siapa punya resepnya?
Congratulations! Well deserved 🎉|Chúc mừng nhé! Rất xứng đáng 🎉|恭喜！实至名归 🎉|ยินดีด้วย! สมควรแล้ว 🎉|恭喜！實至名歸 🎉|Selamat! Memang pantas 🎉
I will bring a friend.|Mình sẽ rủ thêm một người bạn.|我会带个朋友来。|จะพาเพื่อนไปด้วยหนึ่งคน|我會帶個朋友來。|Saya akan ajak teman.`

export const REPLIES = `
Same here!|Mình cũng vậy!|我也是！|เหมือนกันเลย!|我也是！|Sama!
I will send you the details.|Mình gửi bạn chi tiết nhé.|我把详情发给你。|เดี๋ยวส่งรายละเอียดให้|我把詳情傳給你。|Nanti saya kirim detailnya.
Good question, let me check.|Câu hỏi hay, để mình xem.|好问题，我查一下。|คำถามดี ขอเช็กก่อน|好問題，我查一下。|Pertanyaan bagus, saya cek dulu.
Thank you 🧡|Cảm ơn bạn 🧡|谢谢 🧡|ขอบคุณนะ 🧡|謝謝 🧡|Terima kasih 🧡
Yes, on Thursday.|Ừ, thứ Năm nhé.|对，周四。|ใช่ วันพฤหัสฯ|對，週四。|Ya, hari Kamis.
Only if you bring snacks.|Chỉ khi bạn mang đồ ăn vặt nhé.|除非你带零食来。|ได้ ถ้าเอาขนมมาด้วย|除非你帶零食來。|Hanya kalau kamu bawa camilan.`
