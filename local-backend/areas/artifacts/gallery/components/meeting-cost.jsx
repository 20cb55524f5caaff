import { useEffect, useState } from 'react'

const t = {}

const PER_SECOND = 42 / 3600

export default function MeetingCost() {
  const [people, setPeople] = useState(6)
  const [cost, setCost] = useState(0)
  const [isRunning, setIsRunning] = useState(true)
  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(() => setCost((now) => now + people * PER_SECOND), 1000)
    return () => clearInterval(timer)
  }, [isRunning, people])
  const round = 'size-12 rounded-full bg-white/20 text-2xl'
  return (
    <div className="flex min-h-screen flex-col items-center justify-center gap-8 bg-violet-700 p-6 text-white">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <p className="text-6xl font-bold tabular-nums">${cost.toFixed(2)}</p>
      <div className="flex items-center gap-5">
        <button
          type="button"
          aria-label="−"
          className={round}
          onClick={() => setPeople(Math.max(1, people - 1))}
        >
          −
        </button>
        <span className="w-28 text-center">
          {people} {t.people}
        </span>
        <button type="button" aria-label="+" className={round} onClick={() => setPeople(people + 1)}>
          +
        </button>
      </div>
      <button
        type="button"
        className="rounded-full bg-white px-8 py-3 font-semibold text-violet-700"
        onClick={() => setIsRunning(!isRunning)}
      >
        {isRunning ? t.stop : t.go}
      </button>
    </div>
  )
}
