import { useEffect, useState } from 'react'

const t = {}

const OFFICES = [
  ['London', 'Europe/London'],
  ['Bangkok', 'Asia/Bangkok'],
  ['Hanoi', 'Asia/Ho_Chi_Minh'],
  ['Singapore', 'Asia/Singapore'],
  ['Taipei', 'Asia/Taipei'],
]

const partsOf = (now, timeZone) => {
  const text = now.toLocaleTimeString('en-GB', { timeZone })
  const [hour, minute, second] = text.split(':').map(Number)
  return { text: text.slice(0, 5), hour, minute, second }
}

const Hand = ({ angle, length, width, color }) => (
  <line
    x1="50"
    y1="50"
    x2="50"
    y2={50 - length}
    stroke={color}
    strokeWidth={width}
    strokeLinecap="round"
    transform={`rotate(${angle} 50 50)`}
  />
)

export default function OfficeClocks() {
  const [now, setNow] = useState(new Date())
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), 1000)
    return () => clearInterval(timer)
  }, [])
  return (
    <div className="min-h-screen bg-slate-900 p-5 text-white">
      <h1 className="mb-4 text-xl font-semibold">{t.title}</h1>
      <div className="grid grid-cols-2 gap-3">
        {OFFICES.map(([city, timeZone]) => {
          const { text, hour, minute, second } = partsOf(now, timeZone)
          const isOpen = hour >= 9 && hour < 18
          return (
            <div key={city} className="rounded-2xl bg-slate-800 p-4 text-center">
              <svg viewBox="0 0 100 100" className="mx-auto w-24" aria-hidden="true">
                <circle cx="50" cy="50" r="46" fill={isOpen ? '#fff7ed' : '#334155'} />
                <Hand
                  angle={hour * 30 + minute / 2}
                  length={24}
                  width={5}
                  color={isOpen ? '#1e293b' : '#e2e8f0'}
                />
                <Hand angle={minute * 6} length={34} width={3} color={isOpen ? '#1e293b' : '#e2e8f0'} />
                <Hand angle={second * 6} length={38} width={1} color="#f97316" />
              </svg>
              <b className="mt-2 block">{city}</b>
              <span className="text-sm text-slate-300">
                {text} · {isOpen ? t.open : t.closed}
              </span>
            </div>
          )
        })}
      </div>
    </div>
  )
}
