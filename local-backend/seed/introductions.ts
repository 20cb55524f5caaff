import { type Lang, mapTexts, type Texts } from './languages'

/** Introductions by original language, with their translations. `{title}` and `{office}` are replaced. */
const INTRODUCTIONS: Record<Lang, Required<Texts>[]> = {
  en: [
    {
      en: 'Hi! I work as {title} at {office}. I like clear questions, short meetings and long walks. Ask me about sourdough.',
      vi: 'Chào cả nhà! Mình là {title} tại {office}. Mình thích câu hỏi rõ ràng, họp ngắn và đi bộ thật xa. Ai mê bánh mì men tự nhiên thì cứ hỏi mình nhé.',
      zhCn: '大家好！我是 {office} 的 {title}。喜欢清楚的问题、简短的会议和长长的散步。想聊天然酵母面包，随时找我。',
      th: 'สวัสดีทุกคน ทำงานเป็น {title} ที่ {office} ชอบคำถามที่ชัดเจน ประชุมสั้น ๆ และเดินเล่นไกล ๆ ใครสนใจขนมปังซาวร์โดว์ถามได้เลย',
      zhTw: '嗨！我是{office}的 {title}。喜歡清楚的問題、簡短的會議和長長的散步。想聊酸種麵包，隨時找我。',
      id: 'Hai! Saya {title} di {office}. Saya suka pertanyaan yang jelas, rapat singkat, dan jalan kaki jauh. Mau tahu soal roti sourdough? Tanya saja.',
    },
    {
      en: 'I joined for the people and stayed for the problems. My door is open, and there is usually good coffee behind it.',
      vi: 'Mình vào công ty vì con người và ở lại vì những bài toán khó. Cửa phòng mình luôn mở, và phía sau thường có cà phê ngon.',
      zhCn: '因为这里的人而加入，因为有意思的难题而留下。我的门一直开着，门后通常有好咖啡。',
      th: 'เข้ามาเพราะผู้คน และอยู่ต่อเพราะโจทย์ยาก ๆ ประตูห้องเปิดเสมอ และมักมีกาแฟดี ๆ รออยู่ข้างใน',
      zhTw: '因為這裡的人而加入，因為有趣的難題而留下。我的門一直開著，門後通常有好咖啡。',
      id: 'Saya bergabung karena orang-orangnya dan bertahan karena tantangannya. Pintu saya selalu terbuka, dan biasanya ada kopi enak di baliknya.',
    },
    {
      en: 'Most of my week goes into making hard things look easy. Weekends belong to my bicycle and two very loud kids.',
      vi: 'Cả tuần mình lo làm cho việc khó trông thật dễ. Cuối tuần dành cho chiếc xe đạp và hai đứa nhỏ rất ồn ào.',
      zhCn: '平日忙着让难事看起来很简单，周末属于我的自行车和两个吵闹的孩子。',
      th: 'วันทำงานหมดไปกับการทำเรื่องยากให้ดูง่าย ส่วนวันหยุดเป็นของจักรยานกับลูกสองคนที่เสียงดังมาก',
      zhTw: '平日忙著讓難事看起來很簡單，週末屬於我的腳踏車和兩個很吵的孩子。',
      id: 'Hari kerja saya habis untuk membuat hal sulit tampak mudah. Akhir pekan milik sepeda saya dan dua anak yang ramai sekali.',
    },
  ],
  vi: [
    {
      vi: 'Chào cả nhà! Mình là {title} tại {office}. Mình thích những câu hỏi thẳng thắn, cà phê sữa đá và chạy bộ buổi sáng.',
      en: 'Hi everyone! I work as {title} at {office}. I like straight questions, iced milk coffee and a run before breakfast.',
      zhCn: '大家好！我是 {office} 的 {title}。喜欢直截了当的问题、冰奶咖啡和晨跑。',
      th: 'สวัสดีทุกคน ทำงานเป็น {title} ที่ {office} ชอบคำถามตรง ๆ กาแฟนมเย็น และการวิ่งตอนเช้า',
      zhTw: '大家好！我是{office}的 {title}。喜歡直接的問題、冰奶咖啡和晨跑。',
      id: 'Halo semua! Saya {title} di {office}. Saya suka pertanyaan yang terus terang, es kopi susu, dan lari pagi.',
    },
    {
      vi: 'Mình tin rằng việc khó sẽ nhẹ hơn khi có đồng đội vui tính. Cuối tuần thường thấy mình ở chợ hoa hoặc sân cầu lông.',
      en: 'Hard work gets lighter with a team that can laugh. At weekends you will find me at the flower market or on the badminton court.',
      zhCn: '我相信，有爱笑的队友，再难的事也会变轻松。周末多半在花市或羽毛球场能找到我。',
      th: 'เชื่อว่างานยากจะเบาลงเมื่อมีเพื่อนร่วมทีมที่หัวเราะเก่ง วันหยุดมักอยู่ที่ตลาดดอกไม้หรือสนามแบดมินตัน',
      zhTw: '我相信，有愛笑的隊友，再難的事也會變輕鬆。週末多半在花市或羽球場能找到我。',
      id: 'Saya percaya pekerjaan berat terasa ringan bersama tim yang humoris. Akhir pekan saya biasanya di pasar bunga atau lapangan bulu tangkis.',
    },
    {
      vi: 'Bảy năm với nghề, mỗi ngày vẫn học được một điều mới. Cứ nhắn mình khi bạn cần một góc nhìn khác nhé!',
      en: 'Seven years in this line of work, and I still learn something new every day. Write to me when you need another point of view!',
      zhCn: '入行七年，每天仍能学到新东西。需要换个角度看问题时，给我发消息吧！',
      th: 'ทำงานสายนี้มาเจ็ดปี ทุกวันก็ยังได้เรียนรู้เรื่องใหม่ ถ้าอยากได้อีกมุมมองหนึ่ง ทักมาได้เลย!',
      zhTw: '入行七年，每天仍能學到新東西。需要換個角度看問題時，傳訊息給我吧！',
      id: 'Tujuh tahun di bidang ini, dan setiap hari masih ada hal baru yang saya pelajari. Kirim pesan saja kalau butuh sudut pandang lain!',
    },
  ],
  zhCn: [
    {
      zhCn: '大家好，我在 {office} 工作。喜欢把复杂的事情讲清楚，也喜欢爬山和煮面。欢迎随时来找我聊天。',
      en: 'Hello everyone, I work at {office}. I like to explain complicated things simply, and I like hiking and cooking noodles. Come by for a chat any time.',
      vi: 'Chào mọi người, mình làm việc tại {office}. Mình thích giải thích chuyện phức tạp cho dễ hiểu, thích leo núi và nấu mì. Cứ ghé qua trò chuyện nhé.',
      th: 'สวัสดีทุกคน ทำงานอยู่ที่ {office} ชอบอธิบายเรื่องซับซ้อนให้เข้าใจง่าย ชอบเดินเขาและต้มบะหมี่ แวะมาคุยกันได้ทุกเมื่อ',
      zhTw: '大家好，我在{office}工作。喜歡把複雜的事情講清楚，也喜歡爬山和煮麵。歡迎隨時來找我聊天。',
      id: 'Halo semuanya, saya bekerja di {office}. Saya suka menjelaskan hal rumit dengan sederhana, juga suka mendaki dan memasak mi. Silakan mampir untuk mengobrol.',
    },
    {
      zhCn: '相信好的协作从一句真诚的“需要帮忙吗”开始。周末多半在球场或者厨房。',
      en: 'Good teamwork starts with an honest “Can I help?”. Weekends find me on the court or in the kitchen.',
      vi: 'Mình tin rằng cộng tác tốt bắt đầu từ một câu chân thành: “Cần mình giúp không?”. Cuối tuần mình thường ở sân bóng hoặc trong bếp.',
      th: 'เชื่อว่าการทำงานร่วมกันที่ดีเริ่มจากคำถามจริงใจว่า “มีอะไรให้ช่วยไหม” วันหยุดมักอยู่ที่สนามกีฬาหรือในครัว',
      zhTw: '相信好的合作從一句真誠的「需要幫忙嗎」開始。週末多半在球場或廚房。',
      id: 'Saya percaya kerja sama yang baik dimulai dari pertanyaan tulus: “Ada yang bisa saya bantu?”. Akhir pekan saya biasanya di lapangan atau di dapur.',
    },
  ],
  th: [
    {
      th: 'สวัสดีทุกคน ยินดีที่ได้ร่วมงานกันที่ {office} ชอบแก้ปัญหายาก ๆ กับทีมที่หัวเราะง่าย ๆ',
      en: 'Hello everyone, good to work with you at {office}. I like hard problems and teams that laugh easily.',
      vi: 'Chào mọi người, rất vui được làm việc cùng nhau tại {office}. Mình thích giải bài toán khó với một đội dễ cười.',
      zhCn: '大家好，很高兴在 {office} 和大家共事。喜欢和爱笑的团队一起解决难题。',
      zhTw: '大家好，很高興在{office}和大家共事。喜歡和愛笑的團隊一起解決難題。',
      id: 'Halo semuanya, senang bekerja bersama di {office}. Saya suka memecahkan masalah sulit dengan tim yang mudah tertawa.',
    },
    {
      th: 'เชื่อว่างานที่ดีเริ่มจากการฟังกันให้มากขึ้น วันหยุดมักไปวิ่งที่สวนหรือหาร้านก๋วยเตี๋ยวใหม่ ๆ',
      en: 'Good work begins with listening more. On days off I run in the park or look for a new noodle shop.',
      vi: 'Mình tin rằng công việc tốt bắt đầu từ việc lắng nghe nhau nhiều hơn. Ngày nghỉ mình thường chạy bộ ở công viên hoặc tìm quán hủ tiếu mới.',
      zhCn: '相信好的工作从多听彼此开始。休息日常去公园跑步，或者寻找新的粉面馆。',
      zhTw: '相信好的工作從多聽彼此開始。休假常去公園跑步，或者尋找新的麵店。',
      id: 'Saya percaya pekerjaan yang baik dimulai dari lebih banyak mendengar. Di hari libur saya lari di taman atau mencari warung mi baru.',
    },
  ],
  zhTw: [
    {
      zhTw: '嗨，我在{office}。喜歡把事情一次做好，也喜歡山、底片相機和手沖咖啡。有問題直接敲我就好！',
      en: 'Hi, you will find me at {office}. I like to do things right the first time, and I like mountains, film cameras and hand-brewed coffee. Questions? Just ping me!',
      vi: 'Chào bạn, mình làm ở {office}. Mình thích làm tốt ngay từ đầu, thích núi, máy ảnh phim và cà phê pha tay. Có gì cứ nhắn mình nhé!',
      zhCn: '嗨，我在 {office}。喜欢把事情一次做好，也喜欢山、胶片相机和手冲咖啡。有问题直接找我就好！',
      th: 'สวัสดี ประจำอยู่ที่ {office} ชอบทำงานให้ดีตั้งแต่ครั้งแรก ชอบภูเขา กล้องฟิล์ม และกาแฟดริป มีคำถามทักมาได้เลย!',
      id: 'Hai, saya di {office}. Saya suka mengerjakan sesuatu dengan benar sejak awal, juga suka gunung, kamera film, dan kopi seduh manual. Ada pertanyaan? Langsung hubungi saya!',
    },
    {
      zhTw: '工作之餘在學陶藝，成品歪歪的但很耐用。期待和更多同事合作。',
      en: 'After work I am learning pottery: my bowls are crooked but they last. I look forward to working with more of you.',
      vi: 'Ngoài giờ làm mình đang học làm gốm: sản phẩm hơi méo nhưng rất bền. Mong được hợp tác với nhiều đồng nghiệp hơn.',
      zhCn: '工作之余在学陶艺，成品歪歪的但很耐用。期待和更多同事合作。',
      th: 'หลังเลิกงานกำลังเรียนปั้นเซรามิก ผลงานเบี้ยวไปหน่อยแต่ทนมาก หวังว่าจะได้ร่วมงานกับเพื่อน ๆ อีกหลายคน',
      id: 'Di luar jam kerja saya belajar membuat keramik: hasilnya miring tetapi awet. Semoga bisa bekerja sama dengan lebih banyak rekan.',
    },
  ],
  id: [
    {
      id: 'Halo semua! Saya {title} di {office}. Senang belajar dari siapa saja, apalagi sambil ngopi sore.',
      en: 'Hello everyone! I work as {title} at {office}. I like to learn from anybody, best of all over an afternoon coffee.',
      vi: 'Chào cả nhà! Mình là {title} tại {office}. Mình thích học hỏi từ mọi người, nhất là bên ly cà phê buổi chiều.',
      zhCn: '大家好！我是 {office} 的 {title}。乐于向每个人学习，尤其是在下午喝咖啡的时候。',
      th: 'สวัสดีทุกคน ทำงานเป็น {title} ที่ {office} ชอบเรียนรู้จากทุกคน โดยเฉพาะตอนจิบกาแฟยามบ่าย',
      zhTw: '大家好！我是{office}的 {title}。樂於向每個人學習，尤其是下午喝咖啡的時候。',
    },
    {
      id: 'Buat saya kerja tim itu seperti main angklung: satu nada saja tidak cukup. Akhir pekan biasanya di pantai.',
      en: 'To me, teamwork is like playing the angklung: one note is never enough. At weekends I am usually at the beach.',
      vi: 'Với mình, làm việc nhóm giống như chơi đàn angklung: một nốt thì không đủ. Cuối tuần mình thường ở biển.',
      zhCn: '对我来说，团队合作就像演奏昂格隆：只有一个音是不够的。周末通常在海边。',
      th: 'ทีมเวิร์กก็เหมือนการเล่นอังกะลุง โน้ตเดียวไม่เคยพอ วันหยุดมักอยู่ที่ทะเล',
      zhTw: '對我來說，團隊合作就像演奏昂格隆：只有一個音是不夠的。週末通常在海邊。',
    },
  ],
}

/** The introduction of a person with this mother tongue, in all languages. */
export function introduce(mother: Lang, index: number, title: string, office: string) {
  const list = INTRODUCTIONS[mother]
  return mapTexts(list[index % list.length] as Texts, (text) =>
    text.replace('{title}', title).replace('{office}', office),
  )
}

/** The texts that the person wrote: in their mother tongue, and some also in English. */
export const writtenOf = (introduction: Texts, mother: Lang, isInEnglishToo: boolean): Texts => ({
  [mother]: introduction[mother],
  ...(isInEnglishToo && { en: introduction.en }),
})
