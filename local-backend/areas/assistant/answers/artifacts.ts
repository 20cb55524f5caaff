import type { Artifact, Step } from '../records'
import { say } from '../texts/phrases'
import type { Context } from './context'

export type Kind = 'chart' | 'page' | 'diagram' | 'app'

const REVENUE = [4.2, 4.9, 5.6, 6.8]

function chart({ lang }: Context): Omit<Artifact, 'identifier'> {
  const bars = REVENUE.map((value, index) => {
    const height = value * 24
    const x = 30 + index * 78
    return `<g><rect x="${x}" y="${200 - height}" width="48" height="${height}" rx="6" fill="var(--ep-primary-2, #FFD8BF)"/><text x="${x + 24}" y="${190 - height}">${value}</text><text x="${x + 24}" y="222">Q${index + 1}</text></g>`
  })
  const content = `<style>body{margin:0;font:14px system-ui,sans-serif;color:#1f1f1f}h2{font-size:16px;margin:12px}svg{width:100%}text{text-anchor:middle;font-size:13px}</style>
<h2>${say('revenue', lang)}</h2>
<svg viewBox="0 0 350 240">${bars.join('\n')}</svg>`
  return { artifactType: 'text/html', variant: 'chart', content }
}

function diagram({ lang }: Context): Omit<Artifact, 'identifier'> {
  const steps = ['flowAsk', 'flowCheck', 'flowOk'].map((name, index) => {
    const y = 16 + index * 84
    const arrow = index < 2 ? `<path class="arr" d="M170 ${y + 52}v26m-5-6 5 6 5-6"/>` : ''
    const hue = ['blue', 'amber', 'green'][index]
    return `<g class="c-${hue}"><rect x="50" y="${y}" width="240" height="50" rx="10"/><text class="th" x="170" y="${y + 30}" text-anchor="middle">${say(name, lang)}</text></g>${arrow}`
  })
  const content = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 340 250" role="img"><title>${say('flow', lang)}</title>${steps.join('')}</svg>`
  return { artifactType: 'image/svg+xml', variant: null, content }
}

function page({ lang }: Context): Omit<Artifact, 'identifier'> {
  const points = ['design', 'data', 'office2'].map((name) => `<li>${say(name, lang)}</li>`).join('')
  const content = `<!DOCTYPE html><html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width"><style>body{margin:0;font:16px system-ui,sans-serif;color:#262626}header{padding:48px 24px;background:linear-gradient(135deg,#fa541c,#ffbb96);color:#fff}h1{margin:0}ul{display:grid;gap:12px;padding:24px;margin:0;list-style:none}li{padding:20px;border-radius:14px;background:#fff2e8}button{margin:0 24px 32px;padding:14px 24px;border:0;border-radius:24px;background:#fa541c;color:#fff;font:inherit}</style></head><body><header><h1>${say('proposal', lang)}</h1></header><ul>${points}</ul><button>${say('start', lang)}</button></body></html>`
  return { artifactType: 'text/html', variant: 'page', content }
}

export const calculator = ({ lang }: Pick<Context, 'lang'>) => `import { useState } from 'react'

export default function OvertimePay() {
  const [hours, setHours] = useState(6)
  const [rate, setRate] = useState(15)
  const field = (label, value, change) => (
    <label className="flex justify-between items-center gap-4">
      {label}
      <input
        className="w-28 rounded-lg border border-gray-300 p-2 text-right"
        type="number"
        value={value}
        onChange={(event) => change(Number(event.target.value))}
      />
    </label>
  )
  return (
    <div className="m-4 space-y-3 rounded-2xl bg-orange-50 p-6">
      <h1 className="text-xl font-semibold">${say('overtime', lang)}</h1>
      {field('${say('hours', lang)}', hours, setHours)}
      {field('${say('rate', lang)}', rate, setRate)}
      <p className="text-2xl font-bold">${say('total', lang)}: {(hours * rate * 1.5).toFixed(2)}</p>
    </div>
  )
}
`

const TITLES: Record<Kind, string> = { chart: 'revenue', diagram: 'flow', page: 'proposal', app: 'overtime' }
const drawn = { chart, diagram, page }

export function answerWithArtifact(kind: Kind, context: Context): Step[] {
  const { lang, random } = context
  const title = say(TITLES[kind], lang)
  const label = say('building2', lang)
  const made: Step =
    kind === 'app'
      ? { do: 'file', title, path: 'apps/overtime-pay.jsx', content: calculator(context) }
      : {
          do: 'artifact',
          title,
          artifact: { identifier: `${kind}-${random.int(1000, 9999)}`, ...drawn[kind](context) },
        }
  return [
    { do: 'label', text: label },
    { do: 'think', text: `**${label}**\n\n${title}`, summary: label },
    made,
    { do: 'say', text: say('built', lang) },
  ]
}
