import { solidIcon } from './drawing/createIcon'

export const ArrowDropDown = solidIcon(
  'M1 1.5C.3.7.8 0 1.7 0h6.6c.9 0 1.4.7.7 1.5L5.8 6.6a1 1 0 0 1-1.6 0Z',
  { size: [10, 8], viewBox: '0 -0.5 10 8' },
)
