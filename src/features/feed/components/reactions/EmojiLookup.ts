import { EmojisData } from '@/foundation/constants/AppConstants'

export type Emoji = (typeof EmojisData)[number]

/** The numbers that older data uses for reactions. */
const INDEXES: Record<number, Emoji['id']> = {
  1: 'like',
  2: 'love',
  3: 'celebrate',
  4: 'haha',
  6: 'insightful',
  8: 'wow',
}

/** Finds one of the reactions that users can choose. */
export const EmojiLookup = {
  getEmojiById: (id?: string | null): Emoji | undefined => EmojisData.find((emoji) => emoji.id === id),
  getEmojiByIndex: (index: number): Emoji | undefined => EmojiLookup.getEmojiById(INDEXES[index]),
}
