import { createContext } from 'react'

export type Box<Value> = { value: Value }

/**
 * Provided by the message list. The row that reveals an answer reports the position of the revealed edge
 * here.
 */
export type StreamFollow = { revealLinePageY: Box<number>; isRevealing: Box<boolean> }

/** Null outside the message list: an answer is then revealed without reporting its position. */
export const StreamFollowContext = createContext<StreamFollow | null>(null)
