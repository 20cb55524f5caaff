import { solidIcon } from './drawing/createIcon'

export const XlsFile = solidIcon(
  [
    { d: 'M8 2h11l8 8v17a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z', fill: '#1F9D57' },
    { d: 'M19 2l8 8h-5.5a2.5 2.5 0 0 1-2.5-2.5Z', fill: '#8ED1AC' },
    {
      d: 'M4 15l4 6m-4 0l4-6m9 5.25c0 .414.336.75.75.75H19a1 1 0 0 0 1-1v-1a1 1 0 0 0-1-1h-1a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1h1.25a.75.75 0 0 1 .75.75M11 15v6h3',
      stroke: '#FFFFFF',
      strokeWidth: 2,
      transform: 'matrix(0.95 0 0 0.95 4.6 3.4)',
    },
  ],
  { size: 32, viewBox: '0 0 32 32' },
)
