import type { Lang } from '../../../seed/languages'
import { type Design, inLang, listIn } from './design'

const PRIMARY = 'var(--ep-primary-color)'
const tint = (opacity: number) => `rgba(var(--ep-primary-2), ${opacity})`
const COLORS = [PRIMARY, '#534AB7', '#0F6E56', '#EF9F27', '#185FA5', '#ED93B1']

const MONTHS =
  'Jan,Feb,Mar,Apr,May,Jun|Th1,Th2,Th3,Th4,Th5,Th6|1月,2月,3月,4月,5月,6月|ม.ค.,ก.พ.,มี.ค.,เม.ย.,พ.ค.,มิ.ย.|1月,2月,3月,4月,5月,6月|Jan,Feb,Mar,Apr,Mei,Jun'
const WEEK =
  'Mon,Tue,Wed,Thu,Fri|T2,T3,T4,T5,T6|周一,周二,周三,周四,周五|จ.,อ.,พ.,พฤ.,ศ.|週一,週二,週三,週四,週五|Sen,Sel,Rab,Kam,Jum'

const STYLE = `<style>
  h2 { margin: 0; font-size: 17px; color: #1f1f1f }
  p { margin: 4px 0 12px; font-size: 13px; color: #737373 }
  .plot { position: relative; height: 250px }
</style>`

/** Writes the value of each bar above it. */
const VALUES = `config.plugins = [{
    afterDatasetsDraw(chart) {
      const { ctx, data } = chart
      Object.assign(ctx, { font: '600 13px system-ui', fillStyle: '#434343', textAlign: 'center' })
      data.datasets.forEach((set, index) =>
        chart.getDatasetMeta(index).data.forEach((bar, place) => ctx.fillText(set.data[place], bar.x, bar.y - 7)),
      )
    },
  }]`

interface Chart {
  name: string
  title: string
  note?: string
  labels?: string
  /** Names of the data sets, or of the two axes of a scatter chart. */
  series?: string
  type: string
  sets: object[]
  options?: object
  hasValues?: true
}

const grid = { grid: { color: '#f0f0f0' }, border: { display: false } }
const bare = { grid: { display: false } }
const flat = { x: bare, y: { ...grid, beginAtZero: true } }
const line = { borderColor: PRIMARY, backgroundColor: tint(0.14), tension: 0.35, pointRadius: 3, fill: true }
const pieces = { backgroundColor: COLORS, borderWidth: 2, borderColor: '#fff' }
const points = (...list: number[][]) => list.map(([x, y, r]) => ({ x, y, ...(r && { r }) }))

const CHARTS: Chart[] = [
  {
    name: 'revenue',
    title: 'Revenue by quarter|Doanh thu theo quý|季度营收|รายได้รายไตรมาส|各季營收|Pendapatan per kuartal',
    note: 'Million dollars, last four quarters|Triệu đô la, bốn quý gần nhất|百万美元，最近四个季度|ล้านดอลลาร์ สี่ไตรมาสล่าสุด|百萬美元，最近四季|Juta dolar, empat kuartal terakhir',
    labels: 'Q1,Q2,Q3,Q4',
    type: 'bar',
    sets: [
      {
        data: [4.2, 4.9, 5.6, 6.8],
        backgroundColor: [tint(0.35), tint(0.5), tint(0.7), PRIMARY],
        borderRadius: 8,
      },
    ],
    options: { scales: { x: bare, y: { ...grid, beginAtZero: true, grace: '12%' } } },
    hasValues: true,
  },
  {
    name: 'visitors',
    title: 'Office visitors|Khách đến văn phòng|办公室访客|ผู้มาเยือนออฟฟิศ|辦公室訪客|Tamu kantor',
    labels: WEEK,
    series:
      'This week,Last week|Tuần này,Tuần trước|本周,上周|สัปดาห์นี้,สัปดาห์ก่อน|本週,上週|Minggu ini,Minggu lalu',
    type: 'line',
    sets: [
      { data: [42, 58, 71, 66, 39], ...line },
      { data: [38, 49, 60, 63, 44], ...line, borderColor: '#B4B2A9', fill: false, borderDash: [5, 5] },
    ],
    options: { scales: flat },
  },
  {
    name: 'requests',
    title:
      'Support requests by team|Yêu cầu hỗ trợ theo đội|各团队的支持请求|คำขอความช่วยเหลือแยกตามทีม|各團隊的支援申請|Permintaan bantuan per tim',
    labels: MONTHS,
    series:
      'IT,HR,Finance|CNTT,Nhân sự,Tài chính|IT,人力资源,财务|ไอที,บุคคล,การเงิน|IT,人力資源,財務|IT,HR,Keuangan',
    type: 'bar',
    sets: [
      { data: [64, 58, 71, 55, 49, 43], backgroundColor: PRIMARY },
      { data: [32, 30, 41, 38, 36, 29], backgroundColor: tint(0.55) },
      { data: [18, 22, 35, 20, 17, 21], backgroundColor: tint(0.25) },
    ],
    options: { scales: { x: { ...bare, stacked: true }, y: { ...grid, stacked: true } } },
  },
  {
    name: 'budget',
    title:
      'Where the budget goes|Ngân sách được dùng vào đâu|预算都花在哪里|งบประมาณใช้ไปกับอะไร|預算都花在哪裡|Untuk apa anggaran dipakai',
    note: 'In per cent|Tính theo phần trăm|单位：%|หน่วยเป็นเปอร์เซ็นต์|單位：%|Dalam persen',
    labels:
      'Salaries,Offices,Travel,Training,Equipment|Lương,Văn phòng,Công tác,Đào tạo,Thiết bị|薪资,办公室,差旅,培训,设备|เงินเดือน,ออฟฟิศ,เดินทาง,อบรม,อุปกรณ์|薪資,辦公室,差旅,教育訓練,設備|Gaji,Kantor,Perjalanan,Pelatihan,Peralatan',
    type: 'doughnut',
    sets: [{ data: [56, 18, 9, 7, 10], ...pieces }],
    options: { cutout: '62%' },
  },
  {
    name: 'commute',
    title:
      'How we get to work|Chúng ta đi làm bằng gì|大家怎么上班|เรามาทำงานกันอย่างไร|大家怎麼上班|Cara kita berangkat kerja',
    note: '412 answers|412 câu trả lời|412 份回答|412 คำตอบ|412 份回覆|412 jawaban',
    labels:
      'Motorbike,Train,Car,Bicycle,On foot|Xe máy,Tàu điện,Ô tô,Xe đạp,Đi bộ|摩托车,地铁,汽车,自行车,步行|มอเตอร์ไซค์,รถไฟฟ้า,รถยนต์,จักรยาน,เดิน|機車,捷運,汽車,自行車,步行|Motor,Kereta,Mobil,Sepeda,Jalan kaki',
    type: 'pie',
    sets: [{ data: [171, 118, 64, 37, 22], ...pieces }],
  },
  {
    name: 'skills',
    title: 'Skills of the team|Kỹ năng của đội|团队技能|ทักษะของทีม|團隊技能|Keterampilan tim',
    labels:
      'Design,Data,Writing,Languages,Planning|Thiết kế,Dữ liệu,Viết,Ngoại ngữ,Kế hoạch|设计,数据,写作,语言,规划|ออกแบบ,ข้อมูล,การเขียน,ภาษา,วางแผน|設計,資料,寫作,語言,規劃|Desain,Data,Menulis,Bahasa,Rencana',
    series: 'Today,Goal|Hiện tại,Mục tiêu|现在,目标|ตอนนี้,เป้าหมาย|現在,目標|Sekarang,Target',
    type: 'radar',
    sets: [
      { data: [4.2, 3.1, 3.6, 4.5, 2.8], borderColor: PRIMARY, backgroundColor: tint(0.2) },
      {
        data: [4.5, 4, 4, 4.5, 4],
        borderColor: '#534AB7',
        backgroundColor: 'rgba(83, 74, 183, 0.08)',
        borderDash: [4, 4],
      },
    ],
    options: { scales: { r: { min: 0, max: 5, ticks: { display: false } } } },
  },
  {
    name: 'events',
    title:
      'Which events we like|Sự kiện được yêu thích|最受欢迎的活动|กิจกรรมที่เราชอบ|最受歡迎的活動|Acara yang kita suka',
    labels:
      'Sports,Cooking,Games,Music,Trips|Thể thao,Nấu ăn,Trò chơi,Âm nhạc,Du lịch|运动,烹饪,游戏,音乐,旅行|กีฬา,ทำอาหาร,เกม,ดนตรี,ท่องเที่ยว|運動,烹飪,遊戲,音樂,旅行|Olahraga,Memasak,Permainan,Musik,Wisata',
    type: 'polarArea',
    sets: [
      {
        data: [34, 27, 22, 18, 41],
        backgroundColor: [tint(0.75), '#AFA9ECcc', '#5DCAA5cc', '#FAC775cc', '#85B7EBcc'],
      },
    ],
    options: { scales: { r: { ticks: { display: false } } } },
  },
  {
    name: 'coffee',
    title:
      'Coffee and answered mails|Cà phê và số thư đã trả lời|咖啡与回复的邮件|กาแฟกับอีเมลที่ตอบ|咖啡與回覆的郵件|Kopi dan email yang dijawab',
    series:
      'Cups a day,Mails|Số ly mỗi ngày,Số thư|每日杯数,邮件数|แก้วต่อวัน,อีเมล|每日杯數,郵件數|Cangkir per hari,Email',
    type: 'scatter',
    sets: [
      {
        data: points(
          [0, 14],
          [0, 21],
          [1, 19],
          [1, 26],
          [1, 31],
          [2, 28],
          [2, 35],
          [2, 40],
          [3, 37],
          [3, 44],
          [3, 39],
          [4, 41],
          [4, 33],
          [5, 29],
          [5, 24],
          [6, 12],
        ),
        backgroundColor: PRIMARY,
        pointRadius: 5,
        clip: false,
      },
    ],
  },
  {
    name: 'ideas',
    title:
      'Ideas by effort and benefit|Ý tưởng theo công sức và lợi ích|创意的投入与收益|ไอเดียตามแรงที่ใช้และประโยชน์|創意的投入與效益|Ide menurut upaya dan manfaat',
    note: 'Large circles: many votes|Vòng tròn lớn: nhiều phiếu|圆圈越大，票数越多|วงใหญ่คือได้คะแนนมาก|圓圈越大，票數越多|Lingkaran besar: banyak suara',
    series: 'Effort,Benefit|Công sức,Lợi ích|投入,收益|แรงที่ใช้,ประโยชน์|投入,效益|Upaya,Manfaat',
    type: 'bubble',
    sets: [
      { data: points([1.5, 4, 16], [3, 4.4, 24], [4.2, 3.1, 10]), backgroundColor: tint(0.6) },
      { data: points([2.2, 2, 12], [3.6, 1.4, 7], [1, 2.8, 9]), backgroundColor: 'rgba(83, 74, 183, 0.5)' },
    ],
    options: { scales: { x: { ...grid, min: 0, max: 5 }, y: { ...grid, min: 0, max: 6 } } },
  },
  {
    name: 'rooms',
    title:
      'Most booked rooms|Phòng họp được đặt nhiều nhất|预订最多的会议室|ห้องประชุมที่จองมากที่สุด|最常預訂的會議室|Ruang rapat paling sering dipesan',
    note: 'Hours this month|Số giờ trong tháng này|本月小时数|ชั่วโมงในเดือนนี้|本月時數|Jam pada bulan ini',
    labels: 'Mekong,Lotus,Bamboo,Coral,Harbour',
    type: 'bar',
    sets: [{ data: [128, 117, 96, 74, 52], backgroundColor: PRIMARY, borderRadius: 6, barPercentage: 0.7 }],
    options: { indexAxis: 'y', scales: { x: grid, y: bare } },
  },
  {
    name: 'energy',
    title:
      'Electricity and outside temperature|Điện năng và nhiệt độ ngoài trời|用电量与室外温度|การใช้ไฟฟ้ากับอุณหภูมิภายนอก|用電量與室外溫度|Listrik dan suhu luar',
    labels: MONTHS,
    series:
      'Electricity (MWh),Temperature (°C)|Điện (MWh),Nhiệt độ (°C)|用电 (MWh),温度 (°C)|ไฟฟ้า (MWh),อุณหภูมิ (°C)|用電 (MWh),溫度 (°C)|Listrik (MWh),Suhu (°C)',
    type: 'bar',
    sets: [
      { data: [41, 43, 52, 61, 58, 55], backgroundColor: tint(0.35), borderRadius: 6, order: 2 },
      { data: [27, 28, 30, 33, 32, 31], type: 'line', borderColor: PRIMARY, yAxisID: 'right', tension: 0.35 },
    ],
    options: {
      scales: {
        x: bare,
        y: { ...grid, beginAtZero: true },
        right: { position: 'right', ...bare, min: 20, max: 36 },
      },
    },
  },
  {
    name: 'downloads',
    title:
      'Downloads of the staff app|Lượt tải ứng dụng nhân viên|员工应用下载量|ยอดดาวน์โหลดแอปพนักงาน|員工 App 下載量|Unduhan aplikasi staf',
    note: 'Each line is ten times the one below|Mỗi vạch gấp mười lần vạch dưới|每条线是下一条的十倍|แต่ละเส้นเป็นสิบเท่าของเส้นล่าง|每條線是下方那條的十倍|Tiap garis sepuluh kali garis di bawahnya',
    labels: MONTHS,
    type: 'line',
    sets: [{ data: [12, 55, 240, 980, 2600, 4100], ...line, stepped: 'middle' }],
    options: { scales: { x: bare, y: { ...grid, type: 'logarithmic', min: 10, max: 10_000 } } },
  },
  {
    name: 'steps',
    title:
      'Step challenge: 72 % done|Thử thách bước chân: đạt 72%|步数挑战：已完成 72%|ชาเลนจ์เดิน: ทำได้แล้ว 72%|步數挑戰：已完成 72%|Tantangan langkah: 72% tercapai',
    note: 'Five million steps together|Cùng nhau đi năm triệu bước|一起走五百万步|เดินด้วยกันห้าล้านก้าว|一起走五百萬步|Lima juta langkah bersama',
    labels: 'Done,To go|Đã đi,Còn lại|已完成,剩余|เดินแล้ว,เหลืออีก|已完成,剩餘|Tercapai,Tersisa',
    type: 'doughnut',
    sets: [{ data: [72, 28], backgroundColor: [PRIMARY, '#f0f0f0'], borderWidth: 0, borderRadius: 8 }],
    options: { rotation: -90, circumference: 180, cutout: '76%' },
  },
]

const makeChart = (chart: Chart): Design => ({
  name: chart.name,
  kind: 'chart',
  make(lang, scripts) {
    const title = inLang(chart.title, lang)
    const names = chart.series ? listIn(chart.series, lang) : []
    const isPoints = !chart.labels
    const hasLegend = ['doughnut', 'pie', 'polarArea'].includes(chart.type) || (names.length > 1 && !isPoints)
    const { scales = {}, ...options } = (chart.options ?? {}) as { scales?: Record<string, object> }
    const named = (axis: string, text: string | undefined) => ({
      [axis]: { ...grid, ...scales[axis], title: { display: true, text } },
    })
    const config = {
      type: chart.type,
      data: {
        ...(chart.labels && { labels: listIn(chart.labels, lang) }),
        datasets: chart.sets.map((set, index) => ({ ...(!isPoints && { label: names[index] }), ...set })),
      },
      options: {
        maintainAspectRatio: false,
        layout: { padding: 6 },
        ...options,
        scales: isPoints ? { ...named('x', names[0]), ...named('y', names[1]) } : scales,
        plugins: {
          legend: { display: hasLegend, position: 'bottom', labels: { usePointStyle: true, boxHeight: 7 } },
        },
      },
    }
    const content = `${STYLE}
<h2>${title}</h2>
${chart.note ? `<p>${inLang(chart.note, lang)}</p>` : ''}
<div class="plot"><canvas role="img" aria-label="${title}"></canvas></div>
<script src="${scripts}/chart.js"></script>
<script>
  const config = ${JSON.stringify(config, null, 2).replaceAll('\n', '\n  ')}
  ${chart.hasValues ? VALUES : ''}
  new Chart(document.querySelector('canvas'), config)
</script>`
    return { title, artifactType: 'text/html', variant: 'chart', content }
  },
})

/** A chart of a person's own expenses by month. */
export const expenseChart = (expenses: { month: number; total: number }[], lang: Lang) =>
  makeChart({
    name: 'expenses',
    title: 'My expenses|Chi phí của tôi|我的费用|ค่าใช้จ่ายของฉัน|我的費用|Pengeluaran saya',
    note: 'Million VND|Triệu đồng|百万越南盾|ล้านดอง|百萬越南盾|Juta VND',
    labels: expenses
      .map(({ month }) =>
        new Date(month)
          .toLocaleDateString(lang.slice(0, 2), { month: 'short', timeZone: 'UTC' })
          .replace('Tháng ', 'Th'),
      )
      .join(','),
    type: 'bar',
    sets: [
      {
        data: expenses.map(({ total }) => Math.round(total / 100_000) / 10),
        backgroundColor: PRIMARY,
        borderRadius: 8,
      },
    ],
    options: { scales: { x: bare, y: { ...grid, beginAtZero: true, grace: '12%' } } },
    hasValues: true,
  })

const HOURS = [9, 10, 11, 12, 13, 14, 15, 16, 17]
const CROWD = [
  [3, 6, 8, 4, 5, 7, 7, 5, 2],
  [5, 8, 9, 5, 7, 9, 8, 6, 3],
  [6, 9, 9, 6, 8, 9, 9, 7, 4],
  [4, 7, 8, 5, 6, 8, 7, 5, 3],
  [2, 4, 5, 3, 3, 4, 3, 2, 1],
]

/** Built from plain HTML elements, as the assistant does if no chart type fits. */
const heatMap: Design = {
  name: 'crowd',
  kind: 'chart',
  make(lang) {
    const title = inLang(
      'When the office is full|Khi nào văn phòng đông|办公室何时最满|ออฟฟิศแน่นเวลาไหน|辦公室什麼時候人最多|Kapan kantor ramai',
      lang,
    )
    const days = listIn(WEEK, lang)
    const cells = CROWD.map(
      (row, day) =>
        `<b>${days[day]}</b>${row.map((crowd) => `<i style="background:${tint(crowd / 10)}"></i>`).join('')}`,
    )
    const content = `${STYLE}
<style>
  .map { display: grid; grid-template-columns: 34px repeat(${HOURS.length}, 1fr); gap: 4px; margin-top: 14px; font-size: 12px; color: #737373 }
  .map i { aspect-ratio: 1; border-radius: 5px }
  .map b { align-self: center; font-weight: 500 }
  .map span { text-align: center }
</style>
<h2>${title}</h2>
<div class="map">
  <b></b>${HOURS.map((hour) => `<span>${hour}</span>`).join('')}
  ${cells.join('\n  ')}
</div>`
    return { title, artifactType: 'text/html', variant: 'chart', content }
  },
}

export const charts: Design[] = [...CHARTS.map(makeChart), heatMap]
