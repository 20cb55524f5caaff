/*
 * Round flag: a red upper half laid over a light grey disc.
 */
import { solidIcon } from './drawing/createIcon'

export const IdFlagIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#F0F0F0' },
    { d: 'M12 0L12 0A12 12 0 0 1 24 12L0 12A12 12 0 0 1 12 0Z', fill: '#E0242C' },
  ],
  { size: 24 },
)
