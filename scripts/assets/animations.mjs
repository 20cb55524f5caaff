// The drawings and movements of the app's animations, on a canvas of 200 × 200 unless said otherwise.
import { box, circle, document, evenly, keys, layer, leave, nested, pop, shake, shape } from './lottie.mjs'

const ORANGE = '#FA541C'
const BRAND = '#F05A22'
const PEACH = '#FFB99A'
const HALO = '#FFF1EA'
const AMBER = '#FFB320'
const GREEN = '#27AE60'
const RED = '#EC2323'
const BLUE = '#7AAFFB'
const SLATE = '#5F5D70'
const MIST = '#E3E3EA'
const SKIN = '#F3C5A5'
const WHITE = '#FFFFFF'

const halo = (color = HALO) => layer('halo', {}, shape(circle(100, 100, 88), { fill: color }))
const cross = (x, y, arm) =>
  `M${x - arm} ${y - arm}L${x + arm} ${y + arm}M${x + arm} ${y - arm}L${x - arm} ${y + arm}`
const sparkle = (x, y, r) =>
  `M${x} ${y - r}C${x + r * 0.12} ${y - r * 0.3} ${x + r * 0.3} ${y - r * 0.12} ${x + r} ${y}` +
  `C${x + r * 0.3} ${y + r * 0.12} ${x + r * 0.12} ${y + r * 0.3} ${x} ${y + r}` +
  `C${x - r * 0.12} ${y + r * 0.3} ${x - r * 0.3} ${y + r * 0.12} ${x - r} ${y}` +
  `C${x - r * 0.3} ${y - r * 0.12} ${x - r * 0.12} ${y - r * 0.3} ${x} ${y - r}Z`

/** A small round badge that pops up beside the main drawing. */
const mark = (x, y, color, sign, from) =>
  layer(
    'mark',
    { pivot: [x, y], scale: pop(from, 180) },
    shape(circle(x, y, 25), { fill: WHITE }),
    shape(circle(x, y, 20), { fill: color }),
    shape(sign, { stroke: WHITE, width: 6 }),
  )

const padlock = (color, shackle) => [
  shape('M78 96V76a22 22 0 0 1 44 0V96', { stroke: SLATE, width: 10, ...shackle }),
  shape(box(62, 92, 76, 62, 14), { fill: color }),
  shape(circle(100, 117, 8), { fill: WHITE }),
  shape('M100 118V134', { stroke: WHITE, width: 7 }),
]

const head = (hair = '#333344') => [
  shape('M46 172C46 138 66 128 100 128S154 138 154 172Z', { fill: BLUE }),
  shape('M88 112H112V132C112 144 88 144 88 132Z', { fill: '#E3A983' }),
  shape('M70 78C70 46 130 46 130 78V92C130 134 70 134 70 92Z', { fill: SKIN }),
  shape('M66 86C56 30 144 30 134 86C130 64 116 64 98 66C82 68 70 70 66 86Z', { fill: hair }),
]
const eyes = (blink) =>
  shape(`${circle(86, 90, 4)}${circle(114, 90, 4)}`, { fill: '#333344', pivot: [100, 90], scale: blink })

const scanFrame =
  'M36 66V50a14 14 0 0 1 14-14H66M134 36H150a14 14 0 0 1 14 14V66M164 134V150a14 14 0 0 1-14 14H134M66 164H50a14 14 0 0 1-14-14V134'

/** The disc behind the sign of a result, such as a check mark for success. It grows and shrinks slightly. */
const bigDisc = (color, pale) => [
  layer(
    'ring',
    { pivot: [100, 100], scale: keys([0, 90], [36, 102], [80, 98], [150, 90]) },
    shape(circle(100, 100, 88), { fill: pale }),
  ),
  layer(
    'disc',
    { pivot: [100, 100], scale: keys([0, 96], [26, 104], [60, 100], [150, 96]) },
    shape(circle(100, 100, 62), { fill: color }),
  ),
]

// The lines of text on the page of `expired`. Each line is an asset, and is drawn after the previous one.
const expiredLines = [0, 1, 2, 3, 4, 5].map((index) => {
  const y = 196 + index * 40
  const end = index === 5 ? 230 : 330
  return [
    `line ${index + 1}`,
    [
      layer(
        'stroke',
        {},
        shape(`M130 ${y}H${end}`, {
          stroke: WHITE,
          width: 14,
          trim: [0, keys([index * 24, 0], [index * 24 + 27, 100])],
        }),
      ),
    ],
  ]
})

export const animations = {
  bell: document({
    frames: 150,
    layers: [
      halo(),
      layer(
        'waves',
        { opacity: keys([0, 0], [14, 100], [60, 100], [84, 0], [150, 0]) },
        shape('M42 76A40 40 0 0 1 56 52M158 76A40 40 0 0 0 144 52', { stroke: PEACH, width: 7 }),
      ),
      layer(
        'clapper',
        { pivot: [100, 48], turn: shake(4, -20, 90) },
        shape('M88 146A12 12 0 0 0 112 146Z', { fill: SLATE }),
      ),
      layer(
        'bell',
        { pivot: [100, 46], turn: shake(0, 16, 90) },
        shape(circle(100, 50, 8), { fill: SLATE }),
        shape(
          'M100 52C76 52 66 70 66 90C66 116 60 122 54 130C51 135 53 142 60 142H140C147 142 149 135 146 130C140 122 134 116 134 90C134 70 124 52 100 52Z',
          { fill: ORANGE },
        ),
        shape('M82 76C78 84 78 96 78 104', { stroke: WHITE, width: 6, opacity: 55 }),
      ),
      layer(
        'count',
        { pivot: [136, 66], scale: keys([0, 100], [20, 120], [40, 100], [150, 100]) },
        shape(circle(136, 66, 18), { fill: WHITE }),
        shape(circle(136, 66, 13), { fill: RED }),
      ),
    ],
  }),

  copilot: document({
    frames: 150,
    layers: [
      halo(),
      layer(
        'large',
        {
          pivot: [92, 106],
          scale: keys([0, 92], [75, 106], [150, 92]),
          turn: keys([0, -6], [75, 6], [150, -6]),
        },
        shape(sparkle(92, 106, 56), { fill: ORANGE }),
      ),
      layer(
        'small',
        { pivot: [146, 58], scale: keys([0, 100], [50, 55], [100, 110], [150, 100]) },
        shape(sparkle(146, 58, 24), { fill: AMBER }),
      ),
      layer(
        'tiny',
        { pivot: [148, 142], scale: keys([0, 60], [60, 110], [110, 50], [150, 60]) },
        shape(sparkle(148, 142, 17), { fill: PEACH }),
      ),
    ],
  }),

  createFeedLoading: document({
    frames: 90,
    layers: [
      layer(
        'trail',
        {},
        ...[
          [70, 0],
          [100, 12],
          [128, 24],
        ].map(([y, from]) =>
          shape(`M${y === 100 ? 12 : 26} ${y}H${y === 100 ? 62 : 58}`, {
            stroke: PEACH,
            width: 9,
            trim: [
              evenly([0, 100], [from, 100], [from + 34, 0], [90, 0]),
              evenly([0, 100], [from + 24, 100], [from + 58, 0], [90, 0]),
            ],
          }),
        ),
      ),
      layer(
        'plane',
        {
          pivot: [118, 100],
          shift: keys([0, [-4, 5]], [45, [6, -5]], [90, [-4, 5]]),
          turn: keys([0, 3], [45, -4], [90, 3]),
        },
        shape('M60 92L178 46L140 158L112 118Z', { fill: ORANGE }),
        shape('M60 92L178 46L112 118Z', { fill: '#FF8A5C' }),
        shape('M112 118L178 46L106 146Z', { fill: '#C93F10' }),
      ),
    ],
  }),

  createFeedProgressBar: document({
    size: 512,
    rate: 29.97,
    frames: 120,
    layers: [
      layer('track', {}, shape(box(56, 240, 400, 32, 16), { fill: '#EAEAEA' })),
      {
        ...layer(
          'pill',
          {},
          shape('M72 256H440', {
            stroke: BRAND,
            width: 32,
            trim: [
              keys([0, 0], [30, 22], [60, 84], [90, 40], [120, 0]),
              keys([0, 16], [30, 60], [60, 100], [90, 78], [120, 16]),
            ],
          }),
        ),
        parent: 'track',
      },
    ],
  }),

  errorBoundary: document({
    frames: 180,
    layers: [
      halo(),
      layer(
        'window',
        { pivot: [100, 104], turn: shake(20, 5, 50) },
        shape(box(38, 52, 124, 100, 14), { fill: WHITE }),
        shape('M38 74V66a14 14 0 0 1 14-14H148a14 14 0 0 1 14 14V74Z', { fill: ORANGE }),
        shape(`${circle(52, 63, 3.5)}${circle(64, 63, 3.5)}${circle(76, 63, 3.5)}`, { fill: WHITE }),
        shape(`${circle(82, 100, 6)}${circle(118, 100, 6)}`, {
          fill: SLATE,
          pivot: [100, 100],
          scale: keys([0, 100], [92, 100], [98, [100, 10]], [104, 100], [180, 100]),
        }),
        shape('M80 132C88 118 112 118 120 132', { stroke: SLATE, width: 7 }),
      ),
      mark(156, 146, AMBER, 'M156 136V147M156 156V156.1', 60),
    ],
  }),

  error: document({
    frames: 150,
    layers: [
      ...bigDisc(RED, '#FDE9E9'),
      layer(
        'cross',
        { pivot: [100, 100], turn: shake(46, 9, 44), opacity: leave(150) },
        shape('M78 78L122 122', { stroke: WHITE, width: 13, trim: [0, keys([6, 0], [24, 100])] }),
        shape('M122 78L78 122', { stroke: WHITE, width: 13, trim: [0, keys([20, 0], [38, 100])] }),
      ),
    ],
  }),

  expired: document({
    size: 500,
    rate: 100,
    frames: 200,
    assets: Object.fromEntries(expiredLines),
    layers: [
      layer('shadow', {}, shape('M110 462H330', { stroke: '#F4E6DF', width: 16 })),
      layer(
        'page',
        {},
        shape('M110 50H300L390 140V410A30 30 0 0 1 360 440H110A30 30 0 0 1 80 410V80A30 30 0 0 1 110 50Z', {
          fill: BRAND,
        }),
      ),
      layer('corner', {}, shape('M300 50L390 140H322A22 22 0 0 1 300 118Z', { fill: '#FFB99A' })),
      ...expiredLines.map(([id]) => nested(id, id)),
      layer('badge outline', {}, shape(circle(364, 376, 92), { fill: '#F3F7FB' })),
      layer('badge', {}, shape(circle(364, 376, 76), { fill: '#CFDCE8' })),
      layer(
        'cross falling',
        { pivot: [364, 376], scale: keys([123, 0], [143, 114], [153, 100]) },
        shape('M336 348L392 404', { stroke: RED, width: 20 }),
      ),
      layer(
        'cross rising',
        { pivot: [364, 376], scale: keys([123, 0], [143, 114], [153, 100]) },
        shape('M392 348L336 404', { stroke: RED, width: 20 }),
      ),
    ],
  }),

  faceRecognition: document({
    frames: 180,
    layers: [
      halo('#EAF2FE'),
      layer(
        'person',
        { pivot: [100, 110], scale: 82 },
        ...head(),
        eyes(keys([0, 100], [70, 100], [76, [100, 10]], [82, 100], [180, 100])),
        shape('M90 108C95 113 105 113 110 108', { stroke: '#C9805A', width: 4 }),
      ),
      layer(
        'frame',
        { pivot: [100, 100], scale: keys([0, 100], [45, 95], [90, 100], [135, 95], [180, 100]) },
        shape(scanFrame, { stroke: ORANGE, width: 8 }),
      ),
      layer(
        'ray',
        { shift: keys([0, [0, 0]], [90, [0, 104]], [180, [0, 0]]) },
        shape('M44 48H156', { stroke: ORANGE, width: 5 }),
        shape(box(48, 36, 104, 24, 10), { fill: ORANGE, opacity: 14 }),
      ),
    ],
  }),

  loading: document({
    frames: 120,
    layers: [
      layer(
        'Pre-comp 1',
        { pivot: [100, 100], turn: evenly([0, 0], [120, 720]) },
        shape(circle(100, 100, 36), {
          stroke: ORANGE,
          width: 9,
          trim: [keys([0, 0], [60, 0], [120, 92]), keys([0, 8], [60, 80], [120, 100])],
        }),
      ),
    ],
  }),

  loginFailed: document({
    frames: 180,
    layers: [
      halo(),
      layer('lock', { pivot: [100, 154], turn: shake(20, 7, 60) }, ...padlock(ORANGE)),
      mark(142, 148, RED, cross(142, 148, 7), 70),
    ],
  }),

  mediaPermission: document({
    frames: 180,
    layers: [
      halo(),
      layer(
        'behind',
        { pivot: [100, 110], turn: keys([0, 4], [60, 12], [120, 12], [180, 4]) },
        shape(box(50, 54, 100, 88, 14), { fill: PEACH }),
      ),
      layer(
        'photo',
        { pivot: [100, 110], turn: keys([0, -2], [60, -6], [120, -6], [180, -2]) },
        shape(box(44, 52, 112, 94, 14), { fill: WHITE }),
        shape(box(53, 61, 94, 76, 8), { fill: '#FFE3D6' }),
        shape(circle(76, 82, 9), { fill: AMBER }),
        shape(
          'M53 129V122L78 98A6 6 0 0 1 86 98L104 116L114 107A6 6 0 0 1 122 107L147 130A8 8 0 0 1 139 137H61A8 8 0 0 1 53 129Z',
          { fill: ORANGE },
        ),
      ),
      layer(
        'key',
        { pivot: [150, 144], scale: pop(50, 180) },
        shape(circle(150, 144, 28), { fill: WHITE }),
        shape(circle(150, 144, 23), { fill: GREEN }),
        shape('M142 142V137a8 8 0 0 1 16 0', {
          stroke: WHITE,
          width: 5,
          pivot: [142, 142],
          turn: keys([0, 0], [90, 0], [104, -24], [160, -24], [174, 0], [180, 0]),
        }),
        shape(box(138, 141, 24, 17, 4), { fill: WHITE }),
      ),
    ],
  }),

  noInternet: document({
    frames: 180,
    layers: [
      halo(),
      layer(
        'waves',
        { shift: [0, 8] },
        ...[
          ['M42 82A84 84 0 0 1 158 82', 44],
          ['M60 102A58 58 0 0 1 140 102', 30],
          ['M79 121A32 32 0 0 1 121 121', 16],
        ].map(([d, from]) =>
          shape(d, {
            stroke: ORANGE,
            width: 13,
            opacity: keys([0, 22], [from, 22], [from + 14, 100], [96, 100], [112, 22], [180, 22]),
          }),
        ),
        shape(circle(100, 140, 10), { fill: ORANGE }),
      ),
      layer(
        'stroke',
        {},
        shape('M52 46L150 160', {
          stroke: HALO,
          width: 26,
          trim: [0, keys([0, 0], [100, 0], [118, 100], [180, 100])],
          opacity: keys([0, 0], [99, 0], [100, 100], [168, 100], [180, 0]),
        }),
        shape('M52 46L150 160', {
          stroke: SLATE,
          width: 10,
          trim: [0, keys([0, 0], [100, 0], [118, 100], [180, 100])],
          opacity: keys([0, 0], [99, 0], [100, 100], [168, 100], [180, 0]),
        }),
      ),
    ],
  }),

  notFound: document({
    frames: 200,
    layers: [
      halo(),
      layer('page behind', {}, shape(box(66, 40, 84, 110, 12), { fill: PEACH })),
      layer(
        'page',
        {},
        shape(box(54, 50, 84, 110, 12), { fill: WHITE }),
        shape('M70 76H108M70 94H122M70 112H122M70 130H96', { stroke: MIST, width: 8 }),
      ),
      layer(
        'glass',
        {
          shift: keys([0, [-20, -24]], [50, [22, -18]], [100, [26, 20]], [150, [-16, 22]], [200, [-20, -24]]),
        },
        shape('M120 124L142 148', { stroke: SLATE, width: 14 }),
        shape(circle(100, 102, 29), { fill: '#EAF2FE', opacity: 88 }),
        shape(circle(100, 102, 29), { stroke: ORANGE, width: 10 }),
        shape('M94 96A7 7 0 1 1 102 104V107M102 115V115.1', { stroke: SLATE, width: 6 }),
      ),
    ],
  }),

  notPermission: document({
    frames: 180,
    layers: [
      halo(),
      layer(
        'shield',
        { pivot: [100, 104], scale: keys([0, 100], [30, 104], [60, 100], [180, 100]) },
        shape(
          'M100 34C116 48 134 54 154 54C160 104 142 144 100 166C58 144 40 104 46 54C66 54 84 48 100 34Z',
          { fill: ORANGE },
        ),
        shape('M100 34C84 48 66 54 46 54C40 104 58 144 100 166Z', { fill: '#FF7A4A' }),
      ),
      layer(
        'lock',
        { pivot: [100, 100], scale: 62, turn: shake(70, 10, 50) },
        shape('M78 96V76a22 22 0 0 1 44 0V96', {
          stroke: WHITE,
          width: 13,
          shift: keys([0, [0, -14]], [30, [0, -14]], [44, [0, 0]], [160, [0, 0]], [180, [0, -14]]),
        }),
        shape(box(60, 90, 80, 64, 14), { fill: WHITE }),
        shape(circle(100, 117, 9), { fill: ORANGE }),
        shape('M100 118V134', { stroke: ORANGE, width: 8 }),
      ),
    ],
  }),

  preapareMask: document({
    frames: 200,
    layers: [
      halo('#EAF2FE'),
      layer(
        'person',
        {},
        ...head('#6B4534'),
        eyes(keys([0, 100], [130, 100], [136, [100, 10]], [142, 100], [200, 100])),
        shape('M90 110C95 115 105 115 110 110', { stroke: '#C9805A', width: 4 }),
      ),
      layer(
        'mask',
        {
          shift: keys([0, [0, 64]], [24, [0, 64]], [70, [0, 0]], [180, [0, 0]], [200, [0, 0]]),
          opacity: keys([0, 0], [20, 0], [36, 100], [182, 100], [198, 0], [200, 0]),
        },
        shape('M76 102L68 92M124 102L132 92', { stroke: '#C5D6EA', width: 4 }),
        shape('M74 101C84 99 92 96 100 96S116 99 126 101V112C126 124 112 130 100 130S74 124 74 112Z', {
          fill: WHITE,
        }),
        shape('M84 109H116M84 117H116', { stroke: '#C5D6EA', width: 3.5 }),
      ),
    ],
  }),

  success: document({
    frames: 150,
    layers: [
      ...bigDisc(GREEN, '#E5F6EC'),
      layer(
        'sparks',
        {},
        ...[0, 60, 120, 180, 240, 300].map((angle, index) => {
          const [cos, sin] = [
            Math.cos(((angle - 60) * Math.PI) / 180),
            Math.sin(((angle - 60) * Math.PI) / 180),
          ]
          return shape(circle(100 + 62 * cos, 100 + 62 * sin, 6), {
            fill: [ORANGE, AMBER, BLUE][index % 3],
            shift: keys([0, [0, 0]], [26, [0, 0]], [60, [28 * cos, 28 * sin]], [150, [28 * cos, 28 * sin]]),
            opacity: keys([0, 0], [25, 0], [27, 100], [48, 100], [66, 0], [150, 0]),
          })
        }),
      ),
      layer(
        'check',
        {
          pivot: [100, 100],
          opacity: leave(150),
          scale: keys([0, 100], [40, 100], [50, 110], [62, 100], [150, 100]),
        },
        shape('M72 102L92 122L129 81', { stroke: WHITE, width: 13, trim: [0, keys([6, 0], [40, 100])] }),
      ),
    ],
  }),

  successLinear: document({
    size: 64,
    rate: 100,
    frames: 150,
    layers: [
      layer(
        'circle',
        {},
        shape(circle(32, 32, 26.5), { stroke: GREEN, width: 3, trim: [0, keys([0, 0], [128, 100])] }),
      ),
      layer(
        'check',
        {},
        shape('M21 33L29 41L44 24', { stroke: GREEN, width: 3, trim: [0, keys([73, 0], [150, 100])] }),
      ),
    ],
  }),

  systemUpdate: document({
    frames: 180,
    layers: [
      halo(),
      layer(
        'phone',
        {},
        shape(box(58, 28, 84, 144, 16), { fill: SLATE }),
        shape(box(65, 38, 70, 124, 8), { fill: WHITE }),
        shape('M92 33H108', { stroke: '#8F8DA0', width: 3 }),
      ),
      layer(
        'arrows',
        { pivot: [100, 88], turn: keys([0, 0], [90, 180], [180, 360]) },
        shape('M78 84A23 23 0 0 1 119 75M122 92A23 23 0 0 1 81 101', { stroke: ORANGE, width: 7 }),
        shape('M121 61V77H105M79 115V99H95', { stroke: ORANGE, width: 7 }),
      ),
      layer(
        'progress',
        {},
        shape('M76 140H124', { stroke: '#FFE3D6', width: 9 }),
        shape('M76 140H124', {
          stroke: ORANGE,
          width: 9,
          trim: [0, keys([0, 4], [150, 100], [180, 100])],
          opacity: keys([0, 100], [166, 100], [180, 0]),
        }),
      ),
    ],
  }),

  warning: document({
    frames: 150,
    layers: [
      bigDisc(AMBER, '#FFF4DE')[0],
      layer(
        'sign',
        { pivot: [100, 106], scale: keys([0, 96], [26, 104], [60, 100], [150, 96]) },
        shape('M100 54L150 140H50Z', { stroke: AMBER, width: 22, fill: AMBER }),
      ),
      layer(
        'mark',
        { pivot: [100, 134], scale: pop(4, 150, 28), turn: shake(40, 9, 44) },
        shape('M100 82V110', { stroke: WHITE, width: 12 }),
        shape(circle(100, 131, 7), { fill: WHITE }),
      ),
    ],
  }),
}
