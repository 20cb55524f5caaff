import type { Office } from './people-table'

/** The offices' cities as sentences name them: en | vi | zhCn | th | zhTw | id. */
export const CITIES: Record<Office, string> = {
  hcm: 'Ho Chi Minh City|Thành phố Hồ Chí Minh|胡志明市|โฮจิมินห์ซิตี้|胡志明市|Kota Ho Chi Minh',
  hn: 'Hanoi|Hà Nội|河内|ฮานอย|河內|Hanoi',
  sg: 'Singapore|Singapore|新加坡|สิงคโปร์|新加坡|Singapura',
  lon: 'London|London|伦敦|ลอนดอน|倫敦|London',
  sha: 'Shanghai|Thượng Hải|上海|เซี่ยงไฮ้|上海|Shanghai',
  szx: 'Shenzhen|Thâm Quyến|深圳|เซินเจิ้น|深圳|Shenzhen',
  bkk: 'Bangkok|Bangkok|曼谷|กรุงเทพฯ|曼谷|Bangkok',
  tpe: 'Taipei|Đài Bắc|台北|ไทเป|台北|Taipei',
  jkt: 'Jakarta|Jakarta|雅加达|จาการ์ตา|雅加達|Jakarta',
}
