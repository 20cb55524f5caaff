import { useState } from 'react'
import { Area, AreaChart, ResponsiveContainer, Tooltip, XAxis } from 'recharts'

const t = {}

const growth = (monthly, percent, years) => {
  let sum = 0
  return Array.from({ length: years + 1 }, (_, year) => {
    const point = { year, sum: Math.round(sum) }
    for (let month = 0; month < 12; month++) sum = (sum + monthly) * (1 + percent / 1200)
    return point
  })
}

export default function Savings() {
  const [monthly, setMonthly] = useState(200)
  const [percent, setPercent] = useState(5)
  const [years, setYears] = useState(15)
  const data = growth(monthly, percent, years)
  const slider = (label, value, change, min, max, unit) => (
    <label className="block">
      <span className="flex justify-between text-sm">
        {label}
        <b>
          {value} {unit}
        </b>
      </span>
      <input
        className="w-full accent-emerald-600"
        type="range"
        min={min}
        max={max}
        value={value}
        onChange={(event) => change(Number(event.target.value))}
      />
    </label>
  )
  return (
    <div className="space-y-4 p-5">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <p className="text-4xl font-bold text-emerald-700">{data[years].sum.toLocaleString('en-US')}</p>
      <ResponsiveContainer width="100%" height={200}>
        <AreaChart data={data} margin={{ left: 8, right: 8 }}>
          <XAxis dataKey="year" tickLine={false} axisLine={false} />
          <Tooltip />
          <Area
            dataKey="sum"
            name={t.sum}
            stroke="#059669"
            fill="#a7f3d0"
            type="monotone"
            isAnimationActive={false}
          />
        </AreaChart>
      </ResponsiveContainer>
      {slider(t.monthly, monthly, setMonthly, 50, 1000, '$')}
      {slider(t.interest, percent, setPercent, 0, 12, '%')}
      {slider(t.years, years, setYears, 1, 40, '')}
    </div>
  )
}
