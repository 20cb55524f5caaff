import { SEND_ARROW, type SendArrowType } from './sendArrowDrawing'

export const SendArrow: SendArrowType = ({ color }) => (
  <svg aria-hidden="true" width={20} height={22} viewBox="0 0 20 22">
    <path d={SEND_ARROW} style={{ fill: color, transition: 'fill 300ms ease-in-out' }} />
  </svg>
)
