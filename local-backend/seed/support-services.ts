import { texts } from './languages'

/** Teams that posts name as contact: name and what they do. */
export const SUPPORT_SERVICES = [
  {
    supportContactId: 'service-it',
    names: texts('IT Service Desk|Bộ phận hỗ trợ IT|IT 服务台|ศูนย์บริการไอที|IT 服務台|Meja Layanan TI'),
    descriptions: texts(
      'Accounts, devices and networks|Tài khoản, thiết bị và mạng|账号、设备和网络|บัญชี อุปกรณ์ และเครือข่าย|帳號、設備與網路|Akun, perangkat, dan jaringan',
    ),
  },
  {
    supportContactId: 'service-people',
    names: texts('People Team|Đội Nhân sự|人事团队|ทีมบุคคล|人事團隊|Tim SDM'),
    descriptions: texts(
      'Contracts, leave and everything personal|Hợp đồng, nghỉ phép và chuyện cá nhân|合同、休假和个人事务||合約、休假與個人事務|',
    ),
  },
  {
    supportContactId: 'service-workplace',
    names: texts('Workplace Team|Đội Văn phòng|行政团队|ทีมอาคารสถานที่|行政團隊|Tim Kantor'),
    descriptions: texts(
      'Rooms, keys, parcels and parking|Phòng họp, chìa khóa, bưu phẩm và gửi xe|会议室、钥匙、包裹和停车|ห้องประชุม กุญแจ พัสดุ และที่จอดรถ|會議室、鑰匙、包裹與停車|Ruang, kunci, paket, dan parkir',
    ),
  },
]
