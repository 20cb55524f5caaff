// Fails on purpose: the page that runs the assistant's apps does not provide `fetchForecast`.
import { fetchForecast } from 'weather-service'

const t = {}

export default function Weather() {
  return <h1>{`${t.title}: ${fetchForecast('Hanoi')}`}</h1>
}
