import { type Lang, mapTexts, texts } from './languages'

export type SkillType = 'PERSONAL' | 'CORPORATE'
export interface ServerSkill {
  skillId: string
  type: SkillType
  multiLanguageData: Partial<Record<Lang, { displayName: string }>>
}

const PERSONAL = `
Project management|Quản lý dự án|项目管理|การบริหารโครงการ|專案管理|Manajemen proyek
Public speaking|Thuyết trình|公开演讲|การพูดในที่สาธารณะ|公開演說|Berbicara di depan umum
Data analysis|Phân tích dữ liệu|数据分析|การวิเคราะห์ข้อมูล|資料分析|Analisis data
Negotiation|Đàm phán|谈判|การเจรจาต่อรอง|談判|Negosiasi
Photography|Nhiếp ảnh|摄影|การถ่ายภาพ|攝影|Fotografi
Interface design|Thiết kế giao diện|界面设计|การออกแบบอินเทอร์เฟซ|介面設計|Desain antarmuka
Coaching|Huấn luyện|辅导|การโค้ช|教練輔導|Coaching
Budgeting|Lập ngân sách|预算编制|การจัดทำงบประมาณ|預算編列|Penyusunan anggaran
First aid|Sơ cấp cứu|急救|การปฐมพยาบาล|急救|Pertolongan pertama
Copywriting|Viết nội dung|文案写作|การเขียนคำโฆษณา|文案撰寫|Copywriting
Video editing|Dựng phim|视频剪辑|การตัดต่อวิดีโอ|影片剪輯|Penyuntingan video
Customer care|Chăm sóc khách hàng|客户服务|การดูแลลูกค้า|客戶服務|Layanan pelanggan
Route planning|Lập kế hoạch tuyến|路线规划|การวางแผนเส้นทาง|路線規劃|Perencanaan rute
Cloud infrastructure|Hạ tầng đám mây|云基础设施|โครงสร้างพื้นฐานคลาวด์|雲端基礎架構|Infrastruktur cloud
Mobile development|Phát triển di động|移动开发|การพัฒนาแอปมือถือ|行動開發|Pengembangan aplikasi seluler
Information security|An toàn thông tin|信息安全|ความปลอดภัยของข้อมูล|資訊安全|Keamanan informasi
Recruiting|Tuyển dụng|招聘|การสรรหาบุคลากร|招募|Rekrutmen
Workshop facilitation|Điều phối hội thảo|工作坊引导|การจัดเวิร์กช็อป|工作坊引導|Fasilitasi lokakarya
Conflict resolution|Giải quyết xung đột|冲突解决|การแก้ไขความขัดแย้ง|衝突處理|Penyelesaian konflik
Process improvement|Cải tiến quy trình|流程改进|การปรับปรุงกระบวนการ|流程改善|Perbaikan proses
Spreadsheet wizardry|Cao thủ bảng tính|表格高手|เซียนสเปรดชีต|試算表高手|Jago lembar kerja
Storytelling|Kể chuyện|讲故事|การเล่าเรื่อง|說故事|Bercerita
User research|Nghiên cứu người dùng|用户研究|การวิจัยผู้ใช้|使用者研究|Riset pengguna
Procurement|Mua sắm|采购|การจัดซื้อ|採購|Pengadaan
Event planning|Tổ chức sự kiện|活动策划|การจัดงานอีเวนต์|活動企劃|Perencanaan acara
Risk assessment|Đánh giá rủi ro|风险评估|การประเมินความเสี่ยง|風險評估|Penilaian risiko
Mentoring|Cố vấn|导师指导|การเป็นพี่เลี้ยง|導師指導|Mentoring
Motion graphics|Đồ họa chuyển động|动态图形|โมชันกราฟิก|動態圖像|Motion graphics
Tax law|Luật thuế|税法|กฎหมายภาษี|稅法|Hukum pajak
English|Tiếng Anh|英语|ภาษาอังกฤษ|英語|Bahasa Inggris
Vietnamese|Tiếng Việt|越南语|ภาษาเวียดนาม|越南語|Bahasa Vietnam
Mandarin|Tiếng Trung|普通话|ภาษาจีนกลาง|華語|Bahasa Mandarin
Thai|Tiếng Thái|泰语|ภาษาไทย|泰語|Bahasa Thai
Indonesian|Tiếng Indonesia|印尼语|ภาษาอินโดนีเซีย|印尼語|Bahasa Indonesia
Gardening|Làm vườn|园艺|การทำสวน|園藝|Berkebun
Board games|Trò chơi bàn cờ|桌游|บอร์ดเกม|桌遊|Permainan papan
`
const CORPORATE = `
Customers first|Khách hàng là trên hết|客户第一|ลูกค้ามาก่อน|客戶優先|Utamakan pelanggan
Own it|Làm chủ|主人翁精神|รับผิดชอบเต็มที่|當責|Rasa memiliki
Speak plainly|Nói rõ ràng|直言不讳|พูดอย่างตรงไปตรงมา|坦率溝通|Bicara apa adanya
Grow together|Cùng nhau phát triển|共同成长|เติบโตไปด้วยกัน|一起成長|Tumbuh bersama
Stay curious|Luôn tò mò|保持好奇|ใฝ่รู้อยู่เสมอ|保持好奇|Selalu ingin tahu
Move safely|An toàn trong từng bước|安全前行|ก้าวไปอย่างปลอดภัย|安全前行|Melangkah aman
Keep promises|Giữ lời hứa|信守承诺|รักษาคำพูด|信守承諾|Menepati janji
Celebrate wins|Ăn mừng thành công|庆祝胜利|ฉลองความสำเร็จ|慶祝勝利|Rayakan keberhasilan
`

const rows = (table: string, type: SkillType): ServerSkill[] =>
  table
    .trim()
    .split('\n')
    .map((row, i) => ({
      skillId: `${type === 'PERSONAL' ? 'skill' : 'value'}-${i + 1}`,
      type,
      multiLanguageData: mapTexts(texts(row), (displayName) => ({ displayName })),
    }))

export const seedSkills = () => [...rows(PERSONAL, 'PERSONAL'), ...rows(CORPORATE, 'CORPORATE')]

export const nameOf = (skill: Pick<ServerSkill, 'multiLanguageData'>): string =>
  skill.multiLanguageData.en?.displayName ??
  Object.values(skill.multiLanguageData).find((entry) => entry?.displayName)?.displayName ??
  ''
