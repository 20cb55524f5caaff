import { useState } from 'react'

const t = {}

export default function PackingList() {
  const [items, setItems] = useState(t.items.split(',').map((name, index) => ({ name, isDone: index < 2 })))
  const [text, setText] = useState('')
  const done = items.filter(({ isDone }) => isDone).length
  const toggle = (index) =>
    setItems(items.map((item, place) => (place === index ? { ...item, isDone: !item.isDone } : item)))
  const add = (event) => {
    event.preventDefault()
    if (text.trim()) setItems([...items, { name: text.trim(), isDone: false }])
    setText('')
  }
  return (
    <div className="p-5">
      <h1 className="text-xl font-semibold">{t.title}</h1>
      <div className="my-4 h-3 overflow-hidden rounded-full bg-gray-200">
        <div
          className="h-full rounded-full bg-blue-600 transition-all"
          style={{ width: `${(100 * done) / items.length}%` }}
        />
      </div>
      {items.map(({ name, isDone }, index) => (
        <label key={name} className="flex items-center gap-3 border-b border-gray-100 py-3">
          <input
            type="checkbox"
            className="size-5 accent-blue-600"
            checked={isDone}
            onChange={() => toggle(index)}
          />
          <span className={isDone ? 'text-gray-400 line-through' : ''}>{name}</span>
        </label>
      ))}
      <div className="mt-4 flex gap-2">
        <input
          className="min-w-0 flex-1 rounded-lg border border-gray-300 p-2"
          placeholder={t.more}
          value={text}
          onChange={(event) => setText(event.target.value)}
          onKeyDown={(event) => event.key === 'Enter' && add(event)}
        />
        <button type="button" onClick={add} className="rounded-lg bg-blue-600 px-4 text-white">
          +
        </button>
      </div>
    </div>
  )
}
