// Builds Lottie documents from SVG paths. Uses no gradients, images or expressions, so that all players
// render the documents in the same way.

const bezierArc = (x1, y1, rx, ry, tilt, large, sweep, x2, y2) => {
  if (rx === 0 || ry === 0 || (x1 === x2 && y1 === y2)) return [[x1, y1, x2, y2, x2, y2]]
  const phi = (tilt * Math.PI) / 180
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)]
  const dx = (cos * (x1 - x2) + sin * (y1 - y2)) / 2
  const dy = (-sin * (x1 - x2) + cos * (y1 - y2)) / 2
  const grow = Math.max(1, Math.sqrt((dx / rx) ** 2 + (dy / ry) ** 2))
  const [a, b] = [rx * grow, ry * grow]
  const rest = Math.max(0, (a * b) ** 2 / ((a * dy) ** 2 + (b * dx) ** 2) - 1)
  const side = (large === sweep ? -1 : 1) * Math.sqrt(rest)
  const [cx, cy] = [(side * a * dy) / b, (-side * b * dx) / a]
  const start = Math.atan2((dy - cy) / b, (dx - cx) / a)
  let turn = Math.atan2((-dy - cy) / b, (-dx - cx) / a) - start
  if (sweep && turn < 0) turn += 2 * Math.PI
  if (!sweep && turn > 0) turn -= 2 * Math.PI
  const centre = [cos * cx - sin * cy + (x1 + x2) / 2, sin * cx + cos * cy + (y1 + y2) / 2]
  const at = (x, y) => [centre[0] + cos * a * x - sin * b * y, centre[1] + sin * a * x + cos * b * y]
  const count = Math.max(1, Math.ceil(Math.abs(turn) / (Math.PI / 2) - 1e-6))
  const step = turn / count
  const reach = (4 / 3) * Math.tan(step / 4)
  return Array.from({ length: count }, (_, index) => {
    const [from, to] = [start + index * step, start + (index + 1) * step]
    const [c1, s1, c2, s2] = [Math.cos(from), Math.sin(from), Math.cos(to), Math.sin(to)]
    return [...at(c1 - reach * s1, s1 + reach * c1), ...at(c2 + reach * s2, s2 - reach * c2), ...at(c2, s2)]
  })
}

const SIZES = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, A: 7, Z: 0 }

const numbersOf = (text, isArc) => {
  const found = []
  let rest = text
  while (rest) {
    // The two flags of an arc need no separator before the next number.
    const isFlag = isArc && [3, 4].includes(found.length % 7)
    const match = rest.match(isFlag ? /^[\s,]*([01])/ : /^[\s,]*(-?(?:\d+\.?\d*|\.\d+))/)
    if (!match) break
    found.push(Number(match[1]))
    rest = rest.slice(match[0].length)
  }
  return found
}

/** Converts an SVG path with the commands M L H V C S A Z to Lottie curves. */
export function curves(d) {
  const found = []
  let [x, y] = [0, 0]
  let curve
  const to = (x1, y1, x2, y2, x3, y3) => {
    curve.o[curve.o.length - 1] = [x1 - x, y1 - y]
    curve.v.push([x3, y3])
    curve.i.push([x2 - x3, y2 - y3])
    curve.o.push([0, 0])
    ;[x, y] = [x3, y3]
  }
  for (const [, letter, text] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const command = letter.toUpperCase()
    const size = SIZES[command]
    if (size === undefined) throw new Error(`path command ${letter}`)
    const numbers = numbersOf(text, command === 'A')
    if (command === 'Z') {
      curve.c = true
      ;[x, y] = curve.v[0]
      continue
    }
    for (let index = 0; index < numbers.length; index += size) {
      const n = numbers.slice(index, index + size)
      const [ox, oy] = letter === command ? [0, 0] : [x, y]
      if (command === 'M' && index === 0) {
        ;[x, y] = [ox + n[0], oy + n[1]]
        curve = { c: false, v: [[x, y]], i: [[0, 0]], o: [[0, 0]] }
        found.push(curve)
      } else if (command === 'M' || command === 'L') to(x, y, ox + n[0], oy + n[1], ox + n[0], oy + n[1])
      else if (command === 'H') to(x, y, ox + n[0], y, ox + n[0], y)
      else if (command === 'V') to(x, y, x, oy + n[0], x, oy + n[0])
      else if (command === 'S') {
        // The first control point mirrors the last one of the previous curve.
        const [hx, hy] = curve.i.at(-1)
        to(x - hx, y - hy, ox + n[0], oy + n[1], ox + n[2], oy + n[3])
      } else if (command === 'C') to(ox + n[0], oy + n[1], ox + n[2], oy + n[3], ox + n[4], oy + n[5])
      else for (const part of bezierArc(x, y, ...n.slice(0, 5), ox + n[5], oy + n[6])) to(...part)
    }
  }
  return found
}

export const circle = (x, y, r) =>
  `M${x} ${y - r}A${r} ${r} 0 1 1 ${x} ${y + r}A${r} ${r} 0 1 1 ${x} ${y - r}Z`
export const box = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`

const EASE = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } }
const EVEN = { o: { x: [0.33], y: [0.33] }, i: { x: [0.67], y: [0.67] } }
const list = (value) => (Array.isArray(value) ? value : [value])

/** An animated value: `keys([frame, value], …)`. Eases in and out between two keyframes. */
export const keys = (...steps) => ({ steps, ease: EASE })
/** Like `keys`, but with linear interpolation. */
export const evenly = (...steps) => ({ steps, ease: EVEN })
/** A scale that grows from 0 with a small overshoot. It ends at 0, so that the animation can loop. */
export const pop = (from, end, length = 24) =>
  keys(
    [from, 0],
    [from + length * 0.5, 112],
    [from + length * 0.75, 96],
    [from + length, 100],
    [end - 14, 100],
    [end, 0],
  )
/** An opacity that fades out before the end. */
export const leave = (end) => keys([0, 100], [end - 14, 100], [end, 0])
/** A rotation that swings to both sides, less each time, and ends at 0. */
export const shake = (from, size, length = 40) =>
  keys(
    [from, 0],
    ...[1, -0.85, 0.6, -0.35, 0.15, 0].map((part, index) => [from + ((index + 1) * length) / 6, size * part]),
  )

const value = (given, map = (one) => one) => {
  if (!given?.steps) return { a: 0, k: map(given) }
  const last = given.steps.length - 1
  return {
    a: 1,
    k: given.steps.map(([t, step], index) => ({
      t,
      s: list(map(step)),
      ...(index < last && given.ease),
    })),
  }
}

const units = (hex) => [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255)
const both = (scale) => (Array.isArray(scale) ? scale : [scale, scale])

/** One drawn path. `trim` is the visible part of its stroke, as [start, end] in per cent. */
export function shape(
  d,
  { fill, stroke, width = 6, opacity = 100, trim, scale, pivot = [0, 0], turn, shift },
) {
  const items = curves(d).map((k) => ({ ty: 'sh', ks: { a: 0, k } }))
  if (trim) items.push({ ty: 'tm', s: value(trim[0]), e: value(trim[1]), o: value(trim[2] ?? 0), m: 1 })
  if (stroke) {
    items.push({
      ty: 'st',
      c: { a: 0, k: [...units(stroke), 1] },
      o: value(100),
      w: value(width),
      lc: 2,
      lj: 2,
    })
  }
  if (fill) items.push({ ty: 'fl', c: { a: 0, k: [...units(fill), 1] }, o: value(100), r: 1 })
  items.push({
    ty: 'tr',
    a: value(pivot),
    p: value(shift ?? [0, 0], ([x, y]) => [pivot[0] + x, pivot[1] + y]),
    s: value(scale ?? 100, both),
    r: value(turn ?? 0),
    o: value(opacity),
  })
  return { ty: 'gr', it: items }
}

const motion = ({ pivot = [0, 0], shift, scale, turn, opacity }) => ({
  a: value([...pivot, 0]),
  p: value(shift ?? [0, 0], ([x, y]) => [pivot[0] + x, pivot[1] + y, 0]),
  s: value(scale ?? 100, (size) => [...both(size), 100]),
  r: value(turn ?? 0),
  o: value(opacity ?? 100),
})

/** Shapes that move together around `pivot`; the later ones lie on top. */
export const layer = (name, moves, ...shapes) => ({ ty: 4, nm: name, moves, shapes: shapes.flat().reverse() })
/** Shows the layers of an asset. */
export const nested = (name, asset, moves = {}) => ({ ty: 0, nm: name, moves, refId: asset })

const finish = (layers, { size, frames }) =>
  layers
    .map(({ moves, parent, ...rest }, index) => ({
      ddd: 0,
      ind: index + 1,
      ...rest,
      ...(rest.ty === 0 && { w: size, h: size }),
      ...(parent && { parent: layers.findIndex((one) => one.nm === parent) + 1 }),
      sr: 1,
      ks: motion(moves),
      ao: 0,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    }))
    .reverse()

/** The whole document; the later layers lie on top. */
export function document({ size = 200, rate = 60, frames, assets = {}, layers }) {
  return {
    v: '5.7.4',
    fr: rate,
    ip: 0,
    op: frames,
    w: size,
    h: size,
    ddd: 0,
    assets: Object.entries(assets).map(([id, inner]) => ({ id, layers: finish(inner, { size, frames }) })),
    layers: finish(layers, { size, frames }),
  }
}
