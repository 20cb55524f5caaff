import { type Texts, texts } from '../../seed/languages'

/** id | icon | names */
const TYPES = `
people|users|People|Nhân sự|人事|บุคคล|人事|SDM
it|laptop|IT guides|Hướng dẫn IT|IT 指南|คู่มือไอที|IT 指南|Panduan IT
rules|scales|Rules|Quy định|制度|ระเบียบ|規章|Aturan
offices|buildings|Offices|Văn phòng|办公室|สำนักงาน|辦公室|Kantor
craft|palette|Learning|Học tập|学习|การเรียนรู้|學習|Belajar
`

/** id | type | names. Folders refer to these groups by id. */
const GROUPS = `
time|people|Time off & hours|Nghỉ phép & giờ làm|休假与工时|วันลาและเวลาทำงาน|休假與工時|Cuti & jam kerja
care|people|Pay & care|Lương & chăm sóc|薪酬与关怀|เงินเดือนและการดูแล|薪資與關懷|Gaji & kesejahteraan
devices|it|Devices|Thiết bị|设备|อุปกรณ์|設備|Perangkat
access|it|Accounts & safety|Tài khoản & an toàn|账号与安全|บัญชีและความปลอดภัย|帳號與安全|Akun & keamanan
money|rules|Money|Tài chính|财务|การเงิน|財務|Keuangan
buildings|offices|In the office|Tại văn phòng|在办公室|ในสำนักงาน|在辦公室|Di kantor
`

/** id | parent (a type or a folder) | group, if any | icon | names */
const FOLDERS = `
leave|people|time|calendar|Leave|Nghỉ phép|休假|วันลา|休假|Cuti
hours|people|time|note|Working hours|Giờ làm việc|工作时间|เวลาทำงาน|工作時間|Jam kerja
family|people|time|heart|Family|Gia đình|家庭|ครอบครัว|家庭|Keluarga
pay|people|care|wallet|Pay|Tiền lương|薪酬|เงินเดือน|薪資|Gaji
insurance|people|care|shield|Insurance|Bảo hiểm|保险|ประกัน|保險|Asuransi
wellbeing|people|care|leaf|Wellbeing|Sức khỏe|身心健康|สุขภาวะ|身心健康|Kesehatan
joining|people||hand-waving|New here|Người mới|新人指南|พนักงานใหม่|新進同仁|Baru di sini
annual|leave||airplane|Annual leave|Phép năm|年假|ลาพักร้อน|特休|Cuti tahunan
special|leave||confetti|Special leave|Nghỉ đặc biệt|特殊假期|ลากรณีพิเศษ|特殊假別|Cuti khusus
study|special||book|Study leave|Nghỉ phép học tập|进修假|ลาศึกษา|進修假|Cuti belajar
laptops|it|devices|laptop|Laptops|Laptop|笔记本电脑|โน้ตบุ๊ก|筆電|Laptop
phones|it|devices|chat|Phones|Điện thoại|手机|โทรศัพท์|手機|Telepon
rooms-av|it|devices|camera|Meeting rooms|Phòng họp|会议室设备|ห้องประชุม|會議室設備|Ruang rapat
accounts|it|access|users|Accounts|Tài khoản|账号|บัญชีผู้ใช้|帳號|Akun
remote|it|access|globe|Remote access|Truy cập từ xa|远程访问|เข้าถึงระยะไกล|遠端存取|Akses jarak jauh
security|it|access|shield|Stay safe|An toàn|安全须知|ความปลอดภัย|安全須知|Tetap aman
setup|laptops||rocket|Setting up|Cài đặt|开始使用|การตั้งค่า|開始使用|Penyiapan
repairs|setup||wrench|Repairs|Sửa chữa|维修|การซ่อม|維修|Perbaikan
expenses|rules|money|receipt|Expenses|Chi phí|报销|ค่าใช้จ่าย|報帳|Pengeluaran
purchasing|rules|money|database|Purchasing|Mua sắm|采购|จัดซื้อ|採購|Pembelian
cards|expenses||wallet|Company cards|Thẻ công ty|公司卡|บัตรบริษัท|公司卡|Kartu perusahaan
conduct|rules||scales|How we act|Ứng xử|行为准则|แนวปฏิบัติ|行為準則|Cara kita bersikap
data|rules||cloud|Data protection|Bảo vệ dữ liệu|数据保护|คุ้มครองข้อมูล|資料保護|Perlindungan data
desks|offices|buildings|kanban|Desks & rooms|Bàn & phòng|工位与会议室|โต๊ะและห้อง|座位與會議室|Meja & ruang
visitors|offices|buildings|hand-waving|Visitors & mail|Khách & thư|访客与收发|ผู้มาติดต่อและพัสดุ|訪客與收發|Tamu & surat
safety|offices||heart|Health & safety|An toàn lao động|健康与安全|สุขภาพและความปลอดภัย|健康與安全|Kesehatan & keselamatan
travel|offices||airplane|Business travel|Công tác|差旅|เดินทางทำงาน|差旅|Perjalanan dinas
visas|travel||scroll|Visas|Thị thực|签证|วีซ่า|簽證|Visa
writing|craft||pencil|Writing & brand|Viết & thương hiệu|写作与品牌|งานเขียนและแบรนด์|寫作與品牌|Menulis & merek
courses|craft||sparkle|Courses|Khóa học|课程|คอร์ส|課程|Kursus
`

const rows = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((row) => row.split('|'))

export interface Folder {
  id: string
  /** Id of a type or of the parent folder. */
  parent: string
  group: string
  icon: string
  names: Texts
}

export const WIKI_TYPES = rows(TYPES).map(([id = '', icon = '', ...names]) => ({
  id,
  icon,
  names: texts(names.join('|')),
}))

export const FOLDER_GROUPS = rows(GROUPS).map(([id = '', type = '', ...names]) => ({
  id,
  type,
  names: texts(names.join('|')),
}))

export const WIKI_FOLDERS = rows(FOLDERS).map(
  ([id = '', parent = '', group = '', icon = '', ...names]): Folder => ({
    id,
    parent,
    group,
    icon,
    names: texts(names.join('|')),
  }),
)
