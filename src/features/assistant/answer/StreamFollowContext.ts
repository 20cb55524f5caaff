import { createContext } from 'react'

export type Box<Value> = { value: Value }

/** What the list gives its rows: a row that reveals an answer says where its lower edge is. */
export type StreamFollow = { revealLinePageY: Box<number>; isRevealing: Box<boolean> }

/** Outside the chat's list there is none, and an answer is revealed without telling anybody. */
export const StreamFollowContext = createContext<StreamFollow | null>(null)
