import { useState } from 'react'

const t = {}

const PICTURES = ['★', '♥', '♣', '◆', '●', '▲']
const COLORS = ['#eab308', '#e11d48', '#15803d', '#2563eb', '#ea580c', '#7c3aed']

const shuffled = () =>
  [...PICTURES, ...PICTURES]
    .map((picture) => [Math.random(), picture])
    .sort(([a], [b]) => a - b)
    .map(([, picture]) => picture)

export default function Pairs() {
  const [cards, setCards] = useState(shuffled)
  const [open, setOpen] = useState([])
  const [found, setFound] = useState([])
  const [turns, setTurns] = useState(0)

  const turn = (index) => {
    if (open.includes(index) || found.includes(cards[index])) return
    const next = open.length === 2 ? [index] : [...open, index]
    setOpen(next)
    if (next.length < 2) return
    setTurns(turns + 1)
    if (cards[next[0]] === cards[next[1]]) setFound([...found, cards[index]])
  }
  const again = () => {
    setCards(shuffled())
    setOpen([])
    setFound([])
    setTurns(0)
  }
  const isWon = found.length === PICTURES.length
  return (
    <div className="min-h-screen bg-teal-50 p-5">
      <div className="mb-4 flex items-center justify-between">
        <h1 className="text-xl font-semibold">{t.title}</h1>
        <span className="rounded-full bg-white px-3 py-1 text-sm">
          {t.turns}: {turns}
        </span>
      </div>
      <div className="grid grid-cols-3 gap-3">
        {cards.map((picture, index) => {
          const isUp = open.includes(index) || found.includes(picture)
          return (
            <button
              key={index}
              type="button"
              onClick={() => turn(index)}
              aria-label={isUp ? picture : '?'}
              style={{ color: COLORS[PICTURES.indexOf(picture)] }}
              className={`aspect-square rounded-2xl text-5xl shadow transition ${isUp ? 'bg-white' : 'bg-teal-600'}`}
            >
              {isUp ? picture : ''}
            </button>
          )
        })}
      </div>
      {isWon ? (
        <button
          type="button"
          onClick={again}
          className="mt-5 w-full rounded-full bg-teal-700 py-3 text-white"
        >
          {t.again}
        </button>
      ) : null}
    </div>
  )
}
