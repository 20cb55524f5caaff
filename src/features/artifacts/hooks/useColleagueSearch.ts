import { useEffect, useState } from 'react'
import type { Colleague } from '@/features/contacts-support'
import { SearchServices } from '@/features/search'

const PAUSE_MS = 300
const NOBODY: Colleague[] = []

/** Colleagues for what is typed, once the typing pauses. */
export function useColleagueSearch(text: string) {
  const [result, setResult] = useState({ text: '', found: NOBODY })
  useEffect(() => {
    if (!text.trim()) return
    let isCurrent = true
    const timer = setTimeout(async () => {
      const found = await SearchServices.suggestColleagues(text)
      if (isCurrent) setResult({ text, found })
    }, PAUSE_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [text])
  const isSearching = text.trim() !== '' && result.text !== text
  return { isSearching, found: text.trim() && !isSearching ? result.found : NOBODY }
}
