import { useEffect, useState } from 'react'

/** Searches for every text that is typed, the empty one first. A late answer to an earlier text is dropped. */
export function useSearch<Found>(search: (text: string) => Promise<Found[]>) {
  const [text, setText] = useState('')
  const [found, setFound] = useState<Found[]>()
  useEffect(() => {
    let isCurrent = true
    search(text).then((answer) => {
      if (isCurrent) setFound(answer)
    })
    return () => {
      isCurrent = false
    }
  }, [search, text])
  return { found, setText }
}
