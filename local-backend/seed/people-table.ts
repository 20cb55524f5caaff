/**
 * account | display name | full name in the person's own script | f or m | mother tongue | office |
 * department | title
 * The first person of a department is its head. The first person of the table leads the company.
 */
export const PEOPLE_TABLE = `
mai.tran|Mai Trần|Trần Ngọc Mai|f|vi|hcm|board|Chief Executive Officer
daniel.foster|Daniel Foster|Daniel Foster|m|en|sg|board|Chief Operating Officer
yating.lin|Ya-Ting Lin|林雅婷|f|zhTw|tpe|board|Chief Financial Officer
khoa.le|Khoa Lê|Lê Đăng Khoa|m|vi|hcm|product|Head of Product
linh.nguyen|Linh Nguyễn|Nguyễn Thùy Linh|f|vi|hcm|product|Senior Product Designer
aisyah.putri|Aisyah Putri|Aisyah Putri|f|id|jkt|product|Product Manager
haoran.li|Haoran Li|李浩然|m|zhCn|sha|product|Product Manager
napat.srisuk|Napat Srisuk|ณภัทร ศรีสุข|f|th|bkk|product|UX Researcher
oliver.grant|Oliver Grant|Oliver Grant|m|en|lon|product|Content Designer
bao.pham|Bảo Phạm|Phạm Gia Bảo|m|vi|hcm|product|Motion Designer
minh.vo|Minh Võ|Võ Hoàng Minh|m|vi|hcm|engineering|Head of Engineering
xinyi.wang|Xinyi Wang|王心怡|f|zhCn|szx|engineering|Staff Engineer
bagus.santoso|Bagus Santoso|Bagus Santoso|m|id|jkt|engineering|Backend Engineer
thanh.dang|Thanh Đặng|Đặng Kim Thanh|f|vi|hn|engineering|Mobile Engineer
jiahao.chen|Chia-Hao Chen|陳家豪|m|zhTw|tpe|engineering|Platform Engineer
priya.nair|Priya Nair|Priya Nair|f|en|sg|engineering|Data Engineer
kittipong.wong|Kittipong Wongsa|กิตติพงษ์ วงษา|m|th|bkk|engineering|QA Engineer
duc.hoang|Đức Hoàng|Hoàng Anh Đức|m|vi|hn|engineering|Security Engineer
zihan.zhao|Zihan Zhao|赵子涵|f|zhCn|szx|engineering|Frontend Engineer
dewi.lestari|Dewi Lestari|Dewi Lestari|f|id|jkt|operations|Head of Operations
siriporn.chai|Siriporn Chaiyasit|ศิริพร ไชยสิทธิ์|f|th|bkk|operations|Operations Manager
tuan.bui|Tuấn Bùi|Bùi Quốc Tuấn|m|vi|hn|operations|Fleet Coordinator
weijie.zhou|Weijie Zhou|周伟杰|m|zhCn|sha|operations|Warehouse Manager
rizky.pratama|Rizky Pratama|Rizky Pratama|m|id|jkt|operations|Shift Supervisor
peiyu.huang|Pei-Yu Huang|黃佩瑜|f|zhTw|tpe|operations|Planning Specialist
somchai.rat|Somchai Rattana|สมชาย รัตนะ|m|th|bkk|operations|Route Planner
thao.vu|Thảo Vũ|Vũ Phương Thảo|f|vi|hcm|people|Head of People
emily.carter|Emily Carter|Emily Carter|f|en|sg|people|Learning Partner
ratna.sari|Ratna Sari|Ratna Sari|f|id|jkt|people|People Partner
pimchanok.dee|Pimchanok Deesom|พิมพ์ชนก ดีสม|f|th|bkk|people|Talent Partner
yuchen.wu|Yu-Chen Wu|吳宇辰|m|zhTw|tpe|people|Payroll Specialist
jing.liu|Jing Liu|刘静|f|zhCn|sha|people|Recruiter
nga.do|Nga Đỗ|Đỗ Thanh Nga|f|vi|hn|people|Wellbeing Coordinator
marcus.lee|Marcus Lee|Marcus Lee|m|en|sg|finance|Finance Director
hanh.ngo|Hạnh Ngô|Ngô Bích Hạnh|f|vi|hcm|finance|Chief Accountant
wayan.surya|Wayan Surya|Wayan Surya|m|id|jkt|finance|Financial Analyst
meiling.tsai|Mei-Ling Tsai|蔡美玲|f|zhTw|tpe|finance|Expense Controller
yifan.sun|Yifan Sun|孙一凡|m|zhCn|szx|finance|Procurement Lead
anong.kaew|Anong Kaewmanee|อนงค์ แก้วมณี|f|th|bkk|finance|Accountant
sophie.bennett|Sophie Bennett|Sophie Bennett|f|en|lon|marketing|Head of Brand
han.luu|Hân Lưu|Lưu Gia Hân|f|vi|hcm|marketing|Communications Manager
chanon.pra|Chanon Prasert|ชานนท์ ประเสริฐ|m|th|bkk|marketing|Campaign Manager
yunhsuan.ho|Yun-Hsuan Ho|何芸萱|f|zhTw|tpe|marketing|Photographer
putu.wijaya|Putu Wijaya|Putu Wijaya|m|id|jkt|marketing|Video Producer
ruoxi.guo|Ruoxi Guo|郭若曦|f|zhCn|sha|marketing|Social Media Editor
james.okoro|James Okoro|James Okoro|m|en|lon|sales|Sales Director
huy.truong|Huy Trương|Trương Quang Huy|m|vi|hn|sales|Key Account Manager
intan.maharani|Intan Maharani|Intan Maharani|f|id|jkt|sales|Account Manager
boyang.xu|Boyang Xu|徐博洋|m|zhCn|szx|sales|Partnership Manager
malee.thong|Malee Thongchai|มาลี ทองชัย|f|th|bkk|sales|Customer Success Lead
kaihsiang.yang|Kai-Hsiang Yang|楊凱翔|m|zhTw|tpe|sales|Solutions Consultant
hannah.murphy|Hannah Murphy|Hannah Murphy|f|en|lon|sales|Customer Success Manager
phuc.ly|Phúc Lý|Lý Hồng Phúc|m|vi|hcm|it|IT Service Manager
agus.hidayat|Agus Hidayat|Agus Hidayat|m|id|jkt|it|Network Engineer
yichun.kuo|Yi-Chun Kuo|郭宜君|f|zhTw|tpe|it|Service Desk Analyst
nattapong.sae|Nattapong Saelim|ณัฐพงศ์ แซ่ลิ้ม|m|th|bkk|it|System Administrator
mengqi.he|Mengqi He|何梦琪|f|zhCn|sha|it|IT Asset Manager
trang.mai|Trang Mai|Mai Thu Trang|f|vi|hcm|workplace|Workplace Manager
grace.tan|Grace Tan|Grace Tan|f|en|sg|workplace|Office Coordinator
somsak.jai|Somsak Jaidee|สมศักดิ์ ใจดี|m|th|bkk|workplace|Facilities Engineer
tung.cao|Tùng Cao|Cao Thanh Tùng|m|vi|hn|workplace|Safety Officer
budi.setiawan|Budi Setiawan|Budi Setiawan|m|id|jkt|workplace|Reception Lead
`

/** The team leaders of people for whom this is not the line manager. One person is his own team leader. */
export const TEAM_LEADERS: Partial<Record<string, string>> = {
  'napat.srisuk': 'linh.nguyen',
  'oliver.grant': 'linh.nguyen',
  'bao.pham': 'linh.nguyen',
  'minh.vo': 'minh.vo',
}

/** The main demo user. Her posts and her introduction are in English, too. */
export const GUEST = 'linh.nguyen'

/** The people who can sign in, with different languages and jobs. */
export const DEMO_ACCOUNTS = [
  'linh.nguyen',
  'khoa.le',
  'james.okoro',
  'xinyi.wang',
  'napat.srisuk',
  'jiahao.chen',
  'dewi.lestari',
  'mai.tran',
]

export const OFFICES = {
  hcm: { name: 'Riverside Tower, Ho Chi Minh City', dial: '+849', country: 'Vietnam' },
  hn: { name: 'Lakeside House, Hanoi', dial: '+843', country: 'Vietnam' },
  sg: { name: 'Harbour One, Singapore', dial: '+65', country: 'Singapore' },
  lon: { name: 'Bridge Yard, London', dial: '+447', country: 'United Kingdom' },
  sha: { name: 'Pudong Square, Shanghai', dial: '+8613', country: 'China' },
  szx: { name: 'Nanshan Park, Shenzhen', dial: '+8615', country: 'China' },
  bkk: { name: 'Sukhumvit Place, Bangkok', dial: '+668', country: 'Thailand' },
  tpe: { name: 'Xinyi Centre, Taipei', dial: '+8869', country: 'Taiwan' },
  jkt: { name: 'Sudirman Park, Jakarta', dial: '+628', country: 'Indonesia' },
} as const
export type Office = keyof typeof OFFICES

export const DEPARTMENTS = {
  board: { name: 'Executive Office', code: 'EXO', division: 'HQ' },
  product: { name: 'Product & Design', code: 'PDD', division: 'TECH' },
  engineering: { name: 'Engineering', code: 'ENG', division: 'TECH' },
  operations: { name: 'Operations', code: 'OPS', division: 'OPS' },
  people: { name: 'People & Culture', code: 'PPL', division: 'HQ' },
  finance: { name: 'Finance', code: 'FIN', division: 'HQ' },
  marketing: { name: 'Brand & Communications', code: 'BRC', division: 'GROWTH' },
  sales: { name: 'Sales & Customer Success', code: 'SCS', division: 'GROWTH' },
  it: { name: 'IT Services', code: 'ITS', division: 'TECH' },
  workplace: { name: 'Workplace', code: 'WPL', division: 'HQ' },
} as const
export type Department = keyof typeof DEPARTMENTS
