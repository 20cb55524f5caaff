import { EmojisData } from '@/foundation/constants/AppConstants'

export type Emoji = (typeof EmojisData)[number]

/** The numbers by which reactions were known before they had names. */
const INDEXES: Record<number, Emoji['id']> = {
  1: 'like',
  2: 'love',
  3: 'celebrate',
  4: 'haha',
  6: 'insightful',
  8: 'wow',
}

/** Finds the reactions that a person can choose. */
export const EmojiLookup = {
  getEmojiById: (id?: string | null): Emoji | undefined => EmojisData.find((emoji) => emoji.id === id),
  getEmojiByIndex: (index: number): Emoji | undefined => EmojiLookup.getEmojiById(INDEXES[index]),
}
