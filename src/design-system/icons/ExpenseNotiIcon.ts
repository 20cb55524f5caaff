/*
 * White dollar sign on a blue disc, sharing its path data with CurrencyDollarIcon; a change of
 * shape belongs in both.
 */
import { solidIcon } from './drawing/createIcon'

export const ExpenseNotiIcon = solidIcon(
  [
    { d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z', fill: '#2F80ED' },
    {
      d: 'M16.7 8A3 3 0 0 0 14 6h-4a3 3 0 0 0 0 6h4a3 3 0 0 1 0 6h-4a3 3 0 0 1-2.7-2M12 3v3m0 12v3',
      stroke: '#FFFFFF',
      strokeWidth: 2.5,
      transform: 'matrix(0.62 0 0 0.62 4.56 4.56)',
    },
  ],
  { size: 18 },
)
