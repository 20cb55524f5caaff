import { rowsOf } from '../feed/seed/compose'

/** Posts about places near the offices. {city} is replaced. */
export const CITY_TIPS = rowsOf(`
New in {city}? Save this list, it took me two years to put together.|Mới đến {city}? Lưu danh sách này nhé, mình gom mất hai năm đấy.|刚到{city}？收藏这份清单吧，我攒了两年。|เพิ่งมา{city}ใช่ไหม เก็บลิสต์นี้ไว้เลย รวบรวมมาสองปี|剛到{city}？收藏這份清單吧，我花了兩年整理。|Baru di {city}? Simpan daftar ini, butuh dua tahun untuk menyusunnya.
Ten minutes from the {city} office and hardly anybody knows it. Go before noon.|Cách văn phòng {city} mười phút mà gần như không ai biết. Nhớ đi trước buổi trưa.|离{city}办公室十分钟，却几乎没人知道。中午前去。|ห่างจากออฟฟิศ{city}แค่สิบนาที แต่แทบไม่มีใครรู้จัก ไปก่อนเที่ยงนะ|離{city}辦公室十分鐘，卻幾乎沒人知道。中午前去。|Sepuluh menit dari kantor {city} dan hampir tidak ada yang tahu. Datanglah sebelum siang.
Rainy Sunday in {city}: this is where I take my guests.|Chủ nhật mưa ở {city}: đây là nơi mình đưa khách đi.|{city}下雨的周日，我都带客人来这里。|วันอาทิตย์ฝนตกที่{city} ฉันพาแขกมาที่นี่|{city}的雨天週日，我都帶客人來這裡。|Hari Minggu hujan di {city}: ke sinilah saya mengajak tamu.
I asked three colleagues from {city} for their favourite and got four answers.|Mình hỏi ba đồng nghiệp ở {city} về chỗ họ thích nhất và nhận được bốn câu trả lời.|我问了三位{city}同事最喜欢哪里，得到了四个答案。|ถามเพื่อนร่วมงานที่{city}สามคนว่าชอบที่ไหนสุด ได้มาสี่คำตอบ|我問了三位{city}同事最喜歡哪裡，得到了四個答案。|Saya bertanya kepada tiga rekan di {city} soal favorit mereka dan mendapat empat jawaban.
Visiting {city} next week? Come along, we leave from reception at half past five.|Tuần sau bạn ghé {city}? Đi cùng nhé, xuất phát từ lễ tân lúc năm rưỡi.|下周来{city}？一起去吧，五点半在前台集合。|สัปดาห์หน้ามา{city}ไหม ไปด้วยกัน เจอกันหน้าแผนกต้อนรับห้าโมงครึ่ง|下週來{city}？一起去吧，五點半在櫃台集合。|Minggu depan ke {city}? Ikut saja, kami berangkat dari resepsionis pukul setengah enam.
`)

/** Appended to the name of a city to make hashtags, such as "#HanoiCoffee". */
export const CITY_TOPICS = [
  'Coffee',
  'StreetFood',
  'Noodles',
  'Parks',
  'Museums',
  'Markets',
  'Bookshops',
  'Running',
  'Rooftops',
  'RainyDays',
  'LiveMusic',
  'DayTrips',
  'Desserts',
  'Playgrounds',
]

/** HTML descriptions by group and language. {film} is replaced by the URL of a video player. */
export const ABOUT: Record<string, Record<string, string>> = {
  'zuRidor News': {
    en: '<h3>What everybody should know</h3><p>Decisions, dates and good news of the whole company. New posts appear <b>every week</b>.</p><ul><li>Questions are welcome below each post.</li><li>Ideas for a story? Write to <a href="mailto:news@zuridor.example">news@zuridor.example</a>.</li></ul>',
    vi: '<h3>Điều ai cũng nên biết</h3><p>Quyết định, lịch và tin vui của cả công ty. Bài mới đăng <b>hằng tuần</b>.</p><ul><li>Cứ đặt câu hỏi dưới mỗi bài viết.</li><li>Có ý tưởng cho một bài? Viết tới <a href="mailto:news@zuridor.example">news@zuridor.example</a>.</li></ul>',
    zhCn: '<h3>大家都该知道的事</h3><p>全公司的决定、日程和好消息。<b>每周</b>更新。</p><ul><li>欢迎在每篇帖子下提问。</li><li>有选题？写信给 <a href="mailto:news@zuridor.example">news@zuridor.example</a>。</li></ul>',
    th: '<h3>เรื่องที่ทุกคนควรรู้</h3><p>การตัดสินใจ กำหนดการ และข่าวดีของทั้งบริษัท โพสต์ใหม่<b>ทุกสัปดาห์</b></p><ul><li>ถามได้ใต้ทุกโพสต์</li><li>มีไอเดียข่าว? เขียนมาที่ <a href="mailto:news@zuridor.example">news@zuridor.example</a></li></ul>',
    zhTw: '<h3>大家都該知道的事</h3><p>全公司的決定、日程和好消息。<b>每週</b>更新。</p><ul><li>歡迎在每篇貼文下提問。</li><li>有題材？寫信給 <a href="mailto:news@zuridor.example">news@zuridor.example</a>。</li></ul>',
    id: '<h3>Yang perlu diketahui semua orang</h3><p>Keputusan, jadwal, dan kabar baik seluruh perusahaan. Postingan baru terbit <b>setiap minggu</b>.</p><ul><li>Silakan bertanya di bawah setiap postingan.</li><li>Punya ide cerita? Tulis ke <a href="mailto:news@zuridor.example">news@zuridor.example</a>.</li></ul>',
  },
  'Design Corner': {
    en: '<p>Sketches, type and friendly critique. Show work while it is still <i>ugly</i>: that is when others can help most.</p><p>We meet in our rooms, outside and online: the dates are under <b>Events</b>.</p>',
    vi: '<p>Phác thảo, con chữ và góp ý thân thiện. Hãy khoe sản phẩm khi nó còn <i>xấu</i>: lúc đó mọi người giúp được nhiều nhất.</p><p>Chúng mình gặp nhau ở văn phòng, ngoài trời và trực tuyến: lịch nằm trong mục <b>Sự kiện</b>.</p>',
  },
  'Product Launches': {
    en: '<p>What is new, and why. The film of the last launch day:</p><iframe src="{film}"></iframe><p>Slides and numbers follow in the posts.</p>',
  },
}
