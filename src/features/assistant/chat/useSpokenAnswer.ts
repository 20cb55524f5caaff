import { useNavigation } from '@react-navigation/native'
import { comparer } from 'mobx'
import { type MarkdownNode, parseMarkdown } from '@/design-system/markdown/parseMarkdown'
import { splitHtmlTables } from '@/design-system/markdown/tables/splitHtmlTables'
import { announce } from '@/foundation/helpers/announce'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useStores } from '@/foundation/state/useStores'
import { parseMessageSegments } from '../answer/answerPieces'
import { splitProcessAndAnswer } from '../answer/process/splitProcessAndAnswer'
import type { AiChatbotMessage } from '../model/AiChatbotModel'

const plainText = (nodes: MarkdownNode[]): string =>
  nodes.map(({ text, children }) => `${text} ${plainText(children)}`).join('')

const spokenText = (markdown: string) =>
  splitHtmlTables(markdown)
    .map((part) =>
      part.type === 'table'
        ? part.rows.flatMap(({ cells }) => cells.map(({ plainText: cell }) => cell)).join(' ')
        : plainText(parseMarkdown(part.content)),
    )
    .join(' ')

const textOf = ({ displaySegments }: AiChatbotMessage) =>
  splitProcessAndAnswer(displaySegments)
    .answer.flatMap((segment) => (segment.type === 'text' ? parseMessageSegments(segment.content) : []))
    .map((piece) => (piece.kind === 'text' ? spokenText(piece.content) : ''))
    .join('')

/**
 * The phone's screen reader speaks an answer once it is complete, unless another page covers the chat or the
 * user has stopped the answer.
 */
export function useSpokenAnswer() {
  const { aiChatbotStore: store } = useStores()
  const navigation = useNavigation()
  useReaction(
    () => {
      const last = store.lastMessage
      return {
        /** Null in answers from the history and in stopped ones. */
        questionId: last?.generatingMessageId,
        isComplete: last?.generativeStatus === 'done' && !last.isCutOff && !last.hasPendingApproval,
      }
    },
    ({ questionId, isComplete }, previous) => {
      if (!questionId || previous?.questionId !== questionId || !isComplete) return
      if (navigation.isFocused()) announce(textOf(store.lastMessage!))
    },
    { equals: comparer.structural },
  )
}
