import type { ComponentType } from 'react'

/** A paper plane that flies to the right, 20 wide and 22 high. */
export const SEND_ARROW =
  'M2.4 2.2 18.6 9.9a1.2 1.2 0 0 1 0 2.2L2.4 19.8a1.1 1.1 0 0 1-1.5-1.4L3.6 12.3 11.2 11 3.6 9.7.9 3.6A1.1 1.1 0 0 1 2.4 2.2Z'

/** Shows the paper plane and animates a change of its colour. */
export type SendArrowType = ComponentType<{ color: string }>
