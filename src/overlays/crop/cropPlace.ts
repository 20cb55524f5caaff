export type Size = { width: number; height: number }
/** Offset from the frame's centre, and zoom relative to the smallest size that fills the frame. */
export type Place = { x: number; y: number; zoom: number }

const MOST_ZOOM = 4

export const MIDDLE: Place = { x: 0, y: 0, zoom: 1 }

/** The smallest size at which a picture fills the frame. */
export function fill(picture: Size, frame: Size): Size {
  const scale = Math.max(frame.width / picture.width, frame.height / picture.height)
  return { width: picture.width * scale, height: picture.height * scale }
}

/** Moves the picture and zooms it around the frame's centre. The result always fills the frame. */
export function move(place: Place, by: Place, picture: Size, frame: Size): Place {
  const zoom = Math.min(MOST_ZOOM, Math.max(1, place.zoom * by.zoom))
  const within = (offset: number, side: 'width' | 'height') => {
    const most = (picture[side] * zoom - frame[side]) / 2
    return Math.min(most, Math.max(-most, offset))
  }
  const growth = zoom / place.zoom
  return {
    x: within(place.x * growth + by.x, 'width'),
    y: within(place.y * growth + by.y, 'height'),
    zoom,
  }
}

/** The part of the picture inside the frame, as fractions of the picture's width and height. */
export function partInFrame({ x, y, zoom }: Place, picture: Size, frame: Size) {
  const width = frame.width / (picture.width * zoom)
  const height = frame.height / (picture.height * zoom)
  return {
    // Not below 0 by a rounding error: Android refuses to cut outside the picture.
    x: Math.max(0, (1 - width) / 2 - x / (picture.width * zoom)),
    y: Math.max(0, (1 - height) / 2 - y / (picture.height * zoom)),
    width,
    height,
  }
}
