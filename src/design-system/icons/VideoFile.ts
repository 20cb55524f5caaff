import { solidIcon } from './drawing/createIcon'

export const VideoFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#5F5D70' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#B3B2BC' },
    {
      d: 'M20.117 7.625a1 1 0 0 0-.564.1L15 10v4l4.553 2.275A1 1 0 0 0 21 15.383V8.617a1 1 0 0 0-.883-.992M5 5C3.355 5 2 6.355 2 8v8c0 1.645 1.355 3 3 3h8c1.645 0 3-1.355 3-3V8c0-1.645-1.355-3-3-3z',
      fill: '#FFFFFF',
      transform: 'matrix(0.62 0 0 0.62 8.56 12.06)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
