import { solidIcon } from './drawing/createIcon'

export const AppIcon = solidIcon(
  [
    { d: 'M6 0h12a6 6 0 0 1 6 6v12a6 6 0 0 1 -6 6h-12a6 6 0 0 1 -6 -6v-12a6 6 0 0 1 6 -6Z', fill: '#FA541C' },
    { d: 'M13 6.5a5.6 5.6 0 1 0 4.5 4.5', stroke: '#FFFFFF', strokeWidth: 2.6 },
    { d: 'M14.8 7.4a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0Z', fill: '#FFFFFF' },
  ],
  { size: 48 },
)
