import { useRef, useState } from 'react'

const t = {}

const LOOKS = { ready: 'bg-sky-600', wait: 'bg-rose-600', now: 'bg-green-600', early: 'bg-amber-600' }

export default function Reaction() {
  const [state, setState] = useState('ready')
  const [best, setBest] = useState(0)
  const [time, setTime] = useState(0)
  const since = useRef(0)
  const timer = useRef(0)

  const start = () => {
    setState('wait')
    timer.current = setTimeout(
      () => {
        since.current = Date.now()
        setState('now')
      },
      1000 + Math.random() * 3000,
    )
  }
  const press = () => {
    if (state === 'wait') {
      clearTimeout(timer.current)
      setState('early')
    } else if (state === 'now') {
      const taken = Date.now() - since.current
      setTime(taken)
      setBest(best ? Math.min(best, taken) : taken)
      setState('ready')
    } else start()
  }
  return (
    <button
      type="button"
      onClick={press}
      className={`flex min-h-screen w-full flex-col items-center justify-center gap-4 p-6 text-white ${LOOKS[state]}`}
    >
      <span className="text-3xl font-bold">{t[state]}</span>
      {state === 'ready' && time ? <span className="text-6xl font-bold">{time} ms</span> : null}
      {best ? (
        <span>
          {t.best}: {best} ms
        </span>
      ) : null}
    </button>
  )
}
