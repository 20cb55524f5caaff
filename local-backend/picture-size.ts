const NONE = { width: 0, height: 0 }

/** Phones save many photos as the camera sees them, with a flag that tells viewers to turn them by a quarter. */
function isTurned(view: DataView, exif: number) {
  if (view.getUint32(exif) !== 0x45786966) return false
  const start = exif + 6
  const isLittle = view.getUint16(start) === 0x4949
  const entries = start + view.getUint32(start + 4, isLittle)
  const end = Math.min(entries + 2 + 12 * view.getUint16(entries, isLittle), view.byteLength - 10)
  for (let at = entries + 2; at < end; at += 12) {
    if (view.getUint16(at, isLittle) === 0x0112) return view.getUint16(at + 8, isLittle) > 4
  }
  return false
}

function jpegSize(view: DataView) {
  let turned = false
  for (let at = 2; at + 9 < view.byteLength; ) {
    if (view.getUint8(at) !== 0xff) return NONE
    const marker = view.getUint8(at + 1)
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)
    if (isFrame) {
      const [height, width] = [view.getUint16(at + 5), view.getUint16(at + 7)]
      return turned ? { width: height, height: width } : { width, height }
    }
    if (marker === 0xe1) turned ||= isTurned(view, at + 4)
    at += 2 + view.getUint16(at + 2)
  }
  return NONE
}

function webpSize(view: DataView) {
  const kind = String.fromCharCode(...[12, 13, 14, 15].map((at) => view.getUint8(at)))
  if (kind === 'VP8 ') {
    return { width: view.getUint16(26, true) & 0x3fff, height: view.getUint16(28, true) & 0x3fff }
  }
  if (kind === 'VP8L') {
    const bits = view.getUint32(21, true)
    return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 }
  }
  const of24 = (at: number) => view.getUint16(at, true) + (view.getUint8(at + 2) << 16) + 1
  return kind === 'VP8X' ? { width: of24(24), height: of24(27) } : NONE
}

/** Width and height of a PNG, JPEG, GIF or WebP; 0 × 0 for anything else. */
export function pictureSize(bytes: Uint8Array) {
  if (bytes.length < 30) return NONE
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
  switch (view.getUint32(0)) {
    case 0x89504e47:
      return { width: view.getUint32(16), height: view.getUint32(20) }
    case 0x47494638:
      return { width: view.getUint16(6, true), height: view.getUint16(8, true) }
    case 0x52494646:
      return webpSize(view)
    default:
      return view.getUint16(0) === 0xffd8 ? jpegSize(view) : NONE
  }
}
