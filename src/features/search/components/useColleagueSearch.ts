import { useEffect, useState } from 'react'
import { useTextSearch } from '@/foundation/query/useTextSearch'
import { suggestedColleagues } from '../services/SearchServices'

const PAUSE_MS = 300

/** Searches for colleagues when the user pauses typing. Only the response for the latest text is used. */
export function useColleagueSearch(text: string) {
  const [asked, setAsked] = useState('')
  const isBlank = !text.trim()
  useEffect(() => {
    const pause = setTimeout(() => setAsked(isBlank ? '' : text), isBlank ? 0 : PAUSE_MS)
    return () => clearTimeout(pause)
  }, [text, isBlank])
  const { found = [], isSearching, isFailed, retry } = useTextSearch(suggestedColleagues, asked)
  const isWaiting = !isBlank && (text !== asked || isSearching)
  return {
    found: isBlank || isWaiting ? [] : found,
    isWaiting,
    isFailed: isFailed && !isWaiting,
    retry,
    isBlank,
  }
}
