import { useState } from 'react'

const t = {}

const DISHES = ['Phở', 'Sushi', 'Pad thai', 'Pizza', 'Nasi goreng', 'Salad']
const COLORS = ['#f97316', '#facc15', '#22c55e', '#06b6d4', '#8b5cf6', '#ec4899']
const SLICE = 360 / DISHES.length

const point = (angle, radius) => {
  const radians = ((angle - 90) * Math.PI) / 180
  return `${100 + radius * Math.cos(radians)} ${100 + radius * Math.sin(radians)}`
}

export default function LunchWheel() {
  const [angle, setAngle] = useState(0)
  const [isTurning, setIsTurning] = useState(false)
  const chosen = DISHES[Math.floor((((360 - (angle % 360)) % 360) + SLICE / 2) / SLICE) % DISHES.length]
  const spin = () => {
    setIsTurning(true)
    setAngle(angle + 1080 + Math.random() * 360)
    setTimeout(() => setIsTurning(false), 3000)
  }
  return (
    <div className="flex min-h-screen flex-col items-center gap-5 bg-amber-50 p-6">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <div className="text-2xl leading-none">▼</div>
      <svg
        viewBox="0 0 200 200"
        className="w-72"
        style={{ transform: `rotate(${angle}deg)`, transition: 'transform 3s cubic-bezier(.15,.9,.25,1)' }}
        role="img"
        aria-label={t.title}
      >
        {DISHES.map((dish, index) => {
          const middle = index * SLICE
          return (
            <g key={dish}>
              <path
                d={`M100 100L${point(middle - SLICE / 2, 98)}A98 98 0 0 1 ${point(middle + SLICE / 2, 98)}Z`}
                fill={COLORS[index]}
              />
              <text
                x="100"
                y="34"
                textAnchor="middle"
                fontSize="11"
                fill="#fff"
                transform={`rotate(${middle} 100 100)`}
              >
                {dish}
              </text>
            </g>
          )
        })}
        <circle cx="100" cy="100" r="14" fill="#fff" />
      </svg>
      <button
        type="button"
        disabled={isTurning}
        onClick={spin}
        className="rounded-full bg-orange-600 px-8 py-3 font-semibold text-white disabled:opacity-50"
      >
        {t.spin}
      </button>
      <p className="h-8 text-2xl font-bold">{angle && !isTurning ? `${chosen}!` : ''}</p>
    </div>
  )
}
