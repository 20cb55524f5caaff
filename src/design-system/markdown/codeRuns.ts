import { type ParseOptions, parse, type TokenType } from 'sugar-high/core'
import { lang, languages } from 'sugar-high/lang'

/** A piece of code in one colour. Without `color` it has the colour of plain code. */
export type CodeRun = { text: string; color?: string }

// Chosen for a near-black background.
const COLORS: Partial<Record<TokenType, string>> = {
  keyword: '#FF9E7A',
  string: '#A8DB8F',
  class: '#F2CC77',
  entity: '#8FC7FF',
  property: '#8FC7FF',
  jsxliterals: '#E6E6E6',
  sign: '#B8B8B8',
  comment: '#8A8A8A',
}

const settings = new Map<string, ParseOptions | undefined>(languages.map(({ id, config }) => [id, config]))

/** Splits code into lines, and each line into runs of one colour. */
export function codeRuns(code: string, language: string): CodeRun[][] {
  const id = lang(language.trim().split(/\s/)[0]) ?? 'plaintext'
  return parse(code, settings.get(id)).lines.map(({ tokens }) => {
    const runs: CodeRun[] = []
    for (const { type, value } of tokens) {
      const color = COLORS[type]
      const last = runs.at(-1)
      if (last && (last.color === color || !value.trim())) last.text += value
      else runs.push({ text: value, color })
    }
    return runs
  })
}
