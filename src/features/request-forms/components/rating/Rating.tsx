import { RatingProvider } from './RatingProvider'
import { Star } from './Star'

type Props = {
  count?: number
  initValue?: number
  onChange: (score: number) => void
}

/** A row of stars to enter a score from 1 to `count`. */
export const Rating = ({ count = 5, initValue, onChange }: Props) => (
  <RatingProvider count={count} initValue={initValue} onFinishSwipe={onChange}>
    {Array.from({ length: count }, (_, index) => (
      <Star key={String(index + 1)} index={index} />
    ))}
  </RatingProvider>
)
