import { createContext } from 'react'
import type { StreamFollow } from '../following/followRules'

/** Outside the chat's list there is none, and an answer is revealed without telling anybody. */
export const StreamFollowContext = createContext<StreamFollow | null>(null)
