/*
 * Red disc with an exclamation mark cut out; the mark winds opposite to the disc, so it remains a
 * hole.
 */
import { solidIcon } from './drawing/createIcon'

export const ErrorRoundedIcon = solidIcon(
  'M12 2c5.523 0 10 4.477 10 10a10 10 0 0 1-19.995.324L2 12l.004-.28C2.152 6.327 6.57 2 12 2m.01 13l-.127.007a1 1 0 0 0 0 1.986L12 17l.127-.007a1 1 0 0 0 0-1.986zM12 7a1 1 0 0 0-.993.883L11 8v4l.007.117a1 1 0 0 0 1.986 0L13 12V8l-.007-.117A1 1 0 0 0 12 7',
  { ink: '#EC2323' },
)
