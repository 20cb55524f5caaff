import { useEffect, useState } from 'react'

const t = {}

const STEPS = [t.in, t.hold, t.out]

export default function Breathe() {
  const [second, setSecond] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setSecond((now) => now + 1), 1000)
    return () => clearInterval(timer)
  }, [])
  const step = Math.floor(second / 4) % 3
  return (
    <div className="flex min-h-screen flex-col items-center justify-center gap-10 bg-gradient-to-b from-sky-100 to-indigo-200 p-6 text-indigo-950">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <div className="flex size-64 items-center justify-center">
        <div
          className="flex size-40 items-center justify-center rounded-full bg-white/70 text-lg shadow-xl"
          style={{ transform: `scale(${step === 2 ? 0.8 : 1.5})`, transition: 'transform 4s ease-in-out' }}
        >
          <span
            style={{
              transform: `scale(${step === 2 ? 1.25 : 0.67})`,
              transition: 'transform 4s ease-in-out',
            }}
          >
            {STEPS[step]}
          </span>
        </div>
      </div>
      <p>
        {t.rounds}: {Math.floor(second / 12)}
      </p>
    </div>
  )
}
