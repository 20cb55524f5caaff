import { useCallback, useEffect, useRef, useState } from 'react'
import type { SignInPage as SignInPageType } from './types'

const CLOSED_CHECK_MS = 400

export const SignInPage: SignInPageType = (props) => {
  const { url, renderLoading, renderStart } = props
  const latest = useRef(props)
  latest.current = props
  const [page, setPage] = useState<Window | null>()
  const open = useCallback(() => setPage(window.open(url, '_blank', 'popup,width=420,height=760')), [url])
  useEffect(open, [open])

  useEffect(() => {
    if (!page) return
    // The page to which the service redirects sends its own URL.
    const hear = ({ source, data }: MessageEvent) => {
      if (source === page && typeof data?.url === 'string') latest.current.mayLoad(data.url)
    }
    // A completed sign-in also closes the window. Its message may arrive later, so wait for one more check.
    let wasClosed = false
    const timer = setInterval(() => {
      if (wasClosed) {
        clearInterval(timer)
        latest.current.onLeave()
      }
      wasClosed = page.closed
    }, CLOSED_CHECK_MS)
    window.addEventListener('message', hear)
    return () => {
      clearInterval(timer)
      window.removeEventListener('message', hear)
      page.close()
    }
  }, [page])

  return page === null ? renderStart(open) : renderLoading()
}
