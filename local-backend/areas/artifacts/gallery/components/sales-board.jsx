import { useState } from 'react'
import { Bar, BarChart, Cell, Pie, PieChart, ResponsiveContainer, XAxis } from 'recharts'

const t = {}

const SALES = {
  Asia: [38, 42, 51, 63],
  Europe: [24, 27, 25, 31],
  Online: [12, 19, 28, 40],
}
const COLORS = ['#ea580c', '#7c3aed', '#0d9488']
const NAMES = Object.keys(SALES)
const sum = (list) => list.reduce((total, value) => total + value, 0)

export default function SalesBoard() {
  const [chosen, setChosen] = useState(0)
  const bars = SALES[NAMES[chosen]].map((value, index) => ({ name: `Q${index + 1}`, value }))
  const parts = NAMES.map((name) => ({ name, value: sum(SALES[name]) }))
  return (
    <div className="min-h-screen space-y-4 bg-stone-100 p-4">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <div className="flex gap-2">
        {NAMES.map((name, index) => (
          <button
            key={name}
            type="button"
            onClick={() => setChosen(index)}
            className="flex-1 rounded-xl bg-white p-3 text-left shadow-sm"
            style={{ outline: index === chosen ? `2px solid ${COLORS[index]}` : undefined }}
          >
            <span className="block text-xs text-stone-500">{name}</span>
            <b className="text-2xl" style={{ color: COLORS[index] }}>
              {sum(SALES[name])}
            </b>
          </button>
        ))}
      </div>
      <div className="rounded-2xl bg-white p-4 shadow-sm">
        <h2 className="mb-2 text-sm text-stone-500">{t.quarters}</h2>
        <ResponsiveContainer width="100%" height={180}>
          <BarChart data={bars}>
            <XAxis dataKey="name" tickLine={false} axisLine={false} />
            <Bar
              dataKey="value"
              fill={COLORS[chosen]}
              radius={[8, 8, 0, 0]}
              isAnimationActive={false}
              label={{ position: 'insideTop', fill: '#fff' }}
            />
          </BarChart>
        </ResponsiveContainer>
      </div>
      <div className="rounded-2xl bg-white p-4 shadow-sm">
        <h2 className="mb-2 text-sm text-stone-500">{t.share}</h2>
        <ResponsiveContainer width="100%" height={180}>
          <PieChart>
            <Pie data={parts} dataKey="value" innerRadius={50} outerRadius={80} isAnimationActive={false}>
              {parts.map(({ name }, index) => (
                <Cell key={name} fill={COLORS[index]} />
              ))}
            </Pie>
          </PieChart>
        </ResponsiveContainer>
      </div>
    </div>
  )
}
