// Fails on purpose: what the assistant builds may use no other library than those that come with the page.
import { fetchForecast } from 'weather-service'

const t = {}

export default function Weather() {
  return <h1>{`${t.title}: ${fetchForecast('Hanoi')}`}</h1>
}
