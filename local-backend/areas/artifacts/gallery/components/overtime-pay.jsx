import { useState } from 'react'

const t = {}

export default function OvertimePay() {
  const [hours, setHours] = useState(6)
  const [rate, setRate] = useState(15)
  const [factor, setFactor] = useState(1.5)
  const field = (label, value, change) => (
    <label className="flex items-center justify-between gap-4">
      {label}
      <input
        className="w-28 rounded-lg border border-gray-300 bg-white p-2 text-right"
        type="number"
        min="0"
        value={value}
        onChange={(event) => change(event.target.value)}
      />
    </label>
  )
  return (
    <div className="m-4 space-y-4 rounded-2xl bg-orange-50 p-6">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      {field(t.hours, hours, setHours)}
      {field(t.rate, rate, setRate)}
      <div className="flex gap-2">
        {[1.5, 2, 3].map((each) => (
          <button
            key={each}
            type="button"
            onClick={() => setFactor(each)}
            className={`flex-1 rounded-full py-2 ${each === factor ? 'bg-orange-600 text-white' : 'bg-white'}`}
          >
            × {each}
          </button>
        ))}
      </div>
      <p className="flex items-baseline justify-between border-t border-orange-200 pt-4">
        {t.total}
        <b className="text-3xl text-orange-600">{(hours * rate * factor).toFixed(2)}</b>
      </p>
    </div>
  )
}
